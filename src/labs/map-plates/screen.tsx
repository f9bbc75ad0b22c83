import { type ComponentProps, type ReactNode, useMemo } from "react";
import { useSafeAreaInsets } from "../../platform/system/safe-area";
import { useWindowSize } from "../../platform/system/window-size";
import { ScrollView } from "../../platform/view/scroll-view";
import { Text } from "../../platform/view/text";
import { View } from "../../platform/view/view";
import { getMapBasemapPayload } from "../../repositories/map/basemap";
import { listCanonicalRoutePayloads } from "../../repositories/map/rows/routes";
import { settingsStyles } from "../../settings/primitives/styles";
import { useRead, valueOfRead } from "../../ui/common/use-read";
import { createThemedStyles } from "../../ui/theme/live-styles";
import { CaptionStrip, captionStyles, TitleBlock } from "./captions";
import { MapPlate } from "./plate";
import {
  ACTS_16,
  AROUND_CAPERNAUM,
  AROUND_EPHESUS,
  CAPERNAUM,
  EPHESUS,
  MAP_PLATE_LAB_ROUTE_ID,
  PAUL,
  SECOND_JOURNEY,
} from "./samples";

const WIDEST_PLATE = 430;

const styles = createThemedStyles(({ colors, fonts }) => ({
  page: { height: "100%", backgroundColor: colors.background },
  column: { alignItems: "center", gap: 36, paddingTop: 12 },
  heading: { alignSelf: "stretch", gap: 4, paddingInline: 20 },
  title: { fontFamily: fonts.display, fontSize: 32, lineHeight: 38, color: colors.text },
  sheet: { alignSelf: "stretch" },
  plate: { alignItems: "center" },
}));

/** Five pieces of the map, printed on one sheet. */
export function MapPlateLabScreen(): ReactNode {
  const basemap = valueOfRead(useRead(getMapBasemapPayload));
  const routes = valueOfRead(useRead(listCanonicalRoutePayloads));
  const journey = useMemo(
    () => routes?.find(({ route }) => route.id === MAP_PLATE_LAB_ROUTE_ID)?.lines,
    [routes],
  );
  const common = { width: Math.min(useWindowSize().width, WIDEST_PLATE), basemap };
  return (
    <ScrollView
      role="main"
      style={styles.page}
      contentContainerStyle={[styles.column, { paddingBottom: useSafeAreaInsets().bottom + 40 }]}
    >
      <View style={styles.heading}>
        <Text style={captionStyles.kicker}>DEV LAB</Text>
        <Text heading={2} style={styles.title}>
          Map plates
        </Text>
        <Text style={settingsStyles.caption}>
          Each plate is a crop of the Atlas printed on this sheet. Everything below the torn edge is
          live text, not pixels.
        </Text>
      </View>
      <Sheet
        {...common}
        mapHeight={220}
        bounds={AROUND_CAPERNAUM}
        bleed={0.75}
        fit="width"
        seedKey="place:capernaum"
        entries={CAPERNAUM}
        caption={<TitleBlock title="Capernaum" meta="Settlement · Sea of Galilee" />}
      />
      <Sheet
        {...common}
        mapHeight={240}
        fitEntries
        bleed={0.42}
        seedKey="route:second-journey"
        entries={SECOND_JOURNEY}
        routeLines={journey}
        caption={<TitleBlock title="The Second Journey" meta="Acts 16 · Troas to Philippi" />}
      />
      <Sheet
        {...common}
        mapHeight={240}
        fitEntries
        bleed={0.5}
        seedKey="chapter:acts-16"
        entries={ACTS_16}
        caption={
          <CaptionStrip kicker="ACTS 16 · THE CHAPTER’S GROUND" title="Where Acts 16 happens" />
        }
      />
      <Sheet
        {...common}
        mapHeight={170}
        bounds={AROUND_EPHESUS}
        bleed={1.9}
        fit="width"
        edge="straight"
        seedKey="place:ephesus"
        entries={EPHESUS}
        caption={<CaptionStrip isRuled kicker="SETTLEMENT · ROMAN ASIA" title="Ephesus" />}
      />
      <Sheet
        {...common}
        mapHeight={210}
        fitEntries
        bleed={0.3}
        edge="straight"
        seedKey="person:paul"
        entries={PAUL}
        caption={
          <CaptionStrip isRuled kicker="PAUL · 65 RECORDED PLACES" title="Where Paul is placed" />
        }
      />
    </ScrollView>
  );
}

type SheetProps = ComponentProps<typeof MapPlate> & { readonly caption: ReactNode };

function Sheet({ caption, ...plate }: SheetProps): ReactNode {
  return (
    <View style={styles.sheet}>
      <View style={styles.plate}>
        <MapPlate {...plate} />
      </View>
      {caption}
    </View>
  );
}
