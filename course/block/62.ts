import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  intro: ["You have seen that [cuál] can mean what or which.", "It can also take the place of a noun. Then it means which one: [¿Cuál quieres?] Don't add a word for one: [¿Cuál uno?] is wrong."],
  sections: [
    {
      title: ["Cuál", "Which one"],
      examples: [
        ["Hay dos camas, Mateo. ¿*Cuál* quieres?", "There are two beds, Mateo. *Which one* do you want?", "sofia:ask mateo:think bed bed"],
        ["¿*Cuál* es la maleta de Tom?", "*Which one* is Tom's suitcase?", "woman:ask tom:think 3 luggage | airport"],
        ["Este vestido es rojo y ese es azul. ¿*Cuál* te gusta más?", "This dress is red and that one is blue. *Which one* do you like better?", "woman:ask dress.red dress.blue"],
      ],
    },
    {
      title: ["Cuáles", "Which ones"],
      examples: [
        ["¿*Cuáles* son tus hijos?", "*Which ones* are your children?", "woman:ask man:point girl:jump boy:run girl:wave boy:wave", { fits: ["quiénes"] }],
        ["Todos estos zapatos son bonitos. ¿*Cuáles* compro?", "All these shoes are nice. *Which ones* should I buy?", "tom:ask | shoe-shop"],
        ["Tengo muchos libros. ¿*Cuáles* quieres leer?", "I have a lot of books. *Which ones* do you want to read?", "carmen:ask sofia:think 5 book"],
      ],
    },
  ],
});
