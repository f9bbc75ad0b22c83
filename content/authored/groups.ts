/** Groups whose dictionary article is about something wider, by their name in the source tables. */
export const GROUPS: Readonly<Record<string, string>> = {
  "Nation of Israel":
    "The twelve tribes descended from Jacob, whom God brought out of Egypt and bound to himself at Sinai. After Solomon it is also the name of the northern kingdom.",
  Apostles:
    "The twelve whom Jesus chose to be with him and sent out to preach. After Judas had betrayed him, Matthias took the empty place.",
};
