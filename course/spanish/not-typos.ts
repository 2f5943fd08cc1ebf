// Common words that no lesson teaches. As answers they count as wrong, not as typos: "misa" for "mesa". Rare words are
// not listed, because they probably are typos.

import { conjugate } from "./conjugate.ts";
import { pluralOfWord } from "./noun-forms.ts";
import { pastSubjunctive } from "./verb-forms.ts";

/**
 * Each word here ends up in the result twice over, as it stands and as pluralOfWord makes it, so
 * only the singular is listed. The feminine is not derived, which is why "bruja" and "brujo", or
 * "zapatera" and "zapatero", are entries of their own. White space of any kind separates the
 * words: line breaks mean nothing here, unlike in the word groups of not-synonyms.ts, where each
 * line is a group and commas part the words. A comma here would become part of a word. The
 * alphabetical order only helps the reader, for no code relies on it.
 */
const nouns = `
abismo abonado abono aborto abrirse absolución abstracto abuso accidentado accidental acción aceleración acera ácido
acierto acorde acre acrónimo activación actuación acuario acusación adhesión adicional adjetivo admirable admirador
adolescencia adoración adorno adquisición adversario adversidad afirmación aforo afrenta agencia agente agitación
agravio agresión ahorcado alado alameda alarde aldea aleación alemán aleta alga alguacil aliento alimento almidón
alquimia altar alteración aluminio amante ambiente ambulante amparo analista angelito angostura animación anormal
anotación ante antena antología antro anual anuario anulación anzuelo apacible aparato aparcamiento aparente apariencia
apego apelación aperitivo apodo apología aprendiz apropiación apure apuro arado archivo ardiente ardor arenal aria
arista arma armada armamento armónica aroma arquitectura arresto arroba arroyo artículo asado asalto ascendente ascenso
asedio asentada asesor aspiración aspirante aspirina asta astilla astro asunto atajo ataúd atentado aterrador aterrizaje
atleta átomo atraco atraso atrio atroz atuendo audio aula aurora ausencia autista autógrafo autopsia autor auxiliar
avatar avena aventura avería aviación avioneta ayudante azote bacteria bailarín bajista bajón bala balacera balada
balance balazo ballesta ballet balón balsa banal bancada bandido banquero banquete baraja baranda barbero barbilla
barca barranca barrera barriada barricada barrido barril barroco barroso basada bata batida batista batuta bautizo
bazar beca bicho bien billón biografía blanqueo blindado blues boa bobina bocado boceto boina bola boleta boletín bollo
bolso bomba bombeo bombo bono borrego borrón bota botín boxeador braga brasa brecha brevedad brisa broche bronca brote
bruja brujería brujo bruma brutal buda bufón bulto buque burgués buscador busto caballero cabaña cabecilla cabezazo
cabezón cabina cabo caca cacao cacería cacho cadete cafetera calabozo calcio caldera calderón caldo calidad cáliz
callejón calvario calza calzada camarada cambiante camilla caminante caminata camisón campaña campanario campeona cana
caña canciller candela canje canoa cañón cantera cantina canto cantón cantor capa capítulo captación carácter caravana
carbón cardo careta cargamento caricia caridad carné carnero carnicería carpintería carreta carrete carroza cártel
cartera cartilla cartucho casamiento cascabel cáscara casero casino caspa castaña castaño castigo casual catalán caucho
caudal caudillo causa causante cautela cavidad caza cebada cedro celda celeridad celestial celo censo censor censura
centenar cerda cereal cerebral cerro certeza cervical cesta chalet champán champaña chapa chaval chicle chip chisme
chivo chorro ciclista ciego ciervo cifra cilantro cinema cínico cinismo circulación circular cirugía cisne cisterna
citación claridad claustro clero clientela clon cloro club coagulación cocaína cocción cochera cochino cociente coco
codicia coeficiente cofre coito colectividad colegial colgante colina collado colmena colmo colocación colonial comando
combatiente combo comediante comentario comerciante comercio comino comodidad comodoro comparable compensación
competición competitividad componente comprador compromiso computador comunicador comunión comunista concejo concepción
concepto concertación concesión concha conciencia conclusión concluyente condado conde condena condensación conducción
conectividad confección confesión confidente confinado confirmación conformación conforme congelación congresista
congreso connotación consciente consecuente consejería consenso conserje conservación consistente constelación
constitución constructor consuelo consulta consultor consumo contacto contagio contención contencioso contestación
contexto contienda continental contingente continuación contracción contrapeso contraste contrata contratista
contundente convención conveniente convento conversión convicción convincente coraje coral corcho cordero cordón corneta
cornisa corporación corporal corral correa corrección corrector corredor corriente cortante cortejo cortesía corteza
costura cotización creación creciente crecimiento credibilidad cresta creyente cría criatura criterio croata cronista
crujiente cuadrante cuadrilla cualidad cuarentena cuaresma cuartel cuarteto cuarzo cubeta cuchilla cuenca cuerno
cuervo cuidador culata culo culto cultura cultural curación danza dato debilidad decena decente decepción décima
declaración declive decorativo decreciente decreto dedicación deducción defensiva deficiente deformación deforme
defunción degradación delegación deleite demandado demarcación demente demo demografía demolición demora demostración
denegación densidad denuncia deportación depresión depresivo deprimente depuración derivación derogación derrocamiento
desacuerdo desarme desarrollador descaro descendente descenso descripción descuento desdén desencanto deserción
desesperante desgaste desgracia deshonra designación desleal deslumbrante desolación despacho despecho despensa
despojo desprecio destierro destitución destrucción destructor desviación detección detector devastación devoción
devolución dialecto dictador diestra diferencia difusión digestión dignidad dimensión dimisión diosa diploma dique
directiva directorio disco discusión disertación disidente disolución disponible distante diversidad divulgación
docente doctorado doctoral doctrina documental dogma dolencia dominación dominio donante dotación drama droga dualidad
duna duración ecografía ecología economía ecuación edición edicto edificación editor educador efectividad eficiencia
eficiente egoísmo elaboración elección electo elector electorado elemento elenco elevación eliminación elite embajada
embajador embrión emergente emisión emocional emperador empleador empresario enfermedad enfermería enfoque enredo
enseñanza ensueño ente entidad entraña entrante entrenador entrevistador épica época erosión errante escala escalada
escaño escaparate escisión escolar escopeta escritura escrutinio escuadra escudero escudo escultura esencial esmalte
espacial español especia especie espectador espía espiral esquema estable estaca estacional estadía estadista estafa
estampa estancamiento estancia estaño estanque estatuto estela estéril estilo estimación estimulante estorbo estrato
estrés estresante estrofa estudiantil estudioso etapa ética evacuación evaluación evaporación evasión evento eventual
evidente exageración exaltación excedente excelencia excepción excitación exclusión excluyente exención exigente
exilio éxodo expansión expectación expediente experimentación explanada explicación exploración explorador explotación
exportación exportador expresión expulsión extra extracto extremista facilidad factible facto factor factoría faena
faja falacia falcón fama fanatismo fango fantasía farsa fascinación fatiga fauna favorable federación felicidad felino
fervor festín festival festividad feto fianza fibra fiera fijación filial film finalización finca firmeza flanco flash
flecha flojera flora floración floresta flotante flote flotilla fluido flujo fobia foca focal foco folleto fonda
forense forjado formación formativo formato foro forro fortuna fosa fraccionamiento fractura frágil fraile francés
franja fraternidad fugitivo funcional funcionalidad funcionamiento fundación fundición fúnebre furor gaceta gala galán
galardón galaxia galera galería gallinero gama gamba ganadería ganancia gancho ganso garante garra garza gasa gatillo
gaucho gel gema gemela generación generador gente gentil geología gestación gesto gestor gimnasia glaciar gloria
glosario goce golfo grabación grabadora gracia gráfica granada granja grano grasa grata gratuidad gremio grieta grifo
gruta guerrero guerrilla guiño gusano habitante hábitat hablante hacienda halcón hambriento hazaña helada hermandad
hierro higo hilera himno hipo histeria historiador historial homólogo honorable honra horca horda horizonte hormigón
hormona hostal hostil huerta huerto hueva humillante hundimiento icono idealista ideario ideología idiota idoneidad
ignorante iguala iguana iluminación iluso imitación impaciencia impactante imparable impensable imperante implante
implicación imponente importación importador importancia impotente improbable impronta imprudente impugnación imputación
inacción incentivo incidente incierto incisión incitación inclinación inclusión incomparable incubación incursión
indecente indescriptible indicación indigente indignación inducción industria ineficiente inerte inevitable infame
infante infección infernal infierno infiltración inflación inflamación informante informática infracción infusión
ingenuidad inglés inherente inhibición iniciación inmaduro inmensidad inmersión inmigración inminente inmortal inmunidad
innovación inocencia inquisición insensible inserción insolente inspección inspiración instalación instante
institución instrucción instructivo instrumental insular insultante insuperable integración inteligencia intención
intencional intendente intensidad interino intermitente interrogante interruptor intestinal íntima intrigante
intrusión invencible invención inventario inversión inversor invertido investidura investigación investigador inviable
invicto invocación irreparable irrigación irritación irrupción islam jaguar japón japonés jardinería jarrón jaula jazmín
jerga jornada joyería juicio justiciero karma labor labrador ladera ladra lamentable lamento lancha lápida lapso larva
lateral latido latín latón lavadero lazo leal lechera lecho lectura legado legua lenguaje lente león lepra letal
letrado letrero leyenda liberación liberal libertador libra librería libreta liceo licitación liebre lienzo liga
ligamento lila limitación liquidación listado listón litera litio llamamiento llanto llanura lluvia locación lodo logo
logro loma lomo lona loto lucero luchador lucro lujo lunar machado macho macizo maduración maestre maestría magia
magnetismo majestad malestar maleza malla malversación mamada manada mancera manco mandato manía manija manjar manteca
manto maratón marciano marea marginación marina marinero marioneta mariscal marisco mármol marqués martirio marxista
masa masacre matadero matador materia material maternal matiz matón maza mazo mecha mediación mediador medicación
medición medidor medieval mejoría memorable mención mendigo mensajero menstruación menta mentor mercadeo mercader
mercante mercurio mérito metano metralla mezquino mezquita miga militar millar mimo mina minero ministra ministro misa
misil misión mito mitología moción moco moda moderación modernidad modestia modo modular moho mola molestia momia momo
mona monje monografía monseñor montaje montilla montón montura monumental moral morbo mordaza morsa mortero motel moto
motociclista motriz movimiento mozo mueca mula muleta mural muro musa musculoso musgo mutación mutante mutilación
naciente nacionalismo nacionalista narración narrador natal natividad navegador navegante néctar negación negado
negativa neón neutral nicho niñera niñez ninja níquel nobleza noción nominación noria norma normativa notario noticiero
novato novedad nuca nuera nulidad numeración nuncio obediencia objeción obrador observador obstrucción ocasión ocasional
ocaso occidente ocio ocular ocupación oficial oficio ogro olimpiada oliva olivar omisión omiso opacidad opción opcional
operacional operario opio opositor opresión orador oral ordenación organizador oriental oriente orificio original orilla
orina ortografía osadía ovación ovario óvulo oxidación óxido oyente ozono pacto padrón paella pagano paladar palanca
palco palestra paleta paliza palma palmera palo palomar palpable pampa panal panda pandilla panel pánico paño pantano
pantera panza papal papeleo paradero paramilitar parcela pariente parlamento parlante parodia partícula partidista
pasaje paseo pasión pasional pasito pasiva pastor pastoreo patada patente paternidad patilla patología patrón patrulla
pauta pavor peatón pecado pecador pechuga pedo pelotón peluca peluda peluquería pene peña penado pendiente pensador
pensión peón perdedor perdición perdiz pereza perfección perforación periodismo periodo período perito perla pertinente
pesquera peste petición pigmento pileta pines pino pintura pinza piojo pipa piquete pito pizca plaga plagio plana
planilla plano plantel plantilla plantón plasma plástica platea plática platino plazo pleito pliego plomo plumero plural
pobreza poda poderío poesía polar polen policial polilla póliza polla polo pomo poncho ponente poniente porción porro
portador portal portavoz portería portillo portugués posicionamiento poste postura potable potestad pozo pradera
precedente precisión predicación predicción predio preferente premisa prensa preocupación preocupante preparación
prepotente prescripción presentación presentador preservación preservativo presidencia presidencial presupuesto
pretensión prevención previsible previsión principado prisión prisma privacidad privación probable procedente procesado
proceso proclama producción productor profecía programador progresión prohibición prójimo prominente promoción
propagación proporción proposición propuesta prospecto próstata protector proteína protestante proveniente provisión
provocación proyección proyectil prudente pubertad publicidad pudor puerco pulgar pulido pulpa pulso puma puñado
puntería quincena quintana quiosco rabioso rabo racha racial ración racional racionalidad racionamiento racista radar
radiación radiador radial raíz raja ramo rampa rancho rancio rango rareza rasgo rata raza razonable reacción
reactivación reactor realidad realista realización reanudación rebelión recesión reciclado reciclaje reciente recinto
recolección recomendable recreación rector recurso redactor reducción reelección referendo referente refrigeración
regente regimiento región regulación regular reinante reino reja rejilla relación relajante relatividad relato relevante
relevo religión remisión remitente remitido remo remoción rendimiento reno renombrado renovación renovador renuncia
reojo reparación reparto repatriación repetición repositorio represa repuesto reputación residente resignación
resolución restante restauración restitución restricción resultado resurrección retención reto revelación revelador
revisión revocación revolución revolver revuelta ribera riego rienda riña ritmo rito ritual roble roca rodillo rollo
romería rosario rosca rotación rubro rueda rugido ruina rumbo rumor ruta sable sabor saga sagrario saliente salina
saliva salmo salubridad sanción sangría sanidad saqueo saturación sauce savia sazón secesión secta sector secuela
seducción segmento seguimiento selección selectividad sellado sello semanal semejante semilla senado senador senda
senior señoría señorial sensación sensible sensor sentimiento separación sequía serial serie sermón seta severidad sexo
siembra sierra siervo silva simple sismo soberbia soborno social socio soda soga soja solar soldadura sombra sonda
soprano soriano sorprendente suavidad suceso sudeste suela suelo suero sufrimiento superación superstición suplente
surco sureste surgimiento suroeste tabaco tabla tableta tablón táctica tacto talante talco tallo tanda tangente tangible
tapiz taquilla tarifa tarima tarro tarta tasa teatral televisor telón temática temblor temeroso temible temor temporada
tendido teniente tenista tensión tentación tentador teología teoría terapia terminación terminal termo terreno
territorio terror terrorista tesis tesorero teta texto timón tipografía tipología tirón titán tiza toldo tolerante tono
tontería topo topografía toreo torero torna torneo torno torpedo torpeza torrente torso tortura tostada traducción
traductor traidor trama tramitación tramo transcripción transformador transmisión transmisor transparencia transportador
trapo trasera traste trastorno tratamiento traza trecho tregua trigo trío triple trompa trono tropa trozo trucha trueno
tuerca tuerto tuitero tumor túnica turbulencia uniforme uniformidad unión universal uranio urgencia urna usual útero
utilización uva vacación vacante vainilla vajilla validación valla valor valoración vanidad vapor vara variación
variante vasallo vascular vegano veintena velero velo vencedor vencida vencimiento veneno venerable veneración ventaja
ventilación ventura veracidad vereda versatilidad versión verso vertebral vertedero vertido vertiente vesícula
vestimenta veta veto viable viajero vialidad vibrante vicio victoriano vidente vientre viga vigencia vigente vigía
vigilancia villa vinculación vínculo viña viñedo viola viruela visa visitante visual vital vivencia vivero viveza
viviente vocación volcado vosotras vosotros votación votante yacimiento yegua yema yeso yodo zapatera zapatero zona`;

