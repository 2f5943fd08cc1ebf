import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *jugar* a las cartas?", "Do you want *to play* cards?", "ramon:play-cards mateo"],
    ["*Mis hermanas juegan* al fútbol los domingos.", "*My sisters play* soccer on Sundays.", "woman:kick girl:run | stadium"],
    ["Anoche *jugamos* al ajedrez hasta las dos.", "Last night *we played* chess until two.", "man:play-chess woman:play-chess clock:2"],
    ["Te llamé tres veces, pero *tú jugabas* con el gato.", "I called you three times, but *you were playing* with the cat. (informal)", "mateo:play cat ana:call"],
    ["*Yo jugaré* contigo después de la cena.", "*I will play* with you after dinner.", "luis:cook mateo+ball | kitchen"],
    ["*Emma jugaría* con nosotros, pero le duele la rodilla.", "*Emma would play* with us, but her knee hurts.", "emma:sit knee luis:play-tennis"],
  ],
  puzzle: "mateo:kick sofia:run dog:run | park sunny",
});
