import { type ReactNode, useState } from "react";
import { ScriptureSidePaneLayout as Pane, ScriptureSidePane } from "../side-pane";
import { StudyContextCard } from "../study-card";
import { PageSection, useTell } from "./page-section";
import { RUTH_1, UNDER_WHOSE_WINGS } from "./ruth";

export function ScrollingPieces(): ReactNode {
  const tell = useTell();
  return (
    <PageSection title="Study card and side pane">
      <StudyContextCard
        icon="ח"
        title="Under whose wings"
        category="Theme"
        origin="Ruth 2:12"
        originVariant="current"
        defaultCollapsed
        actions={
          <button type="button" onClick={() => tell("Theme kept")}>
            Keep
          </button>
        }
        source={UNDER_WHOSE_WINGS}
        provenance="World English Bible"
        notes={[{ scope: "Ruth 3:9", time: "Monday", body: "The same word: wing, or corner." }]}
        onAdd={(thought) => tell(`“${thought}” added`)}
        footer="3 passages"
      >
        Boaz speaks of the wings of God. At the threshing floor Ruth asks him to spread his own.
      </StudyContextCard>
      <SidePane />
    </PageSection>
  );
}

const MODES = { chapter: RUTH_1, verse: RUTH_1.slice(2, 3) } as const;

function SidePane(): ReactNode {
  const [isOpen, setOpen] = useState(true);
  const [mode, setMode] = useState<keyof typeof MODES>("chapter");
  const tab = (key: keyof typeof MODES, label: string) => ({
    key,
    label,
    active: isOpen && mode === key,
    controls: "web-kit-pane",
    badge: MODES[key].length,
    onSelect: () => {
      setMode(key);
      setOpen(true);
    },
  });
  return (
    <ScriptureSidePane
      aria-label="Ruth 1"
      data-testid="side-pane"
      open={isOpen}
      collapsedVisible
      tabs={[tab("chapter", "Chapter"), tab("verse", "Verse")]}
    >
      <Pane.Header>
        <Pane.HeaderRow>
          <Pane.HeaderCopy>
            <Pane.Title>Ruth 1</Pane.Title>
            <Pane.Meta>World English Bible</Pane.Meta>
          </Pane.HeaderCopy>
          <Pane.HideAction onClick={() => setOpen(false)}>Hide</Pane.HideAction>
        </Pane.HeaderRow>
      </Pane.Header>
      <Pane.Body id="web-kit-pane">
        {MODES[mode].map((verse) => (
          <p key={verse}>{verse}</p>
        ))}
      </Pane.Body>
    </ScriptureSidePane>
  );
}
