import { type ComponentProps, type ReactNode, useMemo } from "react";
import { useStore } from "zustand";
import type { WorldBrowsePresentation } from "../../contracts/world/browse";
import { useLibraryNotice } from "../../ui/common/closed-library";
import { MAPS_ARRIVING } from "../model/library";
import { parseYearQuery, type WorldSelection } from "../model/selection";
import { SHEET } from "../model/sheet";
import type { AtlasState } from "../model/state";
import {
  type ListPlace,
  WorldRootPaneContent,
  WorldRootPaneVirtualizedContent,
} from "../panes/root-pane";
import type { Atlas } from "./use-atlas";

interface BrowseBodyProps {
  readonly atlas: Atlas;
  readonly state: AtlasState;
  readonly presentation: WorldBrowsePresentation;
  /** Ends the list in the sheet, which scrolls by itself. */
  readonly spacer: ReactNode;
  readonly place: ListPlace;
}

/** The only reader of the search text. */
export function BrowseBody(props: BrowseBodyProps): ReactNode {
  const { atlas, state, presentation, spacer, place } = props;
  const query = useStore(atlas.query$);
  const libraryNotice = useLibraryNotice();
  const handlers = useMemo(() => createHandlers(atlas), [atlas]);
  const list = {
    ...handlers,
    query,
    numericYearQuery: parseYearQuery(query),
    browsePresentation: presentation,
    notice: libraryNotice ?? (state.library.status === "no-maps" ? `${MAPS_ARRIVING}.` : null),
    routes: state.library.routes,
    routeBrowseActive: state.routeBrowseActive,
    sorts: state.sorts,
    deferSearchFocusUntilExpanded: !state.isWide && state.sheetIndex === SHEET.minimum,
  };
  if (state.isWide) return <WorldRootPaneContent {...list} />;
  return <WorldRootPaneVirtualizedContent {...list} footer={spacer} place={place} />;
}

function createHandlers({ query$, dispatch }: Atlas) {
  const choose = (selection: WorldSelection) => dispatch({ type: "chose", selection });
  return {
    onChangeQuery: (text) => query$.setState(text, true),
    onRequestExpandSearch: () => dispatch({ type: "revealed", index: SHEET.full }),
    onChangeSorts: (sorts) => dispatch({ type: "sorted", sorts }),
    onSelectCategory: (category) => dispatch({ type: "chose-lens", category }),
    onSelectRoutes: () => dispatch({ type: "toggled-routes" }),
    onOpenEntity: (entity) => dispatch({ type: "opened-entity", entity }),
    onSelectYear: (year) => choose({ kind: "year", year }),
    onSelectPlace: ({ placeId }) => choose({ kind: "place", placeId }),
    onSelectPerson: (personId) => choose({ kind: "person", personId }),
    onSelectEvent: (eventId) => choose({ kind: "event", eventId }),
    onSelectRoute: ({ route }) => choose({ kind: "route", routeId: route.id }),
  } satisfies Partial<ComponentProps<typeof WorldRootPaneContent>>;
}
