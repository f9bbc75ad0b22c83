import { truncateText } from "../../../core/text";
import type { CaptureSection } from "../../../longform/model/selection";
import { getThemeDisplayLabel } from "../../../repositories/presentation/theme-text";
import { readThemeBundleBySlug, type ThemeBundle } from "../../../repositories/themes/theme-bundle";
import {
  buildLongFormAnnotationReference,
  buildThemeAnnotationSourceContext,
  formatAnnotationSourceLine,
} from "../../../storage/display/source-context";
import { getThemeHref } from "../../../storage/links/study-links";
import type { SearchActivityDescriptor } from "../../../storage/system-search/service";
import type { EntryCaptureValues } from "../../capture/model/capture-records";
import { buildEntrySearchActivity } from "../../common/model/search-activity";

const LIMITS = { relatedLimit: 8, passageLimit: 28 };
const LEAD_SUMMARY_LENGTH = 240;
const DESCRIPTION_LENGTH = 160;

export function readThemePage(slug: string): ThemeBundle | null | Promise<ThemeBundle | null> {
  return slug ? readThemeBundleBySlug(slug, LIMITS) : null;
}

export function buildThemeCaptureValues(
  bundle: ThemeBundle,
  section: CaptureSection,
): EntryCaptureValues {
  const { id, slug } = bundle.entry;
  const title = getThemeDisplayLabel(bundle.entry);
  const sourceContext = buildThemeAnnotationSourceContext({ title, slug, ...section });
  const sourceLine = formatAnnotationSourceLine(sourceContext) ?? "From theme";
  return {
    portalId: `theme-capture:${slug}`,
    testIDPrefix: "theme",
    placeholder: "Add a thought…",
    contextNoun: "theme",
    contextText: sourceLine,
    noteSourceLine: sourceLine,
    sourceType: "theme",
    sourceId: id,
    sectionId: section.sectionId,
    referenceLabel: buildLongFormAnnotationReference(title, section.sectionTitle),
    sourceContext,
    fallbackText: getLeadSummary(bundle) || "Theme",
    thoughtLabels: ["theme"],
    highlightLabels: ["theme", "highlight"],
  };
}

export function describeThemeActivity(
  bundle: ThemeBundle,
  sectionId: string | null,
): SearchActivityDescriptor {
  const { slug, sourceKinds, featuredPassages } = bundle.entry;
  return buildEntrySearchActivity({
    href: getThemeHref(slug, sectionId),
    title: getThemeDisplayLabel(bundle.entry),
    description: truncateText(getLeadSummary(bundle), DESCRIPTION_LENGTH),
    keywords: [...sourceKinds, ...featuredPassages.map(({ label }) => label)],
  });
}

function getLeadSummary({ entry, detail }: ThemeBundle): string {
  return truncateText(detail?.leadText || entry.summary || entry.title, LEAD_SUMMARY_LENGTH);
}
