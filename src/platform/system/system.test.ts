import { expect, test, vi } from "vitest";
import { installTestPlatform } from "../testing/install";
import { alerts$, answerAlert, showAlert } from "./alerts";
import { openLink } from "./links";

test.each([
  ["https://example.org/a b", true],
  ["mailto:a@example.org", true],
  ["tel:+44123", true],
  ["javascript:alert(1)", false],
  [" JavaScript:alert(1)", false],
  ["data:text/html,x", false],
  ["file:///documents/a", false],
  ["Romans 8", false],
])("the link %s opens: %s", async (address, opens) => {
  const { actions } = await installTestPlatform();
  expect(await openLink(address)).toBe(opens);
  expect(actions.openedAddresses).toHaveLength(opens ? 1 : 0);
});

test("alerts wait for each other, and each is answered once", () => {
  const onPress = vi.fn();
  showAlert({ title: "Delete?", buttons: [{ text: "Delete", style: "destructive", onPress }] });
  showAlert({ title: "Done" });
  const [first, second] = alerts$.getState();
  const button = first?.buttons[0];
  if (!first || !button) throw new Error("no alert");
  answerAlert(first.id, button);
  answerAlert(first.id, button);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(alerts$.getState()).toEqual([second]);
  expect(second?.buttons).toEqual([{ text: "OK" }]);
});
