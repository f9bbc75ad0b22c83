import { type ReactNode, useState } from "react";
import { showAlert } from "../../platform/system/alerts";
import { Pressable } from "../../platform/view/pressable";
import { MobileSurface } from "../../ui/theme/mobile-surface";
import { MobileText } from "../../ui/theme/mobile-text";
import { GalleryNote, GallerySection, galleryTheme } from "./gallery-section";

export function AlertGallery(): ReactNode {
  const [answer, setAnswer] = useState("Nothing asked yet.");
  const ask = () =>
    showAlert({
      title: "Remove this mark?",
      message: "The verse itself stays as it is.",
      buttons: [
        { text: "Keep", style: "cancel", onPress: () => setAnswer("Kept.") },
        { text: "Remove", style: "destructive", onPress: () => setAnswer("Removed.") },
      ],
    });
  return (
    <GallerySection title="Question">
      <Pressable testID="gallery-ask" style={{ alignSelf: "flex-start" }} onPress={ask}>
        <MobileSurface theme={galleryTheme.theme} radius="md" style={{ padding: "11px 16px" }}>
          <MobileText {...galleryTheme} family="ui" weight="semibold">
            Ask
          </MobileText>
        </MobileSurface>
      </Pressable>
      <GalleryNote>{answer}</GalleryNote>
    </GallerySection>
  );
}
