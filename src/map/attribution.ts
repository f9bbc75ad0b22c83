import { showAlert } from "../platform/system/alerts";
import { openLink } from "../platform/system/links";
import { SELVANDRINE_DATA_SOURCES_URL } from "../storage/links/site-links";

const MAP_ATTRIBUTION_MESSAGE = [
  "Relief from Jonathan de Ferranti’s Viewfinder Panoramas and NASA SRTM.",
  "Coasts from Natural Earth.",
  "Rivers, lakes and places from OpenBible.info and © OpenStreetMap contributors.",
].join("\n\n");

export function showMapAttribution(): void {
  showAlert({
    title: "Map sources",
    message: MAP_ATTRIBUTION_MESSAGE,
    buttons: [
      { text: "Sources & licences", onPress: () => void openMapSources() },
      { text: "Done", style: "cancel" },
    ],
  });
}

async function openMapSources(): Promise<void> {
  if (await openLink(SELVANDRINE_DATA_SOURCES_URL).catch(() => false)) return;
  const message = `Please open ${SELVANDRINE_DATA_SOURCES_URL} in a browser.`;
  showAlert({ title: "Unable to open link", message });
}
