/*
 * Expands four lists of base words into one flat array of their forms. A word's list decides its
 * treatment: nouns get a plural, adjectives a form in -a and the plurals of both, verbs go through
 * `conjugate` and `pastSubjunctive`, and adverbs stay as they are. The lists are plain text, cut
 * into words by `listed` when `everydayWords` runs, so each call builds the array anew. Nothing
 * removes repeats: "acera" stands among the nouns and also comes from "acero" among the
 * adjectives. A caller that needs each word once has to put the array into a set.
 */
import { conjugate } from "./conjugate.ts";
import { pluralOf } from "./nouns.ts";
import { pastSubjunctive } from "./verb-forms.ts";

// Everyday words that no lesson teaches and that look like an answer: "misa" is not "mesa" misspelled. Rare words are
// left out: somebody who types one of them has slipped on the keyboard.

const nouns = `
abismo abono aborto abstracto abuso accidental acción aceleración acera ácido acierto acorde activación actuación
acuario acusación adhesión adicional adjetivo admirable adolescencia adoración adorno adquisición adversario
afirmación agencia agente agitación agresión alameda aldea alemán aliento alimento altar alteración aluminio amante
ambiente amparo analista animación anormal ante antena antología anual anulación aparato aparcamiento aparente
apariencia apelación apodo aprendiz apropiación apuro archivo ardiente arma armada armamento aroma arquitectura
arresto arroyo artículo asado asalto ascenso asedio asesor aspiración aspirante asta asunto ataúd atentado aterrizaje
atleta átomo atroz audio aula aurora ausencia autor auxiliar avatar avena aventura aviación ayudante bacteria bailarín
bajón bala balance ballet balón balsa banquete barca barrera barril barroco basada bata beca bicho bien biografía
blues bola boleta boletín bolso bomba bombo bono bota botín boxeador brecha brisa bronca brote bruja brujo brutal buda
bulto buque buscador busto caballero cabaña cabina cabo cacao cacería cacho calcio caldera calderón caldo calidad
calvario calzada camarada caminata campaña campeona caña cana canciller candela cañón cantera canto cantón capa
capítulo captación carácter caravana carbón cardo careta caridad carnicería carreta casamiento casero casino castaño
castigo casual catalán caucho caudal caudillo causa cavidad caza celda celestial celo censo censura centenar cerda
cereal cerebral cerro certeza cesta chapa chaval chicle chip chivo chorro ciclista ciego cifra cínico cinismo
circulación circular cirugía cisne claridad claustro clero clon cloro club coco codicia coeficiente cofre colina colmo
colocación colonial comando combo comediante comentario comerciante comercio comino comodidad comodoro comparable
compensación competición competitividad componente comprador compromiso computador comunión comunista concejo
concepción concepto concesión concha conciencia conclusión condado conde condena conducción conectividad confección
confesión confirmación conformación conforme congresista congreso consciente consecuente consenso conservación
consistente constitución consuelo consulta consultor consumo contacto contagio contención contexto contienda
continental contingente continuación contraste contrata contratista contundente convención conveniente convento
conversión convicción convincente coraje coral cordero cordón corporación corporal corral correa corrección corredor
corriente cortesía corteza cotización creación creciente crecimiento credibilidad cresta creyente criatura criterio
croata cronista cualidad cuarentena cuartel cuarteto cuchilla cuenca cuerno cuervo culto cultura cultural curación
danza dato debilidad decente decepción declaración declive decreto dedicación deficiente degradación delegación
demandado demo demolición demostración densidad denuncia depresión deprimente desacuerdo desarrollador descenso
descripción descuento desgaste desgracia designación despacho desprecio destitución destrucción detección devoción
devolución dictador diferencia difusión dignidad dimensión dimisión diosa directiva directorio disco discusión
disolución disponible distante diversidad divulgación docente doctorado doctoral doctrina documental dominación
dominio donante dotación drama droga duna duración ecología economía ecuación edición edificación editor efectividad
eficiencia eficiente egoísmo elaboración elección electo elector electorado elemento elenco elevación eliminación
elite embajada embajador emergente emisión emocional emperador empleador empresario enfermedad enfermería enfoque
enseñanza ente entidad épica época erosión escala escalada escaño escolar escopeta escritura escrutinio escuadra
escudo escultura esencial espacial español especie espectador espía espiral esquema estable estadía estafa estancia
estanque estatuto estela estilo estimación estrato estrés estudiantil etapa ética evacuación evaluación evasión evento
eventual evidente exageración excelencia excepción exclusión exigente exilio éxodo expansión expediente
experimentación explicación exploración explorador explotación exportación expresión expulsión extra extracto
facilidad factible facto factor faja fama fanatismo fantasía farsa fatiga fauna favorable federación felicidad
festival festividad feto fianza fibra fijación filial film finalización finca firmeza flash flecha flora flotante
fluido flujo foca foco folleto forense formación formato foro forro fortuna fosa fractura frágil francés franja
fraternidad funcional funcionalidad funcionamiento fundación gaceta gala galán galardón galería ganadería ganancia
gancho garra garza gemela generación generador gente gentil gestación gesto gestor gimnasia gloria golfo grabación
gracia gráfica granada granja grano grasa grieta guerrero guerrilla gusano habitante hábitat hacienda halcón hazaña
helada hermandad hierro higo himno historiador historial honorable honra horizonte hormigón hostil huerta huerto icono
ideología idiota ignorante iguala iluminación imitación impactante implicación imponente importación importancia
improbable incentivo incidente incierto inclinación inclusión incursión indicación indignación industria inevitable
infame infante infección infierno inflación informante informática infracción inglés iniciación inmigración inminente
inmortal inmunidad innovación inocencia inquisición inserción inspección inspiración instalación instante institución
instrucción instrumental insular integración inteligencia intención intendente intensidad interino íntima invención
inventario inversión invertido investidura investigación investigador islam japón japonés jornada juicio karma labor
lamentable lamento lancha lapso lateral latín lazo leal lecho lectura legado lenguaje lente león letal leyenda
liberación liberal libertador libra librería libreta liceo licitación liebre lienzo liga lila limitación liquidación
listado llamamiento llanto llanura lluvia lodo logo logro loma lomo lona luchador lucro lunar machado macho maestría
magia majestad malestar malla mamada manada mandato manía manteca manto maratón marea marina marinero mariscal
marxista masa masacre materia material mediación medicación medición medieval memorable mención mensajero menta
mercurio mérito mezquita militar mina minero ministra ministro misa misil misión mito mitología moción moco moda
moderación modernidad modo mola molestia mona monje monseñor montaje montón monumental moral motel movimiento mozo
mula mural muro nacionalismo nacionalista narración narrador natal navegador negación negado negativa neutral niñez
ninja nobleza noción nominación norma normativa notario noticiero novedad nuca obediencia objeción obrador observador
ocasión ocasional occidente ocio ocular ocupación oficial oficio omisión opción opcional opositor opresión orador
ordenación organizador oriental oriente original orilla orina ortografía óvulo oyente pacto padrón palanca paleta
paliza palma palo pampa panda pandilla panel pánico pantano panza paradero parcela pariente parlamento parodia pasaje
paseo pasión pasiva pastor patada patente paternidad patología patrón patrulla pauta pecado peluquería pendiente
pensión perdedor pereza perfección periodismo período periodo perla pertinente peste petición pileta pino pintura
pinza pipa plaga plana plano plantel plantilla plasma plástica platino plazo plomo plural pobreza poesía polar
policial polo poniente porción portador portal portavoz portugués posicionamiento poste postura potable potestad pozo
precedente precisión predicción predio premisa prensa preocupación preocupante preparación prescripción presentación
preservación presidencia presidencial presupuesto prevención previsión principado prisión privacidad probable
procedente procesado proceso proclama producción productor profecía programador prohibición prójimo prominente
promoción propagación proporción proposición propuesta protector proteína proveniente provisión provocación proyección
prudente puerco pulgar pulpa pulso puñado quincena quintana rabo racial ración racional racista radar radiación radial
raíz ramo rancho rango rasgo rata raza razonable reacción reactor realidad realista realización rebelión recesión
reciclaje reciente recinto recolección recomendable recreación rector recurso redactor reducción reelección referente
regente regimiento región regulación regular reino reja relación relato relevante relevo religión rendimiento
renovación renuncia reparación reparto repetición repuesto reputación residente resolución restante restauración
restricción resultado resurrección retención reto revelación revisión revolución revuelta riego rienda ritmo ritual
roble roca rollo rosario rotación rubro rueda ruina rumbo rumor ruta sabor saga saliente saliva sanción sanidad saqueo
secta sector secuela segmento seguimiento selección sellado sello semanal semejante semilla senado senador senda
señoría sensación sensible sensor sentimiento separación sequía serie sermón siembra sierra silva simple sismo
soberbia social socio soda soga solar sombra sonda sorprendente suceso sudeste suela suelo suero sufrimiento
superación suplente sureste surgimiento suroeste tabaco tabla táctica tacto tallo taquilla tarifa tarta tasa teatral
televisor telón temática temblor temor temporada tendido teniente tensión tentación teología teoría terminación
terminal termo terreno territorio terror terrorista tesis texto tono tontería topo torneo torno torrente tortura
traducción traductor traidor trama tramo transcripción transmisión transparencia trapo trastorno tratamiento traza
tregua trigo trío triple trono tropa trozo tumor uniforme unión universal uranio urgencia urna usual útero utilización
uva vacación vacante vainilla valla valor valoración vapor vara variación variante velo vencedor vencida vencimiento
veneno ventaja ventilación veracidad vereda versión verso vertiente veto viable viajero vicio vientre vigencia vigente
vigilancia villa vinculación vínculo viola visa visitante visual vital viviente vocación vosotras vosotros votación
votante yacimiento yeso zapatera zapatero zona`;

