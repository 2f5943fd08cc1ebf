import { type VocabularyLine, vocabularyLesson } from "../lesson-format.ts";

const explanation = (text: string, button: string, picture: string): VocabularyLine => [`en: ${text}`, "", picture, { button, asked: false, offered: false }];

const waysToSay = {
  "4:15": ["Son las cuatro {y|con} {cuarto|quince}."],
  "5:30": ["Son las cinco y media.", "Son las cinco {y|con} treinta."],
  "6:45": [
    "Son las siete menos cuarto.",
    "Son las seis y cuarenta y cinco.",
    "Faltan quince {|minutos }para las siete.",
    "{Es|Falta} un cuarto para las siete.",
    "{Es|Son|Falta} cuarto para las siete.",
    "{|Un }cuarto para las siete.",
  ],
  "8:50": ["Son las ocho y cincuenta.", "Son las nueve menos diez.", "Faltan diez {|minutos }para las nueve.", "{|Son }diez {|minutos }para las nueve."],
  noon: ["Es {|el }mediodía.", "Son las doce del {|medio}día.", "Son las doce{| de la tarde}."],
};

export default vocabularyLesson({
  color: "orange",
  topic: ["¿Qué hora es?", "What time is it?", "emma:ask!clock luis | street"],
  words: [
    explanation("One o'clock is “[es la una].” Every other hour takes “[son las].”", "Saying the hour", "clock:1 clock:2"),
    explanation("Add the minutes with “[y],” as in “[las cinco y diez].”", "Minutes past the hour", "clock:5.10"),
    explanation("“[Cuarto]” is a quarter of an hour. “[Media]” is half an hour.", "Quarter and half", "span:15 span:30"),
    explanation("After half past, say what is missing. Ten to three is “[faltan diez para las tres].”", "Minutes to the hour", "clock:2.50"),
    ["Es la una.", "It's one o'clock.", "clock:1", { fits: ["Es la una en punto."] }],
    ["Son las dos.", "It's two o'clock.", "clock:2", { fits: ["Son las dos en punto."] }],
    ["Son las tres y diez.", "It's ten past three.", "clock:3.10", { fits: ["Son las tres{| con} diez."] }],
    ["Son las cuatro y cuarto.", "It's a quarter past four.", "clock:4.15", { fits: waysToSay["4:15"] }],
    ["Son las cuatro y quince.", "It's four fifteen.", "clock:4.15", { asked: false, fits: waysToSay["4:15"] }],
    ["Son las cinco y media.", "It's half past five.", "clock:5.30", { fits: waysToSay["5:30"] }],
    ["Son las cinco y treinta.", "It's five thirty.", "clock:5.30", { asked: false, fits: waysToSay["5:30"] }],
    ["Falta un cuarto para las siete.", "It's a quarter to seven.", "clock:6.45", { fits: waysToSay["6:45"] }],
    ["Son las siete menos cuarto.", "It's a quarter to seven. (seven minus a quarter)", "clock:6.45", { asked: false, fits: waysToSay["6:45"] }],
    ["Son las seis y cuarenta y cinco.", "It's six forty-five.", "clock:6.45", { asked: false, fits: waysToSay["6:45"] }],
    ["Es la una y veinte.", "It's twenty past one.", "clock:1.20", { fits: ["Es la una{| con} veinte."] }],
    ["Faltan diez para las nueve.", "It's ten to nine.", "clock:8.50", { fits: waysToSay["8:50"] }],
    ["Son las ocho y cincuenta.", "It's eight fifty.", "clock:8.50", { asked: false, fits: waysToSay["8:50"] }],
    ["Son las ocho de la mañana.", "It's eight in the morning.", "clock:8 | park morning"],
    ["Es mediodía.", "It's noon.", "clock:12 | park noon", { fits: waysToSay.noon }],
    ["Son las doce del día.", "It's twelve noon.", "clock:12 sun", { asked: false, fits: waysToSay.noon }],
    ["Son las diez de la noche.", "It's ten at night.", "clock:10 | park night"],
    ["Es medianoche.", "It's midnight.", "clock:12 | park night", { fits: ["Son las doce de la noche.", "Es la medianoche.", "Son las doce."] }],
  ],
  mark: "/",
});
