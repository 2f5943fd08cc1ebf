/**
 * The fields of the learner's record on the account server, in their order. Fields without a name were used
 * by other apps.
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
/** The names of fields in requests. The list of pronunciation sounds has two names. */
export type RequestFieldName = FieldName | "pronun";
