import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Piénsalo bien, no tienes que *decidir* hoy.", "Think it over, you don't have *to decide* today.", "woman:talk man:think no clock"],
    ["En mi casa, *el gato decide* quién se sienta en el sofá.", "In my house, *the cat decides* who sits on the couch.", "cat on couch man:stand"],
    ["¿*Usted* ya *decidió* qué va a pedir?", "*Have you* already *decided* what you're going to order? (formal)", "waiter:write woman:think | restaurant"],
    ["Mientras *usted decidía*, alguien compró el último boleto.", "While *you were deciding*, somebody bought the last ticket. (formal)", "man:think woman:happy+ticket"],
    ["Cuando sepa el precio, *yo decidiré*.", "When I know the price, *I will decide*.", "woman:think>money car", { voice: "woman" }],
    ["Si fuera por mí, *yo decidiría* todo con una moneda.", "If it were up to me, *I would decide* everything with a coin.", "man:throw+coin", { voice: "man" }],
  ],
  puzzle: "sofia:think cat dog | park",
});
