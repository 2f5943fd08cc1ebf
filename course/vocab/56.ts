import { vocabularyLesson } from "../forms.ts";

const howToGetThere: [string, string] = ["¿Cómo llego al museo?", "How do I get to the museum?"];

export default vocabularyLesson({
  heading: [...howToGetThere, "tom:ask>museum diego | street"],
  words: [
    ["Siga derecho", "Go straight", "go-straight", { fits: ["Siga recto", "Vaya derecho", "Siga todo derecho", "Sigue derecho", "Ve derecho"] }],
    ["Dé la vuelta", "Turn around", "turn-around", { fits: ["Da la vuelta", "{Dese|Date} la vuelta", "Voltée{|se}"] }],
    [
      "Doble a la derecha",
      "Turn right",
      "turn-right",
      { fits: ["Gire a la derecha", "Voltee a la derecha", "Dé vuelta a la derecha", "Dobla a la derecha", "Gira a la derecha", "Voltea a la derecha", "Da vuelta a la derecha"] },
    ],
    [
      "Doble a la izquierda",
      "Turn left",
      "turn-left",
      { fits: ["Gire a la izquierda", "Voltee a la izquierda", "Dé vuelta a la izquierda", "Dobla a la izquierda", "Gira a la izquierda", "Voltea a la izquierda", "Da vuelta a la izquierda"] },
    ],
    ["Cruce la calle", "Cross the street", "man:walk traffic-light | street", { fits: ["Cruza la calle"] }],
    ["Cruce el puente", "Cross the bridge", "man:walk | bridge", { fits: ["Cruza el puente"] }],
    ["Suba las escaleras", "Go up the stairs", "woman:go-up", { fits: ["Sube las escaleras", "{Suba|Sube} {por las escaleras|la escalera|por la escalera}"] }],
    ["Baje las escaleras", "Go down the stairs", "man:go-down", { fits: ["Baja las escaleras", "{Baje|Baja} {por las escaleras|la escalera|por la escalera}"] }],
    ["Tome el autobús", "Take the bus", "tom to bus", { fits: ["Tome el bus", "Toma el autobús", "Toma el bus"] }],
    ["Tome un taxi", "Take a taxi", "tom to taxi", { fits: ["Toma un taxi"] }],
    ["Está al lado del banco", "It's next to the bank", "*museum bank", { fits: ["Está junto al banco", "Queda al lado del banco", "{Está|Queda} {junto al|a un lado del} banco"] }],
    ["Está enfrente del parque", "It's across from the park", "*museum left-right-arrow tree bench", { fits: ["Está frente al parque", "Queda enfrente del parque", "{Está|Queda} frente al parque"] }],
    ["Está muy cerca", "It's very close", "tom~smile:walk sign:'1 min' museum", { fits: ["Queda muy cerca"] }],
    ["Está muy lejos", "It's very far", "tom:tired>museum sign:'20 km' | road", { fits: ["Queda muy lejos"] }],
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
