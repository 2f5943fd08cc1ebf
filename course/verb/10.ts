import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *ir* al cine esta noche?", "Do you want *to go* to the movies tonight?", "pablo:ask+tickets woman:happy | cinema", { voice: "man" }],
    ["*Voy* al trabajo en bicicleta.", "*I go* to work by bike.", "emma:ride+bicycle | street morning", { voice: "woman" }],
    ["¡Espérame! *Yo voy* contigo.", "Wait for me! *I'm going* with you.", "sofia:run ana:walk | street"],
    ["¿Adónde *vas* con esa maleta?", "Where *are you going* with that suitcase? (informal)", "carmen:ask mateo+suitcase | home", { voice: "woman" }],
    ["¡*Tú vas* muy rápido!", "*You're going* very fast!", "woman:afraid man:drive | road"],
    ["¿*Usted va* al centro?", "*Are you going* downtown?", "tom:ask taxi-driver taxi | street"],
    ["*Mi papá va* al mercado los domingos.", "*My dad goes* to the market on Sundays.", "ramon+basket | market"],
    ["*Ella va* al dentista porque le duele una muela.", "*She's going* to the dentist because she has a toothache.", "woman:toothache to dentist"],
    ["*Nosotros vamos* a casa de la abuela todos los domingos.", "*We go* to Grandma's house every Sunday.", "sofia:hug carmen mateo:run | home"],
    ["¿*Vamos* a pie o en taxi?", "*Are we going* on foot or by taxi?", "man:ask taxi woman:point | street"],
    ["¿*Ustedes van* al concierto del sábado?", "*Are you going* to Saturday's concert?", "woman:ask+tickets man:happy pablo:happy"],
    ["¿A qué hora *van* ustedes al gimnasio?", "What time *do you go* to the gym?", "clock:7 man:weights woman:exercise | gym"],
    ["*Mis hijos van* a la escuela en autobús.", "*My children go* to school by bus.", "sofia:sit mateo:sit | bus"],
    ["*Ellas van* juntas a clase de baile.", "*They go* to dance class together.", "ana:dance lucia:dance"],
  ],
  more: [
    ["*Yo voy* por pan. ¿Quieres algo?", "*I'm going* out for bread. Do you want anything?", "luis:walk>bread ana:write | home", { voice: "man" }],
    ["¿*Tú vas* a la farmacia? Necesito aspirinas.", "*Are you going* to the pharmacy? I need aspirin.", "man:headache>pill woman:exit"],
    ["*Este autobús va* al aeropuerto.", "*This bus goes* to the airport.", "bus to airplane"],
    ["*Nosotros vamos* en tren porque es más barato.", "*We're going* by train because it's cheaper.", "man+suitcase woman+suitcase train | station"],
    ["*Ustedes van* por el camino equivocado.", "*You're going* the wrong way.", "farmer:refuse tom+map emma+backpack | road", { voice: "man" }],
    ["*Los turistas van* primero al museo.", "*The tourists are going* to the museum first.", "tourist man+map woman+camera | museum"],
  ],
  puzzle: "ana:ride luis:ride | beach sunny",
});
