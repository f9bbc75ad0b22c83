/*
 * Opens sample sheets from a column of buttons and keeps a resident shelf and an inline panel
 * beside them. SheetGallery stores the name of the open sheet, and the four sheet components stay
 * mounted and learn through visible whether it is their turn. A dismissal travels the other way,
 * through onDismiss, and resets that name to null. What a sheet needs beyond this, such as pushed
 * pages, a second sheet or a draft, lives in its own component and therefore outlasts a closing
 * unless it is cleared there.
 */
import { BookOpen, Pin } from "lucide-react";
import { type ReactNode, useRef, useState } from "react";
import type { ResidentSheetHandle } from "../../platform/sheet/types";
import { Icon } from "../../platform/view/icon";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { SelvaSheetMastheadAction } from "../../ui/sheets/chrome-button";
import { SelvaInlinePanel } from "../../ui/sheets/panels";
import { SelvaSheetHost, type SelvaSheetRoute } from "../../ui/sheets/sheet-host";
import { SelvaSheetScaffold } from "../../ui/sheets/sheet-scaffold";
import { useSelvaSheetStack } from "../../ui/sheets/sheet-stack";
import { GallerySection, galleryTheme } from "./gallery-section";
import {
  CaptureBar,
  GalleryButton,
  NamePage,
  PSALM_24,
  PsalmText,
  SHEPHERD_PAGES,
  ShelfNote,
} from "./sheet-gallery-pages";

type SheetName = "study" | "reading" | "name" | "capture" | "over";

/**
 * Drives the row of buttons. The name is stored on press and compared again at the matching sheet
 * below, so a new entry also needs a sheet that tests for its name; without one, the button would
 * set the state and show nothing.
 */
const SHEETS: readonly { readonly name: SheetName; readonly label: string }[] = [
  { name: "study", label: "Pages in a sheet" },
  { name: "reading", label: "Masthead over a text" },
  { name: "name", label: "A field and one action" },
  { name: "capture", label: "A bar above the keyboard" },
];

const BUTTONS: Style = { flexDirection: "row", flexWrap: "wrap", gap: 10 };

/** Every kind of sheet, each behind its button. */
export function SheetGallery(): ReactNode {
  // One name instead of a flag per sheet, so at most one of the four can be visible through it:
  // opening "name" makes the comparison for "study" false in the same render.
  const [open, setOpen] = useState<SheetName | null>(null);
  // Kept apart from open because the panel sits in the page and may stay open while a sheet comes
  // up. The button toggles it, and the panel's own close action sets it to false.
  const [isPanelOpen, setPanelOpen] = useState(false);
  const close = () => setOpen(null);
  return (
    <GallerySection title="Sheets">
      <View style={BUTTONS}>
        {SHEETS.map(({ name, label }) => (
          <GalleryButton
            key={name}
            label={label}
            testID={`gallery-sheet-${name}`}
            onPress={() => setOpen(name)}
          />
        ))}
        <GalleryButton
          label={isPanelOpen ? "Close the panel" : "A panel beside the text"}
          testID="gallery-panel"
          onPress={() => setPanelOpen(!isPanelOpen)}
        />
      </View>
      <SelvaInlinePanel visible={isPanelOpen} style={PANEL}>
        <PanelPage onClose={() => setPanelOpen(false)} />
      </SelvaInlinePanel>
      <StudySheet visible={open === "study"} onDismiss={close} />
      <ReadingSheet visible={open === "reading"} onDismiss={close} />
      <NameSheet visible={open === "name"} onDismiss={close} />
      <CaptureSheet visible={open === "capture"} onDismiss={close} />
      <View style={DESK}>
        <Shelf />
      </View>
    </GallerySection>
  );
}