/**
 * Each word here passes through two steps. The first puts a form in -a beside it, but changes only
 * a final "o"; the second adds the `pluralOf` form of both. So "bello" gives "bello", its plural,
 * "bella" and the plural of that, in this order. A word with another ending, such as "cruel", is
 * its own second form and comes out twice, as does its plural. The steps don't look at the part of
 * speech: "tejado" also brings in "tejada". A word that should get a plural but no form in -a
 * belongs among the nouns.
 */
const adjectives = `
acero activo adecuado africano agudo amargo apto apuesto argentino argumento asociado asombro asombroso atlántico
augusto bando bello beneficio biológico bloqueado bloqueo bobo boliviano borracho bravo bruto calzado caño cardíaco
casto centrado cercano cerco chileno colectivo colombiano competitivo complejo complemento completo compuesto
concentrado concreto consejero constructivo continuo coreano corporativo corrupto costo criollo crudo cruel cubano
decisivo delegado delicado demasiado denso derivado destino diario digno directivo discreto dispuesto dominado
ecológico empleo enano enojo épico escaso estético estrecho eterno ético étnico excesivo experimento explosivo fiel
filo fiscal físico flojo fomento fronterizo fruto fuero funcionario gallego genial gigantesco glorioso gráfico
grandioso griego harto humano ideal ideológico ilimitado imaginario indio informático informativo innecesario insulto
interno íntimo italiano judío legendario leve lino llano local madero maldito malo malvado manso marino matemático
materno máximo mediano mediático mensual metálico mexicano mínimo modesto mortal nativo necesario necio noveno nulo
numeroso obrero ofensivo operativo oportuno palestino paraguayo paralelo pasivo patriótico periodístico peruano
pionero pleno podio polaco polémico político porteño positivo potente práctico preciso preso presunto previo primario
primitivo productivo progresivo pronto puro químico reclamo recto refuerzo relativo religioso repentino rodeo romano
sabio sagrado salado salvaje sanitario sano sencillo seno serbio sereno severo sexto similar soberano sobrio sordo
soso sueco sustento tardío tejado televisivo tierno titulado trágico trago traslado tremendo turco universitario
uruguayo vago vano vasto vergonzoso violento vuestro zorro`;

