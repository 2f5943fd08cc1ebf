export type FacialExpression =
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

export type HairStyle =
  "short" | "long" | "bun" | "bob" | "curly" | "bald" | "pony" | "cap" | "spiky" | "afro";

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
  | "priest"
  | "pajamas"
  | "pilot";

export interface Look {
  hairColor: string;
  hairStyle: HairStyle;
  skin: string;
  top: string;
  bottom: string;
  child?: boolean;
  skirt?: boolean;
  shorts?: boolean;
  old?: boolean;
  pregnant?: boolean;
  coat?: Coat;
  sash?: boolean;
  glasses?: boolean;
  beard?: boolean;
  mustache?: boolean;
  hat?: "veil" | "helmet" | "straw" | "crown" | "soldier" | "fire" | "woolly" | "witch" | "elf" | "roman";
  mask?: boolean;
  back?: "cape" | "dark cape" | "wings";
  fangs?: boolean;
  bareArmsAndFeet?: boolean;
  talking?: boolean;
  /** 1 is the usual width. `height` and `legs` work the same way. */
  width?: number;
  height?: number;
  legs?: number;
}
