import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Ella no puede *decidir* entre la sopa y la ensalada.", "She can't *decide* between the soup and the salad.", "emma:think soup green-salad | restaurant"],
    ["Todos miramos el menú, pero *él decide*.", "We all look at the menu, but *he decides*.", "mateo:point menu ana:look luis:look | restaurant"],
    ["¿*Usted* ya *decidió*? Cerramos en diez minutos.", "*Have you decided* yet? We close in ten minutes. (formal)", "waiter:ask pablo:think+menu span:10 | restaurant"],
    ["Mientras *usted decidía*, el mesero cenó con nosotros.", "While *you were deciding*, the waiter had dinner with us.", "waiter:dine ana:dine | restaurant"],
    ["*Decidiré* antes del postre. Lo prometo.", "*I'll decide* before dessert. I promise.", "pablo:think+menu flan | restaurant", { voice: "man" }],
    ["Con un menú más corto, *yo decidiría* en un segundo.", "With a shorter menu, *I would decide* in a second.", "pablo:shy+menu waiter:tired | restaurant", { voice: "man" }],
  ],
  puzzle: "sofia:think cat dog | park",
});
