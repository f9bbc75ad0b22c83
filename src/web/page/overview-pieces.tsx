import { type ReactNode, useState } from "react";
import { ChapterOverview as Overview } from "../chapter-overview";
import { PageSection, useTell } from "./page-section";

const FIGURES = [
  { name: "Ruth", meta: "Of Moab", summary: "She leaves her people for Naomi’s." },
  { name: "Naomi", meta: "Of Bethlehem", summary: "She asks to be called Mara, bitter." },
] as const;

export function OverviewPieces(): ReactNode {
  const tell = useTell();
  const [shown, setShown] = useState<(typeof FIGURES)[number] | null>(null);
  return (
    <PageSection title="Chapter overview">
      <Overview.Root aria-label="Overview of Ruth 1">
        <Overview.Header>
          <Overview.HeaderIdentity>
            <Overview.Eyebrow>Chapter overview</Overview.Eyebrow>
            <Overview.Title>Ruth 1</Overview.Title>
            <Overview.Sources>From the text itself</Overview.Sources>
          </Overview.HeaderIdentity>
        </Overview.Header>
        <Overview.Body>
          {shown ? (
            <Overview.BodyStack>
              <Overview.SectionLabelButton onClick={() => setShown(null)}>
                People
              </Overview.SectionLabelButton>
              <Overview.FigureDrillIn title={shown.name} meta={shown.meta} summary={shown.summary}>
                <Overview.DetailAction onClick={() => tell(`${shown.name} opened`)}>
                  Read more
                </Overview.DetailAction>
              </Overview.FigureDrillIn>
            </Overview.BodyStack>
          ) : (
            <Overview.BodyStack>
              <Overview.Lead label="In short" tone="accent">
                A family leaves the house of bread in a famine. Two widows come back to it.
              </Overview.Lead>
              <Overview.Supporting label="Listen for">How often they “return”.</Overview.Supporting>
              <Overview.Section label="People">
                <Overview.FigureRail>
                  {FIGURES.map((figure) => (
                    <Overview.FigureCard
                      key={figure.name}
                      title={figure.name}
                      meta={figure.meta}
                      onOpen={() => setShown(figure)}
                    />
                  ))}
                </Overview.FigureRail>
              </Overview.Section>
              <Overview.Section label="Themes">
                <Overview.ThemeRow>
                  <Overview.ThemeChip onOpen={() => tell("Loyalty opened")}>
                    Loyalty
                  </Overview.ThemeChip>
                  <Overview.ThemeChip>Famine</Overview.ThemeChip>
                </Overview.ThemeRow>
              </Overview.Section>
              <Overview.Section label="Outline">
                <Overview.Outline>
                  <Overview.OutlineRow
                    range="1–5"
                    title="Ten years in Moab"
                    summary="Three men die."
                    onOpen={() => tell("Ruth 1:1–5 opened")}
                  />
                  <Overview.OutlineRow range="6–22" title="The way back" />
                </Overview.Outline>
              </Overview.Section>
              <Overview.Section label="What happens">
                <Overview.Flow>
                  <Overview.FlowRow label="Moab" accent>
                    Orpah turns back, Ruth stays.
                  </Overview.FlowRow>
                  <Overview.FlowRow label="Bethlehem">The barley harvest begins.</Overview.FlowRow>
                </Overview.Flow>
              </Overview.Section>
              <Overview.Card>
                <Overview.State title="No map yet" body="It comes with the study pack." />
              </Overview.Card>
            </Overview.BodyStack>
          )}
        </Overview.Body>
        <Overview.Footer>22 verses</Overview.Footer>
      </Overview.Root>
    </PageSection>
  );
}
