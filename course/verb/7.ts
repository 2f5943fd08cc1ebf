import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Quiero *tener* un perro, pero mi apartamento es muy pequeño.", "I want *to have* a dog, but my apartment is very small.", "woman>dog | living-room", { voice: "woman" }],
    ["*Tengo* una reservación para dos noches.", "*I have* a reservation for two nights.", "tom:talk!'2' secretary | hotel", { voice: "man" }],
    ["*Yo tengo* dos hijos.", "*I have* two children.", "ana:hug sofia mateo:wave", { voice: "woman" }],
    ["¿*Tienes* un lápiz?", "*Do you have* a pencil? (informal)", "boy:ask!pencil girl:write | classroom"],
    ["*Tú tienes* los ojos de tu mamá.", "*You have* your mother's eyes.", "carmen:point sofia:smile eyes ana:smile", { voice: "woman" }],
    ["¿*Usted tiene* cambio de cien pesos?", "*Do you have* change for a hundred pesos?", "emma:ask+banknote taxi-driver+coin"],
    ["*Él tiene* siete gatos sin nombre.", "*He has* seven cats without names.", "man 7 cats"],
    ["*Ella tiene* fiebre y le duele la garganta.", "*She has* a fever and a sore throat.", "sofia~sick in bed temperature:39"],
    ["*Nosotros tenemos* una casa pequeña con un jardín enorme.", "*We have* a small house with a huge garden.", "man:wave woman:wave | garden"],
    ["No *tenemos* leche. ¿Puedes comprar?", "*We* don't *have* any milk. Can you buy some?", "ana:phone no milk | kitchen"],
    ["¿*Ustedes tienen* habitaciones con vista al mar?", "*Do you have* rooms with an ocean view?", "woman:ask>sea secretary | hotel", { voice: "woman" }],
    ["¿*Ustedes tienen* una mesa para cuatro?", "*Do you have* a table for four?", "luis:ask!'4' table waiter | restaurant", { voice: "man" }],
    ["*Los niños tienen* sus trajes de baño en la mochila.", "*The children have* their swimsuits in the backpack.", "sofia:happy backpack mateo:happy | school-yard"],
    ["*Ellas tienen* el mismo vestido.", "*They have* the same dress.", "woman:surprised+dress woman:surprised+dress"],
  ],
  more: [
    ["*Yo tengo* la llave de la oficina.", "*I have* the key to the office.", "woman:show+key | office", { voice: "woman" }],
    ["¿*Tú tienes* el número de Valeria?", "*Do you have* Valeria's number?", "ana:ask>valeria luis+mobile-phone"],
    ["*Mi hermano tiene* un examen mañana.", "*My brother has* an exam tomorrow.", "pablo:study | bedroom night"],
    ["*Tenemos* dos horas antes del vuelo.", "*We have* two hours before the flight.", "clock:2 ana:sit luis:sleep | airport"],
    ["*Ustedes tienen* una hija muy inteligente.", "*You have* a very smart daughter.", "teacher:talk ana:proud luis:happy | classroom", { voice: "woman" }],
    ["*Mis abuelos tienen* muchas gallinas.", "*My grandparents have* a lot of chickens.", "grandma:sweep grandpa:wave 5 chickens | farm"],
  ],
  puzzle: "sofia:hug dog mateo:hug cat | garden",
});
