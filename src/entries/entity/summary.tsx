import type { ReactNode } from "react";
import type { RichDocument } from "../../core/rich-document/model";
import { RichDocumentView } from "../../ui/rich-text/document-view";
import { PROSE } from "../../ui/rich-text/prose-style";
import { colors } from "../../ui/theme/theme";

interface EntitySummaryProps {
  readonly document: RichDocument;
  /** The accent unless given. */
  readonly referenceColor: string | undefined;
  readonly onPressReference: (reference: string) => void;
}

const PLAIN = {};
const LAYOUT = {
  document: { gap: 10 },
  section: { gap: 10 },
  list: { gap: 6 },
  listItemRow: { flexDirection: "row", gap: 8 },
  sectionTitle: PLAIN,
  inlineReference: PLAIN,
  lexicon: PLAIN,
} as const;

/** Running text without headings, in which only Scripture is linked. */
export function EntitySummary(props: EntitySummaryProps): ReactNode {
  const { document, referenceColor, onPressReference } = props;
  const accent = colors.accentInk;
  const scriptureReference = { fontWeight: 600, color: referenceColor ?? accent };
  return (
    <RichDocumentView
      document={document}
      links={{ onPressReference }}
      styles={{ ...LAYOUT, paragraph: PROSE, listMarker: PROSE, scriptureReference }}
      hidesTitle={() => true}
    />
  );
}
