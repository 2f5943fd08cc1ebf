import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["En la biblioteca no se puede *reír*.", "You can't *laugh* in the library.", "woman:stop boy:laugh | library"],
    ["¿Por qué *te estás riendo*? Es un libro de historia.", "Why *are you laughing*? It's a history book. (informal)", "woman:ask book pablo:laugh | library"],
    ["*Nos reímos* durante todo el examen.", "*We laughed* all through the exam.", "pablo:laugh exam emma:laugh | classroom"],
    ["*Las bibliotecarias se reían* más que nosotros.", "*The librarians were laughing* more than we were.", "woman:laugh grandma:laugh pablo:surprise | library"],
    ["*Usted se reirá* cuando vea la foto del rey.", "*You'll laugh* when you see the picture of the king.", "pablo:show+book woman:laugh king | library"],
    ["Con ese sombrero, hasta *el rey se reiría*.", "With that hat, even *the king would laugh*.", "king:laugh womans-hat | castle"],
  ],
  puzzle: "ana:laugh luis:laugh sofia:laugh | park",
});
