import type { AtlasPlace } from "../../../core/map/entity-refs";
import type { MapInsets } from "../geo/viewport";
import { layoutAtlasBesideCards } from "./beside-cards";
import { getCardBox } from "./card-size";
import { layoutAtlasEdgeTabs } from "./edge-tabs";
import { listMarkedRooms, type MarkedPlace } from "./marked-places";
import {
  ATLAS_TODAY_SLIP_WIDTH,
  type PlateSpot,
  placeAtlasMomentPlate,
  resolveAtlasPaperLean,
  withMargin,
} from "./paper-layout";
import type {
  AtlasBesideCard,
  AtlasEdgeCandidate,
  AtlasEdgeTab,
  AtlasMomentPlate,
  AtlasTodaySlip,
  MapObjectState,
  ScreenRect,
} from "./records";
import type { AtlasScreen } from "./screen";
import {
  type AtlasTodayVisibility,
  resolveAtlasTodayVisibility,
  selectAtlasRestingEdgeCandidates,
} from "./view-state";

export interface AtlasPapers {
  readonly mapObjectState?: MapObjectState | undefined;
  /** Even while it is not shown, it takes the place of the arrival plates and the pulse. */
  readonly momentPlate?: AtlasMomentPlate | null | undefined;
  readonly showMomentPlate?: boolean | undefined;
  readonly todaySlip?: AtlasTodaySlip | null | undefined;
  readonly todaySlipDismissed?: boolean | undefined;
  /** Not heeded while the Atlas rests. */
  readonly edgeCandidates?: readonly AtlasEdgeCandidate[] | undefined;
  /** No paper covers them. */
  readonly markedPlaces?: readonly MarkedPlace[] | undefined;
  /** Where the owner's controls stand. */
  readonly edgeExclusions?: readonly ScreenRect[] | undefined;
  /** The width of a pane that covers the map's left side. */
  readonly edgeLeftInset?: number | undefined;
}

export interface AtlasView extends AtlasScreen {
  /** The camera's. */
  readonly insets: MapInsets;
  /** No place in it is named in Scripture. */
  readonly isEmpty: boolean;
  /** Places beside the subject that have a mark: a card covers them only where it has no other room. */
  readonly stacks: readonly AtlasPlace[];
}

export interface AtlasArrangement {
  readonly today: AtlasTodayVisibility;
  readonly slip: { readonly slip: AtlasTodaySlip; readonly lean: number } | null;
  /** Without a spot only the pin shows where the plate would stand. */
  readonly moment: { readonly plate: AtlasMomentPlate; readonly spot: PlateSpot | null } | null;
  readonly candidates: readonly AtlasEdgeCandidate[];
  readonly beside: readonly AtlasBesideCard[];
  readonly tabs: readonly AtlasEdgeTab[];
}

const SIDE_INSET = 10;

/** Which papers lie on the map, and where. */
export function arrangeAtlasPapers(papers: AtlasPapers, view: AtlasView): AtlasArrangement {
  const { mapObjectState: state = "resting", todaySlip = null, momentPlate = null } = papers;
  const { bounds, width, insets, isEmpty } = view;
  const today = resolveAtlasTodayVisibility({
    hasSlip: todaySlip !== null,
    dismissed: papers.todaySlipDismissed ?? false,
    state,
    viewportEmpty: isEmpty,
  });
  const slip = today.visible ? todaySlip : null;
  const showsPlate = state !== "resting" && !isEmpty && (papers.showMomentPlate ?? true);
  const plate = showsPlate ? momentPlate : null;
  const candidates =
    state === "resting"
      ? selectAtlasRestingEdgeCandidates({ slip, visible: today.visible, bounds })
      : (papers.edgeCandidates ?? []);

  const inner = { ...insets, left: papers.edgeLeftInset ?? SIDE_INSET, right: SIDE_INSET };
  // The plate stands on its place, and names it.
  const listTaken = (named: AtlasMomentPlate | null) => [
    ...(papers.edgeExclusions ?? []),
    ...listMarkedRooms(papers.markedPlaces ?? [], view, named),
  ];
  const spot = plate && placeAtlasMomentPlate({ ...plate, ...view }, inner, listTaken(plate));
  const room = {
    ...view,
    candidates: isEmpty ? [] : candidates,
    exclusions: [...(spot ? [withMargin(spot)] : []), ...listTaken(null)],
    better: listMarkedRooms(view.stacks.map(toMarked), view, null),
    insets: inner,
  };
  const beside = layoutAtlasBesideCards(room);
  const hasCard = ({ id, relation }: AtlasEdgeCandidate) =>
    beside.some((card) => card.id === id && card.relation === relation);
  const paper = { bounds, viewportWidth: width, paperWidth: ATLAS_TODAY_SLIP_WIDTH };
  return {
    today,
    slip: slip && { slip, lean: resolveAtlasPaperLean({ ...slip, ...paper }) },
    moment: plate && { plate, spot },
    candidates,
    beside,
    tabs: layoutAtlasEdgeTabs({
      ...room,
      candidates: room.candidates.filter((candidate) => !hasCard(candidate)),
      exclusions: [...room.exclusions, ...beside.map(getCardBox)],
      anchor: momentPlate?.coordinate ?? null,
    }),
  };
}

function toMarked({ title, feature }: AtlasPlace): MarkedPlace {
  return { title, coordinate: feature.representativePoint, isStop: false };
}
