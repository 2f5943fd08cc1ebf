import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Tengo que *decir*te algo importante.", "I have *to tell* you something important.", "man:talk woman:listen | cafe"],
    ["¿Por qué *dices* eso? No es verdad.", "Why *do you say* that? It's not true. (informal)", "woman:angry man:talk"],
    ["¡*Mi papá dijo* que sí!", "*My dad said* yes!", "sofia:jump luis:talk!'Sí' dog"],
    ["Perdón por interrumpir. ¿Qué *decía* usted?", "Sorry for interrupting. What *were you saying*? (formal)", "man:shy woman:talk | meeting-room"],
    ["*El doctor* te *dirá* la verdad.", "*The doctor will tell* you the truth.", "doctor:talk man:sit | hospital"],
    ["*Yo* te lo *diría*, pero es un secreto.", "*I would tell* you, but it's a secret.", "girl:refuse boy:ask"],
  ],
  puzzle: "sofia:whisper carmen:smile | garden",
});
