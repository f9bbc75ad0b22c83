import { expect, test } from "vitest";
import { RemoteContentPackManifestSchema } from "../../src/contracts/content-pack-manifest";
import { describeCorePack, describeStudyPack } from "../manifests";
import { createPack } from "./pack-writer";

const TABLE = "create table words (id integer primary key not null, text text, weight real)";
const ROWS = [
  { id: 1, text: 'said "λόγος"\n', weight: 0.5 },
  { id: 2, text: null, weight: null },
];

test("rows keep their values and kinds, and the same rows give the same file", () => {
  const build = () => {
    const pack = createPack([TABLE]);
    pack.insert("words", ROWS);
    return { digest: pack.digest(), rows: pack.count("words"), bytes: pack.finish() };
  };
  const [first, second] = [build(), build()];
  expect(first).toEqual(second);
  expect(first.rows).toBe(2);

  const check = createPack([TABLE]);
  check.insert("words", ROWS);
  check.run(
    "create table kinds as select typeof(id) || typeof(text) || typeof(weight) k from words",
  );
  expect(check.count("kinds where k in ('integertextreal', 'integernullnull')")).toBe(2);
});

test("a row that does not fit its table stops the build", () => {
  const pack = createPack([TABLE]);
  expect(() => pack.insert("words", [{ id: 1, text: "a" }])).toThrow('lacks "weight"');
  expect(() => pack.insert("words", [{ id: 1, text: "", weight: 1, size: 2 }])).toThrow("size");
  expect(() => pack.insert("verses", [])).toThrow('no table "verses"');
});

test("the manifests name the files by their content, wherever they are served", () => {
  const file = {
    bytes: new Uint8Array([1, 2, 3]),
    packVersion: "21.a",
    schemaVersion: 21,
    refreshRunId: "run",
  };
  const manifest = describeStudyPack(file, [
    { pack: "study", table: "lexicon_entries", rows: 3, sourceIds: ["strongs"] },
  ]);
  const served = JSON.parse(JSON.stringify(manifest), (key, value) =>
    key === "downloadUrl"
      ? new URL(value, "https://a.test/mobile/api/content-packs/study").href
      : value,
  );
  const { latest } = RemoteContentPackManifestSchema.parse(served);
  expect(latest.downloadUrl).toBe("https://a.test/mobile/assets/selvandrine-study-039058c6f2c0.db");
  expect(latest.sources?.map((source) => source.id)).toEqual(["strongs"]);
  expect(describeCorePack(file).url).toBe("/assets/selvandrine-core-039058c6f2c0.db.gz");
});
