/** "offline" and "missing": it could not be fetched. The app asks for it again by itself. */
export type StudyArrival = "here" | "coming" | "offline" | "missing";

type Notice = Readonly<Record<StudyArrival, string | null>>;

/** What a place says for as long as the study pack is all that it lacks. */
export const STUDY_NOTICES = {
  page: {
    here: null,
    coming: "The studies are still arriving. This page fills by itself.",
    offline: "The studies could not be fetched yet. They come when you are online again.",
    missing: "The studies could not be fetched yet. The app tries again by itself.",
  },
  verse: {
    here: null,
    coming: "Word studies are still arriving. This one opens here by itself.",
    offline: "Word studies could not be fetched yet. They come when you are online again.",
    missing: "Word studies could not be fetched yet. The app tries again by itself.",
  },
  shelf: {
    here: null,
    coming: "This shelf is still arriving, and fills by itself.",
    offline: "This shelf could not be fetched yet. It comes when you are online again.",
    missing: "This shelf could not be fetched yet. The app tries again by itself.",
  },
  allShelves: {
    here: null,
    coming: "Themes are available now. Words, people, places, and resources are still arriving.",
    offline:
      "Themes are available now. Words, people, places, and resources come when you are online again.",
    missing:
      "Themes are available now. Words, people, places, and resources could not be fetched yet. The app tries again by itself.",
  },
} as const satisfies Readonly<Record<string, Notice>>;
