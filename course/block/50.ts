import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  intro: [
    "You know these words already: [este], [ese] and [aquel]. Now they stand alone, in place of a noun.",
    "In some books you'll see them with an accent: [éste], [ése], [aquél]. It tells them apart from the words that stand before a noun.",
    "The rules have changed, and today you can leave the accent out. We do.",
    "In English you say this one or that one, these or those. Spanish needs no word for one: [Quiero este], I want this one. Don't say [este uno].",
    "The feminine and plural forms are the ones you know: [esta], [estos], [estas]. They also introduce somebody: [Esta es mi hermana], this is my sister, never [Esto es mi hermana].",
  ],
  sections: [
    {
      title: ["Este +", "This one +"],
      heading: { foreign: "Este / Esta\nEstos / Estas", english: "This one\nThese" },
      examples: [
        ["No quiero ese helado. Quiero *este*.", "I don't want that ice cream. I want *this one*.", "boy:point ice-cream *ice-cream.big"],
        ["Tengo muchas camisas, pero *esta* es mi favorita.", "I have a lot of shirts, but *this one* is my favorite.", "woman:love+shirt 2 shirt"],
        ["Emma quería esos zapatos, pero le compré *estos*.", "Emma wanted those shoes, but I bought her *these*.", "emma:sad shoe.expensive pablo:give+shoe"],
        ["Las galletas de la tienda son buenas, pero *estas* son de mi abuela.", "The cookies from the store are good, but *these* are my grandma's.", "carmen:give+cookie sofia:happy | kitchen"],
      ],
      borrowedHint: { este: "masculine", estos: "masculine", esta: "feminine", estas: "feminine" },
      borrows: ["convo/33/3", ["convo/45/10", "estos", "these"]],
    },
    {
      title: ["Ese +", "That one +"],
      heading: { foreign: "Ese / Esa\nEsos / Esas", english: "That one\nThose" },
      examples: [
        ["Este pastel es bonito, pero *ese* es más grande.", "This cake is pretty, but *that one* is bigger.", "mateo:point cake.small *cake.big", { fits: ["aquel"] }],
        ["Esta silla está rota, pero *esa* está bien.", "This chair is broken, but *that one* is fine.", "woman:point chair.broken *chair", { fits: ["aquella"] }],
        ["Estos plátanos están verdes, pero *esos* están maduros.", "These bananas are green, but *those* are ripe.", "banana.green *banana | market", { fits: ["aquellos"] }],
        ["Mis maletas son negras. *Esas* son de Tom.", "My suitcases are black. *Those* are Tom's.", "ana+luggage.black 2 luggage.red | airport", { fits: ["aquellas"] }],
      ],
      borrowedHint: { ese: "masculine", esos: "masculine", esa: "feminine", esas: "feminine" },
      borrows: [{ sentence: "convo/18/18", fits: ["aquella"] }],
    },
    {
      title: ["Aquel +", "That one (over there) +"],
      heading: { foreign: "Aquel / Aquella\nAquellos / Aquellas", english: "That one (over there)\nThose (over there)" },
      examples: [
        ["Este autobús va al centro y *aquel* va a la playa.", "This bus goes downtown, and *that one (over there)* goes to the beach.", "man:point bus *bus.small"],
        ["Esta mesa está ocupada, pero *aquella* está libre.", "This table is taken, but *that one (over there)* is free.", "diego:point man:dine *table | restaurant"],
        ["Estos perros son míos y *aquellos* son de Lucía.", "These dogs are mine, and *those (over there)* are Lucía's.", "2 dog woman:me lucia:wave 2 dog.small"],
        ["Estas flores son para Ana y *aquellas* son para Carmen.", "These flowers are for Ana, and *those (over there)* are for Carmen.", "sofia:give+flowers ana:thank carmen:happy *flowers"],
      ],
    },
  ],
});
