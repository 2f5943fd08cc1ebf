import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["No hace falta mucho dinero para *divertirse*.", "You don't need much money *to have fun*.", "mateo:jump box sofia:laugh"],
    ["Como ves, *nosotros nos divertimos* sin ti.", "As you can see, *we are having fun* without you.", "sofia:dance mateo:dance phone | living-room"],
    ["*Los abuelos se divirtieron* más que los niños.", "*The grandparents had* more *fun* than the children.", "carmen:dance ramon:dance mateo:bored | party"],
    ["*Emma se divertía* tanto que perdió el último autobús.", "*Emma was having* so much *fun* that she missed the last bus.", "emma:dance diego:dance | party night"],
    ["Ven a la playa, *te divertirás* mucho.", "Come to the beach, *you will have* a lot of *fun*. (informal)", "ana:come pablo | beach sunny"],
    ["*Yo me divertiría* más con un poco de música.", "*I would have* more *fun* with a little music.", "pablo:bored>music | party"],
  ],
  puzzle: "sofia:jump mateo:jump | pool sunny",
});
