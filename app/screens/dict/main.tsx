import { render } from "preact";
import { createBrowserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import type { DictionarySide } from "../../../course/dictionary-normalization.ts";
import { ignoreSecondClick } from "../../ui/double-click-guard.ts";
import { DictScreen } from "./dict-screen.ts";
import { DictView } from "./dict-view.tsx";

const screen = new DictScreen(createBrowserPlatform());
ignoreSecondClick();
render(<DictView screen={screen} />, document.body);

function translateInto(language: DictionarySide): void {
  screen.switchTo(language);
  document.forms[0]!.requestSubmit();
}

// Other screens show the dictionary in a frame, fill in the text field, and call one of these functions.
Object.assign(window, { forTrans: () => translateInto("english"), engTrans: () => translateInto("foreign") });
