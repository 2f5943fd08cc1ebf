import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["en: Spanish rarely uses the infinitive [*deber*].", "Spanish rarely uses the infinitive *deber*.", "book"],
    ["*Usted debe* caminar más, don Ramón.", "*You have to* walk more, Don Ramón.", "valeria:examine ramon:shy | clinic"],
    ["Para salir a correr, *el abuelo debió* comprar zapatos deportivos.", "To go running, *Grandpa had to* buy running shoes.", "ramon:happy+running-shoe | shoe-shop"],
    ["*Nosotros debíamos* correr para hablar con nuestro abuelo.", "*We had to* run to talk with our grandfather.", "ramon:run sofia:tired mateo:tired | park"],
    ["Señor, *usted deberá* llevar este número en la carrera.", "Sir, *you will have to* wear this number in the race.", "woman:give+label ramon:take~proud | stadium"],
    ["Para ganarle al abuelo, *los demás deberían* empezar un día antes.", "To beat Grandpa, *the others should* start a day early.", "ramon:run man:run~tired woman:run | stadium"],
  ],
  puzzle: "ramon:win+trophy valeria:surprise | stadium",
});
