import { vocabularyLesson } from "../lesson-format.ts";

const howToGetThere: [string, string] = ["¿Cómo llego al museo?", "How do I get to the museum?"];

export default vocabularyLesson({
  color: "green",
  topic: [...howToGetThere, "tom:ask>museum diego | street"],
  words: [
    ["Siga derecho", "Go straight", "go-straight", { fits: ["{Siga|Sigue|Seguir|Vaya|Ve|Ir} {todo |}{derecho|recto}", "{Siga|Sigue} de frente"] }],
    ["Dé la vuelta", "Turn around", "turn-around", { fits: ["{Da|Dar|Dese|Date|Darse} la vuelta", "Volte{e|a}", "Volté{ese|ate}"] }],
    ["Doble a la derecha", "Turn right", "turn-right", { fits: ["{Dobl|Gir|Volte}{e|a|ar} a la derecha", "{Dé|Da|Dar} vuelta a la derecha"] }],
    ["Doble a la izquierda", "Turn left", "turn-left", { fits: ["{Dobl|Gir|Volte}{e|a|ar} a la izquierda", "{Dé|Da|Dar} vuelta a la izquierda"] }],
    ["Cruce la calle", "Cross the street", "man:walk traffic-light | street", { fits: ["Cruza{|r} la calle"] }],
    ["Cruce el puente", "Cross the bridge", "man:walk | bridge", { fits: ["Cruza{|r} el puente"] }],
    ["Suba las escaleras", "Go up the stairs", "woman:go-up", { fits: ["{Suba|Sube|Subir} {|por }{las escaleras|la escalera}"] }],
    ["Baje las escaleras", "Go down the stairs", "man:go-down", { fits: ["Baj{e|a|ar} {|por }{las escaleras|la escalera}"] }],
    ["Tome el autobús", "Take the bus", "tom to bus", { fits: ["{Tome|Toma|Tomar|Agarre|Agarra} el {autobús|bus|camión}"] }],
    ["Tome un taxi", "Take a taxi", "tom to taxi", { fits: ["Tom{a|ar} un taxi"] }],
    ["Está al lado del banco", "It's next to the bank", "*museum bank", { fits: ["{Está|Queda} {junto al|al lado del|a un lado del} banco"] }],
    ["Está enfrente del parque", "It's across from the park", "*museum left-right-arrow tree bench", { fits: ["{Está|Queda} {enfrente del|frente al|al frente del} parque"] }],
    ["Está muy cerca", "It's very close", "tom~smile:walk sign:'1 min' museum", { fits: ["Queda muy cerca"] }],
    ["Está muy lejos", "It's very far", "tom:tired>museum sign:'20 km' | road", { fits: ["{Queda|Es} muy lejos"] }],
  ],
  questions: [
    {
      question: howToGetThere,
      answer: ["*Siga derecho* hasta la fuente.", "Go straight until you get to the fountain."],
      picture: "arrow-up fountain",
    },
    {
      question: howToGetThere,
      answer: ["*Doble a la derecha* en el semáforo.", "Turn right at the traffic light."],
      picture: "traffic-light turn-right",
    },
    {
      question: howToGetThere,
      answer: ["*Doble a la izquierda* después de la iglesia.", "Turn left after the church."],
      picture: "turn-left church",
    },
    {
      question: howToGetThere,
      answer: ["*Tome el autobús* número cinco.", "Take the number five bus."],
      picture: "bus number:5",
    },
    {
      question: howToGetThere,
      answer: ["*Está al lado del banco*, a dos cuadras de aquí.", "It's next to the bank, two blocks from here."],
      picture: "diego:point *museum bank",
    },
  ],
});
