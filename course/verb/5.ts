import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo* siempre *fui* malo para los deportes.", "*I have* always *been* bad at sports.", "man:fall ball | park", { voice: "man" }],
    ["*Él* siempre *fue* muy amable con nosotros.", "*He has* always *been* very kind to us.", "diego:give+cake emma:thank tom:happy | restaurant"],
    ["*Nosotros* nunca *fuimos* ricos, pero siempre hay comida para un amigo.", "*We have* never *been* rich, but there is always food for a friend.", "carmen:give+soup man:hungry ramon:sit | kitchen"],
    ["Cuando *yo era* niña, teníamos muchos perros.", "When *I was* a girl, we had many dogs.", "girl:hug dog dog | home past", { voice: "woman" }],
    ["*Mis abuelos eran* campesinos.", "*My grandparents were* farmers.", "farmer grandma+basket | farm past"],
    ["¿*Ustedes eran* compañeras de escuela?", "*Were you* classmates?", "diego:ask!school ana:laugh lucia:laugh", { voice: "man" }],
  ],
  more: [
    ["*Yo fui* el primero en llegar a la fiesta.", "*I was* the first to arrive at the party.", "man:shy+gift | party", { voice: "man" }],
    ["*Nosotros fuimos* los ganadores del concurso de baile.", "*We were* the winners of the dance contest.", "man:dance trophy woman:dance"],
    ["De niño *yo era* tan tímido que no hablaba con nadie.", "As a boy *I was* so shy that I didn't talk to anyone.", "boy:shy | classroom past", { voice: "man" }],
    ["Cuando *ustedes eran* pequeños, rompían todo.", "When *you were* little, you used to break everything.", "boy:shout girl:throw woman:tired | home past"],
  ],
  puzzle: "carmen:dance ramon:dance | party",
});
