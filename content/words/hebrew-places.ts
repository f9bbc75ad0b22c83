import { ARTICLES, ENGLISH_PREPOSITIONS, type EnglishWord, isTelling, PARTICLES } from "./english";
import { NEGATIVES } from "./group-links";
import type { OriginalWord } from "./types";

interface Verse {
  readonly printed: readonly EnglishWord[];
  readonly words: readonly OriginalWord[];
  /** For each English word the place of the original one, or null where none is. */
  readonly places: readonly (number | null)[];
  /** For each English word how many stops stand before it. */
  readonly clauses: readonly number[];
}

const list = (words: string): ReadonlySet<string> => new Set(words.split(" "));

// Like prepositions, Hebrew writes them at the beginning of a word: "and to his house".
const JOINING = list("and but so then now when or nor yet");
const OWNING = new Set([...ARTICLES, ...list("my our your his its their")]);
const SUBJECTS = list("i he she we they");
const OBJECTS = list("me him them us");
/** "You go" and "he gives you favor". */
const EITHER = list("you it her that who");
const BEING = list("am is are was were be been");
/** They lead to a verb, also past its subject: "let your heart keep". */
const HELPING = list("let shall will should would may might can could have has had do does did");
/** They complete a verb that has them: "lifted up his eyes". */
const COMPLETING = new Set([...PARTICLES, ...list("near be you it")]);
/** They do so if nothing follows that they lead to: "put on the tunic", "go in and take it". */
const ENDING = new Set([...PARTICLES, ...list("near on in by through")]);

/** The place of each English word, where small words are a part of the Hebrew one that has them. */
export function placeSmallWords(verse: Verse): Verse["places"] {
  const owners = [...verse.places];
  const find = createFinder(verse, owners);
  for (const at of [...owners.keys()].reverse()) owners[at] = find(at);
  return owners;
}

