import { chapterKeyOf } from "../../../core/map/chapter-refs";
import { normalizeMovementWitness } from "../../../core/map/movement-claims";
import type { PlaceChapterRow } from "../../../core/map/rows";
import { hasColumn } from "../../study-tables";
import { keepGrouped, worldReads } from "../map-reads";
import { CHAPTER_COLUMNS, PLACE_COLUMNS } from "./columns";

export const placeChapterTable = worldReads.keepTable(
  (pack) =>
    `SELECT ${PLACE_COLUMNS}, ${CHAPTER_COLUMNS}, feature_id AS featureId
     ${hasColumn(pack, "map_place_chapter_index", "witness") ? ", witness" : ""}
     FROM map_place_chapter_index ORDER BY place_title, book_num, chapter`,
  (row: PlaceChapterRow): PlaceChapterRow => ({
    ...row,
    witness: normalizeMovementWitness(row.witness),
  }),
);

export const listAllPlaceChapterRowsSync = placeChapterTable.list;

/** In the order of the Bible. */
export const listChapterRowsOfPlaceSync = keepGrouped(
  listAllPlaceChapterRowsSync,
  ({ placeId }) => placeId,
);

/** By the chapter's key, "Acts:16". */
export const listPlaceRowsOfChapterSync = keepGrouped(listAllPlaceChapterRowsSync, chapterKeyOf);
