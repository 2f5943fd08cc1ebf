// A person's face, hair and clothes. A look and a pose together make a figure.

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
  /** Worn across the chest, as presidents do. */
  sash?: boolean;
  glasses?: boolean;
  beard?: boolean;
  moustache?: boolean;
  hat?: "veil" | "helmet" | "straw" | "crown" | "soldier" | "fire" | "woolly" | "witch" | "elf" | "roman";
  mask?: boolean;
  /** Without sleeves or shoes. */
  bare?: boolean;
  /** The mouth speaks, whatever the face. */
  talking?: boolean;
  /** 1 is the ordinary size. */
  width?: number;
  height?: number;
  /** The length of the legs, which makes adults tall or short; 1 is ordinary. */
  legs?: number;
}
