import { fileURLToPath } from "node:url";
import type { InferenceSession, Tensor } from "onnxruntime-node";
import { joinSounds } from "../audio-processing.ts";
import { bendPitchAtMarks, lastStressAndVowel, vowel } from "./intonation.ts";
import { type ParsedPhonemes, phonemeNumbers } from "./phoneme-notation.ts";

export const speechSampleRate = 24_000;
/** The voice model counts time in frames. A frame has this many samples, and two pitch values. */
const frameSamples = speechSampleRate / 40;
/** The voice model predicts the start of each phoneme this many frames too late. */
const framesTooLate = 3;
const voiceVectorLength = 256;
/**
 * A gap in an exercise sentence is spoken as a comma, at this speed. It is so slow that the pause lasts two thirds of
 * a second.
 */
const gapSpeed = 0.04;
const risingVowelSpeed = 0.6;
/**
 * The speed of the silence before the text, for all speakers. If it is too long, the voice model fills it with a vowel:
 * "y cuántos" instead of "cuántos". If it is too short, the first sound is missing.
 */
const startSpeed = 0.9;
/**
 * A short text is spoken after a few other words, which are then cut off. This is the silence between them, in which
 * the cut is made.
 */
const framesAfterLeadIn = 8;
export const silenceAfterLeadInSeconds = (framesAfterLeadIn * frameSamples) / speechSampleRate;

interface SpeakingStyle {
  /** Vectors of 256 numbers: the first is for texts of one phoneme, the second for texts of two, and so on. */
  voiceVectors: Float32Array;
  /** 1 is the voice model's own speed. */
  speed: number;
  pitch: number;
}

interface Speech {
  samples: Float32Array;
  /** The index of each phoneme's first sample. The last value is the end of the last phoneme. */
  symbolStarts: number[];
}

/**
 * Speaks with two neural networks. "prosody" predicts the length, pitch and loudness of each phoneme, and "sound"
 * makes the samples.
 */
export class VoiceModel {
  private constructor(
    private readonly tensor: typeof Tensor,
    private readonly prosody: InferenceSession,
    private readonly sound: InferenceSession,
  ) {}

  static async open(): Promise<VoiceModel> {
    const { InferenceSession, Tensor } = await import("onnxruntime-node");
    const open = (name: string) =>
      InferenceSession.create(fileURLToPath(new URL(`model/${name}.onnx`, import.meta.url)), {
        intraOpNumThreads: 1, // several processes run the model at the same time
        interOpNumThreads: 1,
        logSeverityLevel: 3,
      });
    return new VoiceModel(Tensor, await open("prosody"), await open("sound"));
  }

  async speak(phonemes: ParsedPhonemes, { voiceVectors, speed, pitch }: SpeakingStyle): Promise<Speech> {
    const tokens = [0, ...phonemes.symbols.map((symbol) => phonemeNumbers[symbol]!), 0];
    const vectorIndex = Math.min(phonemes.symbols.length, voiceVectors.length / voiceVectorLength) - 1;
    const voiceVector = this.floats(
      voiceVectors.slice(vectorIndex * voiceVectorLength, (vectorIndex + 1) * voiceVectorLength),
      [1, voiceVectorLength],
    );
    const prosody = await this.prosody.run({
      tokens: new this.tensor("int64", BigInt64Array.from(tokens, BigInt), [1, tokens.length]),
      style: voiceVector,
      speed: this.floats(tokenSpeeds(phonemes, tokens.length, speed), [tokens.length]),
    });
    let frame = -framesTooLate;
    // Each symbol starts where the one before it ends. The first length is the silence before the text.
    const symbolStarts = Array.from(prosody.durations!.data as Iterable<number | bigint>, (length) => {
      frame += Number(length);
      return frame;
    }).slice(0, -1);

    const contour = prosody.pitch!.data as Float32Array;
    bendPitchAtMarks(contour, phonemes, (index) => 2 * symbolStarts[index]!);
    for (let i = 0; i < contour.length; i++) contour[i]! *= pitch;

    const lead = phonemes.marks.find(({ mark }) => mark === "leadInEnds");
    const withPauseAfterLeadIn = (values: Tensor) =>
      lead ? this.withPause(values, symbolStarts[lead.at]! - 1) : values;
    const { audio } = await this.sound.run({
      content: withPauseAfterLeadIn(prosody.content!),
      pitch: withPauseAfterLeadIn(prosody.pitch!),
      loudness: withPauseAfterLeadIn(prosody.loudness!),
      style: voiceVector,
    });
    if (lead) for (let i = lead.at; i < symbolStarts.length; i++) symbolStarts[i]! += framesAfterLeadIn;
    return {
      samples: audio!.data as Float32Array,
      symbolStarts: symbolStarts.map((frame) => Math.max(0, frame * frameSamples)),
    };
  }

  /**
   * Inserts a pause into what the model has computed for a text: its content, pitch or loudness. The silence is copied
   * from both ends of the text, because there is none elsewhere.
   */
  private withPause(values: Tensor, frame: number): Tensor {
    const [rows, width] = [values.dims.length > 2 ? values.dims[1]! : 1, values.dims.at(-1)!];
    // Pitch and loudness have one row, with two values for each frame. `content` has many rows, with one value.
    const valuesPerFrame = rows > 1 ? 1 : 2;
    const half = (framesAfterLeadIn / 2) * valuesPerFrame;
    const old = values.data as Float32Array;
    const parts = Array.from({ length: rows }, (_, row) => {
      const rowValues = old.subarray(row * width, (row + 1) * width);
      const [before, after] = [
        rowValues.subarray(0, frame * valuesPerFrame),
        rowValues.subarray(frame * valuesPerFrame),
      ];
      return [before, rowValues.subarray(-half), rowValues.subarray(0, half), after];
    });
    return this.floats(joinSounds(parts.flat()), [
      ...values.dims.slice(0, -1),
      width + framesAfterLeadIn * valuesPerFrame,
    ]);
  }

  private floats(values: Float32Array, size: number[]): Tensor {
    return new this.tensor("float32", values, size);
  }
}

/** Returns a speed for each token. The first token is silence, so the phoneme at index `i` has token `i + 1`. */
function tokenSpeeds({ symbols, marks }: ParsedPhonemes, count: number, speed: number): Float32Array {
  const speeds = new Float32Array(count).fill(speed);
  speeds[0] = startSpeed;
  // Some voices would add a vowel to a slow last consonant: "graciase".
  for (const [i, symbol] of symbols.entries())
    if (/[.,:;!?…]/.test(symbols[i + 1] ?? ".") && !vowel.test(symbol)) speeds[i + 1] = 1;
  for (const { mark, at } of marks) {
    if (mark === "pausesAtGap") speeds[at] = gapSpeed;
    // Slow down the last vowel if the voice has only one syllable in which to rise, as in "¿Hablas inglés?".
    const { stress, last } = lastStressAndVowel(symbols, at);
    if (mark === "rises" && last - stress < 3) speeds[last + 1]! *= risingVowelSpeed;
  }
  return speeds;
}
