import type { ReactElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, it } from "vitest";
import { ChapterOverview } from "./chapter-overview";
import { JournalCaptureCard, JournalIndexTabs } from "./journal";
import { MapPortal } from "./map-portal";
import { AppNavigationMark, WorkspaceDockRow } from "./navigation";
import { NotesEditorTitlebar, NotesScriptureCard } from "./note-editor";
import { NotesIndexEntry, NotesTagFilters } from "./notes-index";
import { Badge, Button, SectionEyebrow, Stack, StudyDetailTemplate, Text } from "./primitives";
import { NotesReferenceMentionMenu } from "./reference-pickers";
import { AddSheet, ContextSheet, LexiconSheet, PaperSheetFrame, WideSheet } from "./sheets";
import { ScriptureSidePane } from "./side-pane";
import { ContextualStrip } from "./strip";
import { StudyRail } from "./study";
import { StudyContextCard } from "./study-card";
import { StudyNotesSection } from "./study-notes";

interface Case {
  readonly rule: string;
  readonly piece: ReactElement;
  readonly html: string;
}

const nothing = () => {};
const SURFACE = "sv-surface sv-surface--tone-sheet sv-surface--elevation-flat";
const TITLE = "sv-text sv-text--primary sv-text--title sv-text--display sv-sheet-title-text";
const META = "sv-text sv-text--muted sv-text--meta sv-text--ui";

const PRIMITIVES: readonly Case[] = [
  {
    rule: "a text's three defaults share a prefix",
    piece: <Text>Ruth</Text>,
    html: '<span class="sv-text sv-text--primary sv-text--body sv-text--body">Ruth</span>',
  },
  {
    rule: "a role keeps its classes as another element, before the caller's",
    piece: (
      <SectionEyebrow as="span" className="mine" lang="en">
        Ruth
      </SectionEyebrow>
    ),
    html: `<span lang="en" class="${META} sv-section-eyebrow mine">Ruth</span>`,
  },
  {
    rule: "an active icon button",
    piece: <Button variant="icon-primary" size="lg" active />,
    html: '<button data-active="true" class="sv-button sv-button--icon-primary sv-button--icon-lg is-active"></button>',
  },
  {
    rule: "a button brings no type of its own",
    piece: <Button />,
    html: '<button class="sv-button sv-button--primary sv-button--md"></button>',
  },
  {
    rule: "a stack's gap wins over the caller's style",
    piece: <Stack gap="lg" style={{ color: "red", ["--sv-stack-gap" as string]: 0 }} />,
    html: '<div style="color:red;--sv-stack-gap:1rem" class="sv-stack"></div>',
  },
  { rule: "a badge without words is none", piece: <Badge>{""}</Badge>, html: "" },
  {
    rule: "a badge shows a zero, and its colour only on a pill",
    piece: <Badge colorClass="red">{0}</Badge>,
    html: '<span class="sv-badge sv-badge--neutral is-static">0</span>',
  },
  {
    rule: "a badge that can be clicked can be reached by key",
    piece: (
      <Badge variant="pill" colorClass="red" onClick={nothing}>
        Moab
      </Badge>
    ),
    html: '<span class="sv-badge sv-badge--pill is-clickable red" role="button" tabindex="0">Moab</span>',
  },
  {
    rule: "a detail page has a place for its strip, and its panel after the content",
    piece: (
      <StudyDetailTemplate stripHostId="strip" contextPanel={<i />}>
        Ruth
      </StudyDetailTemplate>
    ),
    html:
      '<div class="sv-detail-workspace sv-study-detail-template">' +
      '<div id="strip" class="sv-detail-workspace__strip-host"></div>' +
      '<div data-context-mode="hidden" class="sv-detail-surface sv-study-detail-template__surface">' +
      '<div class="sv-detail-surface__content sv-study-detail-template__content">Ruth</div>' +
      "<i></i></div></div>",
  },
];

