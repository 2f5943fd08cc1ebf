import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  words: [
    ["La calle", "Street", "| street"],
    ["El semáforo", "Traffic light", "traffic-light"],
    ["La señal de alto", "Stop sign", "road-stop-sign", { fits: ["señal de pare", "señal de stop"] }],
    ["El edificio", "Building", "office-building"],
    ["La parada de autobús", "Bus stop", "bus-stop", { fits: ["parada", "parada de bus", "parada de{l autobús| autobuses}", "el paradero"] }],
    ["El estacionamiento", "Parking lot", "parking", { fits: ["parqueadero", "aparcamiento", "parqueo", "parking"] }],
    ["La plaza", "Square", "| square"],
    ["La fuente", "Fountain", "fountain"],
    ["La banca", "Bench", "bench", { fits: ["el banco"] }],
    ["El farol", "Streetlight", "streetlight", { fits: ["poste de luz", "la farola"] }],
    ["El basurero", "Trash can", "wastebasket", { fits: ["bote de basura", "cesto de basura", "tacho{| de basura}", "bote", "zafacón", "la caneca"] }],
    ["El buzón", "Mailbox", "postbox"],
    ["El puente", "Bridge", "bridge"],
    ["La autopista", "Highway", "motorway", { fits: ["carretera", "ruta"] }],
  ],
});