/** A shelf fills its parent: here a small desk, in the app the whole window. */
const DESK: Style = {
  height: 360,
  borderRadius: 16,
  border: "1px dashed #8886",
  overflow: "clip",
};
/**
 * Gives the panel a definite height of 320 to lay its page out in, and clips the page to the
 * rounded corners. Like DESK, it is declared after the component that uses it, which works because
 * it is read at render time, once the module has been evaluated.
 */
const PANEL: Style = { height: 320, borderRadius: 16, overflow: "clip" };

/**
 * The page takes flex 1 and paints the sheet colour itself, then leaves title, closing and
 * scrolling to the scaffold.
 */
function PanelPage({ onClose }: { readonly onClose: () => void }): ReactNode {
  const { theme } = galleryTheme;
  return (
    <View style={{ flex: 1, backgroundColor: theme.color.sheet }}>
      <SelvaSheetScaffold
        eyebrow="Beside the text"
        title="Psalm 23"
        titleFont="display"
        scrollMode="plain"
        onClose={onClose}
      >
        <PsalmText />
      </SelvaSheetScaffold>
    </View>
  );
}

/**
 * The contract between SheetGallery and the four sheets: the parent decides visibility, and a
 * sheet asks to be closed by calling onDismiss instead of hiding itself.
 */
interface GallerySheetProps {
  readonly visible: boolean;
  readonly onDismiss: () => void;
}

/**
 * Shared by the study, reading and capture sheets, so changing a stop here moves all three.
 */
const DETENTS = ["56%", "92%"] as const;

/**
 * The root page is rebuilt on each render and is not part of the stack, which holds just the pages
 * pushed from it. Pressing "Still waters" pushes a route with the key "waters", so the host gets
 * words followed by waters. The pushed page shows the text of that entry as an intro above the
 * default psalm.
 */
function StudySheet({ visible, onDismiss }: GallerySheetProps): ReactNode {
  const stack = useSelvaSheetStack<SelvaSheetRoute>();
  const root: SelvaSheetRoute = {
    key: "words",
    header: {
      eyebrow: "Psalm 23",
      title: "The shepherd’s words",
      titleFont: "display",
      subtitle: "Five words that carry the psalm",
    },
    children: SHEPHERD_PAGES.map((page) => (
      <GalleryButton
        key={page.key}
        label={page.title}
        testID={`gallery-page-${page.key}`}
        onPress={() =>
          stack.push({
            key: page.key,
            header: { breadcrumb: "The shepherd’s words", title: page.title, titleFont: "display" },
            children: <PsalmText intro={page.text} />,
          })
        }
      />
    )),
  };
  // Going back depends on how many pages lie above the root. With two, pop removes the top one;
  // with one, clear empties the stack and the root remains, because it is prepended here and
  // cannot be popped.
  return (
    <SelvaSheetHost
      visible={visible}
      routes={[root, ...stack.routes]}
      defaultSnapPoints={DETENTS}
      onBack={() => (stack.routes.length > 1 ? stack.pop() : stack.clear())}
      onDismiss={() => {
        // Needed because this component stays mounted while hidden. Without it, a sheet dismissed
        // on "The valley" would still have that page on its stack when opened again.
        stack.clear();
        onDismiss();
      }}
    />
  );
}

/**
 * Stacks one sheet over another by rendering two hosts side by side, not by pushing a route. The
 * book button in the first masthead raises the second, and dismissing the second resets isOverOpen
 * alone, so the first stays as it was.
 */
