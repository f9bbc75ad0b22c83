import type { MapPassageRef } from "../../contracts/map/passages";
import type { MapCoordinate } from "../../contracts/map/projection";
import type { MapTracePayloadWaypoint } from "../../contracts/map/waypoint";
import { osisToBookName } from "../books";
import { createPassageRef } from "./passage-refs";
import type { TraceBundle } from "./trace-overlay";

const ID = "acts-16-macedonian-call";
const TROAS: MapCoordinate = [26.18, 39.82];
const SAMOTHRACE: MapCoordinate = [25.57, 40.47];
const NEAPOLIS: MapCoordinate = [24.42, 40.93];
const PHILIPPI: MapCoordinate = [24.29, 41.01];
const COMPANY = [
  { acaiEntityId: "person:Paul" },
  { acaiEntityId: "person:Silas" },
  { acaiEntityId: "person:Timothy" },
];
const LUKE = { acaiEntityId: "person:Luke" };

export const MACEDONIAN_CALL: TraceBundle = {
  trace: {
    id: ID,
    title: "The Macedonian Call",
    subtitle: "Acts 16:6–12",
    passageRefs: [passage("Acts", 16, 6, 12)],
    defaultBounds: [
      [23.8, 39.4],
      [26.7, 41.35],
    ],
    segments: [
      {
        id: "acts-16-troas-to-neapolis",
        mode: "sea",
        confidence: "attested",
        coordinates: [TROAS, [25.95, 40.03], SAMOTHRACE, NEAPOLIS],
        sourceNotes: "The crossing of Acts 16:11, with a night at the island of Samothrace.",
      },
      {
        id: "acts-16-neapolis-to-philippi",
        mode: "land",
        confidence: "attested",
        coordinates: [NEAPOLIS, [24.34, 40.98], PHILIPPI],
        sourceNotes: "The short road inland from the coast to Philippi.",
      },
    ],
  },
  waypoints: [
    {
      ...stop(1, "Troas", TROAS, [8, 10], 9),
      verseQuote: "“Come over to Macedonia and help us.”",
      nearbyWaypointIds: ["acts-16-samothrace", "acts-16-neapolis"],
      people: [...COMPANY, { ...LUKE, badge: "joins here" }],
      events: [
        event(
          "event-macedonian-vision",
          "The Macedonian Vision",
          [9, 10],
          "In the night Paul sees a man of Macedonia pleading for help.",
        ),
        event(
          "event-team-resolves-to-sail",
          "The team resolves to sail",
          [10, 10],
          "They conclude that God has called them and look for a ship at once.",
        ),
      ],
      relatedPassages: [
        related("troas-acts-20", "Eutychus in Troas", passage("Acts", 20, 5, 12)),
        related("troas-2cor-2", "Paul returns", passage("2Cor", 2, 12, 12)),
        related("troas-2tim-4", "The cloak at Troas", passage("2Tim", 4, 13, 13)),
      ],
    },
    {
      ...stop(2, "Samothrace", SAMOTHRACE, [11, 11], 11),
      verseQuote: "A straight run from Troas brings the ship to this mountainous island.",
      nearbyWaypointIds: ["acts-16-troas", "acts-16-neapolis", "acts-16-philippi"],
      people: [...COMPANY, LUKE],
      events: [
        event(
          "event-overnight-crossing",
          "Overnight crossing",
          [11, 11],
          "The ship waits out the night and sails on the next day.",
        ),
      ],
    },
    {
      ...stop(3, "Neapolis", NEAPOLIS, [11, 11], 11),
      verseQuote: "At the port of Philippi the travelers step ashore in Macedonia.",
      nearbyWaypointIds: ["acts-16-samothrace", "acts-16-philippi"],
      people: [...COMPANY, LUKE],
      events: [
        event(
          "event-first-macedonian-landing",
          "First landing in Macedonia",
          [11, 11],
          "Two days after leaving Troas they reach the land they were called to.",
        ),
      ],
    },
    {
      ...stop(4, "Philippi", PHILIPPI, [12, 15], 12),
      verseQuote: "In this Roman colony they stay several days and find their first hearers.",
      nearbyWaypointIds: ["acts-16-neapolis", "acts-16-samothrace"],
      people: [...COMPANY, LUKE, { acaiEntityId: "person:Lydia" }],
      events: [
        event(
          "event-first-city",
          "First city in Macedonia",
          [12, 12],
          "They come to a leading city of the district and stay there.",
        ),
        event(
          "event-lydia-household",
          "Lydia opens her home",
          [14, 15],
          "Lydia is baptized with her household and urges them to be her guests.",
        ),
      ],
      relatedPassages: [
        related("philippi-phil-1", "Paul remembers Philippi", passage("Phil", 1, 1, 7)),
      ],
    },
  ],
  labels: [
    {
      id: "acts-16-label-macedonia",
      text: "M A C E D O N I A",
      coordinate: [24.05, 41.5],
      tone: "region",
    },
    {
      id: "acts-16-label-asia-minor",
      text: "A S I A   M I N O R",
      coordinate: [26.95, 39.5],
      tone: "region",
    },
    {
      id: "acts-16-label-aegean",
      text: "Aegean Sea",
      coordinate: [24.95, 40.2],
      tone: "sea",
      italic: true,
    },
  ],
  environment: "green-pastures",
  initialWaypointId: "acts-16-troas",
  chapterAnchors: [{ bookOsis: "Acts", chapter: 16 }],
};

type Verses = readonly [first: number, last: number];

function stop(
  order: number,
  name: string,
  coordinate: MapCoordinate,
  [first, last]: Verses,
  verse: number,
): MapTracePayloadWaypoint {
  const chapter = { bookOsis: "Acts", chapterStart: 16 };
  return {
    id: `acts-16-${name.toLowerCase()}`,
    traceId: ID,
    order,
    name,
    acaiPlaceId: `place:${name}`,
    coordinate,
    confidence: "attested",
    verseRefs: [createPassageRef({ ...chapter, verseStart: first, verseEnd: last })],
    triggerVerse: createPassageRef({ ...chapter, verseStart: verse }),
    verseLabel: `Acts 16:${verse}`,
    verseCount: last - first + 1,
    noteCount: 0,
  };
}

function event(id: string, title: string, [first, last]: Verses, summary: string) {
  return { id, title, summary, passageRef: passage("Acts", 16, first, last) };
}

function related(id: string, meta: string, passageRef: MapPassageRef & { readonly label: string }) {
  return { id, label: passageRef.label, meta, passageRef };
}

function passage(bookOsis: string, chapterStart: number, verseStart: number, verseEnd: number) {
  const verses = verseEnd > verseStart ? `${verseStart}–${verseEnd}` : verseStart;
  const label = `${osisToBookName(bookOsis)} ${chapterStart}:${verses}`;
  return { ...createPassageRef({ bookOsis, chapterStart, verseStart, verseEnd }), label };
}
