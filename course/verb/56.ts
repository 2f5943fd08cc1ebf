import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No hace falta mucho dinero para *divertirse*.", "You don't need much money *to have fun*.", "mateo:happy in box sofia:laugh"],
    ["¡Mira, *nos divertimos* con una caja vacía!", "Look, *we're having fun* with an empty box!", "sofia:happy in box mateo:jump | living-room"],
    ["*Los abuelos se divirtieron* más que los niños.", "*The grandparents had* more *fun* than the children.", "carmen:happy in box ramon:laugh mateo:bored | living-room"],
    ["*Carmen se divertía* tanto que no oyó el timbre.", "*Carmen was having* so much *fun* that she didn't hear the doorbell.", "carmen:happy in box bell | living-room"],
    ["Entra en la caja: *tú* también *te divertirás*.", "Get in the box. *You'll have fun*, too.", "carmen:come in box emma:shy | living-room"],
    ["Con mi propia caja, *yo me divertiría* más.", "With my own box, *I would have* more *fun*.", "mateo:sad carmen:happy in box | living-room"],
  ],
  puzzle: "sofia:jump mateo:jump | pool sunny",
});
