import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Cada invitado tiene que *llevar* un plato.", "Every guest has *to bring* a dish.", "luis:carry+green-salad pablo:carry+birthday-cake ana:greet | garden"],
    ["Siempre *llevo* la misma ensalada.", "*I* always *bring* the same salad.", "emma+green-salad | garden", { voice: "woman" }],
    ["*Lucía* también *llevó* una ensalada.", "*Lucía* also *brought* a salad.", "lucia+green-salad emma+green-salad | garden"],
    ["*Pablo llevaba* otra ensalada cuando se cayó a la piscina.", "*Pablo was bringing* another salad when he fell into the pool.", "pablo:fall green-salad | pool"],
    ["A la próxima fiesta *llevaremos* pizza.", "*We'll bring* pizza to the next party.", "emma+pizza lucia+pizza | garden"],
    ["Después de siete ensaladas, *yo llevaría* un pastel hasta al gimnasio.", "After seven salads, *I would* even *bring* a cake to the gym.", "pablo+birthday-cake | gym"],
  ],
  puzzle: "emma+pizza lucia:happy pablo:happy | garden",
});
