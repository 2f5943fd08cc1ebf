import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Disculpe, necesito *hacer* una llamada.", "Excuse me, I need *to make* a call.", "emma:show+phone man | cafe"],
    ["*Los niños están haciendo* un muñeco de nieve.", "*The children are making* a snowman.", "sofia snowman mateo | snow"],
    ["*Nosotros hicimos* una lista, pero la olvidamos en casa.", "*We made* a list, but we left it at home.", "luis:shrug ana:surprise>memo | market"],
    ["*El carro hacía* un ruido muy raro.", "*The car was making* a very strange noise.", "luis:listen car speaker-high-volume | street"],
    ["*Tú harás* muchos amigos en tu nueva escuela.", "*You will make* a lot of friends at your new school. (informal)", "girl:wave boy:wave sofia:shy | school-yard"],
    ["*Yo* nunca *haría* planes con Pablo: siempre llega tarde.", "*I would* never *make* plans with Pablo: he's always late.", "ana:wait clock pablo:run"],
  ],
  puzzle: "carmen sofia cake | kitchen",
});