/**
 * What is listed here also gets a feminine, so the choice between this list and the nouns decides
 * how many forms come out. "Activo" yields itself, "activa" and the plural of each, four in all;
 * among the nouns it would yield only two. Words go in as the masculine singular, since the
 * feminine is made by turning a final "o" into "a". Those that end otherwise, such as "cruel",
 * "leve" or "salvaje", keep one form for both genders and gain only a plural. An adjective whose
 * feminine is formed in another way would not get it from here.
 */
const adjectives = `
acecho acero activo adecuado adoptivo aduanero aéreo afectivo afirmativo africano agresivo agudo amargo ambiguo ameno
anticipo apto apuesto arduo argentino argumento arribo asociado asombro asombroso atlántico atlético atractivo augusto
bando bello beneficio biológico bloqueado bloqueo bobo boliviano borracho bravo bronco bruto burro calzado caño
cardíaco caribeño cariñoso casto cautivo centrado cercano cerco cerezo cero chileno colado colectivo colombiano
comparativo competitivo complejo complemento completo compuesto concentrado concreto consejero constructivo continuo
cooperativo coreano corporativo corrupto costero costo costoso crío criollo crudo cruel cubano cuenco cuerdo cuidadoso
decisivo delegado delicado demasiado denso derivado descriptivo descuidado destino devoto diario diestro digno
directivo discreto dispuesto dominado duradero ecológico egipcio elástico emblemático empleo enano enfado enfermizo
enojo épico equitativo escaso esclavo espanto espeso estético estrado estrecho eterno ético étnico excesivo exclusivo
experimento explosivo fastidio ficticio fiel filo fiscal físico flojo fomento forzoso foso fronterizo fruto fuero
funcionario furioso gallego galo ganadero genérico genial geológico gigantesco glorioso gráfico grandioso grato griego
gringo haitiano harto heroico hondureño horario huérfano humano ideal ideológico ilimitado imaginario inclusivo
incomodo indio inédito informático informativo innecesario inofensivo insulto interno íntimo inundado inverso italiano
judío jugoso legendario leve libertario libreto lino llano local madero maldito malicioso malo malvado manso manzano
mareo marino matemático materno máximo mediano mediático mensual mestizo metálico mexicano mínimo modesto monstruoso
mortal naranjo narrativo nativo navideño necesario necio neto neutro normativo norteño notorio novedoso noveno nulo
numérico numeroso obrero ofensivo olivo opaco operativo oportuno óptimo palestino panameño paraguayo paralelo pasivo
patético patriótico penoso periférico periodístico peruano pesquero pionero planetario pleno podio polaco polémico
político porteño positivo potente práctico preciso preso presunto previo primario primitivo productivo progresivo
pronto propicio próspero puro puto químico reclamo recreativo recto refuerzo relativo religioso repentino represivo
robusto rodeo romano rudo sabino sabio sagrado salado salvadoreño salvaje sanitario sano satírico selecto sencillo seno
señorío señorito serbio sereno severo sexto similar soberano soberbio sobrio sombrío sordo soso sueco sureño sustento
tardío tejado televisivo temático tierno titulado tormento tostado trágico trago traslado tremendo turbio turco
universitario uruguayo vago vano vasto vergonzoso violento vitalicio viudo vuestro zorro`;

