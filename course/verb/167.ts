import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Siento *haber* llegado tan tarde.", "I'm sorry *to have* arrived so late.", "pablo:run ana:wait luggage | hallway"],
    ["*Yo he* _lavado_ toda la ropa para el viaje.", "*I have* _washed_ all the clothes for the trip.", "luis+shirt womans-clothes luggage | bedroom", { voice: "man" }],
    ["Ya *he* _hecho_ tres listas.", "*I have* already _made_ three lists.", "ana:show+memo memo memo | living-room", { voice: "woman" }],
    ["¿*Has* _cerrado_ las ventanas?", "*Have you* _closed_ the windows? (informal)", "ana:ask window luis:shrug"],
    ["¿Cuántos zapatos *has* _metido_ en la maleta?", "How many shoes *have you* _put_ in the suitcase? (informal)", "luis:surprise 4 high-heeled-shoe luggage | bedroom"],
    ["Señor, ¿*usted ha* _pedido_ un taxi?", "Sir, *have you* _ordered_ a taxi?", "taxi-driver:ask luis:wave taxi | street"],
    ["*El taxista ha* _abierto_ su periódico.", "*The taxi driver has* _opened_ his newspaper.", "taxi-driver:read+newspaper taxi | street"],
    ["*La abuela ha* _preparado_ veinte sándwiches.", "*Grandma has* _made_ twenty sandwiches.", "carmen:happy 5 sandwich | kitchen"],
    ["Por fin *hemos* _llegado_ al aeropuerto.", "At last *we have* _arrived_ at the airport.", "ana:happy luis+luggage | airport"],
    ["¡*Hemos* _dejado_ al perro en el taxi!", "*We have* _left_ the dog in the taxi!", "ana:surprise luis:surprise dog in taxi"],
    ["¿*Ustedes han* _perdido_ un perro?", "*Have you* _lost_ a dog?", "taxi-driver:ask dog ana:happy luis:surprise | airport"],
    ["Niños, ¿se *han* _comido_ todos los sándwiches?", "Kids, *have you* _eaten_ all the sandwiches?", "ana:ask sofia:shy mateo:belly | airport"],
    ["*Los otros pasajeros* ya *han* _subido_ al avión.", "*The other passengers have* already _boarded_ the plane.", "man:sit woman:sit man:sit | plane"],
    ["*Las azafatas* le *han* _dado_ un asiento al perro.", "*The flight attendants have* _given_ the dog a seat.", "flight-attendant:greet dog on seat flight-attendant | plane"],
  ],
  more: [
    ["*Yo* no *he* _dormido_ nada en el avión.", "*I haven't* _slept_ at all on the plane.", "luis:tired dog:talk | plane"],
    ["¿Alguna vez *has* _viajado_ con un perro?", "*Have you* ever _traveled_ with a dog? (informal)", "emma:ask ana:like dog luggage | airport"],
    ["*La azafata* nos *ha* _traído_ café y un hueso.", "*The flight attendant has* _brought_ us coffee and a bone.", "flight-attendant:give+coffee luis:take~happy bone | plane"],
    ["*Nosotras hemos* _jugado_ a las cartas todo el vuelo.", "*We have* _played_ cards the whole flight.", "carmen:play-cards sofia:play-cards | plane", { voice: "woman" }],
    ["¿*Ustedes han* _probado_ la comida del avión?", "*Have you* _tried_ the food on the plane?", "flight-attendant:ask man:eat+pot-of-food woman:shrug | plane"],
    ["*Mis hijos han* _dibujado_ en mi pasaporte.", "*My kids have* _drawn_ in my passport.", "ana:surprise+passport sofia:shy mateo:shy | airport"],
  ],
  puzzle: "ana:happy luis:happy dog:happy | plane",
});
