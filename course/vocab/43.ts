import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "gray",
  topic: ["Las finanzas", "Finances", "calculator money chart-increasing", { asked: true }],
  words: [
    ["El banco", "Bank", "bank"],
    ["El cajero", "Teller", "*boss:give+money man | bank"],
    ["El cajero automático", "ATM", "atm", { fits: ["cajero"] }],
    ["La cuenta bancaria", "Bank account", "account", { fits: ["cuenta de banco"] }],
    ["La tarjeta de crédito", "Credit card", "credit-card"],
    ["El dinero", "Money", "coin dollar-banknote", { fits: ["la plata"] }],
    ["La moneda", "Coin", "coin"],
    ["El billete", "Bill", "dollar-banknote"],
    ["El impuesto", "Tax", "tax"],
    ["El recibo", "Receipt", "receipt", { fits: ["comprobante", "la boleta", "ticket"] }],
    ["El precio", "Price", "price", { fits: ["costo"] }],
    ["El descuento", "Discount", "shirt percent:20", { fits: ["la rebaja"] }],
    ["El sueldo", "Salary", "salary", { fits: ["salario", "la paga"] }],
    ["Los ahorros", "Savings", "piggy-bank"],
    ["El préstamo", "Loan", "bank.small to money-bag", { fits: ["crédito"] }],
    ["El cambio de moneda", "Currency exchange", "dollar-banknote right-arrow euro-banknote", { fits: ["cambio de divisas", "cambio"] }],
    ["La caja fuerte", "Safe", "safe", { fits: ["caja de seguridad"] }],
    ["Pagar", "To pay", "woman:pay man | shop"],
    ["Sacar dinero", "To withdraw money", "woman:take+dollar-banknote atm", { fits: ["Retirar dinero"] }],
    ["Firmar", "To sign", "signature"],
  ],
});
