import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mateo quiere *lanzar* la pelota hasta la luna.", "Mateo wants *to throw* the ball to the moon.", "mateo:throw soccer-ball full-moon | park night"],
    ["Señora, ¿por qué *lanza* usted sus zapatos por la ventana?", "Ma'am, why *are you throwing* your shoes out the window? (formal)", "police:ask window grandma:throw+high-heeled-shoe"],
    ["*Mateo lanzó* la pelota, y la pelota volvió con un zapato.", "*Mateo threw* the ball, and it came back with a shoe.", "mateo:surprise soccer-ball high-heeled-shoe | garden"],
    ["¿*Tú lanzabas* huevos en la boda?", "*Were you throwing* eggs at the wedding?", "ana:surprise mateo:throw+egg bride"],
    ["Mañana *mi hermano lanzará* la pelota más despacio.", "Tomorrow *my brother will throw* the ball more slowly.", "sofia:talk mateo+soccer-ball | garden tomorrow"],
    ["*El abuelo lanzaría* la pelota más lejos, pero le duele la espalda.", "*Grandpa would throw* the ball farther, but his back hurts.", "ramon:backache soccer-ball | garden"],
  ],
  puzzle: "mateo:throw soccer-ball dog:run | park",
});
