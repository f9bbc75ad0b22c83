import type { ReactNode } from "react";
import { MapPortal, MapPortalActionButton } from "../map-portal";
import { PageSection, useTell } from "./page-section";

export function MapPieces(): ReactNode {
  const tell = useTell();
  return (
    <PageSection title="Map portal">
      <MapPortal
        title="Moab to Bethlehem"
        subtitle="Ruth 1:6–22"
        scene={<Scene />}
        action={
          <MapPortalActionButton label="Keep this map" onClick={() => tell("Map kept")}>
            ♡
          </MapPortalActionButton>
        }
        plateCaption="Around the Salt Sea"
        plateMeta="About 80 km"
        onOpen={() => tell("Map opened")}
      />
      <MapPortal
        title="The field of Boaz"
        variant="embedded"
        scene={<Scene />}
        detail="Below the town, on the way to the wilderness."
        openOnSurface={false}
        onOpen={() => tell("Field opened")}
      />
    </PageSection>
  );
}

function Scene(): ReactNode {
  return (
    <svg
      className="web-kit__scene"
      viewBox="0 0 320 150"
      role="img"
      aria-label="A way around a long lake"
    >
      <path
        className="web-kit__water"
        d="M172 30c16 14 14 34 12 52s8 34-4 52c-16 4-24-10-24-30s-6-60 16-74Z"
      />
      <path className="web-kit__way" d="M250 108C240 50 200 14 164 14S104 30 84 50" />
      <circle cx="250" cy="108" r="4" />
      <circle cx="84" cy="50" r="4" />
      <text x="262" y="113">
        Moab
      </text>
      <text x="14" y="72">
        Bethlehem
      </text>
    </svg>
  );
}
