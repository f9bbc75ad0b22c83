import { inflateRawSync } from "node:zlib";
import { SourceError } from "./problems";

const FILE_HEADER = 0x04034b50;
const HEADER_LENGTH = 30;

/** The text of the first file in a zip archive. */
export function unzipText(bytes: Uint8Array, path: string): string {
  try {
    const header = new DataView(bytes.buffer, bytes.byteOffset, HEADER_LENGTH);
    if (header.getUint32(0, true) !== FILE_HEADER) throw new Error("No header.");
    const nameAndExtras = header.getUint16(26, true) + header.getUint16(28, true);
    return inflateRawSync(bytes.subarray(HEADER_LENGTH + nameAndExtras)).toString("utf8");
  } catch {
    throw new SourceError({ file: path, line: null, sentence: "The archive is damaged." });
  }
}
