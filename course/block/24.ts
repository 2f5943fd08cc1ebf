import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  intro: [
    "When you see, call or love a person, Spanish puts [a] before that person: [Veo a Ana], I see Ana. English has no word for it, so it's easy to forget: [Veo Ana] is wrong.",
    "Things don't need it: [Veo la casa], I see the house. Pets do, because they are family: [Veo al perro].",
    "[A] also shows who gets something: [Le doy el libro a Ana], I give the book to Ana.",
  ],
  sections: [
    {
      title: ["A", "Personal"],
      narration: "This is the personal [a]. It stands before a person, and English leaves it out.",
      examples: [
        ["¿Ustedes conocen *a* mi hermano?", "Do you know my brother?", "luis:point *pablo emma tom"],
        ["Ella está triste porque extraña *a* sus amigos.", "She's sad because she misses her friends.", "emma:miss>people-holding-hands"],
        ["Nosotros buscamos *a* Mateo.", "We're looking for Mateo.", "ana:search luis:search mateo behind curtain"],
        ["Diego llama *a* su mamá todos los domingos.", "Diego calls his mom every Sunday.", "diego:phone woman.old:phone day:sunday"],
        ["Emma ayuda *a* su vecina con las bolsas.", "Emma is helping her neighbor with the bags.", "emma:carry+shopping-bags grandma:thank"],
        ["Mi perro no muerde *a* nadie.", "My dog doesn't bite anyone.", "dog:love mailman:afraid"],
      ],
    },
    {
      title: ["A", "Indirect object"],
      narration: "[A] also stands before the person who gets something. Here English says to.",
      skipsHeading: true,
      examples: [
        ["Le di las llaves *a* Luis.", "I gave the keys *to* Luis.", "pablo:give+key luis"],
        ["Mándale una foto *a* tu mamá.", "Send a photo *to* your mom.", "pablo:text!framed-picture carmen:love"],
        ["Le cuento todos mis secretos *a* mi gato.", "I tell all my secrets *to* my cat.", "mateo:whisper cat"],
        ["Ana le lee un cuento *a* su hijo.", "Ana is reading a story *to* her son.", "ana:read mateo:lie-down | bedroom night"],
      ],
    },
  ],
});
