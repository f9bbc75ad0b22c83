import type { ReactNode } from "react";
import type { RouteParams } from "../../platform/router/address";
import { firstParam, useLocalSearchParams } from "../../platform/router/hooks";
import { Redirect } from "../../platform/router/redirect";
import { StackNavigator } from "../../platform/router/stack-navigator";
import { THEMED_SCREEN_OPTIONS } from "../screen/themed-options";
import {
  buildTimelineBrowseAtlasHref,
  buildTimelineEventAtlasHref,
  buildTimelinePlaceAtlasHref,
  buildTimelineTraceAtlasHref,
  buildTimelineYearAtlasHref,
} from "./timeline-links";

const OPTIONS = {
  ...THEMED_SCREEN_OPTIONS,
  animation: "slide_from_right",
  headerBackTitle: "Atlas",
} as const;
const SCREENS = { index: { animation: "none" } } as const;

export function TimelineLayout(): ReactNode {
  return <StackNavigator screenOptions={OPTIONS} screens={SCREENS} />;
}

export function TimelineIndexRoute(): ReactNode {
  return <Redirect href={buildTimelineBrowseAtlasHref(useLocalSearchParams())} />;
}

export function TimelineEventRoute(): ReactNode {
  return <SelectionRedirect name="eventId" buildHref={buildTimelineEventAtlasHref} />;
}

export function TimelinePlaceRoute(): ReactNode {
  return <SelectionRedirect name="placeId" buildHref={buildTimelinePlaceAtlasHref} />;
}

export function TimelineTraceRoute(): ReactNode {
  return <SelectionRedirect name="personId" buildHref={buildTimelineTraceAtlasHref} />;
}

export function TimelineYearRoute(): ReactNode {
  return <SelectionRedirect name="year" buildHref={buildTimelineYearAtlasHref} />;
}

interface SelectionRedirectProps {
  readonly name: string;
  readonly buildHref: (selection: string, params: RouteParams) => string;
}

function SelectionRedirect({ name, buildHref }: SelectionRedirectProps): ReactNode {
  const params = useLocalSearchParams();
  return <Redirect href={buildHref(firstParam(params, name) ?? "", params)} />;
}
