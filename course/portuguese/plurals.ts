import { phraseInPlural } from "../phrase-plural.ts";

const irregular: Record<string, string> = {
  alemão: "alemães",
  "água-viva": "águas-vivas",
  "cachorro-quente": "cachorros-quentes",
  cão: "cães",
  "cavalo-marinho": "cavalos-marinhos",
  chão: "chãos",
  "couve-flor": "couves-flores",
  "criado-mudo": "criados-mudos",
  "estrela-do-mar": "estrelas-do-mar",
  hamster: "hamsters",
  irmão: "irmãos",
  juiz: "juízes",
  mão: "mãos",
  "montanha-russa": "montanhas-russas",
  pão: "pães",
  "pimenta-do-reino": "pimentas-do-reino",
  pôr: "pores",
  "porquinho-da-índia": "porquinhos-da-índia",
  "quadro-negro": "quadros-negros",
};
/** These words end like a plural and don't change: "os ônibus", "os lápis". */
const endsLikePlural = /[^êáí]s$/;
/** Nouns that are used as colors don't change: "flores rosa". */
const nounAsColor = /^(?:Cinza|Laranja|Rosa|Turquesa)$/;
const preposition = / (?:a|à|com|d[aeo]s?|em|para) /;

/**
 * Changes "A estação de trem" to "As estações de trem", and "Vermelho / Vermelha" to "Vermelhos / Vermelhas".
 * Returns null for words without a plural.
 */
export function pluralOf(taught: string): string | null {
  const [he = "", she] = taught.split(" / ");
  if (she) {
    const isOneWord = /^[\p{L}-]+$/u.test(he);
    return isOneWord && !endsLikePlural.test(he) && !nounAsColor.test(he)
      ? `${inPlural(he)} / ${inPlural(she)}`
      : null;
  }
  const [, article, phrase] = /^([OA]) (\p{Ll}[\p{L} -]*)$/u.exec(taught) ?? [];
  return phrase ? `${article}s ${phraseInPlural(phrase, preposition, inPlural)}` : null;
}

function inPlural(word: string): string {
  if (irregular[word]) return irregular[word];
  if (endsLikePlural.test(word)) return word;
  const hasAccent = /[áéíóúâêô]/i.test(word);
  return `${word
    .replace(/ão$/, "õe")
    .replace(/([au])l$/, "$1i")
    .replace(/ol$/, "ói")
    .replace(/el$/, hasAccent ? "ei" : "éi")
    .replace(/il$/, hasAccent ? "ei" : "i")
    .replace(/m$/, "n")
    .replace(/([rz])$/, "$1e")
    .replace(/ês$/, "ese")
    .replace(/([áí]s)$/, "$1e")}s`;
}
