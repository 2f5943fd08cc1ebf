import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Los negocios (Business)",
  words: [
    ["La empresa", "Business (company)", "office-building briefcase", { fits: ["compañía", "el negocio"] }],
    ["Los negocios", "Business (activity)", "boss:shake businesswoman money-bag"],
    ["El jefe", "Boss", "man:work *boss woman:work", { fits: ["patrón"] }],
    ["El empleado", "Employee", "boss *man:work", { fits: ["trabajador"] }],
    ["El currículum", "Résumé", "resume", { fits: ["currículum vitae", "currículo", "la hoja de vida", "CV"] }],
    ["La fábrica", "Factory", "factory"],
    ["El contrato", "Contract", "signature"],
    ["El horario", "Schedule", "clock:9 arrow-right clock:5", { fits: ["la agenda"] }],
    ["El gráfico", "Chart", "bar-chart", { fits: ["cuadro", "diagrama", "la gráfica", "la tabla"] }],
    ["El aumento", "Raise", "boss!'$ +10%' man:happy | office", { fits: ["aumento de {sueldo|salario}", "incremento"] }],
    ["La reunión", "Meeting", "woman:sit man:sit boss:teach | office", { fits: ["junta"] }],
    ["El almacén", "Warehouse", "warehouse", { fits: ["depósito", "la bodega"] }],
    ["El informe", "Report", "report", { fits: ["reporte"] }],
    ["El producto", "Product", "product"],
    ["El paquete", "Package", "package", { fits: ["la encomienda"] }],
    ["El vendedor", "Salesperson", "*man:sell customer", { fits: ["dependiente"] }],
    ["La venta", "Sale", "woman:sell man:pay", { fits: ["oferta", "rebaja", "promoción"] }],
    ["La factura", "Invoice", "receipt", { fits: ["boleta"] }],
  ],
});
