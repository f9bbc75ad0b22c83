/*
 * Renders two sample sections, one of paper surfaces and one of scripture cards, from fixed text
 * and the shared galleryTheme. PaperGallery keeps no state and leaves its last row to FoldedCards,
 * which turns the CARDS table into a strip that scrolls sideways. ScriptureGallery holds one piece
 * of state, which the head of its last card both shows and flips. The other press handlers are
 * empty functions, so a press there changes nothing in these components.
 */
import { type ReactNode, useState } from "react";
import { ScrollView } from "../../platform/view/scroll-view";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { FoldedCard } from "../../ui/paper/folded-card";
import { NotesScriptureCard } from "../../ui/paper/notes-scripture-card";
import { PaperSheet } from "../../ui/paper/paper-sheet";
import { ProvenanceFoot, SheetMasthead } from "../../ui/paper/sheet-masthead";
import { TurnedPaperCard } from "../../ui/paper/turned-paper-card";
import { MobileText } from "../../ui/theme/mobile-text";
import { colors, fonts } from "../../ui/theme/theme";
import { GalleryNote, GallerySection, galleryTheme } from "./gallery-section";

/**
 * Read by the paper sheet and by the first scripture card, so an edit here shows in both sections.
 */
const PASSAGE =
  "For God so loved the world, that he gave his only born Son, that whoever believes in him should not perish, but have eternal life.";

export function PaperGallery(): ReactNode {
  // Just the colour comes from the theme. Opacity, deviation and offset are fixed in the JSX, so
  // changing those in the theme's sheet shadow does not alter this sheet.
  const { sheet: sheetShadow } = galleryTheme.theme.shadow;
  return (
    <GallerySection title="Paper">
      <PaperSheet
        shadow={{ color: sheetShadow.color, opacity: 0.16, stdDeviation: 7, dy: 6 }}
        testID="gallery-paper-sheet"
      >
        <SheetMasthead title="Passage" meta="World English Bible" />
        <View style={{ gap: 12, padding: 16 }}>
          <MobileText {...galleryTheme}>{PASSAGE}</MobileText>
          <ProvenanceFoot segments={["John 3:16", null, "Public domain"]} />
        </View>
      </PaperSheet>
      <TurnedPaperCard
        theme={galleryTheme.theme}
        contentStyle={{ gap: 4, padding: 14, paddingRight: 40 }}
        testID="gallery-paper-card"
        onPress={() => {}}
      >
        <MobileText {...galleryTheme} family="display" size="title" weight="semibold">
          A prayer for morning
        </MobileText>
        <MobileText {...galleryTheme} tone="secondary">
          Press it: the corner lifts and its crease turns amber.
        </MobileText>
      </TurnedPaperCard>
      <FoldedCards />
    </GallerySection>
  );
}

/**
 * The title doubles as the React key in FoldedCards, so two entries must not share one. A null
 * active leaves the card at rest, while a string names the variant it is shown active in.
 */
const CARDS = [
  { title: "λόγος", text: "Word, speech, reason", active: null },
  { title: "ἀρχή", text: "Beginning, origin", active: "accent" },
  { title: "φῶς", text: "Light", active: "ambient" },
] as const;

/**
 * Splits active into two props: "ambient" gives isActive true with that variant, while null gives
 * isActive false and falls back to "accent". The side margins of -20 widen the scroll area past
 * the section, and the 20px side padding moves the content back in, so the first card still lines
 * up with the section while cards can slide out to the wider edge.
 */
function FoldedCards(): ReactNode {
  return (
    <ScrollView
      horizontal
      showsScrollIndicator={false}
      style={{ marginLeft: -20, marginRight: -20 }}
      contentContainerStyle={{ gap: 12, padding: "4px 20px" }}
    >
      {CARDS.map(({ title, text, active }) => (
        <FoldedCard
          key={title}
          height={120}
          isActive={active !== null}
          activeVariant={active ?? "accent"}
          onPress={() => {}}
        >
          <Text style={{ color: colors.text, fontFamily: fonts.reading, fontSize: 24 }}>
            {title}
          </Text>
          <Text style={{ color: colors.textBody, fontFamily: fonts.sans, fontSize: 14 }}>
            {text}
          </Text>
        </FoldedCard>
      ))}
    </ScrollView>
  );
}

export function ScriptureGallery(): ReactNode {
  // Drives headerExpanded and text in the same render, so head and body cannot disagree. Folding
  // passes undefined as the text rather than an empty string.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <GallerySection title="Scripture cards">
      <NotesScriptureCard
        {...galleryTheme}
        solo
        reference="John 3:16"
        meta="World English Bible"
        text={PASSAGE}
        onPress={() => {}}
      />
      <NotesScriptureCard
        {...galleryTheme}
        presentation="sheet"
        reference="John 1:1"
        caption="In the beginning"
        text="In the beginning was the Word, and the Word was with God, and the Word was God."
        onPress={() => {}}
      />
      <NotesScriptureCard
        {...galleryTheme}
        presentation="sheet"
        sheetVariant="study"
        reference="John 8:12"
        actionLabel={null}
        headerAccessibilityLabel="John 8:12"
        headerExpanded={isOpen}
        onHeaderPress={() => setIsOpen(!isOpen)}
        testID="gallery-study-sheet"
        text={isOpen ? "I am the light of the world." : undefined}
      />
      <GalleryNote>Press the head of the last one to fold it.</GalleryNote>
    </GallerySection>
  );
}
