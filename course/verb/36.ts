import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *bailar* conmigo?", "Do you want *to dance* with me?", "man:offer woman:shy | party"],
    ["¡*Mis tías están bailando* en la mesa!", "*My aunts are dancing* on the table!", "woman:dance on table"],
    ["Anoche *mi abuela bailó* hasta las tres.", "Last night *my grandmother danced* until three.", "carmen:dance clock:3 | party"],
    ["Mientras *ustedes bailaban*, yo lavaba los platos.", "While *you were dancing*, I was washing the dishes. (plural)", "ana:dance luis:dance pablo:wash+plate"],
    ["Cuando pongan una salsa, *yo bailaré* contigo.", "When they play a salsa, *I will dance* with you.", "man:listen woman:wait radio"],
    ["Si no me doliera el pie, *yo bailaría* toda la noche.", "If my foot didn't hurt, *I would dance* all night.", "woman:sit foot luis:dance | party", { voice: "woman" }],
  ],
  puzzle: "carmen:dance ramon:dance | party",
});
