import { render } from "preact";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import type { DictionarySide } from "../../../course/dictionary-normalization.ts";
import { DictScreen } from "./dict-screen.tsx";
import { Translator } from "./translator.ts";

const translator = new Translator(browserPlatform());
render(<DictScreen translator={translator} />, document.body);

function translateInto(language: DictionarySide): void {
  translator.switchTo(language);
  document.forms[0]!.requestSubmit();
}

// Other screens show the dictionary in a frame, fill in the text field, and call one of these functions.
Object.assign(window, { forTrans: () => translateInto("english"), engTrans: () => translateInto("foreign") });
