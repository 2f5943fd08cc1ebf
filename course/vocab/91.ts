import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Everyday Words V",
  words: [
    ["El viaje", "Trip", "emma:travel bus | road"],
    ["El *viaje* en autobús dura tres horas.", "The bus *trip* takes three hours."],
    ["Perdido", "Lost", "tom:shrug+map tree tree | forest", { mark: "", fits: ["Perdida", "Extraviado", "Extraviada"] }],
    ["Creo que estamos *perdidos*.", "I think we're *lost*."],
    ["La caja", "Box", "box"],
    ["¿Qué hay en esa *caja*?", "What's in that *box*?"],
    ["La sorpresa", "Surprise", "ana:surprise gift"],
    ["¡Qué *sorpresa* verte aquí!", "What a *surprise* to see you here!"],
    ["El secreto", "Secret", "secret"],
    ["¿Puedes guardar un *secreto*?", "Can you keep a *secret*?"],
    ["Roto", "Broken", "pane-of-glass.broken", { mark: "", fits: ["Quebrado", "Rota", "Quebrada"] }],
    ["La ventana de la cocina está *rota*.", "The kitchen window is *broken*."],
    ["La basura", "Trash", "trash-bag"],
    ["¿Quién saca la *basura* hoy?", "Who's taking out the *trash* today?"],
    ["Dormido", "Asleep", "boy:sleep", { mark: "", fits: ["Dormida"] }],
    ["El bebé ya está *dormido*.", "The baby is already *asleep*."],
  ],
});
