import { appOrigin } from "./app";

/** Runs before the workers start, and serves the app to all of them. */
export default async function setUp(): Promise<void> {
  await appOrigin();
}
