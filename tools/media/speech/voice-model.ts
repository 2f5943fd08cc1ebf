import { fileURLToPath } from "node:url";
import type { InferenceSession, Tensor } from "onnxruntime-node";
import { joinedSounds } from "../audio-processing.ts";
import { addIntonation, lastStressAndVowel } from "./intonation.ts";
import { phonemeNumbers, type SpeechNotation } from "./speech-notation.ts";

export const modelSampleRate = 24_000;
/** The voice model counts time in frames. A frame has this many samples, and two pitch values. */
const frameSamples = modelSampleRate / 40;
/** Each sign is heard a little earlier than the voice model predicts. */
const framesEarly = 3;
const styleSize = 256;
/** Makes a comma at a gap a pause of two thirds of a second. */
const gapSpeed = 0.04;
const risingVowelSpeed = 0.6;
/** The silence between the words that are cut off and a short text. */
const leadInGapFrames = 8;
export const leadInGapSeconds = (leadInGapFrames * frameSamples) / modelSampleRate;

interface SpeakingStyle {
  /** One style vector for each length of text, one after the other. */
  styles: Float32Array;
  /** 1 is the voice model's own speed. */
  speed: number;
  pitch: number;
}

interface Speech {
  samples: Float32Array;
  /** The index of each sign's first sample. The last value is the end of the last sign. */
  signStarts: number[];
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

  async speak(notation: SpeechNotation, { styles, speed, pitch }: SpeakingStyle): Promise<Speech> {
    const tokens = [0, ...notation.signs.map((sign) => phonemeNumbers[sign]!), 0];
    const line = Math.min(notation.signs.length, styles.length / styleSize) - 1;
    const style = this.floats(styles.slice(line * styleSize, (line + 1) * styleSize), [1, styleSize]);
    const prosody = await this.prosody.run({
      tokens: new this.tensor("int64", BigInt64Array.from(tokens, BigInt), [1, tokens.length]),
      style,
      speed: this.floats(tokenSpeeds(notation, tokens.length, speed), [tokens.length]),
    });
    let frame = -framesEarly;
    // Add up the predicted lengths. The first is the silence before the first sign.
    const signStarts = Array.from(prosody.durations!.data as Iterable<number | bigint>, (length) => {
      frame += Number(length);
      return frame;
    }).slice(0, -1);

    const contour = prosody.pitch!.data as Float32Array;
    addIntonation(contour, notation, (sign) => 2 * signStarts[sign]!);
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
   * Inserts silence before a frame. Copies the values from the silence at the end and the beginning, because the
   * voice model makes none within a text.
   */
  private withGap(step: Tensor, frame: number): Tensor {
    const [rows, width] = [step.dims.length > 2 ? step.dims[1]! : 1, step.dims.at(-1)!];
    // Only `content` has several rows. It has one value per frame; pitch and loudness have two.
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

/** The first token is silence, so the sign at index `i` has token `i + 1`. */
function tokenSpeeds({ signs, marks }: SpeechNotation, count: number, speed: number): Float32Array {
  const speeds = new Float32Array(count).fill(speed);
  for (const { mark, at } of marks) {
    if (mark === "pausesAtGap") speeds[at] = gapSpeed;
    // Slow down the last vowel if the voice has only one syllable in which to rise, as in "¿Hablas inglés?".
    const { stress, last } = lastStressAndVowel(signs, at);
    if (mark === "rises" && last - stress < 3) speeds[last + 1]! *= risingVowelSpeed;
  }
  return speeds;
}
