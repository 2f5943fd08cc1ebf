/**
 * The server stores a learner's data as one record with these fields, in this order. Fields without a name
 * were used by other apps.
 */
// biome-ignore format: each kind of lessons has a row
export const learnerRecordFields = [
  "userUse", "database", "", "",
  "vocabOptions", "vocabStars", "vocabScores",
  "convoOptions", "convoStars", "convoScores",
  "verbOptions", "verbStars", "verbScores",
  "blockOptions", "blockStars", "blockScores",
  "pronunStars", "", "", "name", "admin", "places", "slides", "goals", "extraScores", "teacherPlan", "cards", "leftoff",
] as const;
export type FieldName = Exclude<(typeof learnerRecordFields)[number], "">;
/** Requests name the pronunciation field "pronun", the record names it "pronunStars". */
export type RequestFieldName = FieldName | "pronun";
