import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿*Ustedes estuvieron* en México alguna vez?", "*Have you* ever *been* to Mexico?", "emma:ask man:think woman:think>mexico"],
    ["*Él estuvo* enfermo toda la semana, pero ya está mejor.", "*He has been* sick all week, but he's better now.", "pablo~sick in bed | bedroom"],
    ["*Ellas* ya *estuvieron* en este museo.", "*They have* already *been* to this museum.", "ana:yawn lucia:point | museum"],
    ["*Yo estaba* en la ducha cuando llamaste.", "*I was* in the shower when you called.", "luis:shower | bathroom"],
    ["*El perro estaba* debajo de la mesa.", "*The dog was* under the table.", "dog under table"],
    ["¿Por qué *estabas* triste ayer?", "Why *were you* sad yesterday? (informal)", "diego:ask emma~sad | cafe yesterday"],
  ],
  more: [
    ["*Ella estuvo* dos horas en el dentista.", "*She was* at the dentist's for two hours.", "dentist:examine woman:sit"],
    ["*Mis abuelos estuvieron* tres días con nosotros.", "*My grandparents were* with us for three days.", "carmen:wave ramon:wave | living-room"],
    ["Cuando llegamos, *las tiendas* ya *estaban* cerradas.", "When we arrived, *the stores were* already closed.", "emma~sad sign:'CERRADO' | street"],
    ["*Yo estaba* muy nerviosa cuando empezó el examen.", "*I was* very nervous when the exam started.", "emma:afraid+pencil | classroom", { voice: "woman" }],
  ],
  puzzle: "emma+camera | museum",
});
