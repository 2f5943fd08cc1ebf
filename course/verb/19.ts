import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Vamos a *tener que* esperar un poco.", "We're going *to have to* wait a little.", "ana:wait luis:wait sofia:bored | station"],
    ["*Tengo que* irme. Ya es tarde.", "*I have to* go. It's late.", "emma:late diego:wave | restaurant night"],
    ["*Yo tengo que* comprar un regalo para mi suegra.", "*I have to* buy a gift for my mother-in-law.", "luis:think>carmen | gift-shop", { voice: "man" }],
    ["¡*Tienes que* probar esta sopa!", "*You have to* try this soup! (informal)", "carmen:give+soup emma:smile | kitchen"],
    ["¿*Tú tienes que* trabajar en tu cumpleaños?", "*Do you have to* work on your birthday? (informal)", "mateo:ask+birthday-cake ana:work | home"],
    ["*Usted tiene que* firmar aquí.", "*You have to* sign here.", "woman:point man:sign | bank"],
    ["*Él tiene que* usar lentes para leer.", "*He has to* wear glasses to read.", "tom:read"],
    ["*Ella tiene que* tomar la medicina cada ocho horas.", "*She has to* take the medicine every eight hours.", "clock:8 nurse:give+pill woman:sick"],
    ["*Nosotros tenemos que* bajarnos en la próxima parada.", "*We have to* get off at the next stop.", "ana:point luis:sit | bus", { voice: "woman" }],
    ["*Tenemos que* hablar. Es importante.", "*We have to* talk. It's important.", "woman:talk man:afraid | living-room"],
    ["*Ustedes tienen que* quitarse los zapatos.", "*You have to* take off your shoes.", "carmen:point shoe sofia:surprise mateo:shy | hallway", { voice: "woman" }],
    ["¿A qué hora *tienen que* estar en el aeropuerto?", "What time *do you have to* be at the airport? (plural)", "clock:6 man+suitcase woman+suitcase | airport"],
    ["*Los niños tienen que* lavarse las manos.", "*The children have to* wash their hands.", "sofia:wash mateo:wash | bathroom"],
    ["*Ellas tienen que* cambiar una llanta.", "*They have to* change a tire.", "ana:repair car lucia:look | road"],
  ],
  more: [
    ["Mañana *yo tengo que* levantarme a las cinco.", "Tomorrow *I have to* get up at five.", "clock:5 man:wake-up"],
    ["*Tienes que* llamar a tu mamá. Está preocupada.", "*You have to* call your mom. She's worried. (informal)", "woman:point man:phone>grandma"],
    ["*Mi perro tiene que* bajar de peso.", "*My dog has to* lose weight.", "lucia:refuse dog:eat | clinic"],
    ["*Tenemos que* comprar leche y huevos.", "*We have to* buy milk and eggs.", "ana+milk luis:show+egg | shop"],
    ["*Ustedes tienen que* doblar a la derecha en la esquina.", "*You have to* turn right at the corner.", "police:point arrow-right tom+map emma:listen | street"],
    ["*Ellas tienen que* compartir un cuarto.", "*They have to* share a room.", "woman:sleep woman:angry | bedroom"],
  ],
  puzzle: "luis:wash sofia:sweep mateo:sweep | kitchen",
});
