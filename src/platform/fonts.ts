import { afterDelay } from "./system/schedule";

// A common letter of each file that a family is split into.
const SAMPLE = "aλἀא";

/**
 * Fetches the files of font families that the page's styles declare. Resolves to those that failed;
 * after `patience` milliseconds the rest may still arrive, and texts then change over to them.
 */
export async function settleFonts(
  families: readonly string[],
  patience: number,
): Promise<readonly string[]> {
  const failed: string[] = [];
  const loads = families.map(async (family) => {
    try {
      const font = `16px ${JSON.stringify(family)}`;
      const faces = await document.fonts.load(font, SAMPLE);
      // An upright text gets nothing on an iPhone from a family that has only an italic.
      const found = faces.length > 0 ? faces : await document.fonts.load(`italic ${font}`, SAMPLE);
      if (found.length === 0) failed.push(family);
    } catch {
      failed.push(family);
    }
  });
  await Promise.race([
    Promise.all(loads),
    new Promise<void>((resolve) => afterDelay(patience, resolve)),
  ]);
  return failed;
}

/** For faces that a page is about to need, such as "600 1em DMSans": nobody waits for them here. */
export function requestFonts(faces: readonly string[]): void {
  for (const face of faces) document.fonts.load(face, SAMPLE).catch(() => {});
}

/** Once no font is on its way any more, and lines break where they will stay. */
export async function whenFontsHaveLoaded(): Promise<void> {
  // Only a layout tells a browser which letters it lacks.
  void document.body.offsetHeight;
  await document.fonts.ready;
}
