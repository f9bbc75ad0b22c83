import { type ReactNode, useCallback, useMemo, useRef, useState } from "react";
import type { MapGeographyFeature } from "../../contracts/map/geography";
import type { MapChapterRef } from "../../contracts/map/passages";
import { normalizeMapTerrainMode } from "../../contracts/map/terrain";
import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";
import { getAuthoredTraceBundleById } from "../../core/map/authored-traces";
import { getMapSurfacePreset } from "../../core/map/surface-presets";
import type { TraceBundle } from "../../core/map/trace-overlay";
import { formatCount } from "../../core/text";
import { useSharedValue } from "../../platform/motion/use-shared-value";
import { firstParam, useLocalSearchParams, useRouter } from "../../platform/router/hooks";
import { ResidentSheet } from "../../platform/sheet/resident-sheet";
import { SelvaSheetBoundaryScrollView } from "../../platform/sheet/sheet-content";
import { useSafeAreaInsets } from "../../platform/system/safe-area";
import { useWindowSize } from "../../platform/system/window-size";
import { Pressable } from "../../platform/view/pressable";
import { Text } from "../../platform/view/text";
import type { ScrollHandle } from "../../platform/view/types";
import { View } from "../../platform/view/view";
import { getChapterMapGeographyPayload } from "../../repositories/map/geography";
import { afterMap } from "../../repositories/map/map-reads";
import { getCanonicalTraceBundleSync } from "../../repositories/map/rows/traces";
import { useRead, valueOfRead } from "../../ui/common/use-read";
import { SelvaSheetDetentScrollSpacer } from "../../ui/sheets/detent-spacer";
import { SELVA_SHEET_GESTURE_POLICY, SELVA_SHEET_MAX_WIDTH } from "../../ui/sheets/sheet-policy";
import { useAppTheme } from "../../ui/theme/appearance";
import { type MapContent, NO_CONTENT } from "../model/content";
import {
  findOpeningPlace,
  findStop,
  formatChapter,
  parseChapterAnchor,
} from "../model/screen/subject";
import { WORLD_MAP_CAMERA_BOUNDS } from "../model/terrain";
import type { SelvandrineMapHandle } from "../view/map-props";
import { SelvandrineMap } from "../view/selvandrine-map";
import { leaveMap, MapControls } from "./controls";
import { Explorer } from "./explorer";
import { styles } from "./styles";

interface Subject {
  readonly anchor: MapChapterRef;
  readonly bundle: TraceBundle | null;
  readonly content: MapContent;
}

const STOP_ZOOM = 6.2;
const readPackTrace = afterMap(getCanonicalTraceBundleSync);

/** A journey with its stops, or the places of one chapter. */
export function SelvandrineMapScreen(): ReactNode {
  useAppTheme();
  const params = useLocalSearchParams();
  const traceId = firstParam(params, "traceId");
  const book = firstParam(params, "book");
  const chapter = firstParam(params, "chapter");
  const read = useRead(
    useCallback(() => readSubject(traceId, book, chapter), [traceId, book, chapter]),
  );
  const subject = valueOfRead(read);
  if (read.kind === "loading") return <View style={styles.screen} />;
  if (subject) return <SubjectMap {...subject} />;
  return (
    <View role="main" style={[styles.screen, styles.notReady]}>
      <Text style={styles.headTitle}>This map is not ready yet.</Text>
      <Pressable onPress={leaveMap} hitSlop={12}>
        <Text style={styles.link}>Back</Text>
      </Pressable>
    </View>
  );
}

async function readSubject(
  traceId: string | null,
  book: string | null,
  chapter: string | null,
): Promise<Subject | null> {
  const bundle = traceId
    ? ((await readPackTrace(traceId)) ?? getAuthoredTraceBundleById(traceId))
    : null;
  const anchor = bundle?.chapterAnchors[0] ?? parseChapterAnchor(book, chapter);
  if (!anchor || bundle?.waypoints.length === 0) return null;
  const geography = await getChapterMapGeographyPayload(anchor.bookOsis, anchor.chapter);
  const journey = bundle && {
    traces: [bundle.trace],
    waypoints: bundle.waypoints,
    labels: bundle.labels,
  };
  return {
    anchor,
    bundle,
    content: { ...NO_CONTENT, ...journey, features: geography?.features ?? [] },
  };
}

