import type { LessonKey } from "../../course/map/menu-rows.ts";
import type { MediaList } from "../../course/records.ts";
import { lessonCacheName, webCopy } from "../config.ts";
import { connectionTimeoutMs } from "./connection-timeout.ts";
import { fetchFile } from "./file-loader.ts";

/** Another one whenever lessons or their media may have changed. The build puts the text in this name's place. */
declare const COURSE_EDITION: string;

/** The lessons that a learner takes along: each with all that it needs where there is no network. */
export interface LessonCache {
  lessons(): Promise<Set<LessonKey>>;
  /** Bytes that they take. */
  room(): Promise<number>;
  /** Those that came with another edition of the course. Adding them again brings what was corrected. */
  outdated(): Promise<LessonKey[]>;
  /** Fails when a file can't be had or kept. `tell` hears which part is there. */
  add(lesson: LessonKey, tell: (part: number) => void, isWanted: () => boolean): Promise<void>;
  remove(lessons: Iterable<LessonKey>): Promise<void>;
  /** Does something that changes the lessons while no other window does. */
  alone<Result>(work: () => Promise<Result>): Promise<Result>;
  /** Frees what a broken download left behind. */
  tidy(): Promise<void>;
}

/** Names the files of a lesson and their bytes: lessons share many, which stay as long as one needs them. */
type Index = Record<string, number>;

/** Names what is in a kept file, or the edition that a whole lesson came with. */
const markHeader = "Mark";
const atOnce = 4;
const attempts = 3;
const pauseMs = 1500;

const folderOf = (lesson: LessonKey) => `${webCopy}${lesson.replace(/\d+/, "/$&/")}`;
/** A lesson counts as taken along when this is there: it comes last and goes first. */
const signOf = (lesson: LessonKey) => `${folderOf(lesson)}images/background.png`;
const indexOf = (lesson: LessonKey) => `${folderOf(lesson)}files.json`;

export const browserLessonCache: LessonCache = {
  async lessons() {
    const cache = await caches.open(lessonCacheName);
    const keys = (await cache.keys()).map(({ url }) => /([a-z]+)\/(\d+)\/images\/background\.png$/.exec(url));
    return new Set(keys.flatMap((found) => (found ? [`${found[1]}${found[2]}` as LessonKey] : [])));
  },

  async room() {
    const sizes = Object.values(await neededFiles());
    return sizes.reduce((sum, size) => sum + size, 0);
  },

  async outdated() {
    const cache = await caches.open(lessonCacheName);
    const lessons = [...(await this.lessons())];
    const editions = await Promise.all(
      lessons.map(async (lesson) => (await cache.match(indexOf(lesson)))?.headers.get(markHeader)),
    );
    return lessons.filter((_, place) => editions[place] !== COURSE_EDITION);
  },

  /**
   * What the record names has another address in another version: it comes beside what the lesson has, and the record
   * follows at the end. A download that breaks off leaves the lesson as it was.
   */
  async add(lesson, tell, isWanted) {
    const cache = await caches.open(lessonCacheName);
    const record = `${folderOf(lesson)}content.json`;
    const content = await neededFile(record);
    const media: MediaList = JSON.parse(await (await neededFile(`${folderOf(lesson)}media.json`)).text());
    const sign = signOf(lesson);
    const files = Object.entries(media)
      .map(([address, mark]) => ({ address: webCopy + address.slice(1), mark }))
      .filter(({ address }) => address !== sign);
    const index: Index = {};
    const waiting = [...files];
    const work = async () => {
      for (let file = waiting.shift(); file; file = waiting.shift()) {
        if (!isWanted()) throw new Error(`${lesson} is not wanted any more`);
        index[file.address] = await keep(cache, file.address, file.mark);
        tell(1 - waiting.length / files.length);
      }
    };
    await Promise.all(Array.from({ length: atOnce }, work));
    const background = (await loaded(sign)) ?? new Blob();
    Object.assign(index, { [record]: content.size, [sign]: background.size });
    const indexFile = new Blob([JSON.stringify(index)], { type: "application/json" });
    await put(cache, record, content);
    await put(cache, indexOf(lesson), indexFile, COURSE_EDITION);
    await put(cache, sign, background);
  },

  async remove(lessons) {
    const cache = await caches.open(lessonCacheName);
    for (const lesson of lessons) {
      await cache.delete(signOf(lesson));
      await cache.delete(indexOf(lesson));
    }
    await this.tidy();
  },

  alone: (work) => navigator.locks.request(lessonCacheName, work),

  async tidy() {
    const cache = await caches.open(lessonCacheName);
    const needed = new Set(
      Object.keys(await neededFiles()).map((address) => new URL(address, location.href).href),
    );
    for (const lesson of await this.lessons()) needed.add(new URL(indexOf(lesson), location.href).href);
    for (const request of await cache.keys()) if (!needed.has(request.url)) await cache.delete(request);
  },
};

/** All files that the lessons need, each once. */
async function neededFiles(): Promise<Index> {
  const cache = await caches.open(lessonCacheName);
  const lessons = [...(await browserLessonCache.lessons())];
  const indexes = await Promise.all(
    lessons.map(async (lesson) => (await cache.match(indexOf(lesson)))?.json()),
  );
  return Object.assign({}, ...indexes);
}

/** Its bytes. What another lesson brought along, or an older edition had already, is there. */
async function keep(cache: Cache, address: string, mark: string): Promise<number> {
  // Earlier versions kept all media without their marks in the address.
  for (const place of new Set([address, address.split("?")[0]!])) {
    const kept = await cache.match(place);
    if (!kept?.headers.get(markHeader)?.startsWith(mark)) continue;
    if (place !== address) await put(cache, address, await kept.blob(), mark);
    return Number(kept.headers.get("Content-Length"));
  }
  const file = await loaded(address);
  if (file) await put(cache, address, file, mark);
  return file?.size ?? 0;
}

function put(cache: Cache, address: string, file: Blob, mark = ""): Promise<void> {
  const headers = { "Content-Type": file.type, "Content-Length": String(file.size), [markHeader]: mark };
  return cache.put(address, new Response(file, { headers }));
}

async function neededFile(address: string): Promise<Blob> {
  const file = await loaded(address);
  if (!file) throw new Error(`${address} is missing`);
  return file;
}

/**
 * Null when there is no such file. A connection that comes and goes costs no lesson. What the browser itself has kept
 * may be of another version.
 */
async function loaded(address: string): Promise<Blob | null> {
  for (let attempt = 1; attempt <= attempts; attempt++) {
    const file = await fetchFile(address, { cache: "no-cache", patienceMs: connectionTimeoutMs });
    if (file) return file === "missing" ? null : file;
    if (attempt < attempts) await new Promise((done) => setTimeout(done, pauseMs));
  }
  throw new Error(`${address} can't be had`);
}
