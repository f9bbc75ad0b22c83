import { expect, test } from "vitest";
import { buildLegacyDictionarySubjectHref, preferredSubjectTab } from "./legacy-href";

const article = (resourceId: string, kind: "profile" | "dictionary", isLead: boolean) => ({
  ...{ resourceId, kind, isLead },
  ...{ articleId: resourceId, resourceCode: "", title: resourceId, orderIndex: 0 },
});
const subject = {
  id: "place:Jerusalem",
  resources: [
    article("Jerusalem", "dictionary", true),
    article("Salem", "dictionary", false),
    article("Portrait", "profile", false),
  ],
};

test.each([
  ["entity", "Jerusalem", null, ""],
  ["entity", "Jerusalem", "passages", "?tab=key-passages"],
  ["entity", "Jerusalem", "family", "?tab=family-tree"],
  ["entity", "Jerusalem", "constructor", ""],
  ["resource", "Jerusalem", null, "?tab=dictionary"],
  ["resource", "Portrait", null, "?tab=profile"],
  ["resource", "Salem", null, "?tab=related"],
  ["resource", "Zion", null, ""],
] as const)("the %s %s with the tab %s leads to %j", (aliasKind, aliasId, tab, query) => {
  const alias = { aliasKind, aliasId, preferredTab: preferredSubjectTab(tab) };
  expect(buildLegacyDictionarySubjectHref(subject, alias)).toBe(
    `/dictionary/place%3AJerusalem${query}`,
  );
});
