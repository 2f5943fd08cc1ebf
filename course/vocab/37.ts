import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "indigo",
  topic: ["¿Con qué frecuencia?", "How often?", "red-question-mark often:3"],
  words: [
    ["¿*Con qué frecuencia* hace ejercicio?", "*How often* do you exercise?"],
    ["Siempre", "Always", "dog:sleep on sofa | always"],
    ["El perro *siempre* duerme en el sofá.", "The dog *always* sleeps on the couch."],
    ["Normalmente", "Usually", "emma:ride+bicycle percent:90", { fits: ["Generalmente", "Usualmente", "Por lo general", "Habitualmente", "En general"] }],
    ["*Normalmente* voy al trabajo en bicicleta.", "I *usually* go to work by bike."],
    ["A menudo", "Often", "sofia:phone>carmen often:5", { fits: ["Seguido", "Con frecuencia", "Frecuentemente", "Muchas veces"] }],
    ["Sofía llama *a menudo* a su abuela.", "Sofía *often* calls her grandma."],
    ["A veces", "Sometimes", "woman:eat+sandwich often:2 | park", { fits: ["Algunas veces", "De vez en cuando", "En ocasiones"] }],
    ["*A veces* almuerzo en el parque.", "*Sometimes* I have lunch in the park."],
    ["Casi nunca", "Almost never", "cactus cloud-with-rain sign:'1 / 365'", { fits: ["Casi jamás", "Rara vez"] }],
    ["Aquí *casi nunca* llueve.", "It *almost never* rains here."],
    ["Nunca", "Never", "ramon:refuse+cigarette often:0", { fits: ["Jamás"] }],
    ["Mi abuelo *nunca* fuma.", "My grandfather *never* smokes."],
    ["Todos los días", "Every day", "woman:drink+coffee often:7", { mark: "/", fits: ["Cada día", "A diario", "Diario", "Diariamente"] }],
    ["Yo tomo café *todos los días*.", "I drink coffee *every day*."],
    ["Una vez por semana", "Once a week", "sign:'1 x' pizza often:1", { mark: "/", fits: ["vez a la semana"] }],
    ["Nosotros comemos pizza *una vez por semana*.", "We eat pizza *once a week*."],
    ["Dos veces al día", "Twice a day", "sun mateo:brush-teeth moon", { fits: ["Dos veces por día"] }],
    ["Mateo se lava los dientes *dos veces al día*.", "Mateo brushes his teeth *twice a day*."],
    ["Cada año", "Every year", "year:2025 birthday-cake year:2026 birthday-cake", { fits: ["Todos los años"] }],
    ["Mi tía cumple treinta y nueve *cada año*.", "My aunt turns thirty-nine *every year*."],
  ],
});
