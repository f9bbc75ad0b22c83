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
  const { within, contrast } = check;
  if (await page.evaluate("typeof axe === 'undefined'"))
    await page.evaluate(await readFile(CHECKER, "utf8"));
  // The checker's own rule wants all that is printed on a card to be in its name.
  const without = [...(check.except ?? []), "label-content-name-mismatch", "color-contrast"];
  const rules = Object.fromEntries(without.map((rule) => [rule, { enabled: false }]));
  const { faults } = await runChecker(page, within, { rules });
  if (contrast) faults.push(...(await findContrastFaults(page, within)));
  if (contrast === "both themes") {
    await backstage(page, "changeTheme");
    faults.push(...(await findContrastFaults(page, within)));
    await backstage(page, "changeTheme");
  }
  return [...faults, ...(await page.evaluate(listStrangeNames, within))].join("; ");
}

/** Of a text with anything over it, even an empty box, or on a texture the checker is only unsure. */
async function findContrastFaults(page: Page, within: string): Promise<readonly string[]> {
  await page.evaluate(endTransitions);
  const covers = await page.evaluateHandle(leaveOnlyGrounds);
  const { faults, judged } = await runChecker(page, within, { runOnly: ["color-contrast"] });
  await covers.evaluate((putBack) => putBack());
  return judged === 0 ? ["The contrast of no text could be judged"] : faults;
}

interface Findings {
  readonly faults: string[];
  readonly judged: number;
}

function runChecker(page: Page, within: string, options: object): Promise<Findings> {
  return page.evaluate<Findings>(
    `axe.run(${JSON.stringify(within)}, ${JSON.stringify(options)}).then(({ violations, passes }) => ({
      faults: violations.flatMap(({ id, nodes }) => nodes.slice(0, 6).map((node) =>
        id + " at " + node.html.slice(0, 200) + (id === "color-contrast" ? " " + node.any[0]?.message : ""))),
      judged: [...violations, ...passes].flatMap(({ nodes }) => nodes).length,
    }))`,
  );
}

/** Runs in the page. After a change of theme, words pass through colours that nobody reads. */
function endTransitions(): void {
  // A style that is asked for begins the transitions that it needs.
  getComputedStyle(document.body).color;
  for (const motion of document.getAnimations())
    if (motion instanceof CSSTransition) motion.finish();
}

/**
 * Runs in the page. Leaves the texts and the plain grounds that they stand on: boxes that show nothing
 * themselves go, and so do the textures and shades over a ground.
 */
function leaveOnlyGrounds(): () => void {
  const rules = document.createElement("style");
  rules.textContent = `
    [data-bare="box"], svg[data-bare] * { visibility: hidden !important; }
    :where([data-bare="box"] > *) { visibility: visible; }
    [data-bare="ground"] { background-image: none !important; }`;
  const judge = (box: Element) => {
    const { visibility, backgroundColor, backgroundImage, overflow } = getComputedStyle(box);
    if (backgroundColor.startsWith("rgb(")) return "ground";
    // A box that is hidden loses the focus, and with it the tools beside a text.
    if (box === document.activeElement) return null;
    const hasText = [...box.childNodes].some((node) => node instanceof Text && node.data.trim());
    const isTint = backgroundColor !== "rgba(0, 0, 0, 0)";
    const isShade = backgroundImage === "none" || box.matches(".touch-none");
    // The checker breaks off when it meets a text whose scroller it has not seen.
    const scrolls = /auto|scroll/.test(overflow);
    return visibility === "visible" && !hasText && !isTint && isShade && !scrolls ? "box" : null;
  };
  // A drawing that fills its box and has no outline of its own is a shade.
  const boxes = [...document.querySelectorAll("body div, svg[width='100%']:not([viewBox])")];
  const verdicts = boxes.map((box) => [box, judge(box)] as const);
  for (const [box, verdict] of verdicts) if (verdict) box.setAttribute("data-bare", verdict);
  document.head.append(rules);
  return () => {
    rules.remove();
    for (const box of boxes) box.removeAttribute("data-bare");
  };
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
