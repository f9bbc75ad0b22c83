import { chooseBrowser } from "../../scripts/browser.mjs";
import { appOrigin } from "./app";
import { runFolder } from "./run-folder";

/** Runs before the workers start: all of them take this browser, and are served this app. */
export default async function setUp(): Promise<void> {
  // Named here, or each worker would build all that they share for itself.
  runFolder();
  await chooseBrowser();
  await appOrigin();
}
