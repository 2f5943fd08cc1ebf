import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No es fácil *sentarse* en esta casa.", "It's not easy *to sit down* in this house.", "carmen:sit pablo:shrug cat on chair cat on chair | living-room"],
    ["¿Por qué *el gato* siempre *se sienta* sobre mi libro?", "Why *is the cat* always *sitting down* on my book?", "cat on book ana:tired"],
    ["*Me senté* en el sofá, y el sofá dijo “miau”.", "*I sat down* on the couch, and the couch said “meow.”", "pablo:surprise cat on sofa"],
    ["Antes del gato, *nos sentábamos* en las sillas.", "Before the cat, *we used to sit* on the chairs.", "ana:sit luis:sit | living-room past"],
    ["El gato duerme. *Ustedes se sentarán* en el piso, cerca de él.", "The cat is asleep. *You'll sit* on the floor, near him.", "ana:point cat:sleep emma:meditate~smile pablo:meditate~smile | living-room"],
    ["*Yo* no *me sentaría* ahí: es la silla del gato.", "*I wouldn't sit* there. That's the cat's chair.", "pablo:stop emma:surprise chair cat", { voice: "man" }],
  ],
  puzzle: "carmen:sit ramon:sit | park sunny",
});
