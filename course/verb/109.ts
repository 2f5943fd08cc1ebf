import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Es difícil *despertarse* los lunes.", "It's hard *to wake up* on Mondays.", "man:wake-up day:monday"],
    ["¿A qué hora *te despiertas* los domingos?", "What time *do you wake up* on Sundays? (informal)", "woman:ask>clock man:think"],
    ["*Nos despertamos* a las cinco para ver el amanecer.", "*We woke up* at five to see the sunrise.", "ana:tired luis:happy clock:5 | beach morning"],
    ["*Yo* apenas *me despertaba* y los niños ya querían jugar.", "*I was* just *waking up* and the children already wanted to play.", "luis:wake-up mateo:jump sofia+ball | bedroom"],
    ["Habla bajito o *la bebé se despertará*.", "Speak softly or *the baby will wake up*.", "woman:whisper baby:sleep"],
    ["Sin café, *tú* nunca *te despertarías*.", "Without coffee, *you would* never *wake up*. (informal)", "diego:give+coffee pablo:tired"],
  ],
  puzzle: "mateo:wake-up dog:happy | bedroom morning",
});
