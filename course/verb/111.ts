import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Quién va a *lavar* al elefante?", "Who's going *to wash* the elephant?", "emma:paint+sponge elephant bucket | zoo"],
    ["Los lunes *lavamos* al elefante con una escoba.", "On Mondays *we wash* the elephant with a broom.", "pablo:sweep emma:sweep elephant day:monday | zoo"],
    ["*Yo* le *lavé* la oreja izquierda, pero él me lavó a mí.", "*I washed* his left ear, but he washed me.", "pablo:shower elephant | zoo", { voice: "man" }],
    ["Mientras *ustedes* le *lavaban* las patas, el elefante se comió el jabón.", "While *you were washing* his feet, the elephant ate the soap.", "elephant:eat+soap pablo:surprise emma:surprise | zoo"],
    ["*Mi jefa lavará* el barro de las paredes.", "*My boss will wash* the mud from the walls.", "businesswoman:sweep wall elephant | zoo"],
    ["*Yo* no me *lavaría* la cara con ese jabón.", "*I wouldn't wash* my face with that soap.", "pablo:refuse soap elephant | zoo", { voice: "man" }],
  ],
  puzzle: "elephant emma:laugh bucket soap | zoo sunny",
});
