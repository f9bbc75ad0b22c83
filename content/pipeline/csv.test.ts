import { expect, test } from "vitest";
import { parseCsv } from "./csv";

test("quoted fields keep commas, quotes and line breaks, and lines are counted through them", () => {
  const records = parseCsv('a,b\r\n"x, ""y""\nz",2\r\n,\r\n3,4');
  expect(records.map(({ line, fields }) => [line, ...fields.values()])).toEqual([
    [2, 'x, "y"\nz', "2"],
    [4, "", ""],
    [5, "3", "4"],
  ]);
});
