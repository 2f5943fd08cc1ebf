import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *venir* a mi fiesta de cumpleaños?", "Do you want *to come* to my birthday party?", "sofia:give+envelope boy:smile"],
    ["*Nosotros venimos* aquí todos los veranos.", "*We come* here every summer.", "ana luis sofia | beach sunny"],
    ["*Ella vino* a la oficina en bicicleta.", "*She came* to the office by bike.", "emma:ride+bicycle | street morning"],
    ["*Los músicos venían* de tres países.", "*The musicians were coming* from three countries.", "man+guitar woman:sing man+violin | theater"],
    ["*La doctora vendrá* en diez minutos.", "*The doctor will come* in ten minutes.", "span:10 valeria:walk | hospital"],
    ["*Mi tía vendría* con nosotros, pero tiene que trabajar.", "*My aunt would come* with us, but she has to work.", "lucia:examine dog | office"],
  ],
  puzzle: "carmen:hug sofia | home",
});
