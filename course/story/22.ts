/*
 * Defines a story told by a six-year-old as data and exports what story() makes of it. The entries
 * are pairs of Spanish and English, read from top to bottom over one night, the next day and the
 * night after. Two readings run side by side: the father, a music teacher, has carried off the
 * school's trumpets to get some quiet, but his son takes the sack, the beard and the night work as
 * proof that he is Santa. The boy's belief comes out only in his letter near the end.
 */
import { story } from "../forms.ts";

/**
 * No passage before the letter may name Santa or Christmas in either language, or the surprise is
 * lost. Until then the boy only hints: "my dad's other job", the letter that needn't go by plane
 * but under a pillow. In Spanish the name "Papá Noel" also echoes "papá", which "Santa" can't do.
 * The clanking sack prepares the missing trumpets, the red eyes explain the theft, and the
 * policeman's "tocaba", "she used to", shows that he has understood and why he closes his
 * notebook. The last line turns the secret against the father, so it must stay last. "No duerme
 * desde marzo" is a Spanish present for "hasn't slept since March".
 */
export default story({
  title: ["El secreto de mi papá", "My Dad's Secret"],
  picture: "luis:walk+trumpet mateo~surprised | street night",
  lines: [
    ["Son las once de la noche, y mi papá sale de la casa con un saco vacío. Él cree que estoy dormido.", "It's eleven at night, and my dad is leaving the house with an empty sack. He thinks I'm asleep."],
    ["Tengo seis años, pero no soy tonto. Me siento en la ventana con mi dinosaurio, y los dos miramos la calle.", "I'm six, but I'm not stupid. I sit down at the window with my dinosaur, and we both watch the street."],
    [
      "La escuela está enfrente. Papá entra por la ventana. Cuando sale, el saco está lleno, pesa mucho y hace clan, clan.",
      "The school is across the street. Dad climbs in through the window. When he comes out, the sack is full and heavy, and it goes clank, clank.",
    ],
    ["A las doce vuelve a la casa sin el saco. Tiene hojas en la barba y está muy, muy contento.", "At midnight he comes home without the sack. He has leaves in his beard, and he's very, very happy."],
    ["Entonces me ve a mí, y ya no está tan contento. «Mateo», dice, «de esto, ni una palabra a nadie.»", "Then he sees me, and he isn't so happy anymore. “Mateo,” he says, “not a word about this to anybody.”"],
    [
      "«¿Ni a mamá?» «A mamá, menos.» Está bien. Yo sé guardar un secreto. Todavía nadie sabe dónde están las llaves del carro.",
      "“Not even to Mom?” “Especially not to Mom.” All right. I can keep a secret. Nobody knows where the car keys are yet, either.",
    ],
    ["Por la mañana, en la escuela, todos gritan. ¡Anoche alguien se llevó las trompetas! ¡Las veinte!", "In the morning everybody at school is shouting. Somebody took the trumpets last night! All twenty of them!"],
    ["Papá es el maestro de música. «¡Qué horror!», dice. «Entonces hoy vamos a escuchar el silencio.»", "Dad is the music teacher. “How awful!” he says. “Then today we're going to listen to the silence.”"],
    [
      "Viene un policía muy alto, con un cuaderno. Mi amigo Leo dice que fue un ladrón. ¡Un ladrón! Leo no sabe nada.",
      "A very tall policeman comes, with a notebook. My friend Leo says it was a thief. A thief! Leo doesn't know anything.",
    ],
    ["Yo sí sé qué es mi papá. Lo pensé toda la noche con mi dinosaurio, y él también está seguro.", "But I know what my dad is. I thought about it all night with my dinosaur, and he's sure, too."],
    ["«Oye, campeón», me dice el policía, «¿tu papá salió anoche de la casa?»", "“Hey, champ,” the policeman says to me, “did your dad leave the house last night?”"],
    ["Detrás de él, papá se pone blanco como la leche. Mueve la cabeza: no, no, no.", "Behind him, Dad turns as white as milk. He's shaking his head: no, no, no."],
    ["«No le puedo decir nada», contesto. «Es por el otro trabajo de mi papá.»", "“I can't tell you anything,” I answer. “It's because of my dad's other job.”"],
    [
      "«¿Qué otro trabajo?» «El de noche.» Papá busca una silla, pero no hay, y se sienta en un tambor.",
      "“What other job?” “The one he does at night.” Dad looks for a chair, but there isn't one, so he sits down on a drum.",
    ],
    [
      "El policía lo mira mucho rato. Le mira la barba. Le mira los ojos, que están muy rojos, porque papá no duerme desde marzo.",
      "The policeman looks at him for a long time. He looks at his beard. He looks at his eyes, which are very red, because Dad hasn't slept since March.",
    ],
    [
      "«Mi hija también toca la trompeta», dice por fin. «Bueno, tocaba.» Cierra el cuaderno y le da la mano a papá.",
      "“My daughter plays the trumpet, too,” he says at last. “Well, she used to.” He closes his notebook and shakes Dad's hand.",
    ],
    ["¡Él también lo sabe! Claro, los policías lo saben todo. Y tampoco se lo dice a nadie.", "He knows, too! Of course, policemen know everything. And he isn't telling anybody, either."],
    [
      "Esa noche, papá se duerme en la mesa, con la cara en el arroz. Mamá dice que nunca lo vio tan feliz.",
      "That night Dad falls asleep at the table, with his face in the rice. Mom says she's never seen him so happy.",
    ],
    ["Yo no me duermo. Tengo que escribir una carta, y todavía escribo muy despacio.", "I don't go to sleep. I have to write a letter, and I still write very slowly."],
    ["Las cartas de los otros niños van muy lejos, en avión. La mía solo va debajo de la almohada de mi papá.", "The other kids' letters go very far away, by plane. Mine is only going under my dad's pillow."],
    ["Uso el lápiz rojo, que es el más elegante. Mi dinosaurio me ayuda con las letras difíciles.", "I use the red pencil, because it's the fanciest. My dinosaur helps me with the hard letters."],
    ["«Querido Papá Noel: Ya sé que eres tú. No se lo digo a nadie.»", "“Dear Santa, I know it's you. I won't tell anybody.”"],
    ["«Para Navidad quiero una trompeta.»", "“For Christmas I want a trumpet.”"],
  ],
});
