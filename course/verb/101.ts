import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No puedo *pensar* en ti durante mi examen.", "I can't *think* about you during my exam.", "pablo:write>woman | classroom"],
    ["*Pienso* mejor con un café en la mano.", "*I think* better with a coffee in my hand.", "pablo:think+coffee | study", { voice: "man" }],
    ["¿*Usted pensó* eso de mi sombrero?", "*You thought* that about my hat?", "grandma.hat:surprise man:shy | street"],
    ["*La doctora pensaba* en sus vacaciones mientras yo tosía.", "*The doctor was thinking* about her vacation while I coughed.", "valeria:think>beach woman:sneeze | clinic"],
    ["Cuando veas la cuenta, *tú* lo *pensarás* dos veces.", "When you see the bill, *you'll think* twice.", "pablo:surprise+receipt waiter | restaurant"],
    ["*Nosotras* nunca *pensaríamos* mal de ti.", "*We would* never *think* badly of you.", "carmen:hug pablo ana:love | living-room", { voice: "woman" }],
  ],
  puzzle: "pablo:think>birthday-cake carmen:laugh | kitchen",
});