function SubjectMap({ anchor, bundle, content }: Subject): ReactNode {
  const params = useLocalSearchParams();
  const { setParams } = useRouter();
  const preset = getMapSurfacePreset(bundle ? "journey-focused" : "chapter-map");
  const terrainMode = normalizeMapTerrainMode(firstParam(params, "terrain"), preset.terrainDefault);
  const map = useRef<SelvandrineMapHandle>(null);
  const column = useRef<ScrollHandle>(null);

  const [placeId, setPlaceId] = useState(firstParam(params, "featureId"));
  const [stopId, setStopId] = useState(firstParam(params, "focusWaypointId"));
  const stop = bundle && findStop(bundle, stopId);
  const place =
    placeId || bundle
      ? (content.features.find(({ id }) => id === placeId) ?? null)
      : findOpeningPlace(content.features);

  const onStop = ({ id, coordinate }: MapTracePayloadWaypoint) => {
    setPlaceId(null);
    setStopId(id);
    column.current?.scrollTo({ y: 0, animated: false });
    map.current?.focusCoordinate(coordinate, { minZoom: STOP_ZOOM, signature: `waypoint:${id}` });
  };
  const onPlace = ({ id, bounds, geometryKind, representativePoint }: MapGeographyFeature) => {
    setPlaceId(id);
    column.current?.scrollTo({ y: 0, animated: false });
    const options = { signature: `feature:${id}` };
    if (bounds && geometryKind !== "point") map.current?.focusBounds(bounds, options);
    else map.current?.focusCoordinate(representativePoint, options);
  };

  const { height } = useWindowSize();
  const safe = useSafeAreaInsets();
  const top = Math.max(safe.top, 12);
  const short = (place ? 258 : 282) + Math.max(safe.bottom, 10);
  const tall = Math.max(short + 120, Math.min(height - top - 84, Math.round(height * 0.78)));
  const detents = useMemo(() => [short, tall], [short, tall]);
  const padding = useMemo(
    () => ({ top: top + 116, right: 64, bottom: short + 30, left: 40 }),
    [top, short],
  );
  const firstIndex = firstParam(params, "explorer") === "1" ? 1 : 0;
  const animatedIndex = useSharedValue<number>(firstIndex);

  return (
    <View role="main" style={styles.screen}>
      <SelvandrineMap
        {...{ ...content, terrainMode, padding }}
        mode="full"
        featureShapeMode={preset.featureShapeMode}
        selectedFeatureId={place?.id ?? null}
        focus={stop && { kind: "waypoint", id: stop.id }}
        maxBounds={WORLD_MAP_CAMERA_BOUNDS}
        onWaypointPress={onStop}
        onFeaturePress={onPlace}
        ref={map}
      />
      <MapControls
        {...{ top, terrainMode, map }}
        title={bundle?.trace.title ?? formatChapter(anchor)}
        subtitle={
          bundle
            ? formatChapter(anchor)
            : `${formatCount(content.features.length, "place")} in view`
        }
        onTerrain={(terrain) => setParams({ terrain })}
      />
      <ResidentSheet
        {...SELVA_SHEET_GESTURE_POLICY}
        accessibilityLabel="Explorer"
        snapPoints={detents}
        index={firstIndex}
        animatedIndex={animatedIndex}
        animateOnMount={false}
        enablePanDownToClose={false}
        enableDynamicSizing={false}
        maxWidth={SELVA_SHEET_MAX_WIDTH}
        topInset={top + 58}
        background={(fill) => <View style={[fill, styles.sheet]} />}
        handleIndicatorStyle={styles.handle}
      >
        <SelvaSheetBoundaryScrollView scrollRef={column} showsScrollIndicator={false}>
          <View style={[styles.column, { paddingBottom: Math.max(safe.bottom, 24) }]}>
            <Explorer {...{ anchor, content, place, stop, onPlace, onStop }} />
          </View>
          <SelvaSheetDetentScrollSpacer
            animatedIndex={animatedIndex}
            snapPoints={detents}
            viewportHeight={height}
          />
        </SelvaSheetBoundaryScrollView>
      </ResidentSheet>
    </View>
  );
}
