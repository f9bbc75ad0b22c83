import { ConnectionError } from "../../platform/net/connection-error";
import { afterDelay } from "../../platform/system/schedule";

/** A page is blank meanwhile. */
const PATIENCE_MS = 5000;

/** Over some seconds after a question that has not been answered. */
let silence: Promise<"silent"> | null = null;

/** Something came back, whatever it was: whoever asks next may wait for it again. */
export function endSilence(): void {
  silence = null;
}

/**
 * For whoever has something else to show. A network that neither answers nor fails is waited for once,
 * and then not again until it has answered. The question itself goes on.
 */
export async function answerInTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  silence ??= new Promise((resolve) => afterDelay(PATIENCE_MS, () => resolve("silent")));
  const settled = answer.then(
    () => "settled",
    () => "settled",
  );
  if ((await Promise.race([settled, silence])) === "silent") {
    throw new ConnectionError("The server has not answered for a while.");
  }
  endSilence();
  return answer;
}
