import { countAnnotationsForChapter } from "../../storage/annotations/annotation-reads";
import { countNotesForChapter } from "../../storage/notes/linked-notes";
import type { DeskResume, HomeDeskChapter } from "./chapters";

export async function loadDeskHandCounts(resume: DeskResume): Promise<DeskResume> {
  return { ...resume, chapters: await Promise.all(resume.chapters.map(withHandCount)) };
}

async function withHandCount(card: HomeDeskChapter): Promise<HomeDeskChapter> {
  try {
    const [marks, notes] = await Promise.all([
      countAnnotationsForChapter(card.book, card.chapter),
      countNotesForChapter(card.book, card.chapter),
    ]);
    return { ...card, handCount: marks + notes };
  } catch (error) {
    console.warn("Failed to read chapter hand counts:", error);
    return card;
  }
}
