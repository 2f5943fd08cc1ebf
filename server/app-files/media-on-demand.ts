import { relative } from "node:path";
import { setTimeout } from "node:timers/promises";
import type { FastifyInstance } from "fastify";
import { placeFromPath } from "../../app/screen-addresses.ts";
import { lessonWithKey } from "../../course/lessons.ts";
import { courseMap } from "../../course/map/current-map.ts";
import { lessonsOfPath } from "../../course/map/recommended-paths.ts";
import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import { compiledLesson } from "../../tools/compiled-lessons.ts";
import { mediaRecipeAt } from "../../tools/lesson-content-and-media.ts";
import { cacheFolder, mediaHash } from "../../tools/media/cache.ts";
import { commonMedia } from "../../tools/media/common-media.ts";
import { MakerPool, makersThatFitInMemory } from "../../tools/media/maker-pool.ts";
import type { MediaRecipe } from "../../tools/media/media-recipe.ts";
import { immutableCacheControl, mediaCacheControl, requestedContentHash } from "./static-files.ts";

const maxMakers = 3;
/**
 * How long a request waits for a new file. After this time the app must retry. Browsers open few connections, so a
 * longer wait would block files that are ready.
 */
const maxWaitMs = 1000;
/** How many lessons get their first recording as soon as the server starts, before anybody requests it. */
const firstLessons = 20;

/**
 * Makes a file when it is first requested. Until the file is ready the reply is status 202, and the app
 * retries.
 */
export function serveMediaOnDemand(server: FastifyInstance, lessonsMayChange: boolean): void {
  const makers = new MakerPool(Math.min(maxMakers, makersThatFitInMemory()));
  server.addHook("onListen", () => {
    firstRecordings()
      .then((recipes) => makers.makeAhead(recipes))
      // Ignores errors in lessons. They are shown when somebody opens the lesson.
      .catch(() => {});
  });
  server.addHook("onResponse", async ({ url }) => {
    const place = placeFromPath(url.split("?")[0]!);
    if (place) makers.warmUp();
    if (!place || !("lesson" in place)) return;
    const [first, ...later] = await lessonSounds({ module: place.module, number: place.lesson });
    // Begins with the lesson's first recording. Errors are ignored here: the page gets them when it requests
    // the file.
    if (first) makers.findOrMakeFile(first).catch(() => {});
    makers.makeAhead(later);
  });
  server.addHook("onClose", () => makers.end());
  const cacheControl = lessonsMayChange ? "no-cache" : mediaCacheControl;

  for (const folder of ["common", "screens", "pronun", "extra", "goals", ...moduleKeys]) {
    server.get<{ Params: { "*": string } }>(`/${folder}/*`, async (request, reply) => {
      const path = `${folder}/${request.params["*"]}`;
      // Lets phone apps load media from this server. Their pages have another origin.
      reply.header("Access-Control-Allow-Origin", "*");
      const recipe = await mediaRecipeAt(path);
      const requestedHash = requestedContentHash(request.url);
      // Answers "not found" if the lesson was edited while its page was open, because the old file doesn't
      // exist any more.
      if (!recipe || (requestedHash && requestedHash !== mediaHash(recipe))) return reply.callNotFound();
      try {
        const file = await Promise.race([makers.findOrMakeFile(recipe), setTimeout(maxWaitMs)]);
        if (!file)
          return reply.code(202).header("Cache-Control", "no-store").send("This file is being made.");
        reply.header("Cache-Control", requestedHash ? immutableCacheControl : cacheControl);
        return reply.sendFile(relative(cacheFolder, file), cacheFolder, { cacheControl: false });
      } catch (error) {
        console.error(`${path}: ${(error as Error).message}`);
        return reply.code(500).type("text/plain").send("This file could not be made.");
      }
    });
  }
}

/**
 * Returns the recordings that new learners hear first: effects, the beginnings of the first lessons, and the
 * spoken tips.
 */
async function firstRecordings(): Promise<MediaRecipe[]> {
  const common = soundsOf(commonMedia);
  const lessons = await Promise.all(
    lessonsOfPath(courseMap.recommendedPath).slice(0, firstLessons).map(lessonWithKey).map(lessonSounds),
  );
  return [
    ...common.filter(({ kind }) => kind === "effect"),
    ...lessons.flatMap((sounds) => sounds.slice(0, 1)),
    ...common.filter(({ kind }) => kind === "speech"),
  ];
}

async function lessonSounds(lesson: { module: ModuleKey; number: number }): Promise<MediaRecipe[]> {
  const media = (await compiledLesson(lesson.module, lesson.number))?.media ?? [];
  const own = [...media].filter(([path]) => path.startsWith(`${lesson.module}/${lesson.number}/`));
  return soundsOf(new Map(own));
}

const soundsOf = (media: ReadonlyMap<string, MediaRecipe>) =>
  [...media.values()].filter(({ kind }) => kind === "speech" || kind === "effect");