/**
 * Infinitives only, because each is handed to conjugate by way of formsOf, and none of the forms
 * that come from it has to be written here. They stand without "se": "fugar", "enamorar". One
 * entry adds far more words than one in the other lists, so a verb put here makes many answers
 * count as wrong that might otherwise pass as typos. Nouns that look like forms of a verb are
 * still listed separately above where they are wanted, since that list doesn't depend on this one.
 */
const verbs = `
abarcar abolir abonar abordar abortar absorber abusar acampar acatar acertar acoger acomodar acortar acosar activar
actuar acudir adaptar adornar adquirir advertir afectar afianzar afirmar afrontar agotar agradar agredir aguardar
ajustar alabar alargar alegar alentar alimentar alistar aliviar almacenar alojar alzar amarrar ampliar añadir andar
animar aniquilar anunciar aparcar aparentar apelar aplastar aplazar aplicar aportar apostar apuntar arder armar
arrasar arrendar arrestar arrojar arruinar asaltar asar ascender asesorar asimilar asistir asociar aspirar atajar
atender aumentar aventar averiguar ayunar barrer basar batir bloquear bordar botar brincar bromear burlar cagar calmar
captar carecer castigar causar cazar ceder censurar centrar cesar clavar coger coleccionar colocar combatir comentar
comercializar comerciar cometer compensar competir complacer complicar comprobar comunicar conceder concentrar concertar
concluir concurrir condenar confiar confirmar conformar congelar consentir conservar considerar consolidar constar
constatar construir consultar consumir contaminar contemplar contener contraer contrastar contratar conversar convertir
convocar cooperar coordinar criar cubrir culminar culpar curar curricular cursar debutar decretar dedicar deducir
delegar demorar denominar denunciar derogar derrocar derrotar desarmar desatar descargar descartar descender describir
descuidar deshacer desmentir despejar desplazar desplegar despreciar destacar destapar desviar detectar detener
detestar devorar dimitir disculpar disipar disparar disponer documentar domar dominar dotar edificar editar ejercer
elaborar elevar eliminar emitir empatar empeorar emplear emprender enamorar encajar encarar encargar enfocar enfrentar
engañar enlazar enojar enterar entrenar entrevistar equipar erigir errar escalar escupir esparcir especular espiar
espinar estafar estallar estimar estirar estrechar estrenar evadir evolucionar excluir experimentar explotar exponer
expresar extraer fabricar fallar fascinar festejar fijar filmar finalizar financiar florecer flotar fluir follar
fomentar forjar formalizar fracasar fugar fundar generar gobernar grabar guisar habitar hallar heredar hervir hornear
idear identificar ignorar igualar imponer incendiar incentivar incitar inculcar indicar influir informar ingresar
inscribir insertar insistir inspirar intervenir inundar invertir invocar inyectar justificar ladrar lamer largar latir
liar liberar lidiar ligar limitar lucir madurar mamar manchar mantener marcar marchar mear mediar mendigar mezclar
migrar moderar moler motivar multar multiplicar narrar negar negociar normalizar obligar obviar ofender omitir opinar
optar orar orientar otorgar pactar padecer paliar palmar paralizar parir participar pasear pecar pelar persuadir pescar
pinchar planear plantear plasmar platicar posar poseer postular precisar predecir predicar premiar presentar preservar
presidir presumir pretender prever priorizar privar procesar procurar producir programar progresar propagar propiciar
proponer proseguir prosperar proveer provenir proyectar pulir pulsar quebrar rasurar rebajar recabar reciclar recitar
reclamar recopilar recorrer recrear recuperar recurrir referir regir rehusar relatar rellenar relucir remover rendir
renovar rentar renunciar repartir reposar requerir rescatar residir resistir respaldar respetar restar restaurar
resucitar resultar resumir revelar reventar rodar rodear rotar rozar sacudir saldar sanar sancionar sangrar saquear
seducir seleccionar sellar sembrar silenciar simular sobrellevar solicitar solucionar solventar someter sostener sujetar
sumar superar suplir surgir tallar tejer tender tentar tolerar topar torcer torturar tragar tramitar tranquilizar
transferir transformar transitar trasladar trazar ubicar unir usar vagar valorar variar velar vencer vengar verificar
vetar vibrar violar volcar`;

