import type { DictionaryEntry } from "../../contracts/study-contexts";
import { buildRichDocument } from "../rich-document/build";
import type { RichDocument } from "../rich-document/model";
import { joinMetaLine } from "../text";
import {
  getDictionaryEntryBody,
  getDictionaryEntryMeta,
  getDictionaryEntrySourceLabel,
  getDictionaryEntrySummary,
  getDictionaryEntryTitle,
} from "./dictionary-entries";

export interface DictionaryDetailPresentation {
  readonly eyebrow: string;
  readonly title: string;
  readonly metaLine: string;
  readonly summary: string;
  readonly inlineMetaSummary: string;
  readonly document: RichDocument;
  readonly coordinatesLine: string | null;
}

export function buildDictionaryDetailPresentation({
  kindLabel,
  item,
}: {
  readonly kindLabel: string;
  readonly item: DictionaryEntry;
}): DictionaryDetailPresentation {
  const coordinates = [item.latitude, item.longitude].map((degrees) =>
    degrees === undefined ? null : `${degrees.toFixed(3)}°`,
  );
  return {
    eyebrow: kindLabel,
    title: getDictionaryEntryTitle(item),
    metaLine: getDictionaryEntrySourceLabel(item) ?? item.type,
    summary: getDictionaryEntrySummary(item, 220),
    inlineMetaSummary: getDictionaryEntryMeta(item),
    document: buildRichDocument(getDictionaryEntryBody(item)),
    coordinatesLine: joinMetaLine(coordinates) || null,
  };
}
