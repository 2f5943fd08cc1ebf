import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "gray",
  topic: ["Las herramientas", "Tools", "hammer-and-wrench screwdriver"],
  words: [
    ["El martillo", "Hammer", "hammer"],
    ["El clavo", "Nail", "nail"],
    ["El destornillador", "Screwdriver", "screwdriver", { fits: ["desarmador", "desatornillador"] }],
    ["El tornillo", "Screw", "nut-and-bolt"],
    ["La llave inglesa", "Wrench", "wrench", { fits: ["llave", "llave de tuercas", "llave ajustable"] }],
    ["Las pinzas", "Pliers", "pliers", { fits: ["tenazas", "{el alicate|los alicates}"] }],
    ["El serrucho", "Saw", "carpentry-saw", { fits: ["la sierra"] }],
    ["El taladro", "Drill", "drill"],
    ["El hacha", "Ax", "axe", { mark: "*" }],
    ["La escalera", "Ladder", "ladder"],
    ["La brocha", "Paintbrush", "wide-paintbrush", { fits: ["el pincel"] }],
    ["El balde", "Bucket", "bucket", { fits: ["cubo", "la cubeta"] }],
    ["La cuerda", "Rope", "rope", { fits: ["soga", "el mecate"] }],
    ["La linterna", "Flashlight", "flashlight", { fits: ["lámpara"] }],
    ["El imán", "Magnet", "magnet"],
    ["El casco", "Helmet", "rescue-workers-helmet"],
    ["La cadena", "Chain", "chains"],
    ["El candado", "Padlock", "locked"],
    ["La carretilla", "Wheelbarrow", "wheelbarrow"],
    ["La caja de herramientas", "Toolbox", "toolbox"],
  ],
});
