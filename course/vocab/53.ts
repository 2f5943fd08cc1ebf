import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["El transporte", "Transportation", "bus bicycle airplane"],
  words: [
    ["El carro", "Car", "car", { fits: ["coche", "auto", "automóvil"] }],
    ["El autobús", "Bus", "bus", { fits: ["bus", "camión", "colectivo", "ómnibus", "{|la }micro", "la guagua"] }],
    ["El taxi", "Taxi", "taxi"],
    ["La bicicleta", "Bicycle", "bicycle", { fits: ["bici"] }],
    ["La motocicleta", "Motorcycle", "motorcycle", { fits: ["moto"] }],
    ["La camioneta", "Pickup truck", "pickup-truck", { fits: ["pickup", "troca", "la pickup"] }],
    ["El camión", "Truck", "articulated-lorry"],
    ["El tren", "Train", "train"],
    ["El metro", "Subway", "metro", { fits: ["subte", "subterráneo"] }],
    ["El barco", "Ship", "boat", { fits: ["buque"] }],
    ["El avión", "Plane", "airplane"],
    ["El helicóptero", "Helicopter", "helicopter"],
  ],
});
