import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  intro: [
    "This and that can also stand alone: What is this? I like that. This lesson and the next show how Spanish says it.",
    "There are quite a few forms, so we'll take them one step at a time.",
    "We begin with the neuter ones, neither masculine nor feminine. You need them when this or that does not stand for a certain noun: a thing you can't name, an idea, everything that has happened. What's this? is [¿Qué es esto?], not [¿Qué es este?]",
    "There are only three: [esto], [eso] and [aquello].",
  ],
  sections: [
    {
      title: ["Esto", "This"],
      examples: [
        ["Sofía, *esto* es para ti.", "Sofía, *this* is for you.", "ana:give+gift sofia:happy", { fits: ["este", "esta"] }],
        ["¿Quién hizo *esto*?", "Who did *this*?", "ana:angry vase.broken dog"],
        ["Emma, *esto* no es azúcar. ¡Es sal!", "Emma, *this* isn't sugar. It's salt!", "emma:drink+coffee salt"],
      ],
      borrows: [{ sentence: "vocab/40/10", fits: ["este", "esta"] }, "block/11/7", "verb/159/4", "block/86/6", "block/58/7", "verb/34/3", "verb/154/2", { sentence: "block/87/8", fits: ["este"] }],
    },
    {
      title: ["Eso", "That"],
      examples: [
        ["*Eso* no es verdad.", "*That* isn't true.", "man:talk woman:angry", { fits: ["aquello"] }],
        ["¿Por qué me dices *eso*?", "Why are you telling me *that*?", "woman:sad man:talk", { fits: ["aquello"] }],
        ["¡*Eso* fue increíble!", "*That* was incredible!", "man:juggle boy:clap girl:clap | street", { fits: ["ese", "aquello"] }],
      ],
      borrows: [
        { sentence: ["vocab/92/7", "eso", "that's"], fits: ["ese", "esa", "aquel", "aquello"] },
        { sentence: "vocab/92/10", fits: ["aquello"] },
        { sentence: "convo/49/13", fits: ["aquello"] },
        { sentence: "verb/101/3", fits: ["aquello"] },
        { sentence: "convo/15/16", fits: ["aquello"] },
        { sentence: ["block/18/5", "eso", "that's"], fits: ["esto"] },
        { sentence: ["convo/52/3", "eso", "that's"], fits: ["esa"] },
        { sentence: "block/86/16", fits: ["aquello"] },
        { sentence: "convo/59/9", fits: ["ese", "aquel", "aquello"] },
      ],
    },
    {
      title: ["Aquello", "That (over there)"],
      examples: [
        ["¿Qué es *aquello*?", "What's *that over there*?", "mateo:point flying-saucer.small | night"],
        ["*Aquello* no es una isla. ¡Es una ballena!", "*That over there* isn't an island. It's a whale!", "whale.small | sea", { fits: ["aquella"] }],
      ],
    },
  ],
});
