import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["Los animales del mar", "Sea animals", "octopus fish turtle | underwater"],
  words: [
    ["La ballena", "Whale", "whale"],
    ["El tiburón", "Shark", "shark"],
    ["El delfín", "Dolphin", "dolphin"],
    ["El pulpo", "Octopus", "octopus"],
    ["El cangrejo", "Crab", "crab", { fits: ["la jaiba"] }],
    ["La langosta", "Lobster", "lobster"],
    ["La medusa", "Jellyfish", "jellyfish", { fits: ["aguamala", "aguaviva", "el agua viva"] }],
    ["La estrella de mar", "Starfish", "starfish"],
    ["El caballito de mar", "Seahorse", "seahorse", { fits: ["caballo de mar"] }],
    ["La foca", "Seal", "seal"],
    ["El pingüino", "Penguin", "penguin"],
    ["El calamar", "Squid", "squid"],
  ],
});
