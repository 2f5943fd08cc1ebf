/** Words of any course language that may stand for each other. */
const pairs = `
parceque/car parcequ’/car donc/alors ensuite/puis quand/lorsque quand/lorsqu’ ma/però eccetto/tranne
allora/dunque tra/fra checosa/cosa cosa/che che/checosa después/luego entre/enmediode sobre/en
deshalb/deswegen deswegen/darum darum/deshalb weil/da da/denn denn/weil wieso/warum incluso/aun
überallhin/überall gar/überhaupt estceque/estcequ’ que/qu’ emcima/sobre mesmo/até logo/depois
oseu/seu osseus/seus asua/sua assuas/suas oteu/teu osteus/teus atua/tua astuas/tuas omeu/meu osmeus/meus
aminha/minha asminhas/minhas onosso/nosso osnossos/nossos anossa/nossa asnossas/nossas ovosso/vosso
osvossos/vossos avossa/vossa asvossas/vossas`
  .trim()
  .split(/\s+/)
  .map((pair) => pair.split("/") as [string, string]);

/** Words that are no fair wrong choice, because they would be right as well. */
const neverOffered = new Set(
  `parceque parcequ’ donc ensuite quand ma eccetto allora tra checosa cosa che después entre sobre deshalb
deswegen darum weil da denn wieso incluso überallhin gar emcima mesmo logo car alors puis lorsque lorsqu’
però tranne dunque fra luego enmediode en warum aun überall überhaupt até depois puisque puisqu’`.split(
    /\s+/,
  ),
);

/** The words that may stand for a normalized word: at most two, by its first place on either side of the table. */
export function alternativesOf(word: string): string[] {
  const partners = [pairs.find(([one]) => one === word)?.[1], pairs.find(([, other]) => other === word)?.[0]];
  return [...new Set(partners)].filter((partner) => partner !== undefined);
}

export function isFairChoice(word: string): boolean {
  return !neverOffered.has(word);
}
