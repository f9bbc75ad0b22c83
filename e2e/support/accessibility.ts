import { readFile } from "node:fs/promises";
import { createRequire } from "node:module";
import type { Page } from "@playwright/test";
import { backstage } from "./backstage";

const CHECKER = createRequire(import.meta.url).resolve("axe-core/axe.min.js");

interface Check {
  /** A selector. */
  readonly within: string;
  /** "both themes": of the app, whose theme is changed for it and back. */
  readonly contrast: boolean | "both themes";
  /** Rules by their ids; whoever names one says why. */
  readonly except?: readonly string[];
}

/** What a check of names, roles and structure finds in a part of the page; empty when all is well. */
export async function findAccessibilityFaults(page: Page, check: Check): Promise<string> {
  if (await page.evaluate("typeof axe === 'undefined'"))
    await page.evaluate(await readFile(CHECKER, "utf8"));
  // The checker's own rule wants all that is printed on a card to be in its name.
  const without = [...(check.except ?? []), "label-content-name-mismatch"];
  if (!check.contrast) without.push("color-contrast");
  const rules = Object.fromEntries(without.map((rule) => [rule, { enabled: false }]));
  const faults = await runChecker(page, check.within, { rules });
  if (check.contrast === "both themes") {
    await backstage(page, "changeTheme");
    const runOnly = ["color-contrast"];
    faults.push(...(await runChecker(page, check.within, { runOnly })));
    await backstage(page, "changeTheme");
  }
  return [...faults, ...(await page.evaluate(listStrangeNames, check.within))].join("; ");
}

function runChecker(page: Page, within: string, options: object): Promise<string[]> {
  return page.evaluate<string[]>(
    `axe.run(${JSON.stringify(within)}, ${JSON.stringify(options)}).then(({ violations }) =>
      violations.flatMap(({ id, nodes }) => nodes.slice(0, 6).map((node) =>
        id + " at " + node.html.slice(0, 200) + (id === "color-contrast" ? " " + node.any[0]?.message : ""))))`,
  );
}

/**
 * Runs in the page. Finds controls whose name leaves out the first words that they show: whoever sees
 * "Pharisees" and says it to the phone would find no such control.
 */
function listStrangeNames(within: string): string[] {
  const roles = ["button", "link", "tab", "option", "switch", "checkbox", "radio", "menuitem"];
  const controls = roles.map((role) => `[role=${role}][aria-label]`).join();
  const wordsOf = (text: string) =>
    ` ${text
      .toLowerCase()
      .replace(/[^\p{L}\p{M}\d]+/gu, " ")
      .trim()}`;
  const readFirstText = (control: Element) => {
    const texts = document.createTreeWalker(control, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode.parentElement;
      if (!text || !/\p{L}/u.test(texts.currentNode.textContent ?? "")) continue;
      if (text.closest("[aria-hidden=true]") || !text.checkVisibility({ opacityProperty: true }))
        continue;
      return (text.closest(".text") ?? text).textContent;
    }
    return "";
  };
  return [...document.querySelectorAll(within)]
    .flatMap((part) => [...part.querySelectorAll(controls)])
    .flatMap((control) => {
      const [name, printed] = [control.getAttribute("aria-label") ?? "", readFirstText(control)];
      // "Zech" is the beginning of "Zechariah".
      if (printed === "" || wordsOf(name).includes(wordsOf(printed))) return [];
      return [`"${printed}" is named "${name}"`];
    });
}

/** Texts that are hard to read, with their contrast. It sees drawn paper, where axe gives up. */
export function findPaleTexts(page: Page): Promise<string[]> {
  return page.evaluate(PALE_TEXTS);
}

/**
 * Finds text below 4.5:1 on the ground it stands on, be it a fill or drawn paper. The quiet tones
 * (muted, and amber for labels) are paler by design; they too must keep 2.4:1.
 */
const PALE_TEXTS = `(() => {
  const QUIET = ["169, 153, 127", "107, 103, 97", "154, 110, 34"];
  const canvas = new OffscreenCanvas(1, 1).getContext("2d", { willReadFrequently: true });
  const channels = (color) => {
    canvas.clearRect(0, 0, 1, 1);
    canvas.fillStyle = color;
    canvas.fillRect(0, 0, 1, 1);
    return canvas.getImageData(0, 0, 1, 1).data;
  };
  const light = (color) => {
    const [r, g, b] = [...channels(color)].slice(0, 3).map((value) => {
      const part = value / 255;
      return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * r + 0.7152 * g + 0.0722 * b;
  };
  const groundOf = (element) => {
    for (let box = element; box; box = box.parentElement) {
      const paper = box.querySelector(":scope > svg[viewBox] > path[fill^='#']");
      if (paper && box !== element) return paper.getAttribute("fill");
      const { backgroundColor } = getComputedStyle(box);
      if (channels(backgroundColor)[3] > 240) return backgroundColor;
    }
    return "white";
  };
  const texts = [...document.querySelectorAll(".text")].filter((text) => /[\\p{L}\\d]{2}/u.test(text.textContent));
  return texts.flatMap((text) => {
    const { color } = getComputedStyle(text);
    const [dark, bright] = [light(color), light(groundOf(text))].sort((a, b) => a - b);
    const ratio = (bright + 0.05) / (dark + 0.05);
    const least = QUIET.some((quiet) => color.includes(quiet)) ? 2.4 : 4.5;
    return ratio < least ? [text.textContent.slice(0, 40) + " " + ratio.toFixed(2)] : [];
  });
})()`;
