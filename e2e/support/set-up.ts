import { chooseBrowser } from "../../scripts/browser.mjs";
import { appOrigin } from "./app";

/** Runs before the workers start: all of them take this browser, and are served this app. */
export default async function setUp(): Promise<void> {
  await chooseBrowser();
  await appOrigin();
}
