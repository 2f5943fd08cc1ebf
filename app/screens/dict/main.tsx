import { render } from "preact";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import type { DictionarySide } from "../../../course/dictionary-normalization.ts";
import { DictScreen } from "./dict-screen.tsx";
import { Dictionary } from "./dictionary.ts";

const dictionary = new Dictionary(browserPlatform());
render(<DictScreen dictionary={dictionary} />, document.body);

function submit(mode: DictionarySide): void {
  dictionary.switchTo(mode);
  document.forms[0]!.requestSubmit();
}

// Other screens show the dictionary in a frame, fill in the text field, and call one of these functions.
Object.assign(window, { forTrans: () => submit("english"), engTrans: () => submit("foreign") });
