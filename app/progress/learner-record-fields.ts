/** The fields of a learner's record on the server, in their order. Those without a name belonged to other apps. */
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

/**
 * The names of fields in requests. "pronun" is a second name for "pronunStars", and the server accepts both.
 */
export type RequestFieldName = RecordFieldName | "pronun";
