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
  irmão: "irmãos",
  mão: "mãos",
  "montanha-russa": "montanhas-russas",
  pão: "pães",
  "porquinho-da-índia": "porquinhos-da-índia",
};
/** "Os ônibus", "os lápis" */
const endsLikePlural = /[^êáí]s$/;
/** "Flores rosa": they are nouns. */
const nounAsColor = /^(?:Cinza|Laranja|Rosa|Turquesa)$/;

/** "As maçãs" of "A maçã", "Vermelhos / Vermelhas" of "Vermelho / Vermelha". */
export function pluralOf(taught: string): string | null {
  const [he = "", she] = taught.split(" / ");
  if (she) {
    const isOneWord = /^\p{L}+$/u.test(he);
    return isOneWord && !endsLikePlural.test(he) && !nounAsColor.test(he)
      ? `${inPlural(he)} / ${inPlural(she)}`
      : null;
  }
  const [, article, word = ""] = /^([OA]) (\p{Ll}[\p{L}-]*)$/u.exec(taught) ?? [];
  if (!word) return null;
  return `${article}s ${irregular[word] ?? (endsLikePlural.test(word) ? word : inPlural(word))}`;
}

/** "Aviões", "animais", "hotéis" but "possíveis", "fáceis", "homens", "flores", "meses" */
function inPlural(word: string): string {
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
