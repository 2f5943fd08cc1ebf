import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Tom quiere *entrar* a su hotel.", "Tom wants *to enter* his hotel.", "tom:enter+luggage sign:'HOTEL' | street night"],
    ["No hay nadie en la puerta, así que *entro*.", "There's nobody at the door, so *I'm going in*.", "tom:walk open-door | hallway", { voice: "man" }],
    ["*Un señor entró* y nos dio pastel.", "*A man came in* and gave us cake.", "man.suit:give+cake tom:happy | hotel"],
    ["*Ustedes entraban* cuando la novia dijo que sí.", "*You were coming in* when the bride said yes.", "bride:raise-hand groom:love tom:surprise | church"],
    ["En cinco minutos, *los novios entrarán* al salón.", "In five minutes, *the bride and groom will enter* the hall.", "bride:walk groom:walk span:5 | hotel"],
    ["Por un pastel así, *entraríamos* a cualquier boda.", "For a cake like that, *we would go into* any wedding.", "tom:eat+cake emma:eat+cake bride | party"],
  ],
  puzzle: "bride:happy groom:happy tom:eat+cake | party",
});
