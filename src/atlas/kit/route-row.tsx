import { Map as MapIcon, Route } from "lucide-react";
import type { ReactNode } from "react";
import type { MapRouteSummary } from "../../contracts/map/route";
import { getRouteAccentColor } from "../model/route-facts";
import { toInk } from "../styles/look";
import { RowDisc, RowFrame } from "./row-frame";

interface RouteRowProps {
  readonly route: MapRouteSummary;
  readonly eyebrow?: string;
  readonly teaser: string | null;
  readonly rightText?: string;
  readonly contained?: boolean;
  readonly onPress: () => void;
}

/** A route in a list, in the colour of its family. */
export function RouteRow({ route, eyebrow, ...row }: RouteRowProps): ReactNode {
  const accent = getRouteAccentColor(route.family);
  const glyph = route.geometrySemantic === "territory" ? MapIcon : Route;
  return (
    <RowFrame
      {...row}
      title={route.title}
      disc={<RowDisc glyph={glyph} color={toInk(accent)} style={{ borderColor: accent }} />}
      eyebrow={eyebrow ? { text: eyebrow, color: accent } : null}
    />
  );
}
