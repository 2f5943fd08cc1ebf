import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["El aspecto físico", "Physical appearance", "luis:look-in-mirror"],
  words: [
    ["Alto / Alta", "Tall", "*luis.tall diego.short"],
    ["Bajo / Baja", "Short", "luis.tall *diego.short", { fits: ["Bajito", "Chaparro", "Petiso"] }],
    ["Delgado / Delgada", "Slim", "slim", { fits: ["Flaco", "Esbelto"] }],
    ["Fuerte / Fuerte", "Strong", "strong"],
    ["Joven / Joven", "Young", "ramon *pablo"],
    ["Viejo / Vieja", "Old", "*ramon pablo", { fits: ["Mayor", "Anciano"] }],
    ["Guapo / Guapa", "Good-looking", "handsome", { fits: ["Atractivo", "Apuesto", "Bien parecido", "Buen mozo", "Lindo", "Hermoso", "Bello"] }],
    ["Calvo / Calva", "Bald", "bald", { fits: ["Pelón", "Pelado"] }],
    ["Pelirrojo / Pelirroja", "Red-haired", "woman.red-haired"],
    ["*Los lentes*", "Glasses", "glasses", { fits: ["anteojos", "las gafas"] }],
    ["El pelo largo", "Long hair", "long-hair", { asked: false, fits: ["cabello largo"] }],
    ["El pelo corto", "Short hair", "short-hair", { asked: false, fits: ["cabello corto"] }],
    ["Rubio / Rubia", "Blond", "blond-hair", { asked: false, fits: ["Güero", "Mono", "Catire"] }],
    ["El pelo rizado", "Curly hair", "curly-hair", { asked: false, fits: ["{cabello|pelo} {rizado|crespo|chino}"] }],
    ["El pelo lacio", "Straight hair", "straight-hair", { asked: false, fits: ["{cabello|pelo} {lacio|liso}"] }],
    ["Los ojos azules", "Blue eyes", "blue-eyes", { asked: false }],
  ],
});
