import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  words: [
    ["La ley", "Law", "law-book"],
    ["El gobierno", "Government", "government"],
    ["El presidente", "President", "president", { fits: ["la {presidenta|presidente}"] }],
    ["La bandera", "Flag", "mexico spain argentina"],
    ["El voto", "Vote", "vote"],
    ["El rey", "King", "king"],
    ["El ejército", "Army", "5 soldier"],
    ["La frontera", "Border", "mexico boom-barrier guatemala"],
    ["La protesta", "Protest", "man+protest-sign woman:shout boy+protest-sign | street", { fits: ["manifestación"] }],
    ["La justicia", "Justice", "justice"],
    ["El juez", "Judge", "judge", { fits: ["la {juez|jueza}"] }],
    ["El testigo", "Witness", "house thief:run *woman:look~surprise", { fits: ["la testigo"] }],
    ["El ladrón", "Thief", "thief", { fits: ["ratero", "la ladrona"] }],
    ["El preso", "Prisoner", "prisoner~sad | prison", { fits: ["prisionero", "reo", "la {presa|prisionera}"] }],
    ["La cárcel", "Jail", "| prison", { fits: ["prisión"] }],
    ["La multa", "Fine, ticket", "police:give+receipt man~sad automobile", { fits: ["infracción", "sanción"] }],
    ["El acuerdo", "Agreement", "handshake signature", { fits: ["convenio", "pacto"] }],
  ],
});
