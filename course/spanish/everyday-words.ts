import { conjugate } from "./conjugate.ts";
import { pluralOf } from "./nouns.ts";
import { pastSubjunctive } from "./verb-forms.ts";

// Everyday words that no lesson says, and that look like one that is asked: "misa" is not "mesa" misspelled. Rare words
// don't stand here: who types one of them has slipped on the keyboard.

const nouns = `
antena arma avena bacteria bala balsa balón barca bata beca bola boleta bolso bombo bono bota brecha bruja brujo
caballero caldera cana candela canto capa carbón careta casero casino causa caza caña celo certeza cesta chicle chivo
cisne coco cofre colina condado correa cuchilla cuerno cuervo culto danza dato diosa duna factor faja fama foca foco
forro gancho garra gemela gesto golfo grieta halcón helada higo huerta huerto icono infierno joya lancha lazo lecho
lente leyenda libra liebre lila lodo loma lomo lona maldad malla manto marea marina masa materia menta mina minero
misa misión mito moco moda montón moral motel mula mural muro negocio norma nuca onda palanca palma palo panel panza
pariente paseo pauta pecado pereza perla pino pintura pinza pipa plaga plano plazo plomo polo poste pozo puerco pulpa
pulso rabo ración radar ramo rancho rasgo rata raza raíz reja revolución rima rollo rueda rumbo rumor ruta saga sello
sensor socio soda soga sombra suela suelo suero tabla tacto tallo tarta tasa temor termo terror tesis tono topo torno
trapo tribu tropa uva vara varón velo ventaja villa zapatera zapatero zona`;

const adjectives = `
apto bello bobo bruto casto continuo crudo fiel flojo llano manso necio nulo pleno puro sabio salado sano sereno
sobrio soso sueco tierno turco vago vano vasto vuestro zurdo`;

const verbs = `
actuar adaptar afectar afirmar aguardar alistar alzar amarrar andar arrendar arrojar atender atravesar aumentar
aventar averiguar añadir batir bordar brincar calmar causar cazar cesar clavar coger colocar combatir comentar cometer
conversar criar cubrir descender detestar disculpar disfrazar disminuir editar elevar eliminar encargar
explotar expresar fallar fallecer fascinar festejar filmar finalizar fracasar fugar fundar generar hallar hornear
informar ingresar iniciar limitar marcar marchar narrar obligar opinar pasear pelar pescar planear platicar posar
programar proyectar quebrar rasurar realizar rehusar remover rentar reposar rescatar respaldar restar rozar sacudir
sanar seleccionar solucionar sujetar sumar suspender tallar tolerar topar unir valorar vencer verificar`;

const listed = (words: string) => words.trim().split(/\s+/);

/** In all their forms. */
export const everydayWords = (): string[] => [
  ...listed(nouns).flatMap((noun) => [noun, pluralOf(noun)]),
  ...listed(adjectives)
    .flatMap((word) => [word, word.replace(/o$/, "a")])
    .flatMap((word) => [word, pluralOf(word)]),
  ...listed(verbs).flatMap(formsOf),
];

function formsOf(infinitive: string): string[] {
  const conjugation = conjugate(infinitive);
  const { imperative, ...forms } = conjugation;
  return [infinitive, ...Object.values(forms).flat(), ...pastSubjunctive(conjugation)];
}
