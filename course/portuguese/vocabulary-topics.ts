export const vocabularyTopics = `
Expressões essenciais
Os cumprimentos
O alfabeto
Os números de zero a vinte
Os números de vinte a um milhão
Os números ordinais
As cores
Os opostos
Os opostos
As refeições
As bebidas
As frutas
Os legumes e as verduras
A carne, o peixe e os laticínios
Os ingredientes
As coisas gostosas
Os animais de estimação
Os animais da África
Os animais da floresta
Os animais da fazenda
Os animais do mar
Os insetos e as aranhas
Que horas são?
O tempo
Os meses
Os dias da semana
As estações do ano
A casa
A cozinha
O banheiro
O escritório
O quarto
A sala
O quintal
Como?
Quando?
Com que frequência?
Quantos? Quantas?
Para onde?
Quem?
O restaurante
O aeroporto
As finanças
A saúde
A escola
Os sentimentos
A família
As pessoas
A personalidade
A aparência
O carro
A rua
Os meios de transporte
O mundo
Os lugares da cidade
Como eu chego ao museu?
Como está o tempo?
A natureza
O céu
O entretenimento
Os esportes
Os meios de comunicação
Os brinquedos
O computador
As datas comemorativas
Os instrumentos musicais
As ferramentas
O material de escritório
Os itens de banheiro
A roupa
Os acessórios
A louça e os talheres
A anatomia
O corpo
O rosto
As profissões
O amor
As emergências
As criaturas fantásticas
As formas
Os materiais
Escrever
A língua
A lei
A motivação
A empresa
`;