/**
 * Infinitives in -ar, -er or -ir, since `conjugate` reads the verb class from the last two
 * letters. They stand without "se": a reflexive verb such as "quedarse" would give tenses with a
 * separate pronoun, "me quedo", where the plain verb gives single words. A new verb needs no forms
 * of its own here. Spelling changes come from the shared rules, so "marcar" gives "marque" just as
 * "tocar" gives "toque". Irregular forms have to come from `irregularFormsOf`; whatever it leaves
 * out gets the regular endings.
 */
const verbs = `
abarcar abordar abusar acertar acoger acosar activar actuar acudir adaptar adquirir afectar afirmar afrontar agradar
aguardar ajustar alegar alentar alimentar alistar almacenar alzar amarrar ampliar añadir andar animar anunciar aplicar
aportar apostar apuntar arder armar arrendar arrestar arrojar ascender asesorar asistir aspirar atender aumentar
aventar averiguar batir bloquear bordar botar brincar calmar captar carecer causar cazar ceder centrar cesar clavar
coger colocar combatir comentar cometer compensar competir complacer comprobar comunicar conceder concluir condenar
confiar conformar conservar considerar constar construir consultar contener contraer contratar conversar convertir
convocar cooperar coordinar criar cubrir culpar cursar dedicar deducir denunciar derrocar derrotar descartar descender
describir deshacer destacar desviar detener detestar disculpar disparar disponer documentar dominar dotar editar
ejercer elaborar elevar eliminar emitir empeorar emplear emprender encajar encarar encargar enfocar enfrentar engañar
enojar enterar entrevistar equipar escalar estrechar estrenar evadir experimentar explotar exponer expresar extraer
fabricar fallar fascinar festejar fijar filmar finalizar financiar fomentar fracasar fugar fundar generar gobernar
grabar habitar hallar hornear ignorar igualar imponer incentivar indicar influir informar ingresar inscribir insistir
inspirar intervenir invertir justificar liberar lidiar ligar limitar lucir mantener marcar marchar mezclar narrar
negar negociar obligar ofender opinar optar otorgar padecer parir participar pasear pelar pescar planear plantear
platicar posar poseer precisar predecir premiar presentar preservar presidir pretender prever producir programar
progresar proponer proyectar quebrar rasurar reclamar recorrer recuperar referir rehusar relatar remover renovar
rentar renunciar repartir reposar requerir rescatar residir resistir respaldar respetar restar restaurar resultar
resumir revelar reventar rodar rodear rozar sacudir sanar seleccionar sembrar solicitar solucionar sostener sujetar
sumar superar surgir tallar tender tolerar topar tragar transferir transformar trasladar trazar ubicar unir usar
valorar variar velar vencer verificar`;

