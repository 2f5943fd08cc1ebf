import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Hace mucho calor, tienes que *beber* agua.", "It's very hot, you have *to drink* water.", "emma:give+water-bottle man:hot | sunny"],
    ["Mira, *la jirafa bebe* del río.", "Look, *the giraffe is drinking* from the river.", "giraffe river"],
    ["¿Por qué *bebieron* tanto café anoche?", "Why *did you drink* so much coffee last night? (plural)", "man~tired:drink+coffee woman~tired:drink+coffee | night"],
    ["Mientras *los adultos bebían* café, los niños se comieron el pastel.", "While *the adults were drinking* coffee, the children ate the cake.", "ana:drink+coffee luis:drink+coffee mateo:eat+cake"],
    ["Cuando lleguemos a la cima, *nosotras beberemos* chocolate caliente.", "When we get to the top, *we will drink* hot chocolate.", "emma:walk>coffee lucia:walk | mountains snowing", { voice: "woman" }],
    ["Si pudiera, *Valeria bebería* café hasta en la ducha.", "If she could, *Valeria would drink* coffee even in the shower.", "valeria:shower>coffee | bathroom"],
  ],
  puzzle: "sofia:drink+juice-box mateo:drink+juice-box | beach",
});
