/*
 * Collects small shared components in one section: switches, spinners, a toast, a hero, headers
 * and brand marks. Most are rendered once with fixed samples, and the interactive ones are wrapped
 * in local helpers. SwitchRow keeps its own on or off state, and Sentences remembers which
 * sentence is marked, so SmallPiecesGallery itself holds no state and pressing one piece does not
 * affect another.
 */
import { type ReactNode, useState } from "react";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import { TextRun } from "../../platform/view/text-run";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { ScriptureActionToast } from "../../ui/common/action-toast";
import { BrandLockup, WorldOrbPreview } from "../../ui/common/brand-marks";
import { DetailHero } from "../../ui/common/detail-hero";
import { SectionHeader } from "../../ui/common/section-header";
import { Spinner } from "../../ui/common/spinner";
import { Switch } from "../../ui/common/switch";
import { NoteEditorMetaRow } from "../../ui/paper/meta-row";
import { MobileText } from "../../ui/theme/mobile-text";
import { colors } from "../../ui/theme/theme";
import { GalleryNote, GallerySection, galleryTheme } from "./gallery-section";

const ROW: Style = { flexDirection: "row", alignItems: "center", gap: 14 };
/**
 * Spreads ROW first and then adds a minimum height of 44 and pushes label and switch to opposite
 * ends; the 14 gap of ROW remains as their smallest distance.
 */
const SWITCH_ROW: Style = { ...ROW, minHeight: 44, justifyContent: "space-between" };

/**
 * The meta row is given a null and an empty string between two real items, so its handling of
 * blank entries can be seen here.
 */
export function SmallPiecesGallery(): ReactNode {
  return (
    <GallerySection title="Small pieces">
      <View>
        <SwitchRow label="People" startsOn />
        <SwitchRow label="Places" startsOn={false} />
      </View>
      <View style={ROW}>
        <Spinner size="large" accessibilityLabel="Loading" />
        <Spinner />
        <GalleryNote>Loading history…</GalleryNote>
      </View>
      <View style={{ alignItems: "center" }}>
        <ScriptureActionToast message="Copied John 3:16" testID="gallery-toast" />
      </View>
      <DetailHero
        eyebrow="Theme"
        title="The Good Shepherd"
        metaLine="12 passages · 5 books"
        body="He calls his own sheep by name and leads them out."
        supportingLine="2 annotations · 1 linked note"
      />
      <SectionHeader label="Key passages" trailing={<GalleryNote>12</GalleryNote>} />
      <Sentences />
      <NoteEditorMetaRow items={["Edited Mar 7", null, "", "412 words"]} />
      <View style={ROW}>
        <BrandLockup />
        <WorldOrbPreview />
      </View>
    </GallerySection>
  );
}

/**
 * The whole row is the control: role, checked state and press handler sit on the Pressable, and
 * the Switch inside just displays the value. startsOn is read as the initial state, so changing it
 * later does not move a mounted switch.
 */
function SwitchRow(props: { readonly label: string; readonly startsOn: boolean }): ReactNode {
  const [isOn, setOn] = useState(props.startsOn);
  return (
    <Pressable role="switch" checked={isOn} style={SWITCH_ROW} onPress={() => setOn(!isOn)}>
      <MobileText {...galleryTheme} family="ui" weight="semibold">
        {props.label}
      </MobileText>
      <Switch value={isOn} />
    </Pressable>
  );
}

/**
 * Marks at most one sentence, since a single index is stored. Holding sentence 1 while 0 is marked
 * moves the mark, and a plain press on either clears it, whichever was held.
 */
function Sentences(): ReactNode {
  const [held, setHeld] = useState<number | null>(null);
  // Builds the props for one sentence from its index. The strict comparison matters: index 0 is
  // falsy and null means nothing is held, so a truthiness test would never mark the first
  // sentence.
  const run = (index: number) => ({
    style: held === index && { backgroundColor: colors.accentSurface },
    onLongPress: () => setHeld(index),
    onPress: () => setHeld(null),
  });
  // The Hebrew word carries its own language and direction. Without a separate right-to-left run,
  // the comma and the digits after it could be drawn on the wrong side of the word.
  return (
    <MobileText {...galleryTheme}>
      <TextRun {...run(0)}>Hold a sentence to mark it.</TextRun>{" "}
      <TextRun {...run(1)}>
        The word for shepherd is{" "}
        <Text lang="he" dir="rtl">
          רֹעֶה
        </Text>
        , 23:1.
      </TextRun>
    </MobileText>
  );
}
