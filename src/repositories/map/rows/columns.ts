export const CHAPTER_COLUMNS = "book_osis AS bookOsis, book_num AS bookNum, chapter";
export const PLACE_COLUMNS = "place_id AS placeId, place_title AS placeTitle";
export const PERSON_COLUMNS = "person_id AS personId, person_title AS personTitle";
