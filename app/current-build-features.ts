import { buildSettings } from "../course/config.ts";
import { buildFeaturesOf } from "./build-kinds.ts";

/**
 * In pages, Vite replaces this file by its value (`currentBuildOnly` in vite.config.ts). So pages don't load the table
 * of all kinds of builds.
 */
export const buildFeatures = buildFeaturesOf(buildSettings.TAVLO_OS_TYPE || "androidOFFLINE");
