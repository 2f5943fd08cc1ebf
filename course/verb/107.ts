import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["El abuelo no quiere *utilizar* el mapa del celular.", "Grandpa doesn't want *to use* the map on his phone.", "ramon+map sofia:text | road"],
    ["*Utilizamos* el sol para encontrar el camino.", "*We're using* the sun to find the way.", "ramon:point sun luis:look | car-inside", { voice: "man" }],
    ["¿*Utilizaste* mi mapa para envolver el pescado?", "*Did you use* my map to wrap the fish? (informal)", "ramon:surprise carmen:shy map fish | kitchen"],
    ["*Ustedes utilizaban* el mapa al revés.", "*You were using* the map upside down.", "sofia:laugh ramon:read+map luis:headache | road"],
    ["De noche *utilizaré* las estrellas.", "At night *I'll use* the stars.", "ramon:point star | road night", { voice: "man" }],
    ["Sin el celular de la abuela, todavía *utilizaríamos* las estrellas.", "Without Grandma's phone, *we would* still *be using* the stars.", "carmen:show+phone ramon:shy luis:laugh | road night"],
  ],
  puzzle: "ramon:point carmen:show+phone star | road night",
});
