import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["A Pablo le cuesta mucho *despertarse*.", "It's very hard for Pablo *to wake up*.", "pablo:wake-up~tired clock:11 | bedroom"],
    ["Siempre *te despiertas* cuando huele a café.", "*You* always *wake up* when it smells like coffee. (informal)", "pablo:wake-up coffee diego:laugh | bedroom"],
    ["Todos *nos despertamos* con la alarma de Pablo, menos él.", "*We* all *woke up* to Pablo's alarm, except for him.", "ana:angry luis:tired pablo:sleep alarm-clock | bedroom"],
    ["*Yo* apenas *me despertaba* cuando el perro se acostó en mi cara.", "*I was* just *waking up* when the dog lay down on my face.", "dog:sleep on pablo:lie-down | bedroom morning", { voice: "man" }],
    ["*La vecina se despertará* cuando suene la alarma.", "*The neighbor will wake up* when the alarm rings.", "woman:sleep alarm-clock | bedroom"],
    ["Con un elefante en la cama, ¿*te despertarías*?", "With an elephant in your bed, *would you wake up*? (informal)", "elephant on double-bed pablo:wake-up | bedroom"],
  ],
  puzzle: "mateo:wake-up dog:happy | bedroom morning",
});
