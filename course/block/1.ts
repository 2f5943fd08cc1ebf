import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  title: ["El género", "The gender"],
  showsEndings: true,
  intro: [
    "A noun is the name of a person, a place or a thing. In Spanish every noun is masculine or feminine: [el libro], the book, is masculine and [la casa], the house, is feminine.",
    "The gender belongs to the word, not to the thing. There is nothing manly about a book.",
    "An adjective, a word that describes, usually follows its noun and always matches it: the red book is [el libro rojo], but the red house is [la casa roja].",
    "The ending of a noun usually tells its gender. This lesson shows you the endings to look for. A few words break the rule: it's [el problema], never [la problema].",
    "Always learn a new noun together with its article, the little word [el] or [la]. Then you never have to guess.",
  ],
  exerciseNote: "El = The (masculine)\nLa = The (feminine)",
  teachesGender: true,
  sections: [
    {
      title: ["en: The A rule", "O to A"],
      heading: { english: "" },
      narration: "Adjectives are words that describe, like happy or tired. When one ends in [O], it changes to [A] for the feminine.",
      skipsHeading: true,
      examples: [
        ["Content*o* / Content*a*", "Happy", "luis:happy ana:happy"],
        ["Cansad*o* / Cansad*a*", "Tired", "luis:tired ana:tired"],
        ["Enojad*o* / Enojad*a*", "Angry", "luis:angry ana:angry"],
        ["Él está enamorad*o*. / Ella está enamorad*a*.", "He is in love. / She is in love.", "pablo:love emma:love | park"],
        ["Estoy ocupad*o*. / Estoy ocupad*a*.", "I am busy.", "luis:work ana:work | office"],
      ],
    },
    {
      title: ["Masculino", "Masculine"],
      heading: { english: "O, OR, AJE,\nEL, EMA" },
      narration: "Nouns with these endings are mostly masculine.",
      skipsHeading: true,
      examples: [
        ["El libr*o*", "The book", "book", { exercise: { foreign: "*El* libr_o_" } }],
        ["El col*or*", "The color", "artist-palette", { exercise: { foreign: "*El* col_or_" } }],
        ["El equip*aje*", "The luggage", "luggage", { exercise: { foreign: "*El* equip_aje_" } }],
        ["El past*el*", "The cake", "birthday-cake", { exercise: { foreign: "*El* past_el_" } }],
        ["El probl*ema*", "The problem", "luis:think car.broken", { exercise: { foreign: "*El* probl_ema_" } }],
      ],
    },
    {
      title: ["Femenino", "Feminine"],
      heading: { english: "A, CIÓN, SIÓN,\nDAD, TAD, TUD" },
      narration: "Nouns with these endings are mostly feminine.",
      skipsHeading: true,
      examples: [
        ["La cas*a*", "The house", "house", { exercise: { foreign: "*La* cas_a_" } }],
        ["La can*ción*", "The song", "sofia:sing", { exercise: { foreign: "*La* can_ción_" } }],
        ["La televi*sión*", "The television", "television", { exercise: { foreign: "*La* televi_sión_" } }],
        ["La ciu*dad*", "The city", "| street", { exercise: { foreign: "*La* ciu_dad_" } }],
        ["La amis*tad*", "The friendship", "emma:hug ana:hug", { exercise: { foreign: "*La* amis_tad_" } }],
        ["La multi*tud*", "The crowd", "3 man 3 woman | street", { exercise: { foreign: "*La* multi_tud_" } }],
      ],
    },
    {
      title: ["Otros", "Other"],
      heading: { english: "ISTA, ANTE,\nIENTE" },
      narration: "Nouns with these endings stay the same for a man and for a woman. Only the article tells who it is.",
      skipsHeading: true,
      examples: [
        ["El art*ista* / La art*ista*", "The artist", "man+paintbrush artist-palette woman+paintbrush"],
        ["El tur*ista* / La tur*ista*", "The tourist", "man:photograph woman+world-map | beach"],
        ["El estudi*ante* / La estudi*ante*", "The student", "pablo:write girl:write | classroom"],
        ["El dent*ista* / La dent*ista*", "The dentist", "doctor+toothbrush valeria+tooth | clinic"],
        ["El cl*iente* / La cl*iente*", "The customer", "man:pay woman+shopping-bags | clothes-shop"],
        ["El cant*ante* / La cant*ante*", "The singer", "man:sing+microphone woman:sing+microphone | party"],
      ],
    },
  ],
});
