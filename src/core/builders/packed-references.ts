import type { CrossReference } from "../../contracts/study-contexts";
import { formatOsisReference } from "../references/osis";

/** Where all but a few come from. */
const USUAL_SOURCE = "openbible_crossrefs";

/** The study pack stores most references only as their OSIS text: "Rom.9.4-Rom.9.5". */
export type PackedReference = CrossReference | string;

export function packReference(reference: CrossReference): PackedReference {
  const { targetOsis = "" } = reference;
  const isUsual = JSON.stringify(unpackReference(targetOsis)) === JSON.stringify(reference);
  return isUsual ? targetOsis : reference;
}

export function unpackReference(packed: PackedReference): CrossReference {
  if (typeof packed !== "string") return packed;
  return { ref: formatOsisReference(packed), text: "", source: USUAL_SOURCE, targetOsis: packed };
}
