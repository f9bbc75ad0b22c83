/** What the words of a clause say of the place that they lead up to. */
export interface Claim {
  readonly slot: "from" | "to" | "at" | "named";
  /** The verb with its helpers and its "not"; `null` where none stands before the name. */
  readonly did: string | null;
  /** Where in the words the verb begins. */
  readonly verbAt: number;
}

const MODAL = "will|shall|should|must|may|might|can|could|would|did|do|does";
const HELPER = `(?:${MODAL})(?: (?:I|we|you|he|she|they))?|had|have|has|was|were|is|are|am|not|never|surely`;
const MOTION =
  "go|goes|going|gone|went|comes?|coming|came|travel(?:l?ed|l?ing)?|journeyed|set(?:ting)? (?:out|sail)|" +
  "depart(?:ed|ing)?|return(?:ed|ing)?|flee(?:ing)?|fled|sail(?:ed|ing)?|moved|march(?:ed)?|withdr[ae]wn?|" +
  "escaped?|cross(?:ed)?|hurried|rode|ran|headed|proceeded|continued|advanced|turned back|passed on";
const WAY =
  "(?: (?:up|down|on|out|back|over|away|forth|off|across|along|straight|again|together|directly|safely))*";
/** "went up with his men from Gilgal to …" */
const ASIDE =
  "(?: (?:with|from|out of|through|to(?= (?:the|his|him|her|them|their|you|me|us|Jesus|David)\\b))(?: (?!and\\b|to\\b)\\S+){1,5})?";
/** "… to the hill country of Gilead" still goes to Gilead, "… to the king of Moab" does not. */
const LEAD =
  "(?:the )?(?:(?:land|region|regions|city|town|village|territory|district|province|country|hill country|" +
  "wilderness|desert|plains?|valley|cave|forest|island|vicinity|waters|brook|coast|port) (?:of |at )?(?:the )?|mount )?$";
const PAST =
  "\\p{Ll}{2,}ed|went|came|brought|took|left|sent|built|struck|made|found|said|drove|gave|stood|sat|spoke|saw|met|" +
  "laid|fought|became|began|taught|told|set|put|fell|slept|dwelt|was|were|had";

const verb = (verbs: string, rest: string) =>
  new RegExp(`\\b(?<did>(?:(?:${HELPER}) )*(?:${verbs})${WAY})${rest} ${LEAD}`, "iu");

const MOVEMENTS: readonly (readonly [Claim["slot"], RegExp])[] = [
  ["to", verb(MOTION, `${ASIDE} (?:to|toward|towards|into|as far as)`)],
  ["to", verb("set out|set sail|left|departed|sailed|headed", `${ASIDE} for`)],
  ["to", verb("arrived?|arriving|landed", " (?:at|in)")],
  ["to", verb("reach(?:ed)?|enter(?:ed)?", "")],
  ["from", verb(MOTION, `${ASIDE} (?:from|out of|(?<=out )of)`)],
  ["from", verb("left|leave|leaving", "")],
];

const STAYING = new RegExp(`\\b(?:in|at) ${LEAD}`, "iu");
const ANY_VERB = new RegExp(`\\b(?:(?:(?:${HELPER}) )+\\p{Ll}+|(?:${PAST})\\b)`, "gu");
const VERB = new RegExp(
  `\\b(?:${HELPER}|${MOTION}|${PAST}|led|sold|forgot|withers?|wilts)\\b`,
  "iu",
);
/** Before a verb these make it a plan or a wish, or make a border or a message its subject. */
const NO_TRAVEL =
  /\b(?:to|cannot|it|border|boundary|territory|word|news|report|road|letter)(?: that)? $|\b(?:if|unless|let|lest)\b/iu;

/** Reads the words of a clause from its beginning up to a place's name. */
export function readClaim(words: string): Claim {
  for (const [slot, pattern] of MOVEMENTS) {
    const match = pattern.exec(words);
    const did = match?.groups?.did;
    if (!match || did === undefined) continue;
    const isTravel = !NO_TRAVEL.test(words.slice(0, match.index));
    return { slot: isTravel ? slot : "named", did, verbAt: match.index };
  }
  const last = [...words.matchAll(ANY_VERB)].at(-1);
  return {
    slot: STAYING.test(words) ? "at" : "named",
    did: last?.[0] ?? null,
    verbAt: last?.index ?? 0,
  };
}

/** Tells a statement from a mere name. */
export function hasVerb(words: string): boolean {
  return VERB.test(words);
}