function ReadingSheet({ visible, onDismiss }: GallerySheetProps): ReactNode {
  const { theme } = galleryTheme;
  const [isOverOpen, setOverOpen] = useState(false);
  const action = (
    <SelvaSheetMastheadAction
      accessibilityLabel="Open the next psalm"
      testID="gallery-sheet-over"
      onPress={() => setOverOpen(true)}
    >
      <Icon glyph={BookOpen} size={17} color={theme.color.textSecondary} />
    </SelvaSheetMastheadAction>
  );
  return (
    <>
      <SelvaSheetHost
        visible={visible}
        defaultSnapPoints={DETENTS}
        onDismiss={onDismiss}
        routes={[
          {
            key: "psalm",
            header: {
              headerVariant: "masthead",
              title: "Psalm 23",
              subtitle: "World English Bible",
              trailingAccessory: action,
            },
            children: <PsalmText />,
          },
        ]}
      />
      <SelvaSheetHost
        visible={isOverOpen}
        defaultSnapPoints={["40%"]}
        onDismiss={() => setOverOpen(false)}
        routes={[
          {
            key: "next",
            header: { eyebrow: "Over the first sheet", title: "Psalm 24", titleFont: "reading" },
            children: <PsalmText verses={PSALM_24} />,
          },
        ]}
      />
    </>
  );
}

/**
 * The page receives onDismiss as its onDone, so finishing the field and dismissing the sheet end
 * in the same call. Its first stop is a plain number and the second a percentage, mixing both
 * forms in one list.
 */
function NameSheet({ visible, onDismiss }: GallerySheetProps): ReactNode {
  return (
    <SelvaSheetHost
      visible={visible}
      defaultSnapPoints={[320, "80%"]}
      onDismiss={onDismiss}
      routes={[
        {
          key: "name",
          header: { title: "Name this prayer" },
          children: <NamePage onDone={onDismiss} />,
        },
      ]}
    />
  );
}

/**
 * Keeps the header pinned and places the writing bar in the capture slot, apart from the scrolling
 * psalm. The 96 of bottom padding gives the end of the text room to clear the bar, which is 84
 * high with a one-line field: 20 and 14 of bar padding around a field of 50.
 */
function CaptureSheet({ visible, onDismiss }: GallerySheetProps): ReactNode {
  // Held here and not in CaptureBar, so an unfinished thought survives closing the sheet: this
  // component stays mounted whether or not it is visible.
  const [draft, setDraft] = useState("");
  return (
    <SelvaSheetHost
      visible={visible}
      defaultSnapPoints={DETENTS}
      onDismiss={onDismiss}
      routes={[
        {
          key: "capture",
          header: { eyebrow: "Write as you read", title: "Psalm 23", titleFont: "reading" },
          pinHeader: true,
          contentContainerStyle: { paddingBottom: 96 },
          capture: { slot: <CaptureBar draft={draft} onChange={setDraft} /> },
          children: <PsalmText />,
        },
      ]}
    />
  );
}

/**
 * A resident sheet is permanently visible and gets no onDismiss. It moves between its low stop of
 * 72 and its high one, and is raised from code through a ref, not by a change of props.
 */
function Shelf(): ReactNode {
  const { theme } = galleryTheme;
  const sheet = useRef<ResidentSheetHandle>(null);
  // Serves both the press on the masthead and the accessibility action, so the two raise the shelf
  // alike. The optional call does nothing while the ref is still null.
  const raise = () => sheet.current?.expand();
  return (
    <SelvaSheetHost
      visible
      modalRef={sheet}
      presentation="resident"
      debugName="gallery-shelf"
      defaultSnapPoints={[72, "88%"]}
      routes={[
        {
          key: "shelf",
          scrollMode: "static",
          header: {
            headerVariant: "masthead",
            title: "Notes on the shepherd",
            subtitle: "Edited today",
            mastheadTitleTone: "secondary",
            onMastheadPress: raise,
            mastheadAccessibility: {
              label: "Open note, Notes on the shepherd",
              value: "Edited today",
              actions: [{ name: "open-note", label: "Open note" }],
              onAction: raise,
            },
            leadingAccessory: (
              <SelvaSheetMastheadAction accessibilityLabel="Pinned note">
                <Icon glyph={Pin} size={16} color={theme.color.textMuted} />
              </SelvaSheetMastheadAction>
            ),
          },
          children: <ShelfNote />,
        },
      ]}
    />
  );
}
