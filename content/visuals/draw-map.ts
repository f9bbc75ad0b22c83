import type { PDFiumLibrary } from "@hyzyla/pdfium";
import sharp from "sharp";

// The shape of the app's previews, which crop whatever has another. Most maps are upright, and
// their names need this height to be read.
const WIDTH = 1650;
const HEIGHT = 900;

/** A one-page drawing as a JPEG, whole and centred on white. */
export async function drawMap(library: PDFiumLibrary, pdf: Uint8Array): Promise<Uint8Array> {
  const document = await library.loadDocument(pdf);
  try {
    const page = document.getPage(0);
    const { originalWidth, originalHeight } = page.getOriginalSize();
    const scale = Math.min(WIDTH / originalWidth, HEIGHT / originalHeight);
    const { data, width, height } = await page.render({
      width: Math.floor(originalWidth * scale),
      height: Math.floor(originalHeight * scale),
      render: "bitmap",
    });
    return await sharp(data, { raw: { width, height, channels: 4 } })
      .resize(WIDTH, HEIGHT, { fit: "contain", background: "white" })
      .jpeg({ quality: 76 })
      .toBuffer();
  } finally {
    document.destroy();
  }
}
