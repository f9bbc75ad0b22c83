/*
 * Supplies the texts, buttons, fields and notes that fill the sample sheets, apart from the sheets
 * themselves. PsalmText numbers a list of verses and falls back to a built-in psalm, and
 * GalleryButton is the pressable used to open things. NamePage and CaptureBar share one field
 * style but differ in who owns the text: the first keeps it in its own state, the second receives
 * the draft and reports changes upward. Colours come from galleryTheme, while the verse size also
 * follows the reader's appearance settings.
 */
import { type ReactNode, useState } from "react";
import { KeyboardStickyView } from "../../platform/keyboard/keyboard-sticky-view";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { BottomRailBackdropFade } from "../../ui/sheets/bottom-rail-fade";
import { SheetPrimaryActionButton } from "../../ui/sheets/primary-action-button";
import { SelvaSheetTextInput } from "../../ui/sheets/sheet-text-input";
import { useReaderAppearance } from "../../ui/theme/appearance";
import { MobileSurface } from "../../ui/theme/mobile-surface";
import { MobileText } from "../../ui/theme/mobile-text";
import { scaleReadingMetric } from "../../ui/theme/reader-appearance";
import { fonts } from "../../ui/theme/theme";
import { galleryTheme } from "./gallery-section";

/** World English Bible, public domain. */
const PSALM = [
  "Yahweh is my shepherd; I shall lack nothing.",
  "He makes me lie down in green pastures. He leads me beside still waters.",
  "He restores my soul. He guides me in the paths of righteousness for his name’s sake.",
  "Even though I walk through the valley of the shadow of death, I will fear no evil, for you are with me. Your rod and your staff, they comfort me.",
  "You prepare a table before me in the presence of my enemies. You anoint my head with oil. My cup runs over.",
  "Surely goodness and loving kindness shall follow me all the days of my life, and I will dwell in Yahweh’s house forever.",
] as const;

/**
 * Passed to PsalmText as verses, in place of its default. Verse numbers come from the position in
 * the array, so the order matters and a gap cannot be expressed.
 */
export const PSALM_24 = [
  "The earth is Yahweh’s, with its fullness; the world, and those who dwell in it.",
  "For he has founded it on the seas, and established it on the floods.",
] as const;

/**
 * The key serves as the React key of the button, as part of its test ID and as the key of the
 * route it pushes, so it must be unique here and differ from the key of the root route, "words".
 */
export const SHEPHERD_PAGES = [
  { key: "shepherd", title: "Shepherd", text: "The one who tends a flock and walks ahead of it." },
  {
    key: "waters",
    title: "Still waters",
    text: "Waters of rest, where a flock may drink unafraid.",
  },
  {
    key: "valley",
    title: "The valley",
    text: "A ravine where the light does not reach the ground.",
  },
  { key: "staff", title: "Rod and staff", text: "One to defend the flock, the other to lean on." },
  { key: "table", title: "The table", text: "A host spreads it, and his guest is safe." },
] as const;

const PARAGRAPHS: Style = { gap: 14 };

/**
 * The added undefined lets a caller pass an optional value straight through. For verses, undefined
 * selects the default psalm, whereas an empty array counts as given and renders no verses.
 */
interface PsalmTextProps {
  readonly intro?: string | undefined;
  readonly verses?: readonly string[] | undefined;
}

/**
 * Puts the optional intro above the verses in the same type style. A verse number is its index
 * plus one, so index 0 prints 1. The verse text is the React key, which means a list must not hold
 * the same verse twice.
 */
export function PsalmText({ intro, verses = PSALM }: PsalmTextProps): ReactNode {
  const { theme } = galleryTheme;
  const reader = useReaderAppearance();
  // Font size and line height go through the same scaling with the same reader settings, starting
  // from 19 and 30. Scaling one without the other would crowd or loosen the lines as the reader's
  // size changes.
  const verse: Style = {
    color: theme.color.textPrimary,
    fontFamily: fonts.reading,
    fontSize: scaleReadingMetric(19, reader),
    lineHeight: scaleReadingMetric(30, reader),
  };
  // Fixed at 12, so the number keeps its size while the verse around it scales.
  const number: Style = { color: theme.color.amberStrong, fontSize: 12, verticalAlign: "super" };
  return (
    <View style={PARAGRAPHS}>
      {intro && <Text style={verse}>{intro}</Text>}
      {verses.map((text, index) => (
        <Text key={text} style={verse}>
          <Text style={number}>{index + 1} </Text>
          {text}
        </Text>
      ))}
    </View>
  );
}

