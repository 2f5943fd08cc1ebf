import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["El entretenimiento", "Entertainment", "popcorn clapper-board musical-notes"],
  words: [
    ["El cine", "Movie theater", "| cinema", { fits: ["cinema"] }],
    ["La película", "Movie", "film-frames", { fits: ["peli", "el filme"] }],
    ["La obra de teatro", "Play", "king:talk princess:listen performing-arts | theater", { fits: ["obra"] }],
    ["El concierto", "Concert", "luis:play-guitar woman:sing | concert"],
    ["El museo", "Museum", "| museum"],
    ["El boleto", "Ticket", "admission-tickets", { fits: ["tiquete", "billete", "la entrada"] }],
    ["La fiesta", "Party", "balloon birthday-cake confetti-ball | party"],
    ["El baile", "Dance", "woman:dance man:dance", { fits: ["la danza"] }],
    ["La bailarina", "Ballerina", "ballet-dancer"],
    ["El karaoke", "Karaoke", "ramon:sing carmen:sing television musical-notes"],
    ["El videojuego", "Video game", "video-game", { fits: ["juego de video"] }],
    ["El circo", "Circus", "circus-tent"],
    ["El payaso", "Clown", "clown-face"],
    ["El mago", "Magician", "top-hat magic-wand rabbit", { fits: ["ilusionista"] }],
    ["El parque de diversiones", "Amusement park", "ferris-wheel balloon ice-cream | park sunny", { fits: ["parque de atracciones"] }],
    ["La montaña rusa", "Roller coaster", "roller-coaster"],
    ["El carrusel", "Merry-go-round", "carousel-horse", { fits: ["tiovivo", "la calesita", "los caballitos"] }],
  ],
});
