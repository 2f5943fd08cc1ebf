import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["El carácter", "Personality", "sofia:laugh mateo:shy"],
  words: [
    ["Simpático / Simpática", "Friendly", "friendly", { fits: ["Amable", "Amigable", "Amistoso", "Agradable"] }],
    ["Tímido / Tímida", "Shy", "shy", { fits: ["Penoso", "Vergonzoso"] }],
    ["Generoso / Generosa", "Generous", "carmen:give+gift mateo gift gift gift"],
    ["Egoísta / Egoísta", "Selfish", "selfish"],
    ["Trabajador / Trabajadora", "Hard-working", "hard-working", { fits: ["Laborioso", "Aplicado"] }],
    ["Perezoso / Perezosa", "Lazy", "carmen:sweep pablo:rest", { fits: ["Flojo", "Vago", "Holgazán", "Haragán"] }],
    ["Inteligente / Inteligente", "Intelligent", "intelligent", { fits: ["Listo", "Lista"] }],
    ["Valiente / Valiente", "Brave", "brave", { fits: ["Valeroso", "Valerosa"] }],
    ["Honesto / Honesta", "Honest", "mateo:raise-hand!'¡Fui yo!' vase.broken.big ana", { fits: ["Honrado", "Sincero"] }],
    ["Gracioso / Graciosa", "Funny", "funny", { fits: ["Chistoso", "Divertido", "Cómico"] }],
    ["Serio / Seria", "Serious", "face-with-tears-of-joy *neutral-face face-with-tears-of-joy"],
    ["Curioso / Curiosa", "Curious", "curious"],
    ["Terco / Terca", "Stubborn", "man:point~angry donkey!'No!'", { fits: ["Testarudo", "Necio", "Obstinado", "Tozudo", "Porfiado", "Cabezón"] }],
    ["Creativo / Creativa", "Creative", "sofia~happy closed-box arrow-right rocket.small"],
    ["Torpe / Torpe", "Clumsy", "clumsy"],
    ["Hablador / Habladora", "Talkative", "talkative", { fits: ["Platicador", "Conversador", "Parlanchín", "Charlatán"] }],
    ["Estricto / Estricta", "Strict", "strict", { fits: ["Severo", "Exigente"] }],
    ["Romántico / Romántica", "Romantic", "romantic"],
    ["Paciente / Paciente", "Patient", "emma:wait~smile"],
    ["Tranquilo / Tranquila", "Calm", "calm", { fits: ["Calmado", "Sereno", "Relajado"] }],
    ["Leal / Leal", "Loyal", "dog:love man:lie-down | hospital", { fits: ["Fiel"] }],
  ],
  questions: [
    {
      answer: ["Mis vecinos son muy *simpáticos*.", "My neighbors are very friendly."],
      picture: "man:wave woman:wave house",
    },
    {
      answer: ["Soy muy *torpe*: ya rompí tres vasos.", "I'm very clumsy: I've already broken three glasses."],
      picture: "pablo:drop+glass | kitchen",
    },
    {
      answer: ["Las amigas de Carmen son muy *habladoras*.", "Carmen's friends are very talkative."],
      picture: "carmen:listen grandma:talk woman:talk",
    },
    {
      answer: ["Tus abuelos son muy *generosos*.", "Your grandparents are very generous."],
      picture: "ramon:give+gift sofia:smile carmen+gift",
    },
  ],
});
