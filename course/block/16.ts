import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  sections: [
    {
      title: ["Contra", "Against"],
      narration: "[Contra] means against.",
      examples: [
        ["Hoy México juega *contra* Colombia.", "Mexico is playing *against* Colombia today.", "soccer-ball between mexico colombia"],
        ["Pon la escalera *contra* la pared.", "Put the ladder *against* the wall.", "leaning-ladder"],
        ["La doctora nos vacunó *contra* la gripe.", "The doctor vaccinated us *against* the flu.", "valeria:examine+syringe mateo:afraid | clinic"],
      ],
    },
    {
      title: ["Entre", "Between"],
      narration: "[Entre] means between.",
      examples: [
        ["El hotel está *entre* el banco y la escuela.", "The hotel is *between* the bank and the school.", "hotel between bank school", { fits: [] }],
        ["Llego a casa *entre* las siete y las ocho.", "I get home *between* seven and eight.", "clock:7 luis:walk clock:8", { fits: [] }],
        ["Mateo se sentó *entre* sus abuelos.", "Mateo sat down *between* his grandparents.", "carmen:sit mateo:sit ramon:sit | park"],
        ["No puedo elegir *entre* el pastel y el helado.", "I can't choose *between* the cake and the ice cream.", "cake mateo:think ice-cream", { fits: [] }],
      ],
    },
    {
      title: ["Entre", "Among"],
      narration: "[Entre] also means among: in a group of people or things. You can also say [en medio de], in the middle of.",
      skipsHeading: true,
      examples: [
        ["Encontré tu carta *entre* mis papeles.", "I found your letter *among* my papers.", "page-facing-up *envelope page-facing-up"],
        ["¡Hay un ladrón de galletas *entre* nosotros!", "There's a cookie thief *among* us!", "ana:angry luis:surprise mateo:eat+cookie"],
        ["Hay una casita *en medio de* los árboles.", "There's a little house *among* the trees.", "house.small between tree tree"],
        ["Esta cantante es muy popular *entre* los jóvenes.", "This singer is very popular *among* young people.", "singer pablo:applaud emma:applaud | concert", { fits: [] }],
      ],
    },
    {
      title: ["Según", "According to"],
      narration: "[Según] means according to.",
      examples: [
        ["*Según* el pronóstico, mañana va a nevar.", "*According to* the forecast, it's going to snow tomorrow.", "snowflake in television", { fits: ["de acuerdo con", "de acuerdo a"] }],
        ["*Según* mi abuela, la sopa lo cura todo.", "*According to* my grandma, soup cures everything.", "carmen:give+soup pablo:sick", { fits: ["de acuerdo con", "de acuerdo a"] }],
        ["Estamos en medio del lago, *según* el mapa.", "We're in the middle of the lake, *according to* the map.", "luis:read+map ana:shrug | forest", { fits: ["de acuerdo con", "de acuerdo a"] }],
      ],
    },
  ],
});
