import { expect, it } from "vitest";
import { findImportProblems } from "./import-rules.mjs";

const AROUND = {
  "platform/view/box.tsx": "export const Box = () => <div />;",
  "platform/view/types.ts": 'import type { CSSProperties } from "react";',
  "platform/system/use-size.ts": 'import { useState } from "react";',
  "platform/system/size.ts": 'export { useSize } from "./use-size";',
  "platform/testing/install.ts": "",
  "notes/list.ts": "",
  "reader/page.ts": "",
};

function check(path: string, text: string): string[] {
  return findImportProblems(new Map(Object.entries({ ...AROUND, [path]: text })));
}

it.each([
  ["notes/a.ts", 'import { a } from "../reader/page";', "notes may not import from reader"],
  ["notes/a.ts", 'import type { A } from "../reader/page";', "notes may not import from reader"],
  ["notes/a.ts", 'const a = () => import("../reader/page");', "notes may not import from reader"],
  ["contracts/a.ts", 'import "../platform/view/types";', "may not import from platform"],
  ["core/a.ts", 'import { a } from "../../content/packs";', "from outside the app"],
  ["misc/a.ts", "", "no place in the folder order"],
  ["ui/a.ts", 'import { a } from "../platform/testing/install";', "is for tests"],
  ["storage/a.ts", 'import { useStore } from "zustand";', "imports zustand"],
  ["notes/model/a.ts", 'import { Text } from "@codemirror/state";', "imports @codemirror/state"],
  ["notes/model/a.ts", 'import { Box } from "../../platform/view/box";', "view/box.tsx"],
  [
    "storage/a.ts",
    'import {\n  useSize,\n} from "../platform/system/size";',
    "use-size.ts → react",
  ],
])("refuses %s with %s", (path, text, problem) => {
  expect(check(path, text)).toEqual([expect.stringContaining(problem)]);
});

it.each([
  ["reader/a.ts", 'import { a } from "../notes/list";'],
  ["storage/a.ts", 'import { createStore } from "zustand/vanilla";'],
  ["notes/model/a.ts", 'import { NO_STYLE } from "../../platform/view/types";'],
  ["notes/model/a.ts", 'import type { Size } from "../../platform/system/size";'],
  ["core/a.test.ts", 'import "../platform/testing/install";\nimport "../reader/page";'],
  ["storage/testing/a.ts", 'import "../../platform/testing/install";'],
])("allows %s with %s", (path, text) => {
  expect(check(path, text)).toEqual([]);
});