/**
 * These are taken exactly as written, with no plural, feminine or other form added, so words that
 * never change belong here, whether or not they end in "mente": "mediante" and "obstante" are
 * among them. Adverbs are not derived from the adjectives either. "Previo" above yields "previa"
 * and the plurals, but "previamente" is known only because it is listed here. Whoever adds an
 * adjective and wants its adverb too must add both.
 */
const adverbs = `
abiertamente actualmente altamente antemano aparentemente básicamente brutalmente casualmente ciegamente concretamente
conscientemente debidamente discretamente dramáticamente eficazmente eficientemente eminentemente esencialmente
especialmente estrechamente estrictamente evidentemente exitosamente expresamente extensamente extrañamente fácilmente
fielmente fijamente finamente firmemente formalmente francamente globalmente idealmente ilegalmente impunemente
indirectamente inicialmente intensamente internamente irónicamente judicialmente legalmente localmente mágicamente
manualmente mediante mentalmente moralmente naturalmente obstante oficialmente penalmente permanentemente
personalmente plenamente precisamente previamente próximamente recientemente rotundamente secretamente seguidamente
sencillamente simplemente sistemáticamente socialmente suficientemente sutilmente típicamente totalmente usualmente
vagamente verbalmente visualmente`;

/**
 * Trimming matters because each list opens with a line break right after the backtick. Without it,
 * splitting would give an empty string as the first word, and that would go on to pluralOfWord or
 * conjugate like any other. With it, "\nabismo abonado\nabono" becomes "abismo", "abonado",
 * "abono". A run of spaces and line breaks counts as one separator, so lines can be wrapped
 * anywhere between words. A phrase can't be an entry, as it would fall apart into its words. A
 * list with nothing in it would still give one empty word, not none. Accents and case are left as
 * they are.
 */
