import { expect, it } from "vitest";
import { pluralOf } from "./plurals.ts";

it.each([
  ["A maçã", "As maçãs"],
  ["O avião", "Os aviões"],
  ["A mão", "As mãos"],
  ["O pão", "Os pães"],
  ["O animal", "Os animais"],
  ["O hotel", "Os hotéis"],
  ["O lençol", "Os lençóis"],
  ["O homem", "Os homens"],
  ["A flor", "As flores"],
  ["O nariz", "Os narizes"],
  ["O mês", "Os meses"],
  ["O ônibus", "Os ônibus"],
  ["A rosa", "As rosas"],
  ["O cachorro-quente", "Os cachorros-quentes"],
  ["O juiz", "Os juízes"],
  ["A estação de trem", "As estações de trem"],
  ["A nota fiscal", "As notas fiscais"],
  ["O pôr do sol", "Os pores do sol"],
  ["Vermelho / Vermelha", "Vermelhos / Vermelhas"],
  ["Trabalhador / Trabalhadora", "Trabalhadores / Trabalhadoras"],
  ["Bom / Boa", "Bons / Boas"],
  ["Azul / Azul", "Azuis / Azuis"],
  ["Fácil / Fácil", "Fáceis / Fáceis"],
  ["Possível / Possível", "Possíveis / Possíveis"],
  ["Rosa / Rosa", null],
  ["Muitos / Muitas", null],
  ["O Brasil", null],
  ["Pagar", null],
])("%s: %s", (taught, many) => {
  expect(pluralOf(taught)).toBe(many);
});