/** `owners` has the places of what stands behind. */
function createFinder(
  { printed, words, places, clauses }: Verse,
  owners: Verse["places"],
): (at: number) => number | null {
  const plains = printed.map(({ plain }) => plain);
  const isIn = (set: ReadonlySet<string>, at: number) => set.has(plains[at] ?? "");
  const tells = (at: number) => isTelling(printed[at]);
  const wordOf = (place: number | null | undefined) => words[place ?? -1];
  const named = new Set(places.filter((_, at) => tells(at) && !isIn(ENGLISH_PREPOSITIONS, at)));
  /** Unlike that of a Hebrew word that has small words alone, such as "with". */
  const isFree = (place: number | null) => place === null || named.has(place);

  const look = (at: number) => {
    const isStray = plains[at] === "and" && !wordOf(places[at])?.form.startsWith("ו");
    const place = isStray ? null : (places[at] ?? null);
    const start = clauses.indexOf(clauses[at] ?? 0);
    const isOwn = (it: number | null, index: number) =>
      it === place && (tells(start + index) || !isFree(it));
    const following = plains[at + 1] === "also" ? at + 2 : at + 1;
    const next = owners[following] ?? null;
    return {
      at,
      place,
      next,
      before: at > start ? (places[at - 1] ?? null) : null,
      /** After a word that tells something, without a stop between them. */
      isAfterTelling: at > start && tells(at - 1),
      /** Another word of its place stands before it. */
      isBehindOwn: places.slice(start, at).some(isOwn),
      isToVerb: isIn(BEING, following) || isVerbal(wordOf(next)),
      isLast: clauses[at] !== clauses[at + 1],
    };
  };
  type Spot = ReturnType<typeof look>;

  const isObject = ({ at, isLast }: Spot) => {
    if (isIn(OBJECTS, at)) return plains[at - 1] !== "let" && plains[at + 1] !== "who";
    const isEnd = isLast || isIn(JOINING, at + 1) || isIn(ENGLISH_PREPOSITIONS, at + 1);
    return isIn(EITHER, at) && isEnd && clauses[at - 1] === clauses[at];
  };
  const isCompleting = ({ at, place, before, isBehindOwn }: Spot) =>
    isBehindOwn && (before === place || isIn(PARTICLES, at)) && plains[at + 1] !== "of";

  const findVerb = (at: number) => {
    const found = places.findIndex(
      (it, other) => other > at && (tells(other) || isIn(BEING, other)) && isVerbal(wordOf(it)),
    );
    return clauses[found] === clauses[at] ? (places[found] ?? null) : null;
  };

  /** Of "and", "on" and their like. */
  const findPrefixed = (spot: Spot) => {
    const { at, place, next } = spot;
    const isJoining = isIn(JOINING, at);
    const isPreposition = isIn(ENGLISH_PREPOSITIONS, at);
    const isPartOf = (it: number | null) =>
      (isJoining && wordOf(it)?.form.startsWith("ו")) ||
      (isPreposition && /^[HA](?:C\/)?R/u.test(wordOf(it)?.morph ?? ""));
    if (next === null || isPartOf(next)) return next;
    // "On" of "on Yahweh's mountain" is a part of "mountain", which comes first.
    const other = 1 + plains.findIndex((_, it) => it > at && tells(it));
    const ofOther = clauses[other] === clauses[at] && tells(other) ? (places[other] ?? next) : next;
    const isOwned = !isJoining && /[’']s?$/u.test(printed[other - 1]?.text ?? "");
    if (ofOther < next && (isPartOf(ofOther) || isOwned)) return ofOther;
    if (isCompleting(spot) && isIn(ENDING, at) && isVerbal(wordOf(place))) return place;
    const verb = isJoining ? findVerb(at) : null;
    if (isPartOf(verb)) return verb;
    return isPreposition ? next : !isCompleting(spot) && isPartOf(place) ? place : null;
  };

  return (at) => {
    const spot = look(at);
    const { place, before, next, isLast, isToVerb, isAfterTelling } = spot;
    if (isObject(spot)) return spot.isBehindOwn ? place : isAfterTelling ? before : null;
    if (isIn(OWNING, at) && !isLast) return next;
    const isPreposition = isIn(ENGLISH_PREPOSITIONS, at);
    // "To" of "to you to judgment"
    const isAgain = isPreposition && !isLast && before === place && isIn(OBJECTS, at - 1);
    if (!isFree(place) && !isAgain) return place;
    if (plains[at] === "of" && !isFree(before)) return before;
    if (isIn(ENDING, at) && isAfterTelling && (isLast || isIn(JOINING, at + 1))) return before;
    if (isLast || (isCompleting(spot) && isIn(COMPLETING, at))) return place;

    const isLet = isIn(OBJECTS, at) && plains[at - 1] === "let";
    if (isIn(HELPING, at) || isLet) {
      return isToVerb ? next : (findVerb(at) ?? (next === place ? next : null));
    }
    if (isIn(EITHER, at)) {
      return isToVerb || (place !== null && !isVerbal(wordOf(place))) ? next : place;
    }
    if (isIn(SUBJECTS, at) || isIn(OBJECTS, at) || isIn(BEING, at)) return next;
    if (isPreposition || isIn(JOINING, at)) return findPrefixed(spot);
    const isAside = !tells(at) && next !== place && before !== place && plains[at] !== "all";
    return isAside && /^[HA](?:\p{L}+\/)*[NVA]/u.test(wordOf(place)?.morph ?? "") ? null : place;
  };
}

/**
 * Of the English words of one Hebrew word those that tell its meaning, with the small ones beside them, before
 * them and, if they complete a verb, behind them: "let … keep", "bring … up". Of small ones alone the first.
 */
export function keepNear(
  own: readonly number[],
  { printed, clauses }: Pick<Verse, "printed" | "clauses">,
): readonly number[] {
  const runs: number[][] = [];
  for (const at of own) {
    const run = runs.at(-1) ?? [];
    if (run.at(-1) === at - 1 && clauses[at] === clauses[at - 1]) run.push(at);
    else runs.push([at]);
  }
  const plainsOf = (run: readonly number[]) => run.map((at) => printed[at]?.plain ?? "");
  const tellingOf = (run: readonly number[]) =>
    plainsOf(run.filter((at) => isTelling(printed[at]))).join(" ");
  if (tellingOf(own) === "") {
    const measure = (run: readonly number[]) => {
      const telling = plainsOf(run).filter((word) => !JOINING.has(word) && !HELPING.has(word));
      return telling.length + (telling.some((word) => !IDLE.has(word)) ? own.length : 0);
    };
    return runs.sort((one, other) => measure(other) - measure(one))[0] ?? [];
  }
  const told = new Set<string>();
  return runs
    .filter((run, index) => {
      const isTold = (other: readonly number[] = []) =>
        tellingOf(other) !== "" && clauses[other[0] ?? -1] === clauses[run[0] ?? -1];
      const isCompleting = plainsOf(run).some((word) => PARTICLES.has(word));
      if (!isTold(run)) return isTold(runs[index + 1]) || (isCompleting && isTold(runs[index - 1]));
      return !told.has(tellingOf(run)) && told.add(tellingOf(run));
    })
    .flat();
}

/** Beside any other word they say nothing. */
const IDLE = new Set([...OWNING, ...SUBJECTS, ...EITHER, ...BEING, "there"]);

/** A verb, or what denies it, but not "surely" of "you shall surely die". */
function isVerbal(word: OriginalWord | undefined): boolean {
  return (
    NEGATIVES.has(word?.lexiconId ?? "") || /^[HA](?:\p{L}+\/)*V.[^a]/u.test(word?.morph ?? "")
  );
}
