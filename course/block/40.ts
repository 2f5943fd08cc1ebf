import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  intro: [
    "Possessive adjectives say whose something is. They take the place of the article: [la casa], the house; [mi casa], my house.",
    "You use them much as in English.",
    "One thing is new: they change with what is owned. One dog is [mi perro], two are [mis perros], not [mi perros]. [Nuestro], our, also has a feminine form, [nuestra].",
  ],
  sections: [
    {
      title: ["Mi / Mis", "My"],
      heading: { foreign: "Mi _(singular)_\nMis _(plural)_" },
      narration: "[Mi] means my, with one thing.\n[Mis] means my, with several things.",
      examples: [
        ["*Mi* casa está cerca de la playa.", "*My* house is near the beach.", "woman:happy house | beach", { voice: "woman" }],
        ["¿Dónde está *mi* celular?", "Where's *my* phone?", "pablo:search>mobile-phone | home", { voice: "man" }],
        ["Hoy cocina *mi* abuela Carmen.", "*My* grandma Carmen is cooking today.", "carmen:cook mateo:happy | kitchen"],
        ["No encuentro *mis* lentes.", "I can't find *my* glasses.", "ramon:search>glasses | home", { voice: "man" }],
        ["*Mis* hermanos viven en Perú.", "*My* brothers live in Peru.", "woman:think>peru man:wave man:wave"],
      ],
      borrowedHint: { mi: "singular", mis: "plural" },
      borrows: [
        "verb/101/1",
        "vocab/94/2",
        "convo/14/6",
        "verb/103/1",
        "convo/26/14",
        "verb/112/3",
        "verb/152/1",
        "verb/27/5",
        "block/4/5",
        "block/19/15",
        "convo/42/1",
        "verb/116/2",
        "block/87/3",
        "verb/42/5",
        "verb/23/3",
        "block/82/5",
        "verb/17/2",
      ],
    },
    {
      title: ["Tu / Tus", "Your (informal)"],
      heading: { foreign: "Tu _(singular)_\nTus _(plural)_", english: "Your" },
      examples: [
        ["Luis, ¿cuál es *tu* canción favorita?", "Luis, what's *your* favorite song?", "ana:ask luis:sing!musical-notes", { hint: "Informal" }],
        ["Diego, me encanta *tu* café.", "Diego, I love *your* coffee.", "tom:drink+coffee diego:proud | restaurant", { hint: "Informal" }],
        ["¿Tú planchas *tu* ropa?", "Do you iron *your* clothes?", "ana:ask pablo:iron"],
        ["Tú siempre sales con *tus* amigos.", "You always go out with *your* friends.", "pablo:dance man:dance woman:dance | party always"],
        ["Emma, ¿cómo están *tus* padres?", "Emma, how are *your* parents?", "ana:ask emma:think>family", { hint: "Informal" }],
      ],
      borrowedHint: { tu: "informal, singular", tus: "informal, plural" },
      borrows: ["vocab/92/3", "vocab/93/11", "vocab/88/1", "verb/18/5", "convo/44/8", "block/19/4", "convo/70/12", "block/61/12", "verb/79/5", "verb/116/6", "block/16/8", "verb/160/6", "convo/74/7", "block/87/2"],
    },
    {
      title: ["Nuestro +", "Our"],
      heading: { foreign: "Nuestro / Nuestra\nNuestros / Nuestras" },
      examples: [
        ["*Nuestro* tren sale a las ocho.", "*Our* train leaves at eight.", "ana:run luis:run train clock:8 | station"],
        ["*Nuestra* hija Sofía quiere ser veterinaria.", "*Our* daughter Sofía wants to be a vet.", "ana:proud luis:happy sofia:think>vet"],
        ["*Nuestros* vecinos hacen una fiesta cada viernes.", "*Our* neighbors throw a party every Friday.", "man:dance woman:dance day:friday | party"],
        ["Tom se fue con *nuestras* maletas.", "Tom left with *our* suitcases.", "ana:surprised luis:shrug tom:walk+luggage | airport"],
      ],
      borrowedHint: { nuestro: "masc. sing.", nuestra: "fem. sing.", nuestros: "masc. plural", nuestras: "fem. plural" },
      borrows: ["vocab/9/1", "verb/162/6", "verb/104/4", "block/11/6", "block/60/5", "verb/112/4", "block/44/11", "verb/148/4", "convo/36/7", "verb/77/3", "verb/74/3", "convo/5/6"],
    },
  ],
});
