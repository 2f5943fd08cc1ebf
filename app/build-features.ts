import { buildSettings } from "../course/config.ts";
import { type BuildKind, buildFeaturesOf } from "./build-kinds.ts";

export const osType = (buildSettings.TAVLO_OS_TYPE || "androidOFFLINE") as BuildKind;

/** Pages get these values from Vite, so that they don't load the table of all kinds of builds. */
export const buildFeatures = buildFeaturesOf(osType);
