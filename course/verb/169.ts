import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo habré* _terminado_ de limpiar el garaje antes de la cena.", "*I will have* _finished_ cleaning the garage before dinner.", "luis:sweep box box | garage-room", { voice: "man" }],
    ["En una hora *habrás* _encontrado_ tus patines viejos.", "In an hour *you will have* _found_ your old skates. (informal)", "luis:search roller-skate ana:laugh | garage-room"],
    ["Para las seis no *habremos* _tirado_ nada.", "By six, *we won't have* _thrown away_ anything.", "luis:hug+guitar ana:tired clock:6 | garage-room"],
    ["*Yo habría* _vendido_ la bicicleta, pero había un gato dormido en ella.", "*I would have* _sold_ the bike, but there was a cat asleep on it.", "ana:shrug cat:sleep on bicycle | garage-room"],
    ["*Los vecinos* nos *habrían* _ayudado_, pero salieron corriendo.", "*The neighbors would have* _helped_ us, but they ran away.", "luis:wave man:run woman:run | street"],
    ["*Ustedes* también *habrían* _guardado_ este barco.", "*You would have* _kept_ this boat, too.", "luis:proud sailboat | garage-room", { voice: "man" }],
  ],
  more: [
    ["Para las cinco, *yo habré* _perdido_ la paciencia.", "*I will have* _lost_ my patience by five.", "ana:angry clock:5 box | garage-room", { voice: "woman" }],
    ["¿*Habrás* _arreglado_ los patines antes de las ocho?", "*Will you have* _fixed_ the skates before eight? (informal)", "ana:ask luis:repair+roller-skate clock:8 | garage-room"],
    ["*Yo habría* _comprado_ una casa sin garaje.", "*I would have* _bought_ a house without a garage.", "luis:think>house ana:sad | garage-room"],
    ["*Mi papá habría* _llorado_ sin su barco.", "*My dad would have* _cried_ without his boat.", "luis:cry sofia:hug | garage-room"],
  ],
  puzzle: "luis:happy sailboat ana:laugh | garage-room",
});
