// How a person looks. A look and a pose together make a figure.

export type Face =
  | "smile"
  | "sad"
  | "open"
  | "asleep"
  | "angry"
  | "surprise"
  | "calm"
  | "love"
  | "afraid"
  | "tired"
  | "sick"
  | "bored"
  | "shy"
  | "wink"
  | "pain"
  | "cry"
  | "laugh"
  | "disgust"
  | "proud"
  | "kiss";

export type Hair = "short" | "long" | "bun" | "bob" | "curly" | "bald" | "pony" | "cap" | "spiky" | "afro";

type Coat =
  | "doctor"
  | "chef"
  | "suit"
  | "apron"
  | "uniform"
  | "dress"
  | "gown"
  | "robe"
  | "vest"
  | "hoodie"
  | "nurse"
  | "pilot";

export interface Look {
  hair: string;
  style: Hair;
  skin: string;
  top: string;
  bottom: string;
  child?: boolean;
  skirt?: boolean;
  shorts?: boolean;
  old?: boolean;
  pregnant?: boolean;
  coat?: Coat;
  /** Across the chest, as presidents wear it. */
  sash?: boolean;
  glasses?: boolean;
  beard?: boolean;
  moustache?: boolean;
  hat?: "veil" | "helmet" | "straw" | "crown" | "soldier" | "fire" | "woolly" | "witch" | "elf" | "roman";
  mask?: boolean;
  /** Without sleeves and shoes. */
  bare?: boolean;
  /** In the middle of a word, whatever the face. */
  talking?: boolean;
  /** 1 is an ordinary build. */
  width?: number;
  height?: number;
  /** Longer or shorter legs: what makes a grown-up tall or short. */
  legs?: number;
}
