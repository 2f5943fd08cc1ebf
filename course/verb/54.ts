import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mi abuela no puede *subir* a su apartamento sin ascensor.", "My grandma can't *go up* to her apartment without an elevator.", "carmen:go-up~tired no elevator | hallway"],
    ["*Los bomberos están subiendo* por la escalera.", "*The firefighters are going up* the stairs.", "firefighter:go-up firefighter:go-up"],
    ["*Yo subí* en la espalda de un bombero.", "*I went up* on a firefighter's back.", "firefighter:carry carmen:happy stairs", { voice: "woman" }],
    ["*Nosotras subíamos* despacio con las bolsas del mercado.", "*We were going up* slowly with the bags from the market.", "ana:go-up+shopping-bags sofia:go-up+shopping-bags", { voice: "woman" }],
    ["Mañana *ustedes subirán* con el piano.", "Tomorrow *you'll go up* with the piano.", "carmen:point firefighter:go-up piano | tomorrow"],
    ["Por un café de la abuela, *tú subirías* diez pisos.", "For a cup of Grandma's coffee, *you would go up* ten floors. (informal)", "firefighter:go-up>coffee"],
  ],
  puzzle: "carmen:give+coffee firefighter firefighter | kitchen",
});