/**
 * These words enter the result just as written, with neither a plural nor a form in -a. That makes
 * this the place for words with one shape only, and "mediante", "obstante" and "antemano" stand
 * here beside the words in -mente. Those are spelled out whole because nothing in `everydayWords`
 * builds them from an adjective: "preciso" above gives "precisa" and the plurals, but
 * "precisamente" needs its own entry. Accents must be written too, as in "fácilmente", since no
 * later step adds them.
 */
const adverbs = `
abiertamente actualmente altamente antemano aparentemente básicamente casualmente concretamente debidamente
esencialmente especialmente estrechamente estrictamente evidentemente expresamente fácilmente fijamente firmemente
formalmente francamente ilegalmente indirectamente inicialmente intensamente internamente irónicamente legalmente
localmente mediante mentalmente moralmente naturalmente obstante oficialmente permanentemente personalmente plenamente
precisamente previamente próximamente recientemente seguidamente sencillamente simplemente sistemáticamente
socialmente suficientemente típicamente totalmente usualmente`;

/**
 * Cuts a list at spaces and line breaks alike, so a list can be wrapped between any two words.
 * `trim` has to come first: each list opens with a line break after the backtick, and splitting
 * there would yield an empty first word. Among the verbs that would throw, as the pattern in
 * `conjugate` needs at least one character; from the adverbs an empty string would land in the
 * result. A list without words still gives one empty string, because splitting "" returns [""].
 */
const listed = (words: string) => words.trim().split(/\s+/);

/** In all their forms. */
export const everydayWords = (): string[] => [
  ...listed(nouns).flatMap((noun) => [noun, pluralOf(noun)]),
  ...listed(adjectives)
    .flatMap((word) => [word, word.replace(/o$/, "a")])
    .flatMap((word) => [word, pluralOf(word)]),
  ...listed(verbs).flatMap(formsOf),
  ...listed(adverbs),
];

/**
 * Returns the infinitive, five persons in each of six tenses, the gerund and the participle, which
 * makes 33 strings, and after them whatever `pastSubjunctive` adds. For "opinar" they start with
 * "opinar", "opino" and "opinas", and the 33rd is "opinado". Forms that look alike are listed each
 * time: "opinamos" is both present and preterite, and "opinaba" serves both "yo" and "él".
 */
function formsOf(infinitive: string): string[] {
  // Kept whole under its own name because it is used twice: the next step takes it apart, and
  // `pastSubjunctive` then gets it complete. Taking it apart makes a shallow copy without the
  // orders and leaves `conjugation` itself unchanged, so the verb has to be conjugated only once.
  const conjugation = conjugate(infinitive);
  // `imperative` is an object with named persons, not an array. Left among the values, it would
  // pass through `flat` unopened, and an object would sit between the strings. For a regular verb
  // the orders bring no new words either: "tú" uses the present of "él", and the other persons use
  // the subjunctive. With "marcar" these are "marca", "marques", "marque", "marquemos" and
  // "marquen", which the tenses hold already.
  const { imperative, ...forms } = conjugation;
  // `flat` opens the array of each tense and passes the gerund and the participle on as whole
  // strings. Spreading those two one by one would break "marcando" into letters. The order follows
  // the object that `conjugate` returns, from `present` to `participle`. The infinitive is added
  // by hand because a `Conjugation` has no member for it.
  return [infinitive, ...Object.values(forms).flat(), ...pastSubjunctive(conjugation)];
}
