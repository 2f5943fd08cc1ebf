import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Los deportes", "Sports", "soccer-ball tennis trophy"],
  words: [
    ["El fútbol", "Soccer", "boy:kick | stadium"],
    ["El fútbol americano", "Football", "american-football"],
    ["El básquetbol", "Basketball", "basketball"],
    ["El béisbol", "Baseball", "baseball"],
    ["El voleibol", "Volleyball", "volleyball"],
    ["El tenis", "Tennis", "woman:play-tennis"],
    ["El ping-pong", "Ping-pong", "ping-pong"],
    ["El golf", "Golf", "flag-in-hole"],
    ["El hockey", "Hockey", "ice-hockey"],
    ["El boxeo", "Boxing", "boxing-glove"],
    ["El ciclismo", "Cycling", "cycling"],
    ["El atletismo", "Track and field", "woman:run man:jump athlete:run | stadium"],
    ["La natación", "Swimming", "swimming"],
    ["La equitación", "Horseback riding", "woman:ride+horse"],
    ["El esquí", "Skiing", "skiing"],
    ["El surf", "Surfing", "man:surf"],
    ["La pesca", "Fishing", "man:fish | lake"],
  ],
});
