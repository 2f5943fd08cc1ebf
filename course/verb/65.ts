import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Lo veo en tu cara: no sabes *mentir*.", "I can see it in your face. You don't know how *to lie*.", "mateo:lie+chocolate-bar luis:angry | kitchen"],
    ["Cuando *tú* me *mientes*, se te ponen rojas las orejas.", "When *you lie* to me, your ears turn red.", "ana:accuse mateo~shy ear.red | kitchen"],
    ["*Mentí*. Yo me comí el último chocolate.", "*I lied*. I ate the last piece of chocolate.", "ana:angry mateo:shy+chocolate-bar | kitchen", { voice: "man" }],
    ["¡*Tú* me *mentías* con la boca llena!", "*You were lying* to me with your mouth full!", "ana:surprise mateo:eat+chocolate-bar | kitchen"],
    ["Desde hoy no *mentiré* más. Bueno, desde mañana.", "Starting today, *I won't lie* anymore. Well, starting tomorrow.", "mateo:salute calendar | kitchen"],
    ["*Nosotros* no *mentiríamos* por un chocolate. ¡Por dos, sí!", "*We wouldn't lie* for one piece of chocolate. For two, yes!", "mateo:laugh sofia:laugh 2 chocolate-bar | kitchen"],
  ],
  puzzle: "ana:hug mateo chocolate-bar | kitchen",
});
