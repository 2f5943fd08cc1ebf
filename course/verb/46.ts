import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Luis no puede *terminar* su canción.", "Luis can't *finish* his song.", "luis:guitar~sad sofia:finish+paper | living-room"],
    ["Siempre *terminas* tus canciones con la palabra “amor”.", "*You* always *finish* your songs with the word “love.” (informal)", "ana:laugh red-heart luis:guitar | living-room"],
    ["Señor, ¿*usted terminó* con la guitarra? Son las dos.", "Sir, *have you finished* with the guitar? It's two in the morning.", "grandma:angry clock:2 luis:guitar | hallway night"],
    ["*Yo terminaba* la última línea cuando sonó el timbre.", "*I was finishing* the last line when the doorbell rang.", "luis:write bell | living-room night", { voice: "man" }],
    ["Mañana *terminaremos* la canción con la vecina.", "Tomorrow *we'll finish* the song with the neighbor.", "luis:guitar grandma:sing | living-room tomorrow"],
    ["Sin la vecina, *Luis* nunca *terminaría* una canción.", "Without the neighbor, *Luis would* never *finish* a song.", "luis:happy+paper grandma:proud | living-room"],
  ],
  puzzle: "luis:guitar grandma:sing ana:applaud | living-room",
});
