// Words with the same English that can't replace each other. `npm run check -- --answers` lists words that may be
// missing here or among the synonyms.

/**
 * Groups of words, one on each line, that are not synonyms of each other. In a line with a colon, the words before it
 * are not synonyms of those after it.
 */
const wordGroups = `
el, la, lo, los, las, al, del, un, uno, una, unos, unas
yo, me, mí, mi, mis, mío, el mío, la mía
tú, te, ti, tu, tus, usted, ustedes, le, les, lo, los, la, las, su, sus, suyo, suya, el tuyo, la tuya, tuyos, tuyo, contigo, de usted, de ustedes
él, ella, ellos, ellas, le, les, lo, la, los, las, su, sus, se, suyo, suya, suyas, suyos, de él, de ella, de ellos, de ellas, dele, quisiera
nosotros, nosotras, nos
me, te, se, nos, le, les
al: a la, a los, a las, a lo, a el
del: de la, de los, de las, de lo, de el
de, que
este, esta, esto, estos, estas
ese, esa, eso, esos, esas, aquel, aquella, aquello, aquellos, aquellas, que, es, allá, ahí, allí, por allá, por allí
quién, quiénes, quien, con quién
cuáles, cuáles son
dónde, adónde
hay, no hay
algunos, algunas, pocos, pocas, poco
no, ninguno, ningún
más, ya no
todavía, todavía no
y, e
o, u
a, en
para, por, desde, durante
pero, excepto, sino
por eso, tan
entonces: después, luego
pues: después, luego, bien
siquiera: aun, incluso
quieto: aún, todavía
junto: próximo, próxima, siguiente
sobre: más o menos, aproximadamente, alrededor de, como, unos, cerca de
sin embargo, embargo
ahora, ya
muy: ísimo, ísima, ísimas

es, está
ser, estar
haber, tener
saber, conocer
pedir, preguntar
jugar, tocar
pasar, gastar
tomar, llevar
tratar, intentar, probar
trabajar, funcionar
salvar, ahorrar
dar, regalar
irse, dejar, salir, partir
encantar, amar
acordarse, recordar
empezar, arrancar
lanzar, echar
mencionar, nombrar
despegar, quitar
para llevar, ir

batería, pila
café, cafecito
chocolate, bombón
cita, fecha
letra, carta
llave, clave, tecla
mano, aguja
multa, entrada
pez, pescado
pierna, pata
propina, punta
ratón, mouse
señor, don
señora, doña
talón, tacón
vaso: vidrio, cristal
venta, liquidación
ventana, ventanilla
atrasado: lento, tarde
corto: bajo, bajito, chaparro, petiso
derecho: correcto, correcta
exactamente, justo
gratis, libre
ligero, claro
serio, grave
silencioso, bajito
único, solo
`
  .split("\n")
  .filter((line) => line !== "")
  .map((line) => line.split(": ").map((words) => words.split(", ")));

export const notSynonymsOf = (word: string): string[] =>
  wordGroups
    .flatMap(([some, others]) => (some!.includes(word) ? (others ?? some!) : []))
    .filter((other) => other !== word);

export function areNotSynonyms(...words: [string, string]): boolean {
  const [one, other] = words.map((word) => word.toLowerCase().replace(/[¿?¡!.]/g, "")) as [string, string];
  return wordGroups.some(([some, others = some]) =>
    [
      [one, other],
      [other, one],
    ].some(([first, second]) => some!.includes(first!) && others!.includes(second!)),
  );
}
