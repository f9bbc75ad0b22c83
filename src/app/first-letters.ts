import { afterFirstPicture } from "../platform/first-picture";
import { requestFonts, settleFonts, whenFontsHaveLoaded } from "../platform/fonts";
import { afterDelay, whenIdle } from "../platform/system/schedule";

/** Declared in `fonts.css`, under the names that the themes use. */
const FAMILIES = [
  "DMSans",
  "DMSansMedium",
  "DMSansSemiBold",
  "DMSansBold",
  "DMSansExtraBold",
  "CrimsonPro",
  "CrimsonProMedium",
  "CrimsonProSemiBold",
  "CrimsonProBold",
  "CrimsonProBlack",
  "CrimsonProItalic",
  "CormorantGaramond",
  "CormorantGaramondSemiBold",
  "RobotoCondensed",
];

// On a slow first visit the app opens in the phone's own letters rather than not at all.
const PATIENCE_MS = 1500;

/** What a chapter and its dock are set in. */
const FIRST_FACES = [
  "400 1em CrimsonPro",
  "500 1em CormorantGaramond",
  "400 1em DMSans",
  "600 1em DMSans",
  "700 1em DMSans",
];

/** Asks for them while the databases are still opening, and for all others once people can read. */
export function requestLetters(): void {
  requestFonts(FIRST_FACES);
  void afterFirstPicture().then(() => whenIdle(fetchOthers));
}

/**
 * Resolves once the letters of the page at hand are there, or have taken too long. The browser fetches
 * those that are drawn; the others come when there is time, so that no later page changes its letters.
 */
export async function awaitFirstLetters(): Promise<void> {
  const patience = new Promise<void>((resolve) => afterDelay(PATIENCE_MS, resolve));
  await Promise.race([whenFontsHaveLoaded(), patience]);
}

function fetchOthers(): void {
  void settleFonts(FAMILIES, PATIENCE_MS).then((failed) => {
    if (failed.length > 0) console.warn("Failed to load app fonts:", failed.join(", "));
  });
}
