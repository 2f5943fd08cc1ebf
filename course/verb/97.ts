import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["El perro de Lucía no sabe *nadar*.", "Lucía's dog doesn't know how *to swim*.", "lucia:swim dog:sit | beach"],
    ["*Nado* de espaldas para ver las nubes.", "*I'm swimming* on my back to look at the clouds.", "lucia:swim-on-back cloud | lake sunny"],
    ["¿*Ustedes nadaron* hasta la isla?", "*Did you swim* to the island?", "ana:swim luis:swim | island"],
    ["*El perro nadaba* con un chaleco salvavidas.", "*The dog was swimming* with a life jacket on.", "dog:swim ring-buoy | lake"],
    ["Mañana *mis primos nadarán* con el perro, por si acaso.", "Tomorrow *my cousins will swim* with the dog, just in case.", "boy:swim girl:swim dog:swim | lake tomorrow"],
    ["Con un tiburón detrás, *tú nadarías* más rápido.", "With a shark behind you, *you would swim* faster. (informal)", "shark:swim pablo:swim | sea"],
  ],
  puzzle: "lucia:swim dog:swim | lake sunny",
});
