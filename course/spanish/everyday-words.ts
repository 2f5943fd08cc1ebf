import { conjugate } from "./conjugate.ts";
import { pluralOf } from "./nouns.ts";
import { pastSubjunctive } from "./verb-forms.ts";

// Everyday words that no lesson says, and that look like one that is asked: "misa" is not "mesa" misspelled. Rare words
// don't stand here: who types one of them has slipped on the keyboard.

const nouns = `
acción antena aparato arma arresto avena bacteria bala balsa balón barca bata beca bola boleta bolso bomba bombo bono
bota brecha bruja brujo caballero caldera cana candela canto capa carbón careta carnicería casero casino castigo causa
caza caña cañón celo cerda certeza cesta chicle chivo ciego cifra cisne coco cofre colina conclusión condado condena
contacto correa corrección corredor criatura cuchilla cuerno cuervo culto danza dato dimensión diosa drama droga duna
elección escala estilo expresión factor faja fama fantasía fibra foca foco formación forro fortuna gancho garra gemela
gesto golfo granada grano grasa grieta guerrero halcón helada hierro higo himno huerta huerto icono idiota infección
infierno joya juicio lancha lazo lecho lectura lente leyenda libra libreta liebre lila lodo loma lomo lona macho magia
maldad malla manto marea marina masa materia menta mina minero ministro misa misión mito moco moda mona montón moral
motel mula mural muro negocio norma novedad nuca onda opción orilla palanca palma palo panel panza pariente paseo
pasión patente patrón pauta pecado pereza perla pino pintura pinza pipa plaga plano plazo plomo polo porción poste
pozo precisión prisión puerco pulpa pulso rabo ración radar ramo rancho rasgo rata raza raíz reacción reino reja
relación relato religión revolución rima ritmo rollo rueda rumbo rumor ruta saga sector selección sello sensor socio
soda soga sombra suela suelo suero tabaco tabla tacto tallo tarta tasa temor termo terror tesis tono topo torno tramo
trapo tribu trigo trono tropa uva valor vapor vara varón velo ventaja versión villa vosotras vosotros votación
zapatera zapatero zona época`;

const adjectives = `
apto bello bobo bruto casto continuo crudo fiel flojo llano manso necio nulo pleno puro sabio salado sano sereno
sobrio soso sueco tierno turco vago vano vasto vuestro zurdo`;

const verbs = `
acosar actuar adaptar afectar afirmar aguardar alistar alzar amarrar andar arder arrendar arrojar atender atravesar
aumentar aventar averiguar añadir batir bordar brincar calmar causar cazar cesar clavar coger colocar combatir
comentar cometer conservar conversar criar cubrir descender detestar disculpar disfrazar disminuir editar elevar
eliminar encargar equipar explotar expresar fallar fallecer fascinar festejar filmar finalizar fracasar fugar fundar
generar hallar hornear informar ingresar iniciar limitar marcar marchar narrar obligar opinar pasear pelar pescar
planear platicar posar programar proyectar quebrar rasurar realizar rehusar remover rentar reposar rescatar respaldar
respetar restar rozar sacudir sanar seleccionar solucionar sujetar sumar superar suspender tallar tolerar topar unir
valorar vencer verificar`;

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