const wordsOf = (words: string) => words.trim().split(/\s+/);

/**
 * A function rather than a constant, so that loading the module only creates the four strings; the
 * plurals and conjugations are worked out when it is called. Nothing is remembered, so each call
 * does all the work again and returns a new array. The feminine must come before the plural:
 * "activo" first becomes "activo" and "activa", and then each gets its plural. The other way
 * round, a plural in "s" would no longer match /o$/, and the feminine plural would be lost.
 * Repeats stay in: "cruel" comes out twice, as the replacement leaves it unchanged, and "íntima"
 * comes both from the nouns and from "íntimo".
 */
export const wordsThatAreNoTypos = (): string[] => [
  ...wordsOf(nouns).flatMap((noun) => [noun, pluralOfWord(noun)]),
  ...wordsOf(adjectives)
    .flatMap((word) => [word, word.replace(/o$/, "a")])
    .flatMap((word) => [word, pluralOfWord(word)]),
  ...wordsOf(verbs).flatMap(formsOf),
  ...wordsOf(adverbs),
];

/**
 * Gives the infinitive and its conjugated forms in one flat list, for wordsThatAreNoTypos to merge
 * with the other words. It is passed to flatMap by name, and flatMap also hands over the index and
 * the whole array. These are ignored as long as there is just one parameter; a second, optional
 * one would silently receive the index, so the call would then have to be wrapped in an arrow
 * function. Nothing is caught here: if conjugate threw for one infinitive, the whole list of words
 * would fail, not only that verb. An infinitive added above must therefore be one that conjugate
 * can handle.
 */
