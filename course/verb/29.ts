import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Vamos a *comprar* un regalo para la abuela.", "We're going *to buy* a present for Grandma.", "luis:pay woman:sell sofia+gift | gift-shop"],
    ["Mientras tanto, *Sofía compra* flores.", "Meanwhile, *Sofía is buying* flowers.", "sofia:pay woman+bouquet | flower-shop"],
    ["*Yo compré* una bicicleta. ¡Sí, para la abuela!", "*I bought* a bicycle. Yes, for Grandma!", "luis:proud bicycle | street", { voice: "man" }],
    ["*Nosotras comprábamos* el pastel mientras la abuela daba vueltas en la bicicleta.", "*We were buying* the cake while Grandma rode around on the bicycle.", "carmen:ride+bicycle | street", { voice: "woman" }],
    ["*Compraré* el casco para la abuela en la tienda de la esquina.", "*I'll buy* the helmet for Grandma at the store on the corner.", "ana:point rescue-workers-helmet | shop", { voice: "woman" }],
    ["Con una abuela así, ¿qué *comprarían* ustedes?", "With a grandma like that, what *would you buy*?", "carmen.helmet:ride+bicycle ana:laugh | park"],
  ],
  puzzle: "carmen.helmet:ride+bicycle sofia:happy | park",
});
