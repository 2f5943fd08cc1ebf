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
export type RecordFieldName = Exclude<(typeof learnerRecordFields)[number], "">;

export const positionInRecord = (field: RecordFieldName): number => learnerRecordFields.indexOf(field);

/** In requests, the field "pronunStars" has a second name. */
export type RequestFieldName = RecordFieldName | "pronun";