function formsOf(infinitive: string): string[] {
  // The result is kept whole under a name of its own because it is needed twice: once to take its
  // forms out, and once as the argument of pastSubjunctive, which works from a conjugation and not
  // from the infinitive. This way each verb is conjugated only once.
  const conjugation = conjugate(infinitive);
  // The imperative is picked out only to keep it from `forms`; the variable itself is not used
  // further. Forms that occur nowhere but in the imperative are therefore not in the result, while
  // one that is spelled like a form of another tense still gets in through that tense. The rest
  // pattern copies the remaining properties into a new object, so `conjugation` keeps its
  // imperative. Deleting the property instead would change the object that pastSubjunctive is
  // given below. Whatever else conjugate returns lands in `forms` without being named here, so a
  // property added there shows up in the words too.
  const { imperative, ...forms } = conjugation;
  // The infinitive is put in by hand, so it is there whatever conjugate returns. Flattening goes
  // one level deep, which lets a property hold either a single form or a list of them: values like
  // ["a", "b"] and "c" become "a", "b", "c". Lists within lists would remain as lists and not fit
  // the declared string[]. The past subjunctive is spread in separately, as pastSubjunctive makes
  // it from the full conjugation. Forms that are the same for two persons or tenses are repeated,
  // so the length of this list says nothing about how many different words there are.
  return [infinitive, ...Object.values(forms).flat(), ...pastSubjunctive(conjugation)];
}
