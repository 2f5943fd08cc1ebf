import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Nadie le puede *ganar* a la abuela.", "Nobody can *win* against Grandma.", "carmen:win pablo:sad | living-room"],
    ["Si *tú ganas*, yo lavo los platos.", "If *you win*, I'll do the dishes.", "carmen:play-cards pablo:play-cards | living-room"],
    ["Una vez *ganamos* porque la abuela se durmió.", "Once *we won* because Grandma fell asleep.", "pablo:win luis:win carmen:sleep on sofa | living-room past", { voice: "man" }],
    ["A las diez, *las abuelas ganaban* cinco a cero.", "At ten o'clock, *the grandmas were winning* five to nothing.", "carmen:happy grandma:happy clock:10 | living-room night"],
    ["*Mi abuela ganará* otra vez. Tiene un as bajo la manga.", "*My grandma will win* again. She has an ace up her sleeve.", "carmen:play-cards mateo:laugh | living-room"],
    ["Con esas cartas, hasta *yo ganaría*.", "With those cards, even *I would win*.", "pablo:play-cards carmen:win | living-room", { voice: "man" }],
  ],
  puzzle: "carmen:win+trophy pablo:applaud luis:applaud | living-room",
});
