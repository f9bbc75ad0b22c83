import { Fragment, type ReactNode, type Ref } from "react";
import { Text } from "../../platform/view/text";
import type { Style, ViewHandle } from "../../platform/view/types";
import { useAppearance } from "../../ui/theme/appearance";
import { createAppearanceStyles } from "../../ui/theme/live-styles";
import { scaleReadingMetric } from "../../ui/theme/reader-appearance";
import type { ChapterBlock, VersePiece } from "./chapter-blocks";
import type { VerseRange } from "./chapter-place";

// Poetry hangs: its numbers stand in a gutter, answering lines step in, and what is too long for the
// width goes on further in than both. Counted in ems of the text.
const GUTTER = 1.5;
const STEP = 1.3;

const styles = createAppearanceStyles(({ theme, resolvedReaderAppearance }) => {
  const { colors, fonts } = theme;
  const scale = (value: number) => scaleReadingMetric(value, resolvedReaderAppearance);
  const family = resolvedReaderAppearance.fontMode === "native" ? "System" : fonts.reading;
  const number: Style = {
    fontFamily: fonts.sans,
    fontSize: scale(11.5),
    fontWeight: 600,
    color: colors.accentDeep,
    userSelect: "none",
  };
  const text: Style = {
    fontFamily: family,
    fontSize: scale(20),
    lineHeight: scale(32),
    color: colors.textReading,
  };
  return {
    paragraph: { ...text, marginBottom: scale(14), textWrap: "pretty" },
    line: { ...text, position: "relative" },
    lastLine: { marginBottom: scale(14) },
    stanza: { marginTop: scale(14) },
    section: {
      fontFamily: fonts.sans,
      fontSize: scale(15),
      lineHeight: scale(22),
      fontWeight: 600,
      color: colors.text,
      marginTop: scale(26),
      marginBottom: scale(10),
    },
    subsection: {
      fontFamily: fonts.sans,
      fontSize: scale(13.5),
      lineHeight: scale(20),
      fontWeight: 500,
      color: colors.textMuted,
      marginTop: scale(18),
      marginBottom: scale(8),
    },
    superscription: {
      fontFamily: fonts.readingItalic,
      fontSize: scale(18),
      lineHeight: scale(27),
      color: colors.textMuted,
      marginBottom: scale(14),
    },
    // Raised without pushing the lines apart.
    number: { ...number, lineHeight: 0, verticalAlign: "0.42em" },
    gutterNumber: {
      ...number,
      position: "absolute",
      left: 0,
      lineHeight: scale(30),
      textIndent: 0,
    },
    marked: {
      backgroundColor: colors.accentSurfaceMuted,
      borderRadius: 4,
      boxDecorationBreak: "clone",
      WebkitBoxDecorationBreak: "clone",
      padding: "3px 2px",
      margin: "0 -2px",
    },
  };
});

interface ChapterTextProps {
  readonly blocks: readonly ChapterBlock[];
  readonly marked: VerseRange | null;
  /** The words with which the marked verses begin. */
  readonly markedRef: Ref<ViewHandle>;
}

export function ChapterText({ blocks, marked, markedRef }: ChapterTextProps): ReactNode {
  useAppearance();
  const isMarked = ({ verse }: VersePiece) =>
    marked !== null && verse >= marked.first && verse <= marked.last;
  const start = blocks.flatMap(piecesOf).find(isMarked);
  const drawPieces = (pieces: readonly VersePiece[], numberStyle: Style) =>
    pieces.map((piece, index) => (
      <Fragment key={piece.verse}>
        {index > 0 && " "}
        {piece.isFirst && (
          <Text style={index === 0 ? numberStyle : styles.number}>{`${piece.verse}\u00A0`}</Text>
        )}
        <Text
          {...(isMarked(piece) && { style: styles.marked, testID: "marked-verse" })}
          {...(piece === start && { viewRef: markedRef })}
        >
          {piece.text}
        </Text>
      </Fragment>
    ));

  return blocks.map((block, index) => {
    const key = `${index}`;
    if (block.kind === "heading") return <Heading key={key} {...block} />;
    if (block.kind === "superscription") {
      return (
        <Text key={key} selectable style={styles.superscription}>
          {block.text}
        </Text>
      );
    }
    if (block.kind === "paragraph") {
      return (
        <Text key={key} selectable style={styles.paragraph}>
          {drawPieces(block.pieces, styles.number)}
        </Text>
      );
    }
    const style = [
      styles.line,
      hangingIndent(block.indent),
      block.startsStanza && blocks[index - 1]?.kind === "line" && styles.stanza,
      blocks[index + 1]?.kind !== "line" && styles.lastLine,
    ];
    return (
      <Text key={key} selectable style={style}>
        {drawPieces(block.pieces, styles.gutterNumber)}
      </Text>
    );
  });
}

function Heading({ level, text }: { readonly level: number; readonly text: string }): ReactNode {
  const isSection = level === 1;
  return (
    <Text heading={isSection ? 2 : 3} style={isSection ? styles.section : styles.subsection}>
      {text}
    </Text>
  );
}

function piecesOf(block: ChapterBlock): readonly VersePiece[] {
  return "pieces" in block ? block.pieces : [];
}

const INDENTS = new Map<number, Style>();

function hangingIndent(indent: number): Style {
  let style = INDENTS.get(indent);
  if (!style) {
    const overhang = Math.max(2, indent) * STEP;
    style = {
      paddingLeft: `${GUTTER + overhang}em`,
      textIndent: `${(indent - 1) * STEP - overhang}em`,
    };
    INDENTS.set(indent, style);
  }
  return style;
}
