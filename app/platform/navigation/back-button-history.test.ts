import { signal } from "@preact/signals";
import { expect, test, vi } from "vitest";
import { fakeStore } from "../storage/text-store.ts";
import { BackButtonHistory, type HistoryChange, historyChangeWhenPageOpens } from "./back-button-history.ts";

const add: HistoryChange = { way: "add" };
const replace = (at: number): HistoryChange => ({ way: "replace", at });
const goBackTo = (at: number): HistoryChange => ({ way: "go back", at });

test.each<[what: string, opened: string, from: string, below: string[], HistoryChange]>([
  ["a lesson from its menu", "block/2/index", "home", ["home"], add],
  ["home from a lesson", "home", "block/2/index", ["home", "home"], goBackTo(1)],
  ["home from a lesson that a link has opened", "home", "block/2/index", [], replace(0)],
  ["a lesson from the one before", "block/3/index", "block/2/index", ["home", "home"], replace(2)],
  ["a lesson from itself", "block/2/index", "block/2/index?refer=quiz", ["home"], replace(1)],
  ["the practice of a conversation", "extra/index?convo=12", "convo/12/index", ["home"], add],
  [
    "a conversation from its practice, which tells it something",
    "convo/12/index?refer=quiz",
    "extra/index?convo=12",
    ["home", "convo/12/index", "convo/12/index"],
    replace(1),
  ],
  [
    "the next conversation from the practice of one",
    "convo/13/index",
    "extra/index?convo=12",
    ["home", "convo/12/index"],
    replace(1),
  ],
  ["flash cards from the practice", "flash/index?extra=true", "extra/index", ["home"], add],
  [
    "the practice again from them",
    "extra/index",
    "flash/index?extra=true",
    ["home", "extra/index"],
    goBackTo(1),
  ],
  ["flash cards that were left last", "flash/index?extra=true", "home", [], add],
  ["the start screen after a long absence", "index", "block/2/index", ["home", "home"], replace(0)],
])("changes the browser's history for %s", (_, opened, from, below, opening) => {
  expect(historyChangeWhenPageOpens(opened, from, below)).toEqual(opening);
});

test("a page that was left opens no other page later", async () => {
  vi.useFakeTimers();
  const view = Object.assign(new EventTarget(), {
    history: { state: { below: ["home"], stepsInside: 0 }, go: vi.fn() },
    location: { pathname: "/block/2/index", search: "", replace: vi.fn() },
  });
  const open = () => new BackButtonHistory(fakeStore(), view as never).open("home");
  await open();
  view.dispatchEvent(new Event("pagehide"));
  vi.runAllTimers();
  expect(view.location.replace).not.toHaveBeenCalled();
  // In this test the browser doesn't go back. The home screen must open anyway, after a while.
  await open();
  vi.runAllTimers();
  expect(view.location.replace).toHaveBeenCalledWith("/home");
  vi.useRealTimers();
});

test("the next lesson opens even if the browser doesn't go back over the entry of an open panel", async () => {
  vi.useFakeTimers();
  const view = Object.assign(new EventTarget(), {
    history: { state: { below: ["home", "block/2/index"], stepsInside: 1 }, go: vi.fn() },
    location: { pathname: "/block/2/index", search: "", replace: vi.fn() },
  });
  void new BackButtonHistory(fakeStore(), view as never).open("block/3/index");
  await vi.runAllTimersAsync();
  expect(view.history.go).toHaveBeenCalledWith(-1);
  expect(view.location.replace).toHaveBeenCalledWith("/block/3/index");
  vi.useRealTimers();
});

test("menus get entries again after Back has stopped a page that was loading", async () => {
  const view = Object.assign(new EventTarget(), {
    history: { state: { below: [], stepsInside: 0 }, pushState: vi.fn() },
    location: { pathname: "/home", search: "", assign: vi.fn() },
  });
  view.history.pushState.mockImplementation((state) => {
    view.history.state = state;
  });
  const openMenus = signal(0);
  const history = new BackButtonHistory(fakeStore(), view as never);
  history.follow({
    get backStepsInPage() {
      return openMenus.value;
    },
    goBack() {},
  });
  await history.open("block/2/index");
  view.dispatchEvent(new Event("popstate"));
  openMenus.value = 1;
  await Promise.resolve();
  expect(view.history.pushState).toHaveBeenCalledOnce();
});
