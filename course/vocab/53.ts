import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["El transporte", "Transportation", "bus bicycle airplane"],
  words: [
    ["El carro", "Car", "car"],
    ["El autobús", "Bus", "bus"],
    ["El taxi", "Taxi", "taxi"],
    ["La bicicleta", "Bicycle", "bicycle"],
    ["La motocicleta", "Motorcycle", "motorcycle"],
    ["La camioneta", "Pickup truck", "pickup-truck"],
    ["El camión", "Truck", "articulated-lorry"],
    ["El tren", "Train", "train"],
    ["El metro", "Subway", "metro"],
    ["El barco", "Ship", "ship"],
    ["El avión", "Plane", "airplane"],
    ["El helicóptero", "Helicopter", "helicopter"],
  ],
});
