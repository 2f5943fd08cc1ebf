import type { SpanishTense } from "./spanish-tenses.ts";

/** A lesson on six verbs in one tense, with a sentence for each verb. */
interface ExpressLesson {
  tense: SpanishTense;
  title: string;
  /** If a verb has several meanings, the lesson's sentences use the first. */
  verbs: [infinitive: string, english: string][];
  /**
   * Why the lesson's sentences need the subjunctive: "an emotion". Authors must mark the words that express it in
   * green.
   */
  trigger?: string;
}

export const expressVerbLessons: Record<number, ExpressLesson> = {
  141: express("present", "Present I", "Admirar admire, Preferir prefer, Proteger protect, Tocar play (instrument), Recargar recharge, Esperar expect"),
  142: express("present", "Present II", "Charlar chat, Parecer seem, Importar matter, Recomendar recommend, Poner put, Agitar shake"),
  143: express("present progressive", "Present Progressive I", "Responder respond, Dibujar draw, Acelerar accelerate, Buscar look for, Aplaudir applaud, Cenar have dinner"),
  144: express("present progressive", "Present Progressive II", "Mostrar show, Equivocarse be wrong (reflexive), Probar test / to try, Salvar save, Incrementar increase, Faltar be lacking / to be missing"),
  145: express("preterite", "Preterite I", "Acercarse move closer (reflexive), Revisar check, Luchar fight, Quemar burn, Quitar remove, Servir serve"),
  146: express("preterite", "Preterite II", "Comenzar begin, Reprobar fail, Felicitar congratulate, Ordenar order, Mencionar mention, Jalar pull"),
  147: express("imperfect", "Imperfect I", "Adivinar guess, Agarrar hold, Funcionar function, Preparar prepare, Observar observe, Demostrar demonstrate"),
  148: express("imperfect", "Imperfect II", "Depender depend, Ofrecer offer, Nacer be born, Enviar send, Forzar force, Morir die"),
  149: express("present perfect", "Present Perfect I", "Sufrir suffer, Apagar turn off, Matar kill, Pintar paint, Crecer grow, Votar vote"),
  150: express("present perfect", "Present Perfect II", "Suscribirse subscribe (reflexive), Sacar take out, Traducir translate, Medir measure, Mejorar improve, Seguir follow"),
  151: express("present perfect", "Present Perfect III", "Arriesgar risk, Notar notice, Asumir assume, Alcanzar reach, Lograr achieve, Separar separate"),
  152: express(
    "subjunctive",
    "Subjunctive I (wishes)",
    "Estudiar study, Cocinar cook, Invitar invite, Investigar investigate, Prestar lend, Resolver solve",
    "a verb of wishing, thanking, demanding, insisting, needing or wanting",
  ),
  153: express("subjunctive", "Subjunctive II (emotions)", "Romper break, Preocuparse worry (reflexive), Visitar visit, Fumar smoke, Incluir include, Juzgar judge", "an emotion"),
  154: express("subjunctive", "Subjunctive III (expressions)", "Acompañar accompany, Ocultar hide, Perdonar forgive, Limpiar clean, Pasar spend (time), Apoyar support", "an impersonal expression: Es importante"),
  155: express("subjunctive", "Subjunctive IV (recommendations)", "Organizar organize, Traer bring, Practicar practice, Gastar spend (money), Firmar sign, Reducir reduce", "a recommendation, a request or a prohibition"),
  156: express("subjunctive", "Subjunctive V (doubt / denial)", "Temer fear, Agregar add, Merecer deserve, Apreciar appreciate, Pronunciar pronounce, Celebrar celebrate", "a phrase of doubt or denial: No creo"),
  157: express("subjunctive", "Subjunctive VI (ojalá)", "Empezar begin, Descubrir discover, Llover rain, Almorzar have lunch, Recibir receive, Huir flee", "Ojalá"),
  158: express("immediate future", "Immediate Future I", "Tocar touch, Cambiar change, Empujar push, Reconocer recognize, Sospechar suspect, Soplar blow"),
  159: express("immediate future", "Immediate Future II", "Afeitar shave, Arreglar fix, Tomar take / to drink, Discutir argue, Avanzar move forward, Aclarar clarify"),
  160: express("immediate future", "Immediate Future III", "Permitir permit, Volver return, Repetir repeat, Desear wish, Atraer attract, Explicar explain"),
  161: express("future", "Simple Future I", "Acabar finish, Secar dry, Ayudar help, Borrar erase, Continuar continue, Adoptar adopt"),
  162: express("future", "Simple Future II", "Elegir choose, Golpear hit, Cortar cut, Prepararse get ready (reflexive), Vigilar watch over, Llenar fill"),
  163: express("conditional", "Conditional I", "Aconsejar advise, Temblar tremble, Morder bite, Cruzar cross, Imprimir print, Regresar return"),
  164: express("conditional", "Conditional II", "Admitir admit, Obtener obtain, Recoger pick up, Sorprender surprise, Compartir share, Atacar attack"),
  165: express("imperative", "Imperative I", "Dejar leave, Bajar lower, Crear create, Ocupar occupy, Imaginar imagine, Formar form"),
  166: express("imperative", "Imperative II", "Asegurarse make sure (reflexive), Evitar avoid, Abandonar abandon, Intentar try, Quedarse stay (reflexive), Levantar lift"),
};

/**
 * The first letters of these verbs, which their tables don't highlight: "se" in "se[caré]", because another form is
 * "seque". The tables of the other verbs highlight only the ending, and letters that change in the lesson's tense.
 */
export const unmarkedStarts: Record<string, string> = {
  Poner: "",
  Secar: "se",
  Continuar: "contin",
  Elegir: "el",
  Cruzar: "cru",
  Obtener: "ob",
  Recoger: "reco",
  Atacar: "ata",
};

/**
 * What authors must explain in the note beside the picture, by lesson and sentence number. `npm run check` reports a
 * missing note.
 */
export const requiredSentenceNotes: Record<number, Record<number, string>> = {
  154: { 5: "pasar is to spend time; to spend money is gastar" },
  157: { 3: "llover has only the third person" },
  158: { 4: "a pronoun that follows an infinitive is written as one word with it" },
  159: { 3: "tomar is to take, in much of Latin America also to drink" },
  166: { 1: "asegúrate is not asegura", 5: "quedémonos is not quedemos" },
};

function express(tense: SpanishTense, title: string, verbs: string, trigger?: string): ExpressLesson {
  const pairs = verbs.split(", ").map((verb): [string, string] => {
    const blank = verb.indexOf(" ");
    return [verb.slice(0, blank), verb.slice(blank + 1)];
  });
  return { tense, title, verbs: pairs, ...(trigger && { trigger }) };
}
