import { CACHE_DIRECTORY, fileSystem } from "../../platform/files/files";

const MAX_LINES = 500;

let lines: readonly string[] = [];

/** Keeps the latest lines of the run in memory. */
export function recordTelemetryLogLine(line: string): void {
  lines = [...lines.slice(1 - MAX_LINES), line];
}

export function getTelemetryLogLines(): readonly string[] {
  return lines;
}

/** Writes the lines to a file of their own and gives the file's address. */
export async function exportTelemetryLines(
  exported: readonly string[],
  name: string,
): Promise<string> {
  const uri = `${CACHE_DIRECTORY}/selvandrine-${name}-${Date.now()}.txt`;
  await fileSystem.get().writeText(uri, exported.join("\n"));
  return uri;
}
