import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Sin ascensor, *tendré que* subir a pie.", "Without an elevator, *I'll have to* walk up.", "man:go-up"],
    ["Para vivir en Brasil, *tendrás que* aprender portugués.", "To live in Brazil, *you'll have to* learn Portuguese. (informal)", "woman:read+book>brazil"],
    ["*El gato tendrá que* ir al veterinario.", "*The cat will have to* go to the vet.", "cat to veterinarian"],
    ["Si perdemos el último autobús, *tendremos que* caminar.", "If we miss the last bus, *we'll have to* walk.", "ana:run luis:run bus | street night"],
    ["*Ustedes tendrán que* usar corbata en la boda.", "*You'll have to* wear a tie at the wedding.", "bride:show+necktie luis:think pablo:refuse", { voice: "woman" }],
    ["*Los músicos tendrán que* tocar más bajo.", "*The musicians will have to* play more quietly.", "police:stop man:guitar man:play-violin | street night"],
  ],
  more: [
    ["Somos ocho. *Tendremos que* pedir otra pizza.", "There are eight of us. *We'll have to* order another pizza.", "luis:phone>pizza 7 friend | home"],
    ["Mañana *tendré que* hablar con mi jefa.", "Tomorrow *I'll have to* talk to my boss.", "man:afraid>businesswoman | office tomorrow", { voice: "man" }],
    ["*Tendrás que* repetirlo. No te oí.", "*You'll have to* repeat it. I didn't hear you. (informal)", "ramon:listen sofia:talk"],
    ["*Ella tendrá que* quedarse en cama una semana.", "*She'll have to* stay in bed for a week.", "doctor:talk woman~sick in bed"],
  ],
  puzzle: "mateo:brush-teeth sofia:brush-teeth | bathroom",
});
