import { render } from "preact";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { DictScreen } from "./dict-screen.tsx";
import { Dictionary, type LangMode } from "./dictionary.ts";

const dictionary = new Dictionary(browserPlatform());
render(<DictScreen dictionary={dictionary} />, document.body);

/** Translates what stands in the text field. */
function submit(mode: LangMode): void {
  dictionary.switchTo(mode);
  document.forms[0]!.requestSubmit();
}

// For the screen that shows this one in a frame: it fills the text field, then calls one of these.
Object.assign(window, { forTrans: () => submit("english"), engTrans: () => submit("foreign") });
