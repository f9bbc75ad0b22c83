import { capitalise } from "./naming";

export type IdMaker = (prefix: string, name: string) => string;

/** Ids made of a name: "person:Paul", "place:MountOfOlives", and ".2" for the next of that name. */
export function createIdMaker(): IdMaker {
  const taken = new Map<string, number>();
  return (prefix, name) => {
    const words = name
      .normalize("NFD")
      .replace(/[’']|\p{M}/gu, "")
      .split(/[^A-Za-z0-9]+/u);
    const id = `${prefix}:${words.map(capitalise).join("")}`;
    const count = (taken.get(id) ?? 0) + 1;
    taken.set(id, count);
    return count === 1 ? id : `${id}.${count}`;
  };
}
