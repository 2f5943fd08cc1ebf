import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *venir* conmigo a la fiesta?", "Do you want *to come* to the party with me?", "sofia:come boy:walk | party"],
    ["*Venimos* por la música y nos quedamos por el pastel.", "*We come* for the music, and we stay for the cake.", "ana:dance luis:eat+cake | party"],
    ["*Mi tía vino* de Perú para ver esto.", "*My aunt came* from Peru to see this.", "woman+luggage peru ramon:dance | party"],
    ["*Los músicos venían* por la calle, y todos salimos a bailar.", "*The musicians were coming* down the street, and we all went out to dance.", "man:guitar woman+trumpet ana:dance | street"],
    ["*La policía vendrá* en diez minutos, pero a bailar.", "*The police will come* in ten minutes, but to dance.", "police:dance ana:dance span:10 | street night"],
    ["*La abuela vendría* si hubiera más sillas.", "*Grandma would come* if there were more chairs.", "carmen:think>chair | home"],
  ],
  puzzle: "police:dance carmen:dance luis:guitar | street",
});
