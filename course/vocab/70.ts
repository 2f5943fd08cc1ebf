import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["La ropa", "Clothes", "clothes"],
  words: [
    ["La camisa", "Shirt", "shirt"],
    ["La camiseta", "T-shirt", "t-shirt", { fits: ["playera", "remera", "polera", "franela"] }],
    ["La blusa", "Blouse", "blouse"],
    ["El suéter", "Sweater", "sweater", { fits: ["saco", "jersey", "buzo", "pulóver", "la chompa"] }],
    ["Los jeans", "Jeans", "jeans", { fits: ["pantalones de mezclilla", "vaqueros", "pantalones vaqueros"] }],
    ["Los shorts", "Shorts", "shorts", { fits: ["pantalones cortos"] }],
    ["La falda", "Skirt", "skirt", { fits: ["pollera"] }],
    ["El vestido", "Dress", "dress"],
    ["El traje", "Suit", "suit", { fits: ["terno"] }],
    ["El chaleco", "Vest", "vest"],
    ["La chaqueta", "Jacket", "jacket", { fits: ["chamarra", "campera", "casaca"] }],
    ["El abrigo", "Coat", "coat.brown", { fits: ["sobretodo"] }],
    ["El pijama", "Pajamas", "pajamas moon", { fits: ["la pijama", "piyama", "la piyama", "los pijamas"] }],
    ["El traje de baño", "Swimsuit", "one-piece-swimsuit", { fits: ["vestido de baño", "bañador", "la malla"] }],
    ["Los calcetines", "Socks", "socks", { fits: ["las {medias|calcetas}"] }],
    ["Los zapatos", "Shoes", "mans-shoe mans-shoe"],
    ["Las botas", "Boots", "womans-boot womans-boot"],
    ["Las sandalias", "Sandals", "womans-sandal womans-sandal", { fits: ["chanclas"] }],
  ],
});
