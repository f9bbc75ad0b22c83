import sourceFiles from "../source-files.json" with { type: "json" };

const RAW = "https://raw.githubusercontent.com";
const STEP_BIBLE = `${RAW}/STEPBible/STEPBible-Data/b86d26cdb1f51729e73b5b4eb7f7ccadc5dfba39`;

/** Where the folders of the sources are published, each at the commit that the digests are of. */
const FOLDERS: readonly (readonly [folder: string, address: string])[] = [
  ["bsb/usfm/", `${RAW}/BSB-publishing/bsb2usfm/56564efcd7d09c52483f937dcf0a1a652dc93c6b/results/`],
  [
    "bsb/words/",
    `${RAW}/BSB-publishing/bsb-data-output/f2a801c20284c8bbbffd1b83e049f4a1515552cb/base/display/`,
  ],
  ["sblgnt/", `${RAW}/morphgnt/sblgnt/aaed91e57c8e4a8dc9a2383e129ca5e75fe6393d/`],
  [
    "theographic/",
    `${RAW}/robertrouse/theographic-bible-metadata/b33c6b8ba6b11704480d89ccb0f2592b5c9eb131/CSV/`,
  ],
  [
    "stepbible/TBESH.txt",
    `${STEP_BIBLE}/Lexicons/TBESH - Translators Brief lexicon of Extended Strongs for Hebrew - STEPBible.org CC BY.txt`,
  ],
];

export interface PublishedFile {
  /** Path in the layout of the data folder. */
  readonly path: string;
  readonly address: string;
  readonly sha256: string;
}

export function listPublishedFiles(): PublishedFile[] {
  return Object.entries(sourceFiles).flatMap(([path, sha256]) => {
    const place = FOLDERS.find(([folder]) => path.startsWith(folder));
    return place === undefined
      ? []
      : { path, address: encodeURI(place[1] + path.slice(place[0].length)), sha256 };
  });
}