const SHEETS: readonly Case[] = [
  {
    rule: "a sheet that opens is a button, whatever the caller says",
    piece: (
      <ContextSheet.Root
        family="written"
        variant="note"
        layout="stack"
        role="note"
        tabIndex={-1}
        className="mine"
        onOpen={nothing}
      />
    ),
    html: `<article role="button" tabindex="0" class="${SURFACE} sv-sheet sv-sheet--written sv-sheet--note sv-sheet--layout-stack mine"></article>`,
  },
  {
    rule: "a sheet with an action of its own has no open sign, and a hidden title when it has none",
    piece: (
      <PaperSheetFrame family="written" variant="x" action="Keep" metadata={0} onOpen={nothing} />
    ),
    html:
      `<article role="button" tabindex="0" class="${SURFACE} sv-sheet sv-sheet--written sv-sheet--x sv-sheet--layout-carousel">` +
      '<div class="sv-sheet__head"><span class="sv-sheet__title" aria-hidden="true"></span>' +
      '<span class="sv-sheet__action">Keep</span></div></article>',
  },
  {
    rule: "a lexicon sheet names the sound before the number, and keeps an empty body",
    piece: <LexiconSheet word="חסד" strongs="H2617" transliteration="ḥesed" />,
    html:
      `<article class="${SURFACE} sv-sheet sv-sheet--printed sv-sheet--lexicon sv-sheet--layout-carousel">` +
      `<div class="sv-sheet__head"><h3 class="${TITLE} sv-sheet__title">חסד</h3></div>` +
      '<div class="sv-sheet__meta"><span class="sv-sheet__transliteration">ḥesed</span>' +
      '<span class="sv-sheet__serial">H2617</span></div><div class="sv-sheet__body"></div></article>',
  },
  {
    rule: "the add sheet at rest",
    piece: <AddSheet />,
    html:
      '<article class="sv-sheet sv-sheet--add" role="button" tabindex="0">' +
      '<span class="sv-sheet__add-mark">✎</span><span>Add a thought</span></article>',
  },
  {
    rule: "an affordance that is no button has no type",
    piece: <WideSheet.Affordance asSpan>Open</WideSheet.Affordance>,
    html: '<span class="sv-wide-sheet__affordance">Open</span>',
  },
];

const STUDY: readonly Case[] = [
  {
    rule: "a rail with actions alone keeps the place of the trail",
    piece: <StudyRail actions="Clear" bodyClassName="mine" />,
    html:
      '<aside class="sv-study-rail"><div class="sv-study-rail__head"><div class="sv-study-rail__trail"></div>' +
      '<div class="sv-study-rail__actions">Clear</div></div><div class="sv-study-rail__body mine"></div></aside>',
  },
  {
    rule: "a closed notes section counts all notes and names the first two that say what they are about",
    piece: (
      <StudyNotesSection notes={[{}, { scope: "1:16" }, { scope: "1:16" }, { scope: "2:12" }]} />
    ),
    html:
      '<div class="sv-notes-section"><button type="button" class="sv-notes-section__button">' +
      '<span class="sv-notes-section__count">Notes · <b>4</b></span><span class="sv-notes-section__preview">' +
      '<span class="sv-scope-badge">1:16</span><span class="sv-scope-badge">1:16</span></span>' +
      '<span class="sv-notes-section__chevron">⌄</span></button></div>',
  },
  {
    rule: "a card that cannot fold has no chevron; an empty meta text hides the category",
    piece: <StudyContextCard title="Ruth" category="Book" meta="" referenceStyle notes={[]} />,
    html:
      '<article style="--sv-context-card-scroll-progress:0" class="sv-context-card sv-context-card--default is-open">' +
      '<div class="sv-context-card__head"><div class="sv-context-card__identity">' +
      '<h3 class="sv-text sv-text--primary sv-text--body sv-text--ui sv-reference-title-text sv-context-card__name is-reference">Ruth</h3></div>' +
      '<div class="sv-context-card__origin"></div></div>' +
      '<div class="sv-context-card__body"><div class="sv-context-card__scroll"></div></div></article>',
  },
  {
    rule: "a folded card is its header",
    piece: <StudyContextCard title="Ruth" defaultCollapsed source="Ruth 1" className="mine" />,
    html:
      '<article class="sv-context-card sv-context-card--default is-collapsed mine">' +
      '<div role="button" tabindex="0" class="sv-context-card__head is-interactive"><div class="sv-context-card__identity">' +
      `<h3 class="${TITLE} sv-context-card__name">Ruth</h3></div>` +
      '<div class="sv-context-card__origin"><span class="sv-context-card__chevron">⌄</span></div></div></article>',
  },
  {
    rule: "a closed pane keeps its tabs, and has no ring",
    piece: (
      <ScriptureSidePane
        collapsedVisible
        style={{ color: "red" }}
        tabs={[
          {
            key: "a",
            label: "Notes",
            active: false,
            controls: "notes",
            onSelect: nothing,
            badge: 0,
          },
        ]}
      />
    ),
    html:
      '<aside class="sv-scripture-sidepane is-closed is-collapsed-visible" style="color:red;--sv-scripture-sidepane-ring-progress:0">' +
      '<div class="sv-scripture-sidepane__sheet"><div class="sv-scripture-sidepane__scroll"></div></div>' +
      '<div class="sv-scripture-sidepane__tabs" role="tablist" aria-label="Scripture study pane modes">' +
      '<button type="button" role="tab" aria-selected="false" aria-controls="notes" class="sv-scripture-sidepane__tab">' +
      '<span class="sv-scripture-sidepane__tab-label">Notes</span></button></div></aside>',
  },
];

