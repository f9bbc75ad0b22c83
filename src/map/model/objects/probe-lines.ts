import type { MapCoordinate } from "../../../contracts/map/projection";
import type { MapTerrainMode } from "../../../contracts/map/terrain";
import { isInsideBounds } from "../geo/viewport";
import { distanceMetres } from "./ground";
import type { AtlasProbe, AtlasProbeCameraRequest, AtlasProbeReading } from "./probe";
import type { AtlasEdgeCandidate, MapObjectState } from "./records";
import { type AtlasScreen, hasSize, projectAtlasCoordinate } from "./screen";
import { ATLAS_BARE_MARK_MIN_ZOOM, ATLAS_SURVIVOR_MAX_ZOOM, atlasStackMinZoom } from "./tiers";
import type { AtlasTodayVisibility } from "./view-state";

type Candidates = readonly AtlasEdgeCandidate[];

/** What decides which of the Atlas's objects are drawn. */
export interface AtlasProbeGates extends AtlasScreen {
  readonly terrainMode: MapTerrainMode;
  readonly state: MapObjectState;
  readonly zoom: number;
  readonly stacks: number;
  readonly bareMarks: number;
  readonly survivors: number;
  readonly today: AtlasTodayVisibility;
  readonly todayCoordinate: MapCoordinate | null;
  readonly candidates: Candidates;
  readonly beside: Candidates;
  readonly tabs: Candidates;
}

/** A tap that comes later has nothing to do with a press on a marker. */
const ATLAS_PROBE_SETTLE_WINDOW_MS = 4000;
const LOST_CARDS_NAMED = 3;

export function describeAtlasProbe(gates: AtlasProbeGates, probe: AtlasProbe): string[] {
  const { camera, cameraRequests, readings } = probe;
  const centre = camera ? `  c ${formatAt(camera.center)}` : "";
  return [
    `${gates.terrainMode}  z ${gates.zoom.toFixed(2)}${centre}`,
    describeTiers(gates),
    describeToday(gates),
    describeAtlasCardPlacement(gates),
    ...describeOverlayPress(probe),
    ...cameraRequests.map((request, index) => describeRequest(request, cameraRequests[index + 1])),
    ...readings.map(describeReading),
  ];
}

function describeTiers({ state, zoom, stacks, bareMarks, survivors }: AtlasProbeGates): string {
  const below = (least: number) => (zoom < least ? ` (off <z${least})` : "");
  const above = zoom >= ATLAS_SURVIVOR_MAX_ZOOM ? ` (off ≥z${ATLAS_SURVIVOR_MAX_ZOOM})` : "";
  return [
    `stacks ${stacks}${below(atlasStackMinZoom(state))}`,
    `marks ${bareMarks}${below(ATLAS_BARE_MARK_MIN_ZOOM)}`,
    `names ${survivors}${above}`,
  ].join("  ");
}

function describeToday({ today, todayCoordinate: at, bounds }: AtlasProbeGates): string {
  const line = today.visible ? "today on" : `today off — ${today.reason}`;
  if (!at) return line;
  const where = isInsideBounds(at, bounds) ? "on-screen" : "OFF-SCREEN → edge tab";
  return `${line} @${formatAt(at, 3)} ${where}`;
}

function describeAtlasCardPlacement(gates: AtlasProbeGates): string {
  const { candidates, beside, tabs } = gates;
  if (candidates.length === 0) return "cards none";
  const line = `cards ${candidates.length} → beside ${beside.length} · bezel ${tabs.length}`;
  const placed = new Set([...beside, ...tabs].map(({ id }) => id));
  const lost = candidates.filter(({ id }) => !placed.has(id));
  const names = lost.slice(0, LOST_CARDS_NAMED).map(({ relation, title, coordinate }) => {
    const { x, y } = projectAtlasCoordinate(coordinate, gates);
    const inView = hasSize(gates) ? `in ${Math.round(x)},${Math.round(y)}` : "in";
    return `${relation}/${title}(${isInsideBounds(coordinate, gates.bounds) ? inView : "off"})`;
  });
  return lost.length > 0 ? `${line} · LOST ${lost.length}: ${names.join(" ")}` : line;
}

function describeOverlayPress({ overlayPress, readings }: AtlasProbe): string[] {
  if (!overlayPress) return [];
  const delays = readings.map(({ tap }) => tap.atMs - overlayPress.atMs);
  const delay = Math.min(...delays.filter((each) => each >= 0));
  const echo = delay <= ATLAS_PROBE_SETTLE_WINDOW_MS ? `  map press +${Math.round(delay)}ms` : "";
  return [`overlay ${overlayPress.label}${echo}`];
}

function describeRequest(
  request: AtlasProbeCameraRequest,
  before: AtlasProbeCameraRequest | undefined,
): string {
  const { reason = "manual-focus", signature, atMs } = request;
  const since = before ? ` (+${Math.round(atMs - before.atMs)}ms)` : "";
  const line = `ask ${reason}${signature ? ` [${signature}]` : ""}${since}`;
  if ("coordinate" in request) return `${line} at ${formatAt(request.coordinate)}`;
  const [low, high] = request.bounds;
  const span = Math.max(high[0] - low[0], high[1] - low[1]);
  return `${line} ${formatAt(low)}→${formatAt(high)} span ${span.toFixed(2)}°`;
}

function describeReading({ tap, settle }: AtlasProbeReading): string {
  const line = `tap ${formatAt(tap.coordinate)}  hit ${tap.target ?? "—"}  settled`;
  if (!settle) return `${line} —`;
  const distance = formatProbeDistance(distanceMetres(tap.coordinate, settle.center));
  const delay = Math.max(0, Math.round(settle.atMs - tap.atMs));
  return `${line} ${formatAt(settle.center)} z${settle.zoom.toFixed(2)} +${distance} ${delay}ms`;
}

function formatProbeDistance(metres: number): string {
  if (metres < 1000) return `${Math.round(metres)}m`;
  return `${(metres / 1000).toFixed(metres < 10_000 ? 1 : 0)}km`;
}

function formatAt(coordinate: MapCoordinate, decimals = 4): string {
  return coordinate.map((degrees) => degrees.toFixed(decimals)).join();
}
