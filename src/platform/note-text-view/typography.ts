import type { NativeEditorBlockType } from "./types";

export const NOTE_EDITOR_BODY_FONT_SIZE = 17;
export const NOTE_EDITOR_BODY_LINE_HEIGHT = 28;
export const NOTE_EDITOR_HEADING1_TOP_SPACING = 18;
export const NOTE_EDITOR_HEADING2_TOP_SPACING = 18;
const NOTE_EDITOR_HEADING3_TOP_SPACING = 14;
export const BLOCK_INDENT_STEP = 22;

interface BodyType {
  readonly fontFamily: string;
  readonly fontSize: number;
  readonly lineHeight: number;
}

export interface MeasureTextStyle extends BodyType {
  readonly fontWeight?: "700";
  readonly fontStyle?: "italic";
}

export function getHeadingTopSpacing(type: NativeEditorBlockType, isFirstBlock: boolean): number {
  if (isFirstBlock) return 0;
  if (type === "heading1") return NOTE_EDITOR_HEADING1_TOP_SPACING;
  if (type === "heading2") return NOTE_EDITOR_HEADING2_TOP_SPACING;
  return type === "heading3" ? NOTE_EDITOR_HEADING3_TOP_SPACING : 0;
}

export function getMeasureTextStyle(
  input: BodyType & {
    readonly sansFontFamily: string;
    readonly block: {
      readonly type: NativeEditorBlockType;
      readonly bold?: boolean;
      readonly italic?: boolean;
    };
  },
): MeasureTextStyle {
  const { block, fontFamily, sansFontFamily, fontSize, lineHeight } = input;
  const { type } = block;
  return {
    fontFamily,
    fontSize,
    lineHeight,
    ...(type === "heading1" && { fontSize: 28, lineHeight: 32 }),
    ...(type === "heading2" && { fontSize: 24, lineHeight: 28 }),
    ...(type === "heading3" && { fontFamily: sansFontFamily, fontSize: 20, lineHeight: 24 }),
    ...((block.bold || type === "heading3") && { fontWeight: "700" }),
    ...((block.italic || type === "quote" || type === "blockquote") && { fontStyle: "italic" }),
  };
}
