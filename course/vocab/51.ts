import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["El carro", "Car", "car"],
  words: [
    ["La puerta", "Door", "car-door"],
    ["El asiento", "Seat", "seat"],
    ["El cinturón de seguridad", "Seat belt", "seat-belt"],
    ["La llave", "Key", "remote-key"],
    ["El volante", "Steering wheel", "steering-wheel"],
    ["La bocina", "Horn", "steering-wheel speaker-high-volume"],
    ["El freno", "Brake", "mans-shoe brake stop-sign"],
    ["El tablero", "Dashboard", "dashboard"],
    ["El estéreo", "Car stereo", "car-stereo"],
    ["El espejo retrovisor", "Rearview mirror", "rear-view-mirror"],
    ["El parabrisas", "Windshield", "windshield"],
    ["El limpiaparabrisas", "Windshield wiper", "windshield-wiper"],
    ["El capó", "Hood", "car-hood"],
    ["El motor", "Engine", "engine"],
    ["La batería", "Battery", "car-battery"],
    ["El faro", "Headlight", "headlight"],
    ["La llanta", "Tire", "car-tire"],
    ["La placa", "License plate", "license-plate"],
    ["El maletero", "Trunk", "car-trunk"],
    ["El tubo de escape", "Exhaust pipe", "exhaust-pipe"],
    ["El tanque", "Gas tank", "fuel-tank"],
    ["La gasolina", "Gas", "gas-pump"],
  ],
});
