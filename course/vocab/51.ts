import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["El carro", "Car", "car"],
  words: [
    ["La puerta", "Door", "car-door"],
    ["El asiento", "Seat", "seat"],
    ["El cinturón de seguridad", "Seat belt", "seat-belt", { fits: ["cinturón"] }],
    ["La llave", "Key", "remote-key"],
    ["El volante", "Steering wheel", "steering-wheel", { fits: ["timón"] }],
    ["La bocina", "Horn", "steering-wheel speaker-high-volume", { fits: ["corneta", "el {claxon|pito}"] }],
    ["El freno", "Brake", "mans-shoe brake stop-sign"],
    ["El tablero", "Dashboard", "dashboard"],
    ["El estéreo", "Car stereo", "car-stereo", { fits: ["radio", "la radio"] }],
    ["El espejo retrovisor", "Rearview mirror", "rear-view-mirror", { fits: ["retrovisor", "espejo"] }],
    ["El parabrisas", "Windshield", "windshield"],
    ["El limpiaparabrisas", "Windshield wiper", "windshield-wiper", { fits: ["limpiabrisas"] }],
    ["El capó", "Hood", "car-hood", { fits: ["cofre", "capot"] }],
    ["El motor", "Engine", "engine"],
    ["La batería", "Battery", "car-battery"],
    ["El faro", "Headlight", "headlight", { fits: ["foco"] }],
    ["La llanta", "Tire", "car-tire", { fits: ["goma", "cubierta", "el {neumático|caucho}"] }],
    ["La placa", "License plate", "license-plate", { fits: ["matrícula", "patente", "chapa", "las placas"] }],
    ["El maletero", "Trunk", "car-trunk", { fits: ["baúl", "la cajuela", "la maletera"] }],
    ["El tubo de escape", "Exhaust pipe", "exhaust-pipe", { fits: ["escape"] }],
    ["El tanque", "Gas tank", "fuel-tank", { fits: ["tanque de gasolina"] }],
    ["La gasolina", "Gas", "gas-pump", { fits: ["nafta", "bencina", "el combustible"] }],
  ],
});
