// Defines a person's look: face, hair and clothes. A look and a pose together make a figure.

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
  /** A sash across the chest, as presidents wear it. */
  sash?: boolean;
  glasses?: boolean;
  beard?: boolean;
  moustache?: boolean;
  hat?: "veil" | "helmet" | "straw" | "crown" | "soldier" | "fire" | "woolly" | "witch" | "elf" | "roman";
  mask?: boolean;
  /** Whether the clothes leave arms and feet bare. */
  bare?: boolean;
  /** Whether the mouth speaks, whatever the face shows. */
  talking?: boolean;
  /** Width and height of the person; 1 is ordinary. */
  width?: number;
  height?: number;
  /** The length of the legs, which makes adults tall or short; 1 is ordinary. */
  legs?: number;
}
