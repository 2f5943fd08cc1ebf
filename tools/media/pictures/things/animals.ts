/** Animals that are drawn from the side. All of them face left. */
export const ANIMALS_FACING_LEFT = new Set(
  (
    "dog sitting-dog poodle guide-dog cat black-cat pig sheep ewe goat ram horse donkey cow ox calf zebra deer antelope bison " +
    "water-buffalo rabbit hen chicken rooster duck goose turkey swan parrot bird baby-chick flamingo mouse rat hedgehog turtle snail " +
    "crocodile lion tiger leopard cheetah wolf fox bear polar-bear gorilla kangaroo camel two-hump-camel llama giraffe elephant mammoth " +
    "rhinoceros hippopotamus unicorn t-rex sauropod fish tropical-fish shark whale raccoon badger skunk squirrel chipmunk beaver seal"
  ).split(" "),
);
