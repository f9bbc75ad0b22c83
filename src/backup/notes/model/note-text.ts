import type { Note, NoteBlock, NoteBlockType } from "../../../contracts/note";

export type NoteTextFormat = "plain-text" | "markdown";

export interface NoteExportOptions {
  /** Summary, tags and teaching details. */
  readonly includeProperties: boolean;
}

const indented = ({ indent = 0 }: NoteBlock, marker: string) => "  ".repeat(indent) + marker;

const MARKERS: Readonly<Record<NoteBlockType, (block: NoteBlock) => string>> = {
  paragraph: () => "",
  toggle: () => "",
  heading1: () => "# ",
  heading2: () => "## ",
  heading3: () => "### ",
  bullet: (block) => indented(block, "- "),
  numbered: (block) => indented(block, "1. "),
  checkbox: (block) => indented(block, block.checked ? "- [x] " : "- [ ] "),
  quote: () => "> ",
  blockquote: () => "> ",
};

export function serializeNoteBody({ blocks }: Note): string {
  const lines = blocks.map((block) => MARKERS[block.type](block) + block.content.trimEnd());
  return lines.join("\n").trim();
}

export function serializeNoteForTextShare(
  note: Note,
  format: NoteTextFormat,
  { includeProperties }: NoteExportOptions,
): string {
  const title = format === "markdown" ? `# ${note.title}` : note.title;
  const properties = includeProperties ? serializeProperties(note, format) : "";
  return [title, properties, serializeNoteBody(note)].filter(Boolean).join("\n\n");
}

function serializeProperties(note: Note, format: NoteTextFormat): string {
  const properties = {
    Summary: note.summary,
    Tags: note.tags.join(", "),
    Speaker: note.teachingDetails?.speaker,
    Series: note.teachingDetails?.series,
    Source: note.teachingDetails?.source,
    Link: note.teachingDetails?.link,
    Created: note.createdAt,
    Modified: note.updatedAt,
  };
  const bold = format === "markdown" ? "**" : "";
  return Object.entries(properties)
    .flatMap(([label, value]) => (value ? `${bold}${label}:${bold} ${value}` : []))
    .join("\n");
}
