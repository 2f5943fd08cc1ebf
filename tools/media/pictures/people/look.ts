/**
 * Holds the vocabulary for drawing a person: the names of faces, hair styles, coats and shirts,
 * and one record that gathers colors, clothes and build. Whether somebody counts as a woman is no
 * field of that record but is worked out from hair and beard, so the two can't disagree.
 */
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

export type ShirtStyle =
  "none" | "round neck" | "v-neck" | "collar" | "buttons" | "striped" | "cardigan" | "dungarees";

export interface Look {
  hairColor: string;
  hairStyle: HairStyle;
  skin: string;
  top: string;
  bottom: string;
  /** Visible if the person wears no `coat`. */
  shirt?: ShirtStyle;
  shoes?: string;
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

const WOMENS_HAIR: HairStyle[] = ["long", "bun", "bob", "curly", "pony"];

/**
 * Styles outside the list, such as "short" or "afro", give false, and so does a beard, even with
 * long hair.
 */
export const isWoman = ({ hairStyle, beard }: Look): boolean => WOMENS_HAIR.includes(hairStyle) && !beard;
