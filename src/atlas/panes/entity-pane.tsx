import type { ReactNode } from "react";
import type { WorldEntityDetail } from "../../contracts/world/detail";
import { View } from "../../platform/view/view";
import { WorldIdentityHeader } from "../kit/identity-header";
import { WorldModeRail } from "../kit/mode-rail";
import type { WorldPlaceThreadRow } from "../model/place-thread";
import { splitAroundPlaces } from "../model/section-items";
import type { WorldPersonMode } from "../model/selection";
import { styles } from "../styles/world-styles";
import { type PlaceThreadCursor, WorldPlaceThreadSection } from "./sections/place-thread";
import { type SectionOpeners, WorldSectionsRenderer } from "./sections/renderer";

interface EntityPaneProps extends SectionOpeners {
  readonly detail: WorldEntityDetail;
}

interface PersonPaneProps extends EntityPaneProps, PlaceThreadCursor {
  readonly personMode: WorldPersonMode;
  readonly showModeRail: boolean;
  readonly onSelectPersonMode: (mode: WorldPersonMode) => void;
  readonly placeThread: readonly WorldPlaceThreadRow[] | null;
}

const PERSON_MODES = [
  { value: "journeys", label: "Journeys" },
  { value: "places", label: "Places" },
] as const;
const PLACES_SHOWN = 6;

/** A place or an event. */
export function WorldEntityPaneContent({ detail, ...openers }: EntityPaneProps): ReactNode {
  return (
    <View style={styles.pane}>
      <WorldIdentityHeader detail={detail} onOpenEntity={openers.onOpenEntity} />
      <WorldSectionsRenderer sections={detail.sections} openers={openers} />
    </View>
  );
}

/** The mode changes what the map draws, and nothing here. */
export function WorldPersonPaneContent(props: PersonPaneProps): ReactNode {
  const { detail, personMode, onSelectPersonMode } = props;
  const thread = props.placeThread ?? [];
  const { before, after } =
    thread.length > 0 ? splitAroundPlaces(detail.sections) : { before: detail.sections, after: [] };
  return (
    <View style={styles.pane}>
      <WorldIdentityHeader detail={detail} onOpenEntity={props.onOpenEntity} />
      {props.showModeRail && (
        <WorldModeRail
          options={PERSON_MODES}
          activeValue={personMode}
          onSelect={onSelectPersonMode}
        />
      )}
      <WorldSectionsRenderer sections={before} openers={props} />
      <WorldPlaceThreadSection
        {...props}
        title="Places"
        rows={thread}
        previewCount={PLACES_SHOWN}
      />
      <WorldSectionsRenderer sections={after} openers={props} />
    </View>
  );
}
