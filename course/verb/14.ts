import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Ellos* siempre *quisieron* una casa frente al mar.", "*They have* always *wanted* a house by the sea.", "man:love woman:love>house | beach"],
    ["*Ella* nunca *quiso* aprender a cocinar.", "*She has* never *wanted* to learn to cook.", "woman:refuse+pan | kitchen"],
    ["*Yo* siempre *quise* conocer Argentina.", "*I have* always *wanted* to see Argentina.", "tom:happy>argentina | airport", { voice: "man" }],
    ["*Ella quería* llamarte, pero perdió el teléfono.", "*She wanted* to call you, but she lost her phone.", "emma:search>mobile-phone | living-room"],
    ["De niño *yo quería* ser bombero.", "As a boy *I wanted* to be a firefighter.", "boy>firefighter fire-engine | past", { voice: "man" }],
    ["*Los niños querían* quedarse en la piscina.", "*The children wanted* to stay in the pool.", "ana:come sofia:swim mateo:swim | pool"],
  ],
  more: [
    ["*Yo* siempre *quise* ser doctora.", "*I have* always *wanted* to be a doctor.", "girl>doctor teddy-bear", { voice: "woman" }],
    ["Te invité tres veces y nunca *quisiste* venir.", "I invited you three times and *you* never *wanted* to come. (informal)", "woman:give+envelope man:refuse | street", { voice: "woman" }],
    ["*Mi abuela quería* un teléfono muy sencillo.", "*My grandmother wanted* a very simple phone.", "grandma>telephone man:sell+mobile-phone"],
    ["*Nosotros queríamos* una foto con usted.", "*We wanted* a photo with you.", "woman+camera man:happy singer", { voice: "woman" }],
  ],
  puzzle: "emma:photograph tom:happy | mountains",
});
