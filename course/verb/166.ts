import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    [
      "*Asegúrate* de traer agua.",
      "*Make sure* to bring water. (tú)",
      "pablo:talk tom+water-bottle | gym",
      { note: "*Asegúrate* is “make sure”. Without the pronoun, *asegura* tells somebody to fasten or insure a thing." },
    ],
    ["*Evita* el ascensor.", "*Avoid* the elevator. (tú)", "no elevator"],
    ["*No abandones* la clase por una galleta.", "*Don't abandon* the class for a cookie. (no tú)", "pablo:stop tom:walk+cookie | gym"],
    ["*Intente* tocarse los pies, don Ramón.", "*Try* to touch your toes, Don Ramón. (usted)", "pablo:point ramon:tie | gym"],
    [
      "*Quedémonos* un rato en el piso.",
      "*Let's stay* on the floor for a while. (nosotros)",
      "tom:meditate ramon:meditate | gym",
      { note: "*Quedémonos* is “let's stay”. Without the pronoun, *quedemos* is “let's agree” on a time or a place.", voice: "man" },
    ],
    ["*Levanten* las pesas, no las galletas.", "*Lift* the weights, not the cookies. (ustedes)", "pablo:weights tom:lift+cookie | gym"],
  ],
});
