import { fileURLToPath } from "node:url";
import type { InferenceSession, Tensor } from "onnxruntime-node";
import { joinedSounds } from "../audio-processing.ts";
import { bendPitch, lastStressAndVowel } from "./intonation.ts";
import { phonemeNumbers, type SpeechNotation } from "./speech-notation.ts";

export const modelSampleRate = 24_000;
/** The number of samples in a frame, which is the model's unit of time. A frame has two pitch values. */
const frameSamples = modelSampleRate / 40;
/** How many frames earlier each sign is heard than the predicted lengths say. */
const framesEarly = 3;
const styleSize = 256;
/** The speed of the comma at a gap to fill in, which makes it a pause of two thirds of a second. */
const waitingPace = 0.04;
const risingPace = 0.6;
/** The silence after a lead-in, the words that are spoken before a short text and then cut off. */
const leadInGapFrames = 8;
export const leadInGapSeconds = (leadInGapFrames * frameSamples) / modelSampleRate;

interface Delivery {
  /** The voice, as one style vector for each length of text. */
  styles: Float32Array;
  /** The speed of speech; 1 is the model's own. */
  pace: number;
  /** The pitch of the voice; 1 is the speaker's normal pitch. */
  pitch: number;
}

interface Speech {
  samples: Float32Array;
  /** The index of each sign's first sample, and finally the end of the last sign. */
  signStarts: number[];
}

/**
 * Speaks in two steps. One model predicts the length, pitch and loudness of each phoneme; the other makes the sound
 * from them.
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

  async speak(notation: SpeechNotation, { styles, pace, pitch }: Delivery): Promise<Speech> {
    const tokens = [0, ...notation.signs.map((sign) => phonemeNumbers[sign]!), 0];
    const line = Math.min(notation.signs.length, styles.length / styleSize) - 1;
    const style = this.floats(styles.slice(line * styleSize, (line + 1) * styleSize), [1, styleSize]);
    const prosody = await this.prosody.run({
      tokens: new this.tensor("int64", BigInt64Array.from(tokens, BigInt), [1, tokens.length]),
      style,
      speed: this.floats(tokenSpeeds(notation, tokens.length, pace), [tokens.length]),
    });
    let frame = -framesEarly;
    // Add up the predicted lengths. The first length is that of the silence before the first sign.
    const signStarts = Array.from(prosody.durations!.data as Iterable<number | bigint>, (length) => {
      frame += Number(length);
      return frame;
    }).slice(0, -1);

    const contour = prosody.pitch!.data as Float32Array;
    bendPitch(contour, notation, (sign) => 2 * signStarts[sign]!);
    for (let i = 0; i < contour.length; i++) contour[i]! *= pitch;

    const lead = notation.marks.find(({ mark }) => mark === "leadInEnds");
    const withLeadInGap = (step: Tensor) => (lead ? this.withGap(step, signStarts[lead.at]! - 1) : step);
    const { audio } = await this.sound.run({
      content: withLeadInGap(prosody.content!),
      pitch: withLeadInGap(prosody.pitch!),
      loudness: withLeadInGap(prosody.loudness!),
      style,
    });
    if (lead) for (let sign = lead.at; sign < signStarts.length; sign++) signStarts[sign]! += leadInGapFrames;
    return {
      samples: audio!.data as Float32Array,
      signStarts: signStarts.map((frame) => Math.max(0, frame * frameSamples)),
    };
  }

  /**
   * Inserts silence before a frame. The model makes no silence within a text, not even at a colon. So the values are
   * copied from the silence at the end and at the beginning of the text.
   */
  private withGap(step: Tensor, frame: number): Tensor {
    const [rows, width] = [step.dims.length > 2 ? step.dims[1]! : 1, step.dims.at(-1)!];
    // Only the content has several rows. It has one value per frame; pitch and loudness have two.
    const size = rows > 1 ? 1 : 2;
    const half = (leadInGapFrames / 2) * size;
    const old = step.data as Float32Array;
    const parts = Array.from({ length: rows }, (_, row) => {
      const values = old.subarray(row * width, (row + 1) * width);
      const [before, after] = [values.subarray(0, frame * size), values.subarray(frame * size)];
      return [before, values.subarray(-half), values.subarray(0, half), after];
    });
    return this.floats(joinedSounds(parts.flat()), [
      ...step.dims.slice(0, -1),
      width + leadInGapFrames * size,
    ]);
  }

  private floats(values: Float32Array, size: number[]): Tensor {
    return new this.tensor("float32", values, size);
  }
}

/**
 * Returns the speed of each token. The first token is silence, so the sign at index `i` has token `i + 1`.
 */
function tokenSpeeds({ signs, marks }: SpeechNotation, count: number, pace: number): Float32Array {
  const paces = new Float32Array(count).fill(pace);
  for (const { mark, at } of marks) {
    if (mark === "pausesAtGap") paces[at] = waitingPace;
    // Slow down the last vowel if the voice has only one syllable in which to rise, as in "¿Hablas inglés?".
    const { stress, last } = lastStressAndVowel(signs, at);
    if (mark === "rises" && last - stress < 3) paces[last + 1]! *= risingPace;
  }
  return paces;
}
