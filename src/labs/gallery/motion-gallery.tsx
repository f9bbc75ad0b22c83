import { Bold, Highlighter, Italic, type LucideIcon, Quote, Type } from "lucide-react";
import { type ReactNode, useState } from "react";
import { Icon } from "../../platform/view/icon";
import { Pressable } from "../../platform/view/pressable";
import type { Style } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { PaperRail, PRESS_WASH } from "../../ui/paper/paper-rail";
import { PaperSettle } from "../../ui/paper/paper-settle";
import { PaperSheet } from "../../ui/paper/paper-sheet";
import { RailFace, RailFaceGroup } from "../../ui/paper/rail-face";
import { MobileSlidingSegmentedControl } from "../../ui/paper/segmented-control";
import { SheetMasthead } from "../../ui/paper/sheet-masthead";
import { SheetRise } from "../../ui/paper/sheet-rise";
import { StageFold } from "../../ui/paper/stage-fold";
import { MobileText } from "../../ui/theme/mobile-text";
import { paper } from "../../ui/theme/theme";
import { GalleryNote, GallerySection, galleryTheme, quietPalette } from "./gallery-section";

type Face = "write" | "format";

const TOOLS: Readonly<Record<Face, readonly (readonly [string, LucideIcon])[]>> = {
  write: [
    ["Text style", Type],
    ["Quote", Quote],
  ],
  format: [
    ["Bold", Bold],
    ["Italic", Italic],
    ["Highlight", Highlighter],
  ],
};

const TOOL: Style = {
  width: 40,
  height: 40,
  borderRadius: 12,
  alignItems: "center",
  justifyContent: "center",
};

export function RailGallery(): ReactNode {
  const [face, setFace] = useState<Face>("write");
  const [isRaised, setIsRaised] = useState(true);
  return (
    <GallerySection title="Rails and trays">
      <MobileSlidingSegmentedControl
        {...galleryTheme}
        options={[
          { value: "write", label: "Write" },
          { value: "format", label: "Format" },
        ]}
        selectedValue={face}
        onSelect={setFace}
        palette={quietPalette}
        testID="gallery-segments"
      />
      <View>
        <SheetRise visible={isRaised} testID="gallery-tray">
          <PaperSheet seam="bottom">
            <SheetMasthead title="Tray" mode={face} />
            <View style={{ padding: 16 }}>
              <StageFold stageKey={face}>
                <MobileText {...galleryTheme} tone="secondary">
                  {face === "write"
                    ? "A tray rises out of its rail."
                    : "What it held folds away when the rail turns."}
                </MobileText>
              </StageFold>
            </View>
          </PaperSheet>
        </SheetRise>
        <PaperRail seam={isRaised ? "top" : "none"} style={{ padding: "0 8px" }}>
          <RailFace faceKey={face}>
            {TOOLS[face].map(([label, glyph], index) => (
              <RailFaceGroup key={label} index={index}>
                <Pressable
                  accessibilityLabel={label}
                  style={({ pressed }) => [TOOL, pressed && PRESS_WASH]}
                  onPress={() => {}}
                >
                  <Icon glyph={glyph} size={19} color={paper.colors.inkSoft} />
                </Pressable>
              </RailFaceGroup>
            ))}
          </RailFace>
          <Pressable
            expanded={isRaised}
            style={{ marginLeft: "auto", padding: 12 }}
            onPress={() => setIsRaised(!isRaised)}
          >
            <MobileText {...galleryTheme} family="ui" size="meta" weight="semibold">
              Tray
            </MobileText>
          </Pressable>
        </PaperRail>
      </View>
      <SettlingRows />
    </GallerySection>
  );
}

const PSALMS = ["Psalm 1", "Psalm 23", "Psalm 91", "Psalm 121"];

function SettlingRows(): ReactNode {
  const { theme, fontFamilyMap } = galleryTheme;
  const [round, setRound] = useState(0);
  return (
    <View style={{ gap: 6 }}>
      <View key={round} style={{ gap: 6 }}>
        {PSALMS.map((name, index) => (
          <PaperSettle key={name} index={index * 4}>
            <MobileText theme={theme} fontFamilyMap={fontFamilyMap}>
              {name}
            </MobileText>
          </PaperSettle>
        ))}
      </View>
      <Pressable
        style={{ alignSelf: "flex-start" }}
        hitSlop={8}
        onPress={() => setRound(round + 1)}
      >
        <GalleryNote>Settle again</GalleryNote>
      </Pressable>
    </View>
  );
}
