import { environmentVariables } from "../course/course-language.ts";
import { buildFeaturesOf } from "./build-kinds.ts";

/**
 * The build replaces this line by its result, so that pages don't load the table of all kinds of builds
 * (`currentBuildOnly` in vite.config.ts).
 */
export const buildFeatures = buildFeaturesOf(environmentVariables.TAVLO_OS_TYPE || "androidOFFLINE");
