import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Después de comer, es normal *querer* dormir un rato.", "After lunch, it's normal *to want* to sleep for a while.", "ramon:tired>bed | dining-room"],
    ["*Quiero* un café con leche, por favor.", "*I want* a coffee with milk, please.", "emma:talk!coffee diego:listen | restaurant"],
    ["*Yo* no *quiero* discutir contigo.", "*I* don't *want* to argue with you.", "man:refuse woman:argue | living-room"],
    ["¿*Quieres* bailar?", "*Do you want* to dance? (informal)", "diego:come emma:shy | party", { voice: "man" }],
    ["¡*Tú quieres* todo ahora mismo!", "*You want* everything right now!", "mateo:want ana:tired | toy-shop", { voice: "woman" }],
    ["¿*Usted quiere* pagar en efectivo o con tarjeta?", "*Do you want* to pay in cash or with a card?", "woman:ask banknote credit-card man:think | shop"],
    ["*El gato quiere* salir.", "*The cat wants* to go out.", "closed-door cat"],
    ["*Ella quiere* aprender a manejar.", "*She wants* to learn to drive.", "woman:read>car"],
    ["*Nosotros queremos* sentarnos lejos de ellos.", "*We want* to sit far from them.", "man:point woman:tired boy:shout girl:shout | restaurant"],
    ["No *queremos* molestar. Es solo una pregunta.", "*We* don't *want* to bother you. It's just one question.", "tom:shy emma:ask man:work | office"],
    ["¿Qué *quieren* ustedes de postre?", "What *do you want* for dessert?", "waiter:show cake ice-cream woman:think man:think | restaurant"],
    ["¿*Ustedes quieren* venir con nosotros?", "*Do you want* to come with us?", "luis:drive sofia:come mateo:happy", { voice: "man" }],
    ["*Los niños quieren* pizza otra vez.", "*The children want* pizza again.", "sofia>pizza mateo>pizza luis:shrug"],
    ["*Ellas quieren* abrir un restaurante.", "*They want* to open a restaurant.", "woman>restaurant woman+pot | kitchen"],
  ],
  more: [
    ["*Yo quiero* el asiento de la ventana.", "*I want* the window seat.", "mateo:point sofia:sit | plane"],
    ["¿*Tú quieres* la última galleta?", "*Do you want* the last cookie?", "boy:give+cookie girl:take~happy"],
    ["*Mi hijo quiere* una bicicleta para su cumpleaños.", "*My son wants* a bicycle for his birthday.", "mateo>bicycle birthday-cake"],
    ["*Nosotros queremos* comprar una casa cerca del mar.", "*We want* to buy a house near the sea.", "man:happy woman:point>house | beach"],
    ["*Ustedes quieren* ganar, ¿verdad? ¡Entonces corran!", "*You want* to win, right? Then run!", "man:shout girl:run boy:run | stadium"],
    ["*Mis padres quieren* conocerte.", "*My parents want* to meet you.", "man:wave woman:greet pablo:hug emma:shy", { voice: "man" }],
  ],
  puzzle: "sofia:happy mateo:happy diego+ice-cream | park",
});
