import { render } from "preact";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { DictScreen } from "./dict-screen.tsx";
import { Dictionary, type LangMode } from "./dictionary.ts";

const dictionary = new Dictionary(browserPlatform());
render(<DictScreen dictionary={dictionary} />, document.body);

function submit(mode: LangMode): void {
  dictionary.switchTo(mode);
  document.forms[0]!.requestSubmit();
}

// Called by the screen that shows this one in a frame, after it has filled the input field.
Object.assign(window, { forTrans: () => submit("english"), engTrans: () => submit("foreign") });
