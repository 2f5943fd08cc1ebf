import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["El abuelo no puede *encontrar* su sombrero.", "Grandpa can't *find* his hat.", "sofia:find+sun-hat ramon:search | living-room"],
    ["*Los niños encuentran* una foto de la boda, pero no el sombrero.", "*The kids find* a photo of the wedding, but not the hat.", "sofia:show+framed-picture mateo:point | living-room"],
    ["En la cocina *encontramos* tres calcetines y un diente.", "In the kitchen, *we found* three socks and a tooth.", "ana:show+sock sofia:show+tooth | kitchen", { voice: "woman" }],
    ["*La abuela* siempre *encontraba* ese sombrero en el refrigerador.", "*Grandma was* always *finding* that hat in the refrigerator.", "carmen:surprise+womans-hat fridge | kitchen past"],
    ["*Ustedes encontrarán* el sombrero en la cabeza del abuelo.", "*You'll find* the hat on Grandpa's head.", "ramon.hat:shrug sofia:point carmen:laugh | living-room"],
    ["Si buscaras conmigo, *encontraríamos* también mi celular.", "If you looked with me, *we would* also *find* my cell phone.", "ramon.hat:search phone ana:search | living-room"],
  ],
  puzzle: "ramon.hat:happy sofia:laugh | living-room",
});
