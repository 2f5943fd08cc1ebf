/*
 * Supplies a twenty-line chat about hobbies between two friends, in Spanish with English beside
 * it, as the single argument of `conversation` from `forms.ts`. The lines rely on their position,
 * both for who speaks and for the answers they refer to.
 */
import { conversation } from "../forms.ts";

export default conversation({
  title: "Los pasatiempos",
  speakers: ["diego", "lucia"],
  picture: "diego lucia+drum | restaurant",
  lines: [
    ["¿Qué haces en tu tiempo libre, Lucía?", "What do you do in your free time, Lucía?"],
    ["Toco la batería en un grupo de rock.", "I play the drums in a rock band."],
    ["¿Desde cuándo?", "Since when?"],
    ["Desde enero. Mis vecinos ya no me saludan.", "Since January. My neighbors don't say hello to me anymore."],
    ["¡Ja, ja! Quiero ir a un concierto.", "Ha ha! I want to go to a concert."],
    ["¿Y tú, qué deporte practicas?", "And what sport do you do?", { offered: false, alsoAnsweredBy: [9] }],
    ["Correr. Siempre llego tarde.", "Running. I'm always late."],
    ["Eso no cuenta. ¿Ya no juegas al fútbol?", "That doesn't count. Don't you play soccer anymore?"],
    ["Sí, pero mi equipo siempre pierde.", "Yes, but my team always loses."],
    ["¿Y en qué posición juegas?", "And what position do you play?"],
    ["Soy el portero. Ocupo mucho espacio.", "I'm the goalkeeper. I take up a lot of space.", { offered: false }],
    ["¡Pobre equipo! ¿Y qué música te gusta?", "Your poor team! And what music do you like?", { alsoAnsweredBy: [15] }],
    ["El jazz. En mi café suena todo el día.", "Jazz. It's on all day at my coffee shop."],
    ["Mi grupo busca un pianista. ¿Sabes tocar el piano?", "My band is looking for a pianist. Can you play the piano?", { offered: false, alsoAnsweredBy: [17, 19] }],
    ["Solo sé tocar tres canciones.", "I can only play three songs."],
    ["¡Perfecto! Nosotros solo tocamos dos.", "Perfect! We only play two."],
    ["Entonces sé demasiado. ¿Cuándo ensayan?", "Then I know too much. When do you rehearse?", { alsoAnsweredBy: [4] }],
    ["Los martes a las ocho. Para ti, a las siete.", "Tuesdays at eight. For you, at seven."],
    ["Trato hecho. Llego a las ocho.", "It's a deal. I'll be there at eight."],
    ["Exacto. Ya te conozco.", "Exactly. I know you by now.", { offered: false }],
  ],
});
