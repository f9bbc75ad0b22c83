import type { SceneTable } from "./types";

/** Abraham, Isaac, Jacob and his sons; and Job. */
export const PATRIARCHS: SceneTable = {
  "Birth of Abraham": ["Ur", "Abraham, Terah"],
  "Death of Terah": ["Haran", "Terah, Abraham, Sarah, Lot"],
  "Abraham Enters Canaan": ["Shechem", "Abraham, Sarah, Lot", "Ur, Haran, Bethel, Negev, Canaan"],
  "Abraham Goes to Egypt": [
    "Egypt",
    "Abraham, Sarah, Pharaoh.7 (during Abraham’s journey), Lot",
    "Negev",
  ],
  "Sojourn in Canaan and Egypt": ["Egypt", "", "Canaan"],
  "Abraham and Lot Separate": ["near Bethel", "Abraham, Lot, Sarah", "JordanValley, Sodom, Hebron"],
  "Birth of Ishmael": ["BeerLahaiRoi", "Hagar, Ishmael.2 (son of Hagar), Abraham, Sarah", "Mamre"],
  "Sodom Destroyed": ["Sodom", "Lot, DaughterOfLotOlder, DaughterOfLotYounger", "Gomorrah, Zoar"],
  "Birth of Isaac": ["near Gerar", "Isaac, Abraham, Sarah"],
  "The Binding of Isaac": ["MountMoriah", "Abraham, Isaac"],
  "Isaac Marries Rebekah": [
    "near Haran",
    "Rebekah, Isaac, Laban, Bethuel, Deborah.2 (Genesis 35:8)",
    "BeerLahaiRoi, Negev",
  ],
  "Death of Abraham": ["Machpelah", "Abraham, Isaac, Ishmael.2 (son of Hagar)"],
  "Jacob’s Dream": ["Bethel", "Jacob"],
  "Birth of Joseph": ["near Haran", "Joseph (son of Jacob), Rachel, Jacob"],
  "Jacob Wrestles with God": ["Peniel", "Jacob"],
  "Rachel Dies Giving Birth to Benjamin": ["near Bethlehem", "Rachel, Benjamin (patriarch), Jacob"],
  "Joseph Sold to Egypt": [
    "Dothan",
    "Joseph (son of Jacob), Jacob, Reuben, Judah (patriarch), Simeon, Levi (patriarch), Dan, Naphtali, Gad.2 (son of Jacob), Asher, Issachar, Zebulun, Potiphar",
    "Hebron, Shechem, Egypt",
  ],
  "Joseph Imprisoned": ["Egypt", "Joseph (son of Jacob), Pharaoh.2 (of Joseph), Potiphar"],
  "Death of Isaac": ["Mamre", "Isaac, Esau, Jacob"],
  "Joseph Promoted in Egypt": ["Egypt", "Joseph (son of Jacob), Pharaoh.2 (of Joseph), Asenath"],
  "Seven Years of Plenty": [
    "Egypt",
    "Joseph (son of Jacob), Asenath, Manasseh.2 (son of Joseph), Ephraim",
  ],
  "Seven Years of Famine": [
    "Egypt",
    "Joseph (son of Jacob), Jacob, Benjamin (patriarch), Judah (patriarch), Reuben, Simeon, Levi (patriarch), Dan, Naphtali, Gad.2 (son of Jacob), Asher, Issachar, Zebulun, Pharaoh.2 (of Joseph)",
    "Canaan",
  ],
  "Joseph’s Brothers Go to Egypt": [
    "Egypt",
    "Joseph (son of Jacob), Reuben, Simeon, Judah (patriarch), Levi (patriarch), Dan, Naphtali, Gad.2 (son of Jacob), Asher, Issachar, Zebulun, Jacob",
    "Canaan",
  ],
  "Joseph’s Brothers Return to Egypt": [
    "Egypt",
    "Joseph (son of Jacob), Judah (patriarch), Benjamin (patriarch), Reuben, Simeon, Levi (patriarch), Dan, Naphtali, Gad.2 (son of Jacob), Asher, Issachar, Zebulun, Pharaoh.2 (of Joseph)",
  ],
  "Death of Jacob": [
    "Goshen",
    "Jacob, Joseph (son of Jacob), Reuben, Simeon, Levi (patriarch), Judah (patriarch), Dan, Naphtali, Gad.2 (son of Jacob), Asher, Issachar, Zebulun, Benjamin (patriarch)",
  ],
  "Job’s Trial": [
    "Uz",
    "Job, Eliphaz.2 (friend of Job), Bildad, Zophar, Elihu (son of Barachel), Satan, Jemimah, Keziah, KerenHappuch",
  ],
  "Death of Joseph": ["Egypt", "Joseph (son of Jacob)"],
};
