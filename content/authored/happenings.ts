/** Events whose dictionary article is about a place, a book or a practice, by their title. */
export const HAPPENINGS: Readonly<Record<string, string>> = {
  Gethsemane: "Jesus prays among the olive trees while his friends sleep, and is arrested.",
  "Prophecies of Habakkuk":
    "The prophet asks how long God will look on, and learns to wait for the answer.",
  "Prophecies of Malachi":
    "A last call to priests and people to honour God, before the coming of his messenger.",
  "The Crucifixion": "Jesus is nailed to a cross outside Jerusalem and dies between two criminals.",
  "The Resurrection": "The tomb is found empty, and Jesus meets those who mourned him.",
};
