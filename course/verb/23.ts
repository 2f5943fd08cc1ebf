import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["No puedo *aceptar* un regalo tan caro.", "I can't *accept* such an expensive gift.", "man:give+ring woman:refuse"],
    ["Ahora *la panadera* también *acepta* tarjetas.", "Now *the baker* also *accepts* cards.", "man:give+credit-card baker:take | bakery"],
    ["Anoche le pedí matrimonio, ¡y *ella aceptó*!", "Last night I proposed, and *she accepted*!", "man:kneel+ring woman:happy | night", { voice: "man" }],
    ["Pensé que *usted* todavía *aceptaba* pacientes nuevos.", "I thought *you were* still *accepting* new patients. (formal)", "man:headache valeria:refuse | hospital"],
    ["Algún día *yo aceptaré* que mi hermana canta mejor.", "Someday *I will accept* that my sister sings better.", "woman:sing man:angry", { voice: "man" }],
    ["*Nosotros aceptaríamos* su oferta si fuera más alta.", "*We would accept* your offer if it were higher.", "man:give+money ana luis:refuse car"],
  ],
  puzzle: "sofia:give+gift carmen:happy | home",
});
