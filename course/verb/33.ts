import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Puedes *cerrar* la ventana? Tengo frío.", "Can you *close* the window? I'm cold.", "woman:cold window | snowing", { voice: "woman" }],
    ["Espéranos en el carro mientras *nosotras cerramos* la tienda.", "Wait for us in the car while *we are closing* the store.", "woman:close woman shop | night", { voice: "woman" }],
    ["Ayer *el viento cerró* la puerta, y me quedé afuera en pijama.", "Yesterday *the wind closed* the door, and I was left outside in my pajamas.", "man:cold closed-door wind"],
    ["El gato se metió en la maleta mientras *usted* la *cerraba*.", "The cat got into the suitcase while *you were closing* it. (formal)", "woman:surprised cat on suitcase"],
    ["Cuando se jubile, *mi tía cerrará* la farmacia.", "When she retires, *my aunt will close* the pharmacy.", "woman.old:think>beach | pharmacy"],
    ["Si fuera mi restaurante, *yo cerraría* los lunes.", "If it were my restaurant, *I would close* on Mondays.", "waiter:tired day:monday | restaurant"],
  ],
  puzzle: "diego:close emma:wave | cafe evening",
});
