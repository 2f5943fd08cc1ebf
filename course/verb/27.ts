import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Tom quiere *pedir* agua en español.", "Tom wants *to ask for* water in Spanish.", "tom:talk!'¡Agua, por favor!' waiter:listen | restaurant"],
    ["*Los niños piden* helado cuando pasan por el café.", "*The kids ask for* ice cream when they walk past the coffee shop.", "sofia:ask>ice-cream mateo:ask>ice-cream diego:laugh | restaurant"],
    ["*El mesero* me *pidió* una foto con mi sombrero.", "*The waiter asked* me *for* a photo with my hat.", "waiter:photograph tom.hat:happy | restaurant"],
    ["*Yo pedía* la cuenta, y me trajeron otra sopa.", "*I was asking for* the check, and they brought me another bowl of soup.", "waiter:give+soup tom:surprise | restaurant", { voice: "man" }],
    ["Mi español es malo. Mañana *pediré* mi café con un dibujo.", "My Spanish is bad. Tomorrow *I'll ask for* my coffee with a drawing.", "tom:show+paper coffee waiter | restaurant tomorrow"],
    ["Después de cuatro sopas, ¿*pedirías* el postre?", "After four bowls of soup, *would you ask for* dessert? (informal)", "tom:belly 4 soup | restaurant"],
  ],
  puzzle: "tom:happy+soup waiter:laugh | restaurant",
});
