import { installTestPlatform } from "../../platform/testing/install";

/** A phone without a library, whose host gives these answers one after the other. */
export async function beginFirstVisit(answers: (BodyInit | undefined)[]): Promise<void> {
  const version = { packVersion: "1", schemaVersion: 1, sha256: "", sizeBytes: 1 };
  await installTestPlatform({
    fetch: async () => new Response(answers.shift()),
    configuration: { corePack: { ...version, url: "/core.db", chaptersUrl: "/core" } },
  });
}
