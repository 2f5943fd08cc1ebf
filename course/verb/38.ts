import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Nadie quiere *hacer* la tarea de matemáticas.", "Nobody wants *to do* the math homework.", "mateo:write~angry calculator sofia:bored | living-room"],
    ["¿*Ustedes hacen* su tarea en el techo?", "*Do you do* your homework on the roof?", "ana:surprise sofia:write mateo:wave | terrace"],
    ["¿Qué *hiciste* con mi lápiz?", "What *did you do* with my pencil? (informal)", "sofia:ask pencil mateo:shy | terrace"],
    ["*Hacíamos* la tarea cuando el viento se la llevó.", "*We were doing* our homework when the wind blew it away.", "sofia:surprise paper mateo:surprise | terrace wind"],
    ["Mañana *las abuelas harán* la tarea con ustedes.", "Tomorrow *the grandmas will do* the homework with you.", "carmen:write grandma:write sofia:happy | living-room tomorrow"],
    ["Si tuviera mi propio robot, *yo* no *haría* nada.", "If I had my own robot, *I wouldn't do* anything.", "mateo:rest robot | living-room"],
  ],
  puzzle: "mateo:write sofia:read | classroom",
});
