import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Tienes que *llamar* a tu abuela, es su cumpleaños.", "You have *to call* your grandmother, it's her birthday.", "pablo:phone carmen:phone cake"],
    ["Hola, *estoy llamando* para reservar una mesa.", "Hello, *I am calling* to reserve a table.", "man:phone>restaurant", { voice: "man" }],
    ["Anoche *los vecinos llamaron* a la policía por la música.", "Last night *the neighbors called* the police because of the music.", "man:angry:phone police | night"],
    ["Mientras *nosotras llamábamos* un taxi, pasaron tres.", "While *we were calling* a taxi, three went by.", "ana:phone 3 taxi | street", { voice: "woman" }],
    ["Cuando sean famosos, ¿todavía me *llamarán*?", "When you're famous, *will you* still *call* me? (plural)", "man+guitar woman:sing girl:phone"],
    ["Si vieras un incendio, ¿a quién *llamarías* primero?", "If you saw a fire, who *would you call* first? (informal)", "house fire woman:phone"],
  ],
  puzzle: "emma:phone carmen:phone",
});
