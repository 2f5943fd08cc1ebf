import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "teal",
  topic: ["¿Adónde?", "Where to?", "ana:ask!'¿?' tom:walk+suitcase | street"],
  words: [
    ["¿*Adónde* vas con esa maleta?", "*Where* are you going with that suitcase?"],
    ["Aquí", "Here", "backhand-index-pointing-down over chair", { fits: ["Acá"] }],
    ["Ven, siéntate *aquí*.", "Come, sit *here*."],
    ["Allá", "Over there", "waiter:point tom restroom", { fits: ["Allí", "Ahí", "Por {allá|allí}"] }],
    ["Los baños están *allá*.", "The restrooms are *over there*."],
    ["Arriba", "Upstairs", "luis:go-up | home"],
    ["Tu habitación está *arriba*.", "Your room is *upstairs*."],
    ["Abajo", "Downstairs", "emma:go-down | home"],
    ["El desayuno está *abajo*.", "Breakfast is *downstairs*."],
    ["Adentro", "Inside", "*sofia in opened-house mateo:cold | snow", { fits: ["Dentro"] }],
    ["Hace frío, vamos *adentro*.", "It's cold. Let's go *inside*."],
    ["Afuera", "Outside", "dog in opened-house *sofia:play *mateo:run", { fits: ["Fuera"] }],
    ["Los niños juegan *afuera*.", "The children are playing *outside*."],
    ["Cerca", "Nearby", "woman:ask!bread man:point!'50 m' | street", { fits: ["Cerca de aquí"] }],
    ["¿Hay una panadería aquí *cerca*?", "Is there a bakery *nearby*?"],
    ["Lejos", "Far away", "tom:tired+suitcase sign:'HOTEL 20 km' | road", { fits: ["Muy lejos"] }],
    ["El hotel está muy *lejos*.", "The hotel is very *far away*."],
    ["A casa", "Home", "ana to house", { fits: ["A {la|mi} casa"] }],
    ["Ya es tarde, vamos *a casa*.", "It's late. Let's go *home*."],
    ["A todas partes", "Everywhere", "dog arrows-everywhere", { fits: ["A todos lados", "Por todas partes", "En todas partes", "En todos lados", "Por todos lados"] }],
    ["Mi perro va conmigo *a todas partes*.", "My dog goes *everywhere* with me."],
  ],
});
