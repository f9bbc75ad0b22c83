import { buildNotesBrowseItems } from "../src/notes/journal/model/browse-items";
import { searchBrowseItems } from "../src/notes/journal/model/search";
import { buildBrowseSections } from "../src/notes/journal/model/sections";
import { installTestPlatform } from "../src/platform/testing/install";
import { getReadyUserSQLiteDatabase } from "../src/storage/databases/user-preparation";
import { setNoteFolder } from "../src/storage/folders/filing";
import {
  applyPersistedNoteToCachedNotesDomainSnapshot,
  loadNotesDomainSnapshot,
  type NotesDomainSnapshot,
  refreshNotesDomainSnapshotIfChanged,
} from "../src/storage/journal/snapshot";
import { listAllNotes } from "../src/storage/notes/note-reads";
import { type Benchmark, measure, measureAsync } from "./benchmark";

const BLOCKS = Array.from({ length: 20 }, (_, index) => ({
  id: `block-${index}`,
  type: "paragraph",
  content: `A lamp shows the next step and no more, and that is enough. ${index % 10 ? "" : "@Romans 8:28"}`,
}));

let figures: ReturnType<typeof measureJournal> | null = null;

export const journalBenchmarks: readonly Benchmark[] = (
  [
    ["first", "snapshot, items and sections, against listing the notes", "2 ×"],
    ["search", "a second search, against `includes` over the bodies", "3 ×"],
    ["save", "a save through to new sections, against the first build", "0.05 ×"],
    ["filing", "the refresh after filing one, against the first load", "0.2 ×"],
  ] as const
).map(([figure, name, limit]) => ({
  name: `a journal of 10,000 notes: ${name}`,
  limit,
  async run() {
    figures ??= measureJournal();
    return `${(await figures)[figure].toPrecision(2)} ×`;
  },
}));

async function measureJournal() {
  await installTestPlatform();
  await (await getReadyUserSQLiteDatabase()).run(
    `WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 10000)
     INSERT INTO notes (id, title, blocks_json, created_at, updated_at)
     SELECT 'n' || i, 'Note ' || i, ?, 1700000000000 + i * 7919 % 10000, 1750000000000 + i FROM n`,
    [JSON.stringify(BLOCKS)],
  );
  const build = (snapshot: NotesDomainSnapshot) =>
    buildBrowseSections(buildNotesBrowseItems(snapshot), "date-created");
  const listing = await measureAsync(listAllNotes, 1);

  const start = performance.now();
  const snapshot = await loadNotesDomainSnapshot();
  const load = performance.now() - start;
  build(snapshot);
  const first = performance.now() - start;

  const items = buildNotesBrowseItems(snapshot);
  const bodies = items.map((item) => (item.kind === "note" ? item.bodyText.toLowerCase() : ""));
  const search = measure(() => searchBrowseItems(items, "shepherd"), 5);
  const includes = measure(() => bodies.filter((body) => body.includes("shepherd")), 5);
  const save = measure((round) => {
    const note = snapshot.notes[round];
    const saved =
      note &&
      applyPersistedNoteToCachedNotesDomainSnapshot({
        ...note,
        updatedAt: new Date().toISOString(),
      });
    if (saved) build(saved);
  }, 9);
  const filing = await measureAsync(async (round) => {
    await setNoteFolder("n1", `folder-${round}`);
    await refreshNotesDomainSnapshotIfChanged();
  }, 3);
  return {
    first: first / listing,
    search: search / includes,
    save: save / first,
    filing: filing / load,
  };
}
