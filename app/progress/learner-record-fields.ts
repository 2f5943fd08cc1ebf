/**
 * The server stores each learner as a record with these fields, in this order. Other apps used those without
 * a name.
 */
// biome-ignore format: each kind of lessons has a row
export const learnerRecordFields = [
  "userUse", "database", "formerEmails", "",
  "vocabOptions", "vocabStars", "vocabScores",
  "convoOptions", "convoStars", "convoScores",
  "verbOptions", "verbStars", "verbScores",
  "blockOptions", "blockStars", "blockScores",
  "pronunStars", "", "", "name", "admin", "places", "slides", "goals", "extraScores", "teacherPlan", "cards", "leftoff",
] as const;
export type FieldName = Exclude<(typeof learnerRecordFields)[number], "">;
/** In requests, the field "pronunStars" has a second name. */
export type RequestFieldName = FieldName | "pronun";
