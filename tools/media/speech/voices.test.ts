/*
 * Checks which voices two people get when they talk with each other, using "waiter" and "boss" as
 * people without a voice of their own.
 */
import { expect, test } from "vitest";
import { voicesInConversation } from "./voices.ts";

const waiter = { name: "waiter", kind: "man" } as const;
const boss = { name: "boss", kind: "man" } as const;

test("people of the stories keep their voices; others get one that differs from the other speaker's", () => {
  const cast = ["luis", "ramon", "diego"].map((name) => ({ name, kind: "man" }) as const);
  for (const person of cast) {
    const [voice, other] = voicesInConversation(person, waiter);
    expect(voice).toBe(person.name);
    expect(voicesInConversation(waiter, person)).toEqual([other, voice]);
  }
  expect(voicesInConversation(cast[0]!, waiter)[1]).toBe("deepMan");
  expect(voicesInConversation(cast[1]!, waiter)[1]).toBe("clearMan");
  // Asked alone, both would get "clearMan", because their names have even lengths, 6 and 4. The
  // second must therefore move to the other voice.
  expect(new Set(voicesInConversation(waiter, boss)).size).toBe(2);
  expect(voicesInConversation({ name: "grandma", kind: "old woman" }, waiter)[0]).toBe("deepWoman");
});
