/**
 * Gives the nspell package types: a spell checker opened from two buffers.
 */
declare module "nspell" {
  export interface NSpell {
    correct(word: string): boolean;
    suggest(word: string): string[];
    add(word: string): this;
  }
  export default function openDictionary(affixes: Buffer, words: Buffer): NSpell;
}
