// Draws maps in a thread of its own, because the packs keep the main one busy for a minute.
import { parentPort, workerData } from "node:worker_threads";
import { PDFiumLibrary } from "@hyzyla/pdfium";
import { register } from "tsx/esm/api";

// In Node.js 20 a new thread cannot load TypeScript by itself.
register();
const { drawMap } = await import("./draw-map.ts");

const library = await PDFiumLibrary.init();
const pictures = new Map();
for (const { name, pdf, view } of workerData) {
  // A damaged drawing has no picture.
  pictures.set(name, await drawMap(library, pdf, view).catch(() => null));
}
parentPort.postMessage(pictures);
