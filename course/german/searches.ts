import type { CourseLanguage } from "../language.ts";

// What learners type, and the lessons any of which should come first. `npm run searches` tries them.
export const searches: CourseLanguage["searches"] = [];