const MAP =
  '<div class="sv-map-portal__head"><div class="sv-map-portal__titles"><div class="sv-map-portal__title">Moab</div></div></div>';

const PORTALS: readonly Case[] = [
  {
    rule: "a portal that opens is one button",
    piece: (
      <MapPortal
        title="Moab"
        showPin={false}
        variant="embedded"
        plateMeta="80 km"
        onOpen={nothing}
      />
    ),
    html:
      '<div role="button" tabindex="0" class="sv-map-portal sv-map-portal--embedded sv-map-portal--surface-open sv-map-portal--interactive">' +
      `${MAP}<div class="sv-map-portal__plate"><div class="sv-map-portal__scene sv-map-portal__scene--with-footer">` +
      '<div class="sv-map-portal__scene-footer"><span class="sv-map-portal__scene-footer-meta">80 km</span></div></div></div></div>',
  },
  {
    rule: "a portal with tools of the caller's has none of its own",
    piece: (
      <MapPortal
        title="Moab"
        showPin={false}
        action="Keep"
        openOnSurface={false}
        onOpen={nothing}
      />
    ),
    html:
      `<div class="sv-map-portal">${MAP.slice(0, -6)}<div class="sv-map-portal__tools">Keep</div></div>` +
      '<div class="sv-map-portal__plate"><div class="sv-map-portal__scene"></div></div></div>',
  },
];

const NOTES: readonly Case[] = [
  {
    rule: "an entry hides a count of zero, and the dot beside what stands alone",
    piece: <NotesIndexEntry date="3 May" title="Empty" metadata="Naomi" count={0} />,
    html:
      '<button type="button" class="sv-notes-index-entry"><span class="sv-notes-index-entry__date">3 May</span>' +
      '<span class="sv-notes-index-entry__main"><span class="sv-notes-index-entry__title">Empty</span>' +
      '<span class="sv-notes-index-entry__meta">Naomi</span></span></button>',
  },
  {
    rule: "tags show a count of zero",
    piece: (
      <NotesTagFilters
        tags={[{ tag: "Ruth", count: 0 }, { tag: "Naomi" }]}
        selectedTags={["Naomi"]}
        onToggleTag={nothing}
      />
    ),
    html:
      '<div class="sv-notes-tag-filters"><button type="button">Ruth<span>0</span></button>' +
      '<button type="button" class="is-active">Naomi</button></div>',
  },
  {
    rule: "no tags, no caller's class",
    piece: <NotesTagFilters tags={[]} selectedTags={[]} onToggleTag={nothing} className="mine" />,
    html: '<p class="sv-notes-filter-empty">Tags will appear here once notes have them.</p>',
  },
  {
    rule: "an empty meta text hides the anchor as well",
    piece: <NotesEditorTitlebar title="Empty" meta="" anchor="Ruth 1" />,
    html:
      '<div class="sv-notes-editor-titlebar"><div class="sv-notes-editor-titlebar__copy">' +
      '<div class="sv-notes-editor-titlebar__headline"><div class="sv-notes-editor-titlebar__title">Empty</div></div></div></div>',
  },
  {
    rule: "a verse card without a label for its action",
    piece: <NotesScriptureCard reference="Ruth 1:16" text="Go" actionLabel={null} solo />,
    html:
      '<button type="button" class="sv-notes-scripture-card is-solo"><span class="sv-notes-scripture-card__head">' +
      '<span class="sv-notes-scripture-card__ref">Ruth 1:16</span></span><span class="sv-notes-scripture-card__text">Go</span></button>',
  },
  {
    rule: "suggestions are the options of their list, and the footer stands after them",
    piece: (
      <NotesReferenceMentionMenu
        items={[{ id: "a", reference: "Ruth 1", preview: "Go", active: true }]}
        citationHint="@"
        rangeActionLabel="Range"
        rangeDisabled
      />
    ),
    html:
      '<div role="listbox" aria-label="Scripture suggestions" class="sv-notes-reference-picker"><div class="sv-notes-reference-picker__menu">' +
      '<button type="button" role="option" aria-selected="true" class="sv-notes-reference-picker__row is-active">' +
      '<span class="sv-notes-reference-picker__reference">Ruth 1</span><span class="sv-notes-reference-picker__preview">Go</span></button></div>' +
      '<div class="sv-notes-reference-picker__footer"><span class="sv-notes-reference-picker__hint"><span>@</span></span>' +
      '<button type="button" role="option" aria-selected="false" class="sv-notes-reference-picker__range" disabled="" aria-disabled="true">Range</button></div></div>',
  },
  {
    rule: "journal tabs show a count of zero",
    piece: (
      <JournalIndexTabs
        value="days"
        options={[
          { value: "days", label: "Days", count: 0 },
          { value: "all", label: "All", count: null },
        ]}
        onChange={nothing}
      />
    ),
    html:
      '<div role="tablist" class="sv-journal-index-tabs"><button type="button" role="tab" aria-selected="true" class="is-active">' +
      '<span>Days</span><span class="sv-journal-index-tabs__count">0</span></button>' +
      '<button type="button" role="tab" aria-selected="false"><span>All</span></button></div>',
  },
  {
    rule: "a capture card's own placeholder replaces the other even when absent; a hint alone keeps the actions' place",
    piece: (
      <JournalCaptureCard
        inputProps={{ placeholder: "Other", name: "thought" }}
        footerHint="Ruth 1"
      />
    ),
    html:
      '<div class="sv-journal-capture"><input name="thought"/><div class="sv-journal-capture__footer">' +
      '<div class="sv-journal-capture__actions"></div><span class="sv-journal-capture__hint">Ruth 1</span></div></div>',
  },
];

