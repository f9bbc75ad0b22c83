import { type ReactNode, useState } from "react";
import {
  AddSheet,
  AnnotationSheet,
  DictionarySheet,
  FoldedNote,
  LexiconSheet,
  NoteSheet,
  PaperSheetFrame,
  ReferenceSheet,
  WideSheet,
} from "../sheets";
import { PageSection, useTell } from "./page-section";
import { UNDER_WHOSE_WINGS, WHERE_YOU_GO } from "./ruth";

export function SheetPieces(): ReactNode {
  const tell = useTell();
  const [thoughts, setThoughts] = useState<readonly { id: number; text: string }[]>([]);
  return (
    <PageSection title="Sheets">
      <div className="web-kit__tiles" data-testid="sheets">
        <LexiconSheet
          word={
            <span lang="he" dir="rtl">
              חֶסֶד
            </span>
          }
          strongs="H2617"
          transliteration="ḥesed"
          gloss="Kindness that holds to its promise, beyond what duty asks."
          onOpen={() => tell("ḥesed opened")}
        />
        <DictionarySheet title="Gleaning" icon="✦" onOpen={() => tell("Gleaning opened")}>
          What the reapers left belonged to the poor, the stranger and the widow.
        </DictionarySheet>
        <ReferenceSheet locus="Ruth 2:12" onOpen={() => tell("Ruth 2:12 opened")}>
          {UNDER_WHOSE_WINGS}
        </ReferenceSheet>
        <AnnotationSheet scope="Ruth 1:16" time="Tuesday">
          She promises it on the road, before she has seen the place.
        </AnnotationSheet>
        <NoteSheet title="Empty and full" footerLabel="Edited on 3 May">
          Naomi comes home empty. The book ends with a child on her lap.
        </NoteSheet>
        <PaperSheetFrame
          family="printed"
          variant="portrait"
          icon="◆"
          title="Boaz"
          metadata="Bethlehem"
          action={
            <button type="button" onClick={() => tell("Boaz kept")}>
              Keep
            </button>
          }
          onOpen={() => tell("Boaz opened")}
        >
          A worthy man of the family of Elimelech.
        </PaperSheetFrame>
        {thoughts.map(({ id, text }) => (
          <AnnotationSheet key={id} time="just now">
            {text}
          </AnnotationSheet>
        ))}
        <AddSheet onAdd={(text) => setThoughts([...thoughts, { id: thoughts.length, text }])} />
      </div>
      <WideSheet.Root>
        <WideSheet.Head>
          <WideSheet.Verse>Ruth 1:16</WideSheet.Verse>
          <WideSheet.Affordance onClick={() => tell("Ruth 1:16 opened")}>Open</WideSheet.Affordance>
        </WideSheet.Head>
        <WideSheet.Body>{WHERE_YOU_GO}</WideSheet.Body>
        <WideSheet.Footer>
          <WideSheet.Label>Words</WideSheet.Label>{" "}
          <WideSheet.Detail>go, stay, people</WideSheet.Detail>
        </WideSheet.Footer>
      </WideSheet.Root>
      <FoldedNote.Root>
        <FoldedNote.Row>
          <FoldedNote.Label>Harvest</FoldedNote.Label>
          <FoldedNote.Detail>Barley first, then wheat</FoldedNote.Detail>
        </FoldedNote.Row>
        <FoldedNote.Footer>Folded on 12 May</FoldedNote.Footer>
      </FoldedNote.Root>
    </PageSection>
  );
}
