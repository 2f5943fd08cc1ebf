import { render } from "preact";
import { browserPages } from "../platform/pages.ts";
import "../ui/base.css";
import "./unbuilt.css";

const { place } = browserPages();
const lesson = "lesson" in place ? ` ${place.lesson}` : "";

render(
  <main class="unbuilt">
    <h1>{document.title + lesson}</h1>
    <p>This screen is not there yet.</p>
    <a href="/home">Home</a>
  </main>,
  document.body,
);
