import type { SynonymLists } from "../synonyms.ts";

export const synonymLists: SynonymLists = {
  synonyms: "em cima = sobre, mesmo = até, logo = depois",
  forms: `o seu = seu, os seus = seus, a sua = sua, as suas = suas, o teu = teu, os teus = teus, a tua = tua, as tuas = tuas,
    o meu = meu, os meus = meus, a minha = minha, as minhas = minhas, o nosso = nosso, os nossos = nossos,
    a nossa = nossa, as nossas = nossas, o vosso = vosso, os vossos = vossos, a vossa = vossa, as vossas = vossas`,
};
