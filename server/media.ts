import { relative } from "node:path";
import { setTimeout } from "node:timers/promises";
import type { FastifyInstance } from "fastify";
import { placeOf } from "../app/screen-addresses.ts";
import { courseMap } from "../course/map/current-map.ts";
import { lessonsOfPath } from "../course/map/recommended-paths.ts";
import { lessonAt } from "../course/map.ts";
import { type ModuleKey, moduleKeys } from "../course/modules.ts";
import { compiledLesson } from "../tools/compiled-lessons.ts";
import { wishOf } from "../tools/course-content.ts";
import { cacheFolder } from "../tools/media/cache.ts";
import { commonMedia } from "../tools/media/common-media.ts";
import { MakerPool, makersThatFitInMemory } from "../tools/media/maker-pool.ts";
import { contentHash } from "../tools/media/media-file.ts";
import type { Wish } from "../tools/media/wish.ts";
import { contentHashIn, immutableCacheControl, mediaCacheControl } from "./static-files.ts";

/** One works ahead, and what takes long holds nobody up. */
const mostMakers = 3;
/** Browsers have few connections: one that waits longer would keep others from what is there already. */
const longestWaitMs = 1000;
/** So many lessons of the recommended path begin to speak at once on a new server. */
const firstLessons = 20;

/**
 * Answers the addresses of recordings, pictures, effects and music. A file is made when it is first asked for; who
 * asks hears that it is being made, and asks again.
 * While lessons are `edited`, browsers ask each time whether a file without a mark is still the same.
 */
export function serveMedia(server: FastifyInstance, edited: boolean): void {
  const makers = new MakerPool(Math.min(mostMakers, makersThatFitInMemory()));
  server.addHook("onListen", () => {
    // Of a lesson with a fault its page tells.
    const begun = firstRecordings().then((wishes) => makers.makeAhead(wishes));
    begun.catch(() => {});
  });
  // When a lesson is opened its recordings are made ahead, in the order in which they play.
  server.addHook("onResponse", async ({ url }) => {
    const place = placeOf(url.split("?")[0]!);
    if (place) makers.warmUp();
    if (!place || !("lesson" in place)) return;
    const [first, ...later] = await lessonSounds({ module: place.module, number: place.lesson });
    // The page asks for the first a moment later, and then hears of any fault.
    if (first) makers.file(first).catch(() => {});
    makers.makeAhead(later);
  });
  server.addHook("onClose", () => makers.end());
  const keeping = edited ? "no-cache" : mediaCacheControl;

  for (const folder of ["common", "screens", "pronun", "extra", "goals", ...moduleKeys]) {
    server.get<{ Params: { "*": string } }>(`/${folder}/*`, async (request, reply) => {
      const path = `${folder}/${request.params["*"]}`;
      // Phone apps take them from here.
      reply.header("Access-Control-Allow-Origin", "*");
      const wish = await wishOf(path);
      const mark = contentHashIn(request.url);
      // An edited lesson has other files than a page that is still open.
      if (!wish || (mark && mark !== contentHash(wish))) return reply.callNotFound();
      try {
        const file = await Promise.race([makers.file(wish), setTimeout(longestWaitMs)]);
        if (!file)
          return reply.code(202).header("Cache-Control", "no-store").send("This file is being made.");
        reply.header("Cache-Control", mark ? immutableCacheControl : keeping);
        return reply.sendFile(relative(cacheFolder, file), cacheFolder, { cacheControl: false });
      } catch (fault) {
        console.error(`${path}: ${(fault as Error).message}`);
        return reply.code(500).type("text/plain").send("This file could not be made.");
      }
    });
  }
}

/** What a new learner hears first: effects, how the first lessons begin, and in whatever lesson the spoken tips. */
async function firstRecordings(): Promise<Wish[]> {
  const common = soundsOf(commonMedia);
  const lessons = await Promise.all(
    lessonsOfPath(courseMap.learningPath).slice(0, firstLessons).map(lessonAt).map(lessonSounds),
  );
  return [
    ...common.filter(({ kind }) => kind === "effect"),
    ...lessons.flatMap((sounds) => sounds.slice(0, 1)),
    ...common.filter(({ kind }) => kind === "speech"),
  ];
}

/** In the order in which they play. Those in other folders are for other screens. */
async function lessonSounds(lesson: { module: ModuleKey; number: number }): Promise<Wish[]> {
  const media = (await compiledLesson(lesson.module, lesson.number))?.media ?? [];
  const own = [...media].filter(([path]) => path.startsWith(`${lesson.module}/${lesson.number}/`));
  return soundsOf(new Map(own));
}

const soundsOf = (media: ReadonlyMap<string, Wish>) =>
  [...media.values()].filter(({ kind }) => kind === "speech" || kind === "effect");
