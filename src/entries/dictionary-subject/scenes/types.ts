import type { ResourceEntry } from "../../../contracts/resource";
import type { InlineResourceReference } from "../../../repositories/catalogue/inline-references";
import type { SubjectBundle } from "../../../study/model/subject";
import type { PassagePreview } from "../../../study/passage/model/passage-preview";
import type { DictionarySubjectDetailModel } from "../model/detail";

/** Where the links of an article lead. */
export interface ArticleLinks {
  readonly onPressReference: (reference: string) => void;
  readonly onPressResourceReference: (reference: InlineResourceReference) => void;
}

/** What the scenes of a subject show, and what they may ask of its screen. */
export interface DictionarySubjectSceneInputs extends Pick<SubjectBundle, "subject" | "family"> {
  readonly articles: DictionarySubjectDetailModel["articles"];
  readonly links: ArticleLinks;
  readonly onOpenPassage: (passage: PassagePreview) => void;
  readonly onOpenRelated: (resource: ResourceEntry) => void;
  readonly onOpenHref: (href: string) => void;
}

/** What a scene has unfolded. It outlasts a visit to another tab. */
export interface SceneFolding {
  readonly expandedKeys: readonly string[];
  readonly setExpanded: (key: string, expanded: boolean) => void;
}
