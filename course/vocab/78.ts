import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Las emergencias", "Emergencies", "police-car-light fire ambulance"],
  words: [
    ["¡Auxilio!", "Help!", "man:swim!'SOS'", { fits: ["¡Ayuda!", "¡Socorro!"] }],
    ["El accidente", "Accident", "car.broken collision car.broken"],
    ["La ambulancia", "Ambulance", "ambulance"],
    ["La herida", "Wound", "wound", { fits: ["lesión", "cortada"] }],
    ["El botiquín", "First-aid kit", "first-aid-kit", { fits: ["botiquín de primeros auxilios"] }],
    ["Desmayarse", "To faint", "woman:faint"],
    ["El incendio", "Fire", "house:burn", { fits: ["fuego"] }],
    ["¡Alto!", "Stop!", "police:stop car", { fits: ["¡Pare!", "¡Deténgase!", "¡Para!", "¡Detente!"] }],
    ["La salida de emergencia", "Emergency exit", "exit-sign"],
    ["¡Corran!", "Run!", "man:run woman:run boy:run", { fits: ["¡Corre!", "¡Corra!"] }],
    ["El robo", "Robbery", "thief:run woman:shout | street night", { fits: ["asalto", "atraco"] }],
    ["La policía", "Police", "police police-car"],
    ["El terremoto", "Earthquake", "earthquake", { fits: ["temblor", "sismo"] }],
    ["La inundación", "Flood", "flood"],
    ["¡Cuidado!", "Watch out!", "woman:shout!warning", { fits: ["¡Ojo!"] }],
  ],
});
