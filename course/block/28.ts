import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  sections: [
    {
      title: ["Él / Ella", "He / She"],
      sideTitle: { foreign: "Él\nElla" },
      narration: "[Él] means he, and [ella] means she.",
      examples: [
        ["*Él* vive arriba de nosotros y toca la trompeta.", "*He* lives above us and plays the trumpet.", "man:blow+trumpet luis:angry"],
        ["*Ella* arregla motocicletas.", "*She* fixes motorcycles.", "woman:repair motorcycle"],
        ["*Él* quiere té y *ella* quiere café.", "*He* wants tea, and *she* wants coffee.", "man>tea woman>coffee"],
      ],
      borrows: ["vocab/93/7", "block/71/3", "block/70/3", "verb/4/8", "verb/7/7", "verb/58/2", "verb/18/5", "block/24/2", "verb/37/1", "verb/2/2", "block/74/4", "block/73/9", "verb/8/2"],
    },
    {
      title: ["(Él / Ella)", "It"],
      sideTitle: { foreign: "(Él)\n(Ella)" },
      narration: "For things, English has the word it. Spanish leaves it out: the verb is enough.",
      skipTitle: true,
      examples: [
        ["*El café* está listo. Huele muy bien.", "*The coffee* is ready. *It* smells very good.", "coffee.hot", { exercise: false }],
        ["*La tienda* está cerrada. Abre a las diez.", "*The store* is closed. *It* opens at ten.", "closed-door sign:'CERRADO' clock:10", { exercise: false }],
        ["*El carro* no arranca. Necesita gasolina.", "*The car* won't start. *It* needs gas.", "car.broken ana:sad", { exercise: false }],
        ["*La película* es larga. Dura tres horas.", "*The movie* is long. *It* lasts three hours.", "man:bored | cinema", { exercise: false }],
      ],
    },
    {
      title: ["Ellos / Ellas", "They"],
      sideTitle: { foreign: "Ellos\nEllas" },
      narration: "[Ellos] means they. When they are all women, Spanish says [ellas].",
      examples: [
        ["¿Conoces a *mis abuelos*? *Ellos* bailan mejor que yo.", "Do you know *my grandparents*? *They* dance better than me.", "carmen:dance ramon:dance2 | party"],
        ["Vivo con *mis hermanas*. *Ellas* ven fútbol y yo leo.", "I live with *my sisters*. *They* watch soccer, and I read.", "woman:watch-tv woman:watch-tv man:read"],
        ["*Los vecinos* hacen mucho ruido, pero *ellos* dicen que somos nosotros.", "*The neighbors* make a lot of noise, but *they* say it's us.", "man:point+trumpet woman:point ana:surprise"],
        ["*Ellos* siguen enamorados después de cincuenta años.", "*They*'re still in love after fifty years.", "carmen:hug ramon 50"],
      ],
      borrows: [
        "verb/4/14",
        "verb/7/14",
        "block/71/6",
        "verb/10/14",
        "verb/13/14",
        "verb/16/14",
        "verb/1/14",
        "block/41/11",
        "convo/2/17",
        "verb/2/3",
        "verb/19/14",
        "convo/4/19",
        "block/73/12",
        "verb/14/1",
        "block/78/6",
        "verb/69/3",
        "block/74/7",
      ],
    },
  ],
});
