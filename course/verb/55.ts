import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Es difícil *odiar* a un gallo que canta tan mal.", "It's hard *to hate* a rooster that sings so badly.", "man:hate rooster!musical-note lucia:laugh | farm"],
    ["*Lucía odia* las mañanas, y el gallo lo sabe.", "*Lucía hates* mornings, and the rooster knows it.", "lucia:angry rooster | bedroom morning"],
    ["*Tú* siempre *odiaste* al gallo, desde el primer día.", "*You have* always *hated* the rooster, ever since the first day.", "lucia:argue rooster | farm"],
    ["*Yo odiaba* a ese gallo, y ahora no puedo vivir sin él.", "*I used to hate* that rooster, and now I can't live without him.", "lucia:hug+rooster | farm", { voice: "woman" }],
    ["En esta casa, *nosotras* siempre *odiaremos* la sopa de pollo.", "In this house, *we will* always *hate* chicken soup.", "lucia:refuse soup ana:refuse | kitchen", { voice: "woman" }],
    ["*Odiarías* el silencio si el gallo se fuera.", "*You would hate* the silence if the rooster left. (informal)", "lucia:sad rooster:walk | farm"],
  ],
  puzzle: "rooster lucia:laugh | farm morning",
});
