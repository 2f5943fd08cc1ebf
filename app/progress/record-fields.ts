/** The learner's record as a login brings it, field by field. Other apps have used those without a name. */
// biome-ignore format: each kind of lessons has a row
export const recordFields = [
  "userUse", "database", "", "",
  "vocabOptions", "vocabStars", "vocabScores",
  "convoOptions", "convoStars", "convoScores",
  "verbOptions", "verbStars", "verbScores",
  "blockOptions", "blockStars", "blockScores",
  "pronunStars", "", "", "name", "admin", "places", "slides", "goals", "extraScores", "teacherPlan", "cards", "leftoff",
] as const;
export type FieldName = Exclude<(typeof recordFields)[number], "">;
/** As apps name what they send: the pronunciation list goes by two names. */
export type SentName = FieldName | "pronun";
