import { expect } from "@playwright/test";
import { expectShelf, shelfOf } from "../shell/steps";
import { openApp } from "../start/steps";
import { backstage } from "../support/backstage";
import { test } from "../support/test";
import { editorOf, expectStored, NOTE_ID } from "./steps";

test("A link opens a note in the earlier editor, which pins it and loses no word", async ({
  page,
}) => {
  await openApp(page, "/bible/John/3");
  await backstage(page, "storeNote", NOTE_ID, {
    title: "Lazarus",
    lines: ["At the tomb @John 11:35"],
  });
  await backstage(page, "pushScreen", `/note/${NOTE_ID}?noteEngine=v2-frozen`);
  const editor = editorOf(page, "note-editor-v2");
  await editor.mention("John 11:35").tap();
  await expect(editor.card("John 11:35")).toContainText("Jesus wept.");
  await expect(editor.button("Open word-by-word study for John 11:35")).toBeVisible();
  await expect(editor.button("Open John 11:35 in Bible")).toBeHidden();
  await expect(editor.part("share")).toBeVisible();
  await expect(editor.part("pin")).toBeHidden();

  await editor.focusEnd();
  await page.keyboard.type(" still");
  await page.goBack();
  await expectStored(page, ["At the tomb @John 11:35 still"]);
  await expectShelf(page, "resting");
  await expect(shelfOf(page).masthead).toHaveAccessibleName("Open note, Lazarus");

  await backstage(page, "storeTextOnlyDraft", NOTE_ID, "Lost words");
  await page.goto(`/note/${NOTE_ID}?noteEngine=v2-frozen`);
  await editor.banner.getByRole("button", { name: "Restore" }).tap();
  await expect(page.getByRole("alertdialog")).toContainText(
    "Formatting and resolved scripture references are retained when the incident contains",
  );
  await page.getByRole("button", { name: "Replace note" }).tap();
  await expectStored(page, ["Lost words"]);
});
