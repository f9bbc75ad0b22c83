import { type ReactNode, useState } from "react";
import {
  ContextPreviewCard,
  LexiconIdentityStrip,
  ScriptureStudyVerseGroup,
  StudyPanel,
  StudyRail,
  StudyRailGroup,
  StudyRailItem,
} from "../study";
import { StudyNotesSection } from "../study-notes";
import { PageSection, useTell } from "./page-section";
import { WHERE_YOU_GO } from "./ruth";

const TRAIL = ["Ruth 1:16", "ḥesed", "Ruth 2:20"] as const;

export function StudyPieces(): ReactNode {
  const tell = useTell();
  const [trail, setTrail] = useState<readonly string[]>(TRAIL);
  const [openItem, setOpenItem] = useState("ḥesed");
  const [notes, setNotes] = useState([
    { scope: "Ruth 1:16", time: "Tuesday", body: "An oath between two women who own nothing." },
  ]);
  const item = (title: string) => ({
    title,
    open: openItem === title,
    onToggle: () => setOpenItem(openItem === title ? "" : title),
  });
  return (
    <PageSection title="Study">
      <StudyPanel trail={trail.length > 0 && trail.join(" › ")} onClear={() => setTrail([])}>
        <ScriptureStudyVerseGroup reference="Ruth 1:16" count="2 cards">
          <ContextPreviewCard
            title="ḥesed"
            meta="H2617"
            caption="Said of Ruth twice, of God once"
            active
            onClick={() => tell("ḥesed previewed")}
          />
          <ContextPreviewCard
            title="Ruth 2:11"
            variant="reference"
            onClick={() => tell("Ruth 2:11 previewed")}
          >
            Boaz has heard what she left behind.
          </ContextPreviewCard>
        </ScriptureStudyVerseGroup>
        <LexiconIdentityStrip
          original={
            <span lang="he" dir="rtl">
              חֶסֶד
            </span>
          }
          transliteration="ḥesed"
        />
      </StudyPanel>
      <StudyRail aria-label="Study of Ruth 1" trail="Ruth 1">
        <StudyRailGroup reference="Ruth 1:16" countLabel="2 words" summary={WHERE_YOU_GO}>
          <StudyRailItem {...item("ḥesed")} meta="H2617" caption="Kindness" badge="3">
            It stands in 1:8, 2:20 and 3:10.
          </StudyRailItem>
          <StudyRailItem {...item("gōʾēl")} meta="H1350" caption="Redeemer" badge="20">
            The near kinsman who buys back what a family has lost.
          </StudyRailItem>
        </StudyRailGroup>
      </StudyRail>
      <StudyNotesSection
        defaultOpen
        notes={notes}
        annotationIcon="✎"
        onAdd={(body) => setNotes([...notes, { scope: "", time: "just now", body }])}
      />
    </PageSection>
  );
}