const BUTTON: Style = { padding: "12px 16px" };
const PRESSED: Style = { opacity: 0.72 };

interface GalleryButtonProps {
  readonly label: string;
  readonly testID: string;
  readonly onPress: () => void;
}

/**
 * Uses the render-function form of Pressable because the pressed look belongs to the inner
 * surface, not to the pressable. While not pressed, the second style entry is false and adds
 * nothing; while pressed, the surface drops to an opacity of 0.72.
 */
export function GalleryButton({ label, testID, onPress }: GalleryButtonProps): ReactNode {
  return (
    <Pressable testID={testID} onPress={onPress} style={{ borderRadius: 12 }}>
      {({ pressed }) => (
        <MobileSurface
          theme={galleryTheme.theme}
          tone="surface"
          radius="md"
          style={[BUTTON, pressed && PRESSED]}
        >
          <MobileText {...galleryTheme} family="ui" size="meta" weight="semibold">
            {label}
          </MobileText>
        </MobileSurface>
      )}
    </Pressable>
  );
}

/**
 * Gives both text fields one look. A single line comes to 50 high: 22 of line height, 13 of
 * padding above and below, and 1 of border on either side. The family falls back to "System" when
 * the font map has no ui entry.
 */
function useFieldStyle(): Style {
  const { theme, fontFamilyMap } = galleryTheme;
  return {
    color: theme.color.textPrimary,
    backgroundColor: theme.color.canvas,
    border: `1px solid ${theme.color.sheetEdge}`,
    borderRadius: theme.radius.md,
    padding: "13px 14px",
    fontFamily: fontFamilyMap.ui ?? "System",
    fontSize: 16,
    lineHeight: 22,
  };
}

/**
 * The return key and the Keep button both call onDone, so finishing has one path. The typed name
 * stays in this component's state; onDone is declared without parameters and does not carry it.
 */
export function NamePage({ onDone }: { readonly onDone: () => void }): ReactNode {
  const [name, setName] = useState("");
  return (
    <>
      <SelvaSheetTextInput
        testID="gallery-name"
        accessibilityLabel="Name of the prayer"
        placeholder="Morning prayer"
        value={name}
        onChangeText={setName}
        returnKey="done"
        onSubmit={onDone}
        style={useFieldStyle()}
      />
      <SheetPrimaryActionButton label="Keep" onPress={onDone} />
    </>
  );
}

interface CaptureBarProps {
  readonly draft: string;
  readonly onChange: (text: string) => void;
}

const BAR: Style = { padding: "20px 16px 14px" };

/**
 * A controlled field: the owner must feed each change back as draft, or the typed text will not
 * hold. The local style comes after the shared one in the array, so it adds to it. Its shadow
 * colour ends in the alpha pair 22, which is 34 of 255, about 13 percent. The relative position
 * matters for painting order, since the fade comes earlier in the tree and the field has to stay
 * readable over it.
 */
export function CaptureBar({ draft, onChange }: CaptureBarProps): ReactNode {
  const { theme } = galleryTheme;
  return (
    <KeyboardStickyView style={BAR}>
      <BottomRailBackdropFade color={theme.color.surface} style={{ top: 0 }} />
      <SelvaSheetTextInput
        testID="gallery-capture"
        accessibilityLabel="A thought on this psalm"
        placeholder="Write a thought"
        multiline
        value={draft}
        onChangeText={onChange}
        style={[useFieldStyle(), { position: "relative", boxShadow: "0 4px 16px #46341c22" }]}
      />
    </KeyboardStickyView>
  );
}

export function ShelfNote(): ReactNode {
  return (
    <MobileText {...galleryTheme}>
      The shelf rests at the foot of every screen. Raise it by its head, and lower it the same way.
    </MobileText>
  );
}
