import { conjugate } from "./conjugate.ts";
import { pluralOf } from "./nouns.ts";
import { pastSubjunctive } from "./verb-forms.ts";

// Everyday words that no lesson says, and that look like one that is asked: "misa" is not "mesa" misspelled. Rare words
// don't stand here: who types one of them has slipped on the keyboard.

const nouns = `
abuso acción agente aldea aliento alimento altar ante antena aparato apariencia archivo arma arresto asunto autor
avena bacteria bala balance balsa balón barca bata beca bola boleta boletín bolso bomba bombo bono bota brecha bruja
brujo caballero cabina cabo caldera cana candela canto capa carbón cardo careta carnicería carreta casero casino
castigo causa caza caña cañón celda celo censo cerda certeza cesta chicle chivo ciego cifra cisne coco cofre colina
comino conclusión condado conde condena contacto coraje correa corrección corredor criatura cuchilla cuerno cuervo
culto danza dato decreto dimensión diosa docente drama droga duna elección escala estilo etapa expresión factor faja
fama fantasía fauna fibra flora foca foco formación forro fortuna gala gancho garra gemela gesto golfo granada grano
grasa grieta guerrero halcón helada hierro higo himno huerta huerto icono idiota industria infección infierno juicio
labor lamento lancha lazo lecho lectura lente leyenda libra libreta liebre lila lluvia lodo logro loma lomo lona macho
magia malla manto marea marina masa materia menta militar mina minero ministro misa misión mito moco moda modo mona
montón moral motel mula mural muro mérito norma novedad nuca ocasión oficial opción orilla pacto palanca palma palo
panel panza pariente paseo pasión pastor patente patrón pauta pecado pereza perla pino pintura pinza pipa plaga plano
plazo plomo poesía polo porción portal poste postura pozo precisión prensa prisión productor propuesta puerco pulpa
pulso pánico rabo ración radar ramo rancho rango rasgo rata raza raíz reacción reino reja relación relato religión
resolución reto revolución ritmo ritual rollo rueda rumbo rumor ruta sabor saga sector selección sello sensor socio
soda soga sombra suceso suela suelo suero tabaco tabla tacto tallo tarifa tarta tasa temor termo terror tesis tono
topo torno trama tramo trapo trigo trono tropa uva valor vapor vara velo veneno ventaja versión verso villa visa
vosotras vosotros votación zapatera zapatero zona época`;

const adjectives = `
apto bello bobo bruto casto compuesto continuo crudo cruel fiel fiscal flojo genial ideal leve llano local manso
mensual mortal máximo mínimo necio nulo pleno potente previo puro romano sabio salado salvaje sano sereno similar
sobrio soso sueco tierno turco vago vano vasto vuestro`;

const verbs = `
acosar actuar adaptar afectar afirmar aguardar alistar alzar amarrar andar aplicar aportar arder arrendar arrojar
atender aumentar aventar averiguar añadir batir bordar brincar calmar causar cazar cesar clavar coger colocar combatir
comentar cometer conservar conversar criar cubrir descender detestar disculpar editar elevar eliminar encargar equipar
explotar expresar extraer fallar fascinar festejar filmar finalizar fracasar fugar fundar generar hallar hornear
informar ingresar limitar marcar marchar narrar obligar opinar pasear pelar pescar planear plantear platicar posar
programar proyectar quebrar rasurar rehusar remover rentar reposar rescatar respaldar respetar restar revelar rozar
sacudir sanar seleccionar solucionar sujetar sumar superar tallar tolerar topar unir valorar vencer verificar`;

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
