import { type ReactNode, useState } from "react";
import {
  JournalCaptureAction,
  JournalCaptureCard,
  JournalCollectionFilters,
  JournalDaySection,
  JournalEmptyState,
  JournalFinderPane,
  JournalFinderRow,
  JournalIndexShell,
  JournalIndexTabs,
  JournalIndexWorkspace,
  JournalNoteLine,
  JournalSlipCard,
  JournalSlipTray,
} from "../journal";
import { PageSection, useTell } from "./page-section";

const TABS = [
  { value: "days", label: "Days", count: 2 },
  { value: "prayers", label: "Prayers", count: 0 },
] as const;

const COLLECTIONS = [
  { value: "all", label: "All" },
  { value: "ruth", label: "Ruth" },
] as const;

export function JournalPieces(): ReactNode {
  const tell = useTell();
  const [tab, setTab] = useState<(typeof TABS)[number]["value"]>("days");
  const [collection, setCollection] = useState<(typeof COLLECTIONS)[number]["value"]>("all");
  const [words, setWords] = useState("");
  const keep = () => {
    tell(words ? `“${words}” kept` : "Nothing to keep");
    setWords("");
  };
  return (
    <PageSection title="Journal">
      <JournalIndexShell title="Journal" subtitle="May">
        <JournalIndexTabs aria-label="Journal" value={tab} options={TABS} onChange={setTab} />
        <JournalIndexWorkspace
          aside={
            <JournalCollectionFilters
              value={collection}
              options={COLLECTIONS}
              onChange={setCollection}
            />
          }
        >
          <JournalCaptureCard
            value={words}
            onChange={setWords}
            placeholder="What stayed with you?"
            actions={<JournalCaptureAction icon="✎" label="Keep" onClick={keep} />}
            footerHint="Ruth 1"
          />
          {tab === "days" ? (
            <JournalDaySection title="Tuesday, 6 May">
              <JournalSlipTray scrolls>
                <JournalSlipCard
                  kind="Prayer"
                  reference="Ruth 1:9"
                  when="8:10"
                  body="That they may find rest."
                  onClick={() => tell("Prayer opened")}
                />
                <JournalSlipCard
                  kind="Thought"
                  status="Open"
                  body="Why does she kiss them twice?"
                  aged
                  onClick={() => tell("Thought opened")}
                />
              </JournalSlipTray>
              <JournalNoteLine
                icon="✎"
                title="Empty and full"
                summary="Naomi comes home empty."
                affordance="›"
                onClick={() => tell("Empty and full opened")}
              />
            </JournalDaySection>
          ) : (
            <JournalEmptyState title="No prayers yet" body="They are kept here by day." />
          )}
        </JournalIndexWorkspace>
        <JournalFinderPane aria-label="Finder" title="Find">
          <JournalFinderRow icon="#" label="Naomi" meta="4" />
          <JournalFinderRow icon="#" label="Harvest" meta="2" />
        </JournalFinderPane>
      </JournalIndexShell>
    </PageSection>
  );
}
