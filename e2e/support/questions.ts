import type { Page } from "@playwright/test";

/**
 * Notes the questions to the database for which the page stands still, from the next address on. The
 * function answers, for each since it was asked last, whether a chapter could be read already.
 */
export async function noteQuestions(page: Page): Promise<() => Promise<boolean[]>> {
  await page.addInitScript(() => {
    const { postMessage } = Worker.prototype;
    const questions: boolean[] = [];
    Object.assign(globalThis, { questions });
    Worker.prototype.postMessage = function (...message: unknown[]) {
      const [request] = message as [{ readonly waiting?: boolean }];
      const isRead = document.querySelector("[data-testid=chapter] [data-row]") !== null;
      if (request.waiting) questions.push(isRead);
      return Reflect.apply(postMessage, this, message);
    };
  });
  return () => page.evaluate(() => Reflect.get(globalThis, "questions").splice(0));
}
