import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Carmen nunca toma taxis. Prefiere *caminar*.", "Carmen never takes taxis. She prefers *to walk*.", "carmen:walk taxi | street"],
    ["*Carmen y Emma caminan* por el centro sin mapa.", "*Carmen and Emma are walking* downtown without a map.", "carmen:walk emma:walk | street"],
    ["Los hombres tomaron un taxi, y *nosotras caminamos* durante la tormenta.", "The men took a taxi, and *we walked* during the storm.", "carmen:walk emma:umbrella taxi | street storm", { voice: "woman" }],
    ["*Tú caminabas* delante y no viste el charco.", "*You were walking* in front and didn't see the puddle.", "emma:fall carmen:laugh | street rain"],
    ["*Caminaré* hasta tu casa, pero no con estos zapatos.", "*I'll walk* to your house, but not in these shoes.", "emma:sad+high-heeled-shoe | street"],
    ["*Carmen caminaría* hasta la luna por un buen café.", "*Carmen would walk* to the moon for a good cup of coffee.", "carmen:walk coffee full-moon | street night"],
  ],
  puzzle: "carmen:walk emma:walk | park sunny",
});
