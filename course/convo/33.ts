import { conversation } from "../forms.ts";

export default conversation({
  title: "Comprar un colchón",
  speakers: ["businesswoman", "pablo~tired"],
  picture: "businesswoman:point pablo~tired | furniture-shop",
  lines: [
    ["¡Buenas tardes! ¿Busca un colchón duro o blando?", "Good afternoon! Are you looking for a hard or a soft mattress?", { alsoAnsweredBy: [10] }],
    ["No sé. El mío tiene un hoyo en el medio.", "I don't know. Mine has a hole in the middle."],
    ["Pruebe este. Es duro, muy bueno para la espalda.", "Try this one. It's hard, very good for your back.", { offered: false }],
    ["Parece el piso de mi cocina. ¿Cuál es más blando?", "It feels like my kitchen floor. Which one is softer?", { offered: false }],
    ["Este de aquí. Es como una nube.", "This one here. It's like a cloud."],
    ["¡Socorro! ¿Cómo salgo de esta nube?", "Help! How do I get out of this cloud?", { alsoAnsweredBy: [13] }],
    ["Deme la mano. Uno, dos, ¡tres!", "Give me your hand. One, two, three!"],
    ["¡Libre al fin! ¿Y usted qué tal duerme?", "Free at last! And how do you sleep?"],
    ["Como un bebé, desde que tengo el azul.", "Like a baby, ever since I got the blue one."],
    ["¡El azul! ¿Puedo acostarme un momento?", "The blue one! Can I lie down for a moment?", { alsoAnsweredBy: [13] }],
    ["Sí, pero quítese los zapatos.", "Yes, but take off your shoes."],
    ["¡Qué rico! Solo cinco minutos.", "This is so nice! Just five minutes."],
    ["Señor, despierte. Ya vamos a cerrar.", "Sir, wake up. We're about to close."],
    ["¡Ay! ¿Cuánto tiempo dormí?", "Oh! How long did I sleep?"],
    ["Tres horas. Gracias a usted vendí dos colchones.", "Three hours. Thanks to you, I sold two mattresses."],
    ["¡Dos! Entonces merezco un descuento.", "Two! Then I deserve a discount."],
    ["¡Por supuesto!", "Of course!", { offered: false }],
    ["¡Trato hecho!", "It's a deal!", { offered: false }],
    ["¿Se lo llevamos a casa mañana a las ocho?", "Should we deliver it tomorrow at eight?"],
    ["Mejor por la tarde. A las ocho estoy dormido.", "The afternoon is better. At eight I'm asleep."],
  ],
});
