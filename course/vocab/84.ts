import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "orange",
  words: [
    ["La ley", "Law", "law-book"],
    ["El gobierno", "Government", "government"],
    ["El presidente", "President", "president"],
    ["La bandera", "Flag", "mexico spain argentina"],
    ["El voto", "Vote", "vote"],
    ["El rey", "King", "king"],
    ["El ejército", "Army", "5 soldier"],
    ["La frontera", "Border", "mexico boom-barrier guatemala"],
    ["La protesta", "Protest", "man+protest-sign woman:shout boy+protest-sign | street", { fits: ["manifestación"] }],
    ["La justicia", "Justice", "justice"],
    ["El juez", "Judge", "judge"],
    ["El testigo", "Witness", "house thief:run *woman:look~surprise"],
    ["El ladrón", "Thief", "thief", { fits: ["ratero"] }],
    ["El preso", "Prisoner", "prisoner~sad | prison", { fits: ["prisionero", "reo"] }],
    ["La cárcel", "Jail", "| prison", { fits: ["prisión"] }],
    ["La multa", "Fine, ticket", "police:give+receipt man~sad automobile", { fits: ["infracción", "sanción"] }],
    ["El acuerdo", "Agreement", "handshake signature", { fits: ["convenio", "pacto"] }],
  ],
});
