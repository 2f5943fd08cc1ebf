import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*He arriesgado* mi sombrero por esta foto.", "*I have risked* my hat for this photo.", "emma.hat:photograph | mountains wind", { voice: "woman" }],
    ["Seguramente *has notado* el viento.", "Surely *you have noticed* the wind.", "tom:point wind-chime emma:notice | mountains wind"],
    ["*El guía ha asumido* toda la responsabilidad.", "*The guide has assumed* all the responsibility.", "man:lift+luggage emma:applaud tom:surprise | mountains"],
    ["*Hemos alcanzado* la cima, pero mi sombrero ya no está.", "*We have reached* the top, but my hat is gone.", "emma:finish tom:happy | mountains"],
    ["*Ustedes han logrado* su sueño a los ochenta años.", "*You have achieved* your dream at the age of eighty.", "grandpa:happy grandma:happy 80 | mountains"],
    ["*Las nubes* se *han separado* para la foto.", "*The clouds have separated* for the photo.", "cloud sun cloud emma:photograph | mountains"],
  ],
});
