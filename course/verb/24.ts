import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No me puedes *acusar* sin pruebas.", "You can't *accuse* me without proof.", "grandma:accuse ana:shrug | kitchen"],
    ["Señora, ¿*usted está acusando* a mi gato?", "Ma'am, *are you accusing* my cat?", "grandma:accuse cat ramon:surprise | hallway"],
    ["*La vecina acusó* al gato de robar un pescado.", "*The neighbor accused* the cat of stealing a fish.", "grandma:accuse cat:eat+fish | kitchen"],
    ["Mientras *el loro* nos *acusaba* a todos, el gato dormía.", "While *the parrot was accusing* all of us, the cat was sleeping.", "parrot:talk luis:surprise cat:sleep | living-room"],
    ["Mañana *las vecinas acusarán* al loro.", "Tomorrow *the neighbors will accuse* the parrot.", "grandma:accuse parrot woman:accuse | living-room tomorrow"],
    ["Nunca *acusaríamos* a la abuela, pero huele a pescado.", "*We would* never *accuse* Grandma, but she smells like fish.", "carmen:shy+fish sofia:smell | kitchen", { voice: "woman" }],
  ],
  puzzle: "cat:eat+fish parrot:talk | kitchen",
});
