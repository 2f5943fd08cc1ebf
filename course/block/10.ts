import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Antes de", "Before"],
      narration: "[Antes de] means before.",
      examples: [
        ["Me lavo las manos *antes de* comer.", "I wash my hands *before* eating.", "boy soap | bathroom"],
        ["Llámame *antes de* las ocho.", "Call me *before* eight.", "woman:phone clock8 | home"],
        ["*Antes de* salir, Ana apaga la luz.", "*Before* leaving, Ana turns off the light.", "woman:point light-bulb | home night"],
        ["¿Quieres un café *antes de* la clase?", "Do you want a coffee *before* class?", "man:give+coffee woman | street"],
      ],
    },
    {
      title: ["Enfrente de", "In front of"],
      narration: "[Enfrente de] means in front of.",
      examples: [
        ["El autobús para *enfrente de* mi casa.", "The bus stops *in front of* my house.", "bus | street"],
        ["Mi mamá me espera *enfrente de* la escuela.", "My mom waits for me *in front of* the school.", "woman:wave girl:run school | park"],
        ["No te pares *enfrente de* la tele.", "Don't stand *in front of* the TV.", "man:sit~angry television girl | home"],
        ["Había una fila larga *enfrente de* la panadería.", "There was a long line *in front of* the bakery.", "woman man girl grandpa bread | shop yesterday"],
      ],
    },
    {
      title: ["Después de", "After"],
      narration: "[Después de] means after.",
      examples: [
        ["Siempre dormimos una siesta *después de* almorzar.", "We always take a nap *after* having lunch.", "man:sleep pot-of-food | home"],
        ["Los otros llegaron *después de* nosotros.", "The others arrived *after* us.", "man:wave woman:wave girl:run boy:run | party"],
        ["¿Vamos por un helado *después de*l cine?", "Shall we get ice cream *after* the movies?", "man:point woman:happy+ice-cream cinema | street night", { note: "De + El = Del" }],
        ["*Después de* la lluvia, los niños jugaron afuera.", "*After* the rain, the children played outside.", "boy:jump girl:jump rainbow | park"],
      ],
    },
    {
      title: ["Detrás de", "Behind"],
      narration: "[Detrás de] means behind.",
      examples: [
        ["Hay un jardín bonito *detrás de* la casa.", "There's a pretty garden *behind* the house.", "house sunflower tulip | farm"],
        ["El gato se escondió *detrás de* la cortina.", "The cat hid *behind* the curtain.", "cat | home"],
        ["Mis llaves estaban *detrás del* sofá.", "My keys were *behind* the sofa.", "woman:happy+key sofa | home", { exercise: { foreign: "Mis llaves estaban *detrás de*l sofá." } }],
        ["¿Quién está *detrás de* ti en la foto?", "Who is *behind* you in the photo?", "woman:point+framed-picture man | home"],
      ],
    },
  ],
});
