import { type ReactNode, useMemo } from "react";
import { useStore } from "zustand";
import type { NoteInlineStyleRange } from "../../contracts/note";
import type { NoteContentToken } from "../../core/note-text/mentions";
import { Text } from "../../platform/view/text";
import type { StyleInput } from "../../platform/view/types";
import { useAppTheme } from "../../ui/theme/appearance";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { getPaperColors } from "../../ui/theme/paper-theme";
import { cutInlinePieces } from "./model/inline-pieces";
import { noteInlineReferenceStyle$ } from "./model/reference-style";

interface NoteInlineContentProps {
  readonly tokens: readonly NoteContentToken[];
  readonly textStyle?: StyleInput;
  readonly inlineStyleRanges?: readonly NoteInlineStyleRange[] | undefined;
  readonly testID?: string | undefined;
}

// A six-per-em space keeps the label off the edge of its wash.
const SIDE_PADDING = "\u2006";

/** The text of one block as one paragraph, with its references in the chosen style. */
export function NoteInlineContent(props: NoteInlineContentProps): ReactNode {
  const { tokens, inlineStyleRanges } = props;
  useAppTheme();
  const referenceStyle = useStore(noteInlineReferenceStyle$);
  const pad = referenceStyle === "linked-note-highlight" ? SIDE_PADDING : "";
  const pieces = useMemo(
    () => cutInlinePieces(tokens, inlineStyleRanges),
    [tokens, inlineStyleRanges],
  );
  return (
    <Text testID={props.testID} style={props.textStyle}>
      {pieces.map(({ type, text, start, styles: marks }) => (
        <Text
          key={start}
          style={[
            type === "reference" && [styles.reference, styles[referenceStyle]],
            marks.map((mark) => styles[mark]),
          ]}
        >
          {type === "reference" ? pad + text + pad : text}
        </Text>
      ))}
    </Text>
  );
}

const styles = createThemedStyles(({ name, fonts }) => {
  const paper = getPaperColors(name);
  return {
    reference: {
      fontFamily: fonts.serif,
      color: paper.amberStrong,
      backgroundColor: paper.amberWash,
      borderRadius: 4,
      textUnderlineOffset: 3,
    },
    "linked-note-highlight": {},
    "legacy-underline": { textDecoration: "underline" },
    "legacy-dotted-underline": { textDecoration: "underline dotted" },
    bold: { fontWeight: 700 },
    italic: { fontStyle: "italic" },
    highlight: { color: paper.ink, backgroundColor: paper.inkWash, borderRadius: 4 },
  };
});
