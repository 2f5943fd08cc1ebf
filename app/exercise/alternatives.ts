const pairsIn = (list: string) =>
  list
    .trim()
    .split(/\s+/)
    .map((pair) => pair.split("/") as [string, string]);

/** Words of any course language that may stand for each other. */
const synonyms = pairsIn(`
parceque/car parcequ’/car donc/alors ensuite/puis quand/lorsque quand/lorsqu’ ma/però eccetto/tranne
allora/dunque tra/fra checosa/cosa cosa/che che/checosa después/luego entre/enmediode sobre/en
deshalb/deswegen deswegen/darum darum/deshalb weil/da da/denn denn/weil wieso/warum incluso/aun
überallhin/überall gar/überhaupt emcima/sobre mesmo/até logo/depois`);

/** The same word, with and without what stands before or after it. */
const forms = pairsIn(`
estceque/estcequ’ que/qu’ oseu/seu osseus/seus asua/sua assuas/suas oteu/teu osteus/teus atua/tua astuas/tuas
omeu/meu osmeus/meus aminha/minha asminhas/minhas onosso/nosso osnossos/nossos anossa/nossa asnossas/nossas
ovosso/vosso osvossos/vossos avossa/vossa asvossas/vossas`);

const pairs = [...synonyms, ...forms];
/** Words that are no fair wrong choice, because they would be right as well. */
const neverOffered = new Set([...synonyms.flat(), "puisque", "puisqu’"]);

/** The words that may stand for a normalized word: at most two, by its first place on either side of the table. */
export function alternativesOf(word: string): string[] {
  const partners = [pairs.find(([one]) => one === word)?.[1], pairs.find(([, other]) => other === word)?.[0]];
  return [...new Set(partners)].filter((partner) => partner !== undefined);
}

export function isFairChoice(word: string): boolean {
  return !neverOffered.has(word);
}
