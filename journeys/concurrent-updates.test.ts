/*
 * Checks what the server stores under load and after a kill. Both tests run the app of the shared
 * setup on a server and folder of their own, send `update` requests on several fields at once,
 * read the account's record back and compare it with what they noted while sending. The first
 * expects the last or the merged value of each field, the second whole values after a restart from
 * the same folder.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, inject, test } from "vitest";
import { typedPasswordForRequest } from "../app/account/password-scrambling.ts";
import { findSyncedField, loginCountField, syncedFields } from "../app/progress/synced-fields.ts";
import { type FormFields, postForm, postInOrder } from "../server/test-client.ts";
import { type AppUnderTest, startApp, stopProcess } from "./test-server.ts";

const lessonLang = "Spanish";
/**
 * Leaves out the limit itself: numberUpTo(101) gives 0 to 100.
 */
const numberUpTo = (limit: number) => Math.floor(Math.random() * limit);

const loginOf = ({ email, password }: AppUnderTest) => ({
  email,
  password: typedPasswordForRequest(password, email),
});

async function recordOf(address: string, login: FormFields): Promise<string[]> {
  const reply = await postForm(address, "getContent", { ...login, product: lessonLang });
  // Splits at commas that no space follows, so a value such as `a, b` stays whole.
  return reply.text.split(/,(?! )/);
}

test("after ten thousand updates over four connections, each field has its last or its merged value", async () => {
  // Starts a server of its own. On the shared one, the load would cause timeouts in other journeys.
  const folder = mkdtempSync(join(tmpdir(), "busy-"));
  const { server, app } = await startApp(folder, inject("app"));
  const login = loginOf(app);

  const connections = [0, 1, 2, 3];
  const mergedFields = syncedFields
    .filter(({ isAlwaysMerged }) => isAlwaysMerged)
    .map(({ name }): string => name);
  const replacedFields = [loginCountField, ...syncedFields]
    .map(({ name }) => name)
    .filter((name) => !mergedFields.includes(name));
  // Fields of which the server keeps only the latest value. Each is always sent over the same connection, because
  // requests on different connections may arrive in any order.
  const replacedFieldsByConnection = connections.map((own) =>
    replacedFields.filter((_, index) => index % 4 === own),
  );

  // The expected record, noted when an update is made, not when it is answered. This works because
  // each replaced field belongs to one connection that sends in order, and merged fields don't
  // depend on the order.
  const last = new Map<string, string>();
  const best = new Map<string, number[]>();
  const days = new Set<string>();
  const seen = Array(20).fill("0");

  const randomUpdate = (own: readonly string[]): [name: string, value: string] => {
    const name =
      Math.random() < 0.3 ? mergedFields[numberUpTo(mergedFields.length)]! : own[numberUpTo(own.length)]!;
    if (name === "goals") {
      const sent = Array.from({ length: 1 + numberUpTo(5) }, () => `${1 + numberUpTo(28)}May2027`);
      for (const day of sent) days.add(day);
      return [name, [...new Set(sent)].map((day) => `${day}:0:0:1:0:0:1`).join(":")];
    }
    if (name === "slides") {
      const slide = numberUpTo(20);
      seen[slide] = "1";
      return [name, Array.from({ length: 20 }, (_, flag) => (flag === slide ? "1" : "0")).join(":")];
    }
    if (mergedFields.includes(name)) {
      // Up to 39 lessons with four scores each. The best score counts per slot: after 10|50|0|7
      // and 20|30|0|9, the record must hold 20|50|0|9.
      const lessons = Array.from({ length: numberUpTo(40) }, () => [0, 1, 2, 3].map(() => numberUpTo(101)));
      const known = best.get(name) ?? [];
      for (const [slot, score] of lessons.flat().entries()) known[slot] = Math.max(known[slot] ?? 0, score);
      best.set(name, known);
      return [name, lessons.map((scores) => scores.join("|")).join(":")];
    }
    const value = Array.from({ length: numberUpTo(60) }, () => numberUpTo(1000)).join(":");
    last.set(name, value);
    return [name, value];
  };

  await Promise.all(
    replacedFieldsByConnection.map((own) => {
      const updates = Array.from({ length: 2500 }, () => randomUpdate(own));
      return postInOrder(
        app.address,
        "update",
        updates.map(([fieldToUpdate, infoToUpdate]) => ({
          ...login,
          fieldToUpdate,
          infoToUpdate,
          lessonLang,
        })),
      );
    }),
  );

  const record = await recordOf(app.address, login);
  await stopProcess(server, "SIGTERM");
  rmSync(folder, { recursive: true });
  const storedValue = (name: string) => record[(findSyncedField(name) ?? loginCountField).position]!;
  expect(Object.fromEntries([...last.keys()].map((name) => [name, storedValue(name)]))).toEqual(
    Object.fromEntries(last),
  );
  for (const [name, scores] of best) {
    // The stored value may have more lessons than were sent, so only the sent ones are compared.
    const slots = storedValue(name)
      .split(":")
      .slice(0, scores.length / 4)
      .flatMap((lesson) => lesson.split("|").map(Number));
    expect(slots, name).toEqual(scores);
  }
  expect(storedValue("slides")).toBe(seen.join(":"));
  const storedDays = storedValue("goals").match(/\d+May2027:0:0:1:0:0:1/g)!;
  // The stored days aren't freed of duplicates, so a day that the server stored twice fails here.
  expect(storedDays.map((day) => day.split(":")[0]).sort()).toEqual([...days].sort());
});

test("a killed server keeps every update that it has answered, and no partial one", async () => {
  const folder = mkdtempSync(join(tmpdir(), "killed-"));
  const { server, app } = await startApp(folder, inject("app"));
  const login = loginOf(app);
  const fields = ["cards", "leftoff", "vocabStars", "extraScores"];

  // A long value, repeating one number 5000 times, so that a partly written one would show.
  const valueIn = (round: number) => Array(5000).fill(round).join(":");
  const answered = fields.map(() => 0);
  const sendOn = async (fieldToUpdate: string, index: number) => {
    for (let round = 1; ; round++) {
      const form = { ...login, fieldToUpdate, infoToUpdate: valueIn(round), lessonLang };
      const reply = await postForm(app.address, "update", form).catch(() => null);
      // A request without a reply means that the killed server is gone. This is the only way out
      // of the loop.
      if (!reply) return;
      answered[index] = round;
      // Waits until the slowest field has five answers. The others may be further and have updates
      // under way.
      if (Math.min(...answered) === 5) server.kill("SIGKILL");
    }
  };
  await Promise.all(fields.map(sendOn));

  const again = await startApp(folder, inject("app"));
  expect(again.app).toMatchObject({ email: app.email, password: app.password });
  const record = await recordOf(again.app.address, login);
  await stopProcess(again.server, "SIGTERM");
  rmSync(folder, { recursive: true });

  for (const [index, name] of fields.entries()) {
    const value = record[findSyncedField(name)!.position]!;
    const round = Number(value.split(":")[0]);
    // The kill can hit between storing and answering. So with five answered rounds, round 5 or 6
    // may be stored, but not 4.
    expect([0, 1], name).toContain(round - answered[index]!);
    expect(value === valueIn(round), `${name} is whole`).toBe(true);
  }
});
