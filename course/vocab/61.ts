import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Los deportes", "Sports", "soccer-ball tennis trophy"],
  words: [
    ["El fútbol", "Soccer", "boy:kick | stadium", { fits: ["futbol"] }],
    ["El fútbol americano", "Football", "american-football", { fits: ["futbol americano"] }],
    ["El básquetbol", "Basketball", "basketball", { fits: ["basquetbol", "básquet", "baloncesto"] }],
    ["El béisbol", "Baseball", "baseball", { fits: ["beisbol"] }],
    ["El voleibol", "Volleyball", "volleyball", { fits: ["vóleibol", "volibol", "voley", "vóley", "vólibol"] }],
    ["El tenis", "Tennis", "woman:play-tennis"],
    ["El ping-pong", "Ping-pong", "ping-pong", { fits: ["tenis de mesa"] }],
    ["El golf", "Golf", "flag-in-hole"],
    ["El hockey", "Hockey", "ice-hockey"],
    ["El boxeo", "Boxing", "boxing-glove", { fits: ["box"] }],
    ["El ciclismo", "Cycling", "cycling"],
    ["El atletismo", "Track and field", "woman:run man:jump athlete:run | stadium"],
    ["La natación", "Swimming", "swimming"],
    ["La equitación", "Horseback riding", "woman:ride+horse"],
    ["El esquí", "Skiing", "skiing"],
    ["El surf", "Surfing", "man:surf", { fits: ["surfing"] }],
    ["La pesca", "Fishing", "man:fish | lake"],
  ],
});
