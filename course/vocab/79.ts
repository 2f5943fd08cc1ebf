import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "indigo",
  topic: ["Los seres fantásticos", "Fantasy creatures", "fairy dragon wizard"],
  words: [
    ["El dragón", "Dragon", "dragon"],
    ["El unicornio", "Unicorn", "unicorn"],
    ["El hada", "Fairy", "fairy", { mark: "*" }],
    ["El duende", "Elf", "elf-of-the-woods mushroom", { fits: ["elfo"] }],
    ["El mago", "Wizard", "wizard", { fits: ["hechicero", "brujo"] }],
    ["La bruja", "Witch", "witch"],
    ["El gigante", "Giant", "giant boy.small"],
    ["La sirena", "Mermaid", "mermaid"],
    ["El genio", "Genie", "genie"],
    ["La princesa", "Princess", "princess"],
    ["El príncipe", "Prince", "prince horse"],
    ["El fantasma", "Ghost", "ghost"],
    ["El vampiro", "Vampire", "vampire"],
    ["El zombi", "Zombie", "zombie"],
    ["El extraterrestre", "Alien", "alien flying-saucer", { fits: ["alienígena", "alien", "marciano"] }],
  ],
});
