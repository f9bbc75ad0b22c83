import { expect, it } from "vitest";
import { isWorkspaceShelfHosting, resolveWorkspaceShelfVisibility } from "./visibility";

const PINNED = { pinnedNoteId: "a b", pinnedNoteResolved: true, isMeasured: true };

it.each([
  ["", true, "row", [true, true]],
  ["/notes", false, "collapsed", [true, true]],
  ["/bible/John/3", true, "slot", [false, false]],
  ["/settings/", false, "hidden", [false, true]],
  ["/test/resident-sheet", false, "hidden", [false, true]],
  ["/settingsx", false, "collapsed", [true, true]],
  ["note/a%20b?x=1#top", false, "hidden", [false, false]],
  ["/note/%E0%A4%A", false, "collapsed", [true, true]],
])("places the pinned note on %j (desk: %s)", (pathname, hasDesk, visibility, hosting) => {
  const facts = { ...PINNED, pathname, hasDesk };
  expect(resolveWorkspaceShelfVisibility(facts)).toBe(visibility);
  expect(resolveWorkspaceShelfVisibility({ ...facts, pinnedNoteResolved: false })).toBe("hidden");
  expect(
    [false, true].map((wasHosting) => isWorkspaceShelfHosting({ ...facts, wasHosting })),
  ).toEqual(hosting);
});