const OVERVIEWS: readonly Case[] = [
  {
    rule: "a figure that opens without a sign for it",
    piece: <ChapterOverview.FigureCard title="Ruth" avatar="R" action={false} onOpen={nothing} />,
    html:
      '<button type="button" class="sv-chapter-overview__figure-card"><div class="sv-chapter-overview__figure-card-head">' +
      '<span class="sv-chapter-overview__figure-avatar">R</span></div>' +
      '<div class="sv-chapter-overview__figure-card-title">Ruth</div></button>',
  },
  {
    rule: "an outline row that opens nothing keeps the place of its sign",
    piece: <ChapterOverview.OutlineRow range="1–5" title="Moab" />,
    html:
      '<div class="sv-chapter-overview__outline-row"><div class="sv-chapter-overview__outline-range">1–5</div>' +
      '<div class="sv-chapter-overview__outline-copy"><div class="sv-chapter-overview__outline-title">Moab</div></div>' +
      '<span class="sv-chapter-overview__outline-action"></span></div>',
  },
  {
    rule: "a theme that opens nothing is disabled",
    piece: <ChapterOverview.ThemeChip>Famine</ChapterOverview.ThemeChip>,
    html:
      '<button type="button" disabled="" class="sv-chapter-overview__theme-chip">' +
      '<span class="sv-chapter-overview__theme-chip-text">Famine</span></button>',
  },
  {
    rule: "a detail action with no icon at all",
    piece: <ChapterOverview.DetailAction icon={null}>More</ChapterOverview.DetailAction>,
    html: '<button type="button" class="sv-chapter-overview__detail-action"><span>More</span></button>',
  },
  {
    rule: "a closed riser is out of reach",
    piece: <ContextualStrip.Riser>Recent</ContextualStrip.Riser>,
    html: '<div data-open="false" aria-hidden="true" inert="" class="sv-contextual-strip__riser">Recent</div>',
  },
  {
    rule: "an open riser is not",
    piece: <ContextualStrip.Riser open>Recent</ContextualStrip.Riser>,
    html: '<div data-open="true" class="sv-contextual-strip__riser">Recent</div>',
  },
  {
    rule: "the card for a new note shows its title and nothing else",
    piece: <ContextualStrip.NoteCard kind="new" title="New" body="Body" footer="Foot" />,
    html:
      '<button type="button" data-kind="new" class="sv-contextual-strip__note-card">' +
      '<span class="sv-contextual-strip__note-card-new"><span>New</span></span></button>',
  },
  {
    rule: "a dock row names its action unless it has a second line",
    piece: <WorkspaceDockRow label="Ruth" />,
    html:
      '<button type="button" class="sv-workspace-dock-row"><span class="sv-workspace-dock-row__label">Ruth</span>' +
      '<span class="sv-workspace-dock-row__action">open -&gt;</span></button>',
  },
  {
    rule: "the app's letter",
    piece: <AppNavigationMark />,
    html: '<div class="sv-app-nav__mark">S</div>',
  },
];

it.each([...PRIMITIVES, ...SHEETS, ...STUDY, ...PORTALS, ...NOTES, ...OVERVIEWS])(
  "$rule",
  ({ piece, html }) => {
    expect(renderToStaticMarkup(piece)).toBe(html);
  },
);
