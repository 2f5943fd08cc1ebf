import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["El restaurante", "Restaurant", "| restaurant", { asked: true }],
  words: [
    ["El mesero", "Waiter", "waiter", { fits: ["camarero", "mozo", "mesonero", "garzón"] }],
    ["El menú", "Menu", "menu", { fits: ["la carta"] }],
    ["La reservación", "Reservation", "fork-and-knife-with-plate calendar", { fits: ["reserva"] }],
    ["El postre", "Dessert", "shortcake"],
    ["La cuenta", "Check", "receipt"],
    ["La propina", "Tip", "woman:give+coin waiter"],
    ["Una mesa para dos, por favor.", "A table for two, please.", "ana:talk!'2' luis waiter | restaurant", { mark: "/", fits: ["mesa para dos personas, por favor."] }],
    ["¿Qué me recomienda?", "What do you recommend?", "tom:think+menu waiter:talk!fish", { fits: ["¿Qué recomienda?", "¿Qué nos recomienda?", "¿Qué {|me }recomiendas?"] }],
    ["¿Qué van a pedir?", "What are you going to order?", "waiter+notebook!'¿?' ana+menu luis+menu | restaurant", { fits: ["¿Qué van a ordenar?", "¿Qué va a pedir?", "¿Qué vas a pedir?", "¿Qué va a ordenar?"] }],
    ["Quisiera ___, por favor.", "I would like ___, please.", "emma:talk!pizza waiter:listen", { fits: ["Me gustaría ___, por favor.", "{Querría|Yo quisiera} ___, por favor."] }],
    ["Sin cebolla, por favor.", "No onion, please.", "no onion", { fits: ["Sin cebollas, por favor.", "No quiero cebolla{|s}, por favor.", "No {|le }ponga cebolla, por favor."] }],
    ["¿Es picante?", "Is it spicy?", "emma:ask!hot-pepper", { fits: ["¿Está picante?", "¿Pica?", "¿{Es|Está} picoso?", "¿Pica mucho?"] }],
    ["¡Buen provecho!", "Enjoy your meal!", "waiter:greet!fork-and-knife-with-plate ana:dine | restaurant", { fits: ["¡Provecho!"] }],
    ["Está delicioso.", "It's delicious.", "emma:eat+cake~love!'Mmm!'", { fits: ["Es delicioso.", "Está muy rico.", "Está rico.", "Está {riquísimo|deliciosa|rica|sabroso|muy bueno|buenísimo}.", "Es muy rico."] }],
    ["¿Aceptan tarjeta?", "Do you take cards?", "emma:ask!credit-card waiter", { fits: ["¿Aceptan tarjetas?", "¿Acepta tarjeta?", "¿{Reciben|Toman} tarjeta{|s}?", "¿Puedo pagar con tarjeta?"] }],
    ["Para llevar", "To go", "takeout-box"],
  ],
});
