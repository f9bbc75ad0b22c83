import { PDFiumLibrary } from "@hyzyla/pdfium";
import sharp from "sharp";
import { expect, test } from "vitest";
import { drawMap } from "./draw-map";

test("an upright drawing fills its picture with map, without its frame and its sheet", async () => {
  const library = await PDFiumLibrary.init();
  // Grey land within a black frame, on a white sheet.
  const pdf = writePdf("0.85 g 4 4 112 172 re f 0 G 4 4 112 172 re S");
  const picture = sharp(await drawMap(library, pdf));
  library.destroy();
  const { width, height } = await picture.metadata();
  expect(width / height).toBeCloseTo(11 / 6);
  const { channels } = await picture.stats();
  for (const { min, max } of channels) {
    expect(min).toBeGreaterThan(205);
    expect(max).toBeLessThan(230);
  }
});

function writePdf(drawing: string): Uint8Array {
  const objects = [
    "<</Type/Catalog/Pages 2 0 R>>",
    "<</Type/Pages/Kids[3 0 R]/Count 1>>",
    "<</Type/Page/Parent 2 0 R/MediaBox[0 0 120 180]/Contents 4 0 R/Resources<<>>>>",
    `<</Length ${drawing.length}>>\nstream\n${drawing}\nendstream`,
  ];
  const body = objects.map((each, index) => `${index + 1} 0 obj\n${each}\nendobj\n`).join("");
  return new TextEncoder().encode(`%PDF-1.4\n${body}trailer\n<</Root 1 0 R/Size 5>>\n%%EOF`);
}
