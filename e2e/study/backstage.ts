import { openScriptureDetailSheet, scriptureUi$ } from "../../src/reader/model/scripture-ui";
import type { DetailItem } from "../../src/study/model/route";
import { setLiveAppThemeMode, setLiveReaderAppearance } from "../../src/ui/theme/appearance";

export const studyBackstage = {
  /** In the detail that is open; without an item, an equal copy of its own. */
  showInDetail(item?: DetailItem) {
    const { detail } = scriptureUi$.getState().detailSheet;
    if (!detail) throw new Error("No detail is open.");
    openScriptureDetailSheet(structuredClone({ ...detail, item: item ?? detail.item }));
  },

  readLargeInLight() {
    setLiveAppThemeMode("light");
    setLiveReaderAppearance({ fontMode: "classic", textSize: "large" });
  },
};
