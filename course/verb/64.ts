import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mi tía nunca quiere *irse*.", "My aunt never wants *to leave*.", "lucia:sit ana:tired man:leave | living-room night"],
    ["*Los otros invitados se van* a las diez, pero mi tía pide más café.", "*The other guests leave* at ten, but my aunt asks for more coffee.", "clock:10 man:exit lucia:ask>coffee | living-room night"],
    ["*Nosotros nos fuimos* a las once, y mi tía se quedó en el sofá.", "*We left* at eleven, and my aunt stayed on the couch.", "clock:11 luis:exit ana:exit lucia on sofa | living-room night"],
    ["¿*Usted* ya *se iba*? ¡Qué lástima! Aquí está su abrigo.", "*Were you leaving* already? What a shame! Here's your coat.", "luis:give+coat lucia:take~sad | hallway"],
    ["*Mi tía se irá* cuando se acabe todo el pastel.", "*My aunt will leave* when all the cake is gone.", "lucia:eat+cake luis:tired | living-room"],
    ["*Yo* también *me iría* tarde de una casa con tanto pastel.", "*I would leave* late, too, from a house with so much cake.", "pablo:eat+cake birthday-cake | living-room"],
  ],
  puzzle: "emma:wave suitcase diego:wave | airport",
});
