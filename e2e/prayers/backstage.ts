import { upsertLocalAnnotation } from "../../src/storage/annotations/annotation-writes";

export const prayersBackstage = {
  annotateJohn316(id: string, text: string) {
    const time = new Date().toISOString();
    const verse = { verseReference: "John 3:16", verseText: "For God so loved the world" };
    return upsertLocalAnnotation({ id, text, ...verse, createdAt: time, updatedAt: time });
  },
};
