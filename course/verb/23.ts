import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Ana quiere *aceptar* el regalo de su vecina.", "Ana wants *to accept* her neighbor's gift.", "grandma:give+gift ana:take~happy | garden"],
    ["*La panadera acepta* huevos en vez de dinero.", "*The baker accepts* eggs instead of money.", "ana:give+egg woman:happy | bakery"],
    ["*Mi vecina aceptó* una gallina y me dio su bicicleta.", "*My neighbor accepted* a hen and gave me her bicycle.", "grandma+chicken bicycle pablo:happy | garden"],
    ["Doctora, el año pasado *usted aceptaba* gallinas.", "Doctor, last year *you were accepting* hens.", "pablo:ask chicken valeria:shrug | clinic"],
    ["Señora, *aceptaré* su gallina, pero no su gallo.", "Ma'am, *I'll accept* your hen, but not your rooster.", "diego:refuse rooster chicken grandma | restaurant"],
    ["No *aceptaríamos* ese gallo ni como regalo.", "*We wouldn't accept* that rooster, not even as a gift.", "ana:refuse rooster luis:refuse | garden"],
  ],
  puzzle: "diego:happy chicken grandma:happy | restaurant",
});
