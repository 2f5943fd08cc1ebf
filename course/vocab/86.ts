import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  title: "Los negocios (Business)",
  words: [
    ["La empresa", "Business (company)", "office-building"],
    ["Los negocios", "Business (activity)", "boss:shake businesswoman money-bag"],
    ["El jefe", "Boss", "man:work *boss woman:work"],
    ["El empleado", "Employee", "boss *man:work"],
    ["El currículum", "Résumé", "resume"],
    ["La entrevista", "Interview", "interview"],
    ["El contrato", "Contract", "signature"],
    ["El horario", "Schedule", "clock:9 arrow-right clock:5"],
    ["El sueldo", "Salary", "boss:give+money-bag woman:happy calendar"],
    ["El aumento", "Raise", "coin arrow-up money-bag"],
    ["La reunión", "Meeting", "woman:sit man:sit boss:teach | office"],
    ["El almacén", "Warehouse", "warehouse"],
    ["El informe", "Report", "report"],
    ["El producto", "Product", "product"],
    ["El anuncio", "Ad", "billboard"],
    ["El vendedor", "Salesperson", "*man:sell customer"],
    ["La venta", "Sale", "woman:sell man:pay"],
    ["La factura", "Invoice", "receipt"],
  ],
});
