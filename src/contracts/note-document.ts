import * as z from "zod/mini";
import { choiceBy, flag, list, nonEmptyText, optional, record, text } from "./fields";
import { noteBlockIndent, noteBlockType } from "./note";
import { type Infer, lazySchema } from "./schema";

// A note as typed nodes, where a scripture reference is a node and not a mention in the text.

export const NoteSemanticInlineMarkSchema = lazySchema(() =>
  z.enum(["bold", "italic", "highlight"]),
);
export type NoteSemanticInlineMark = Infer<typeof NoteSemanticInlineMarkSchema>;

export const NoteSemanticTextNodeSchema = lazySchema(() =>
  record({
    type: z.literal("text"),
    text: text(),
    marks: optional(list(NoteSemanticInlineMarkSchema.type)),
  }),
);
export type NoteSemanticTextNode = Infer<typeof NoteSemanticTextNodeSchema>;

export const NoteSemanticScriptureRefNodeSchema = lazySchema(() =>
  record({
    type: z.literal("scriptureRef"),
    id: nonEmptyText(),
    reference: nonEmptyText(),
    label: nonEmptyText(),
    translation: optional(nonEmptyText()),
  }),
);
export type NoteSemanticScriptureRefNode = Infer<typeof NoteSemanticScriptureRefNodeSchema>;

export const NoteSemanticInlineNodeSchema = lazySchema(() =>
  choiceBy("type", [NoteSemanticTextNodeSchema.type, NoteSemanticScriptureRefNodeSchema.type]),
);
export type NoteSemanticInlineNode = Infer<typeof NoteSemanticInlineNodeSchema>;

export const NoteSemanticTextBlockSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    type: noteBlockType(),
    content: z._default(list(NoteSemanticInlineNodeSchema.type), []),
    checked: optional(flag()),
    isOpen: optional(flag()),
    indent: optional(noteBlockIndent()),
  }),
);
export type NoteSemanticTextBlock = Infer<typeof NoteSemanticTextBlockSchema>;

export const NoteSemanticSeedBlockSchema = lazySchema(() =>
  record({
    id: nonEmptyText(),
    type: z.literal("seedBlock"),
    seedId: nonEmptyText(),
    collapsed: optional(flag()),
  }),
);
export type NoteSemanticSeedBlock = Infer<typeof NoteSemanticSeedBlockSchema>;

export const NoteSemanticBlockSchema = lazySchema(() =>
  choiceBy("type", [NoteSemanticTextBlockSchema.type, NoteSemanticSeedBlockSchema.type]),
);
export type NoteSemanticBlock = Infer<typeof NoteSemanticBlockSchema>;

export const NoteSemanticDocumentSchema = lazySchema(() =>
  record({ version: z.literal(1), blocks: z._default(list(NoteSemanticBlockSchema.type), []) }),
);
export type NoteSemanticDocument = Infer<typeof NoteSemanticDocumentSchema>;
