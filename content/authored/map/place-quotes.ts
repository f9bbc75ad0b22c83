// What the page of a chapter says of a place is a clause of its verses. These read wrongly by themselves.

/**
 * Said by liars and scoffers, or half of what is meant, or not for a list that children read: another
 * clause of the chapter has to do, or none.
 */
export const NEVER_ALONE =
  "Deut 30:18; Deut 34:11; 2Sam 17:11; 1Kgs 9:9; 1Kgs 22:6; 1Kgs 22:12; 1Kgs 22:15; 2Kgs 3:8; " +
  "2Chr 18:5; 2Chr 18:11; 2Chr 18:14; Ezra 5:6; Neh 6:7; Jer 29:15; Lam 5:11; Ezek 23:7; Ezek 25:8; " +
  "Ezek 25:12; Ezek 29:3; Amos 4:4; Luke 4:23; Luke 24:19; Acts 6:14; Acts 19:27";

/** Only the whole sentence says who died, or on what condition. */
export const NEVER_CUT = "Gen 11:32; Gen 13:10; Isa 1:9; Rom 9:29";

type Told = readonly [verse: string, place: string, words: string];

/** Where the verse has the words, but not in this order. */
export const TOLD: readonly Told[] = [
  ["Gen 20:1", "Gerar", "Abraham was staying in Gerar"],
  ["Num 13:26", "KadeshBarnea", "The spies went back to Moses at Kadesh"],
  ["Deut 8:14", "Egypt", "The LORD your God brought you out of the land of Egypt"],
  ["2Kgs 15:16", "Tiphsah.2", "Menahem attacked Tiphsah and everyone in its vicinity"],
  ["Jer 29:4", "Babylon", "The exiles were carried away from Jerusalem to Babylon"],
  ["John 11:1", "Bethany", "Lazarus lived in Bethany"],
  ["Acts 19:10", "Asia", "Everyone who lived in the province of Asia heard the word of the Lord"],
];
