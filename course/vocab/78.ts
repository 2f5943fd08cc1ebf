import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Las emergencias", "Emergencies", "police-car-light fire ambulance"],
  words: [
    ["¡Auxilio!", "Help!", "man:swim!'SOS'"],
    ["El accidente", "Accident", "car.broken collision car.broken"],
    ["La ambulancia", "Ambulance", "ambulance"],
    ["La herida", "Wound", "wound"],
    ["El botiquín", "First-aid kit", "first-aid-kit"],
    ["Desmayarse", "To faint", "woman:faint"],
    ["El incendio", "Fire", "house:burn"],
    ["¡Alto!", "Stop!", "police:stop car"],
    ["La salida de emergencia", "Emergency exit", "exit-sign"],
    ["¡Corran!", "Run!", "man:run woman:run boy:run"],
    ["El robo", "Robbery", "thief:run woman:shout | street night"],
    ["La policía", "Police", "police police-car"],
    ["El terremoto", "Earthquake", "earthquake"],
    ["La inundación", "Flood", "flood"],
    ["¡Cuidado!", "Watch out!", "woman:shout!warning"],
  ],
});
