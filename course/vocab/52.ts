import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  words: [
    ["La calle", "Street", "| street"],
    ["El semáforo", "Traffic light", "traffic-light"],
    ["La señal de alto", "Stop sign", "stop-sign"],
    ["El edificio", "Building", "office-building"],
    ["La parada de autobús", "Bus stop", "bus-stop"],
    ["El estacionamiento", "Parking lot", "parking"],
    ["La plaza", "Square", "| square"],
    ["La fuente", "Fountain", "fountain"],
    ["La banca", "Bench", "bench"],
    ["El farol", "Streetlight", "streetlight"],
    ["El basurero", "Trash can", "wastebasket"],
    ["El buzón", "Mailbox", "postbox"],
    ["El puente", "Bridge", "bridge"],
    ["La autopista", "Highway", "motorway"],
  ],
});
