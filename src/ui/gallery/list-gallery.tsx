import type { ReactNode } from "react";
import { List } from "../../platform/view/list";
import { NotesLedgerRow } from "../paper/notes-ledger-row";
import type { ThemedProps } from "../paper/text-slot";
import { GallerySection, useGalleryTheme } from "./gallery-section";

const KINDS = ["note", "annotation", "prayer", "question"] as const;
const LINES = [
  "The light shines in the darkness.",
  "John begins where Genesis begins, but goes further back: before there was anything to light, there was the light.",
  "For Anna, and for the long road home. For those who wait at the end of it, and for the dog.",
];

interface Entry {
  readonly id: string;
  readonly number: number;
  readonly themed: ThemedProps;
}

const ROW_COUNT = 2000;
const NUMBERS = Array.from({ length: ROW_COUNT }, (_, index) => index + 1);

/** As long as a journal of many years. */
export function ListGallery(): ReactNode {
  const themed = useGalleryTheme();
  const items = NUMBERS.map((number) => ({ id: String(number), number, themed }));
  return (
    <GallerySection title="A long list">
      <List
        items={items}
        keyOf={(entry) => entry.id}
        renderItem={renderEntry}
        estimatedRowHeight={92}
        style={{ height: 420 }}
        testID="gallery-list"
      />
    </GallerySection>
  );
}

function renderEntry({ number, themed }: Entry): ReactNode {
  const hasTitle = number % 3 !== 0;
  return (
    <NotesLedgerRow
      {...themed}
      kind={KINDS[number % KINDS.length] ?? "note"}
      body={LINES[number % LINES.length]}
      age={`${number} d`}
      onPress={() => {}}
      title={hasTitle ? `Entry ${number}` : undefined}
      {...(number % 5 === 0 && { folder: "Gospels", counts: "2 links" })}
    />
  );
}
