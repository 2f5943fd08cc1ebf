/*
 * Speaks text with the Pico engine compiled to WebAssembly, whose memory is handled here by hand
 * through byte addresses. Opening loads the two data files of a language, joins them to one voice,
 * creates the engine on it and then copies the engine's whole memory. Speaking puts that copy
 * back, hands over the tagged text and collects samples until the engine is idle. The buffers for
 * this exchange are allocated once and shared by all calls, which can't overlap because speaking
 * runs without a pause for other code.
 */
import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import openPico, { type PicoModule } from "@echogarden/svoxpico-wasm";
import type { Language } from "../wish.ts";

export const engineRate = 16_000;

const dataFolder = fileURLToPath(new URL("./voice-data/", import.meta.url));
const dataFiles: Record<Language, string[]> = {
  es: ["es-ES_ta.bin", "es-ES_zl0_sg.bin"],
  en: ["en-US_ta.bin", "en-US_lh0_sg.bin"],
};
const engineMemory = 2_500_000;
/**
 * Counted in bytes with the tags and the closing zero, so accented letters take two. It also keeps
 * the count of taken bytes within the 16 bits it is read with.
 */
const longestText = 10_000;
const samplesAtOnce = 512;
const stepIdle = 200;
const stepBusy = 201;

export interface Delivery {
  /** 100 is the engine's own; 20 to 500. */
  speed: number;
  /** 100 is the engine's own; 50 to 200. */
  pitch: number;
}

/** One language of the speech engine: text in, 16 kHz samples out. */
export class SpeechEngine {
  /**
   * The engine remembers what it spoke before. Its memory as it was when new is put back before each text,
   * so that a text gives the same samples whenever it is spoken.
   */
  private readonly freshMemory: Uint8Array;
  /**
   * Addresses in the engine's heap, not JavaScript arrays. They lie outside the memory that is put
   * back, so restoring it doesn't touch them.
   */
  private readonly buffers: { text: number; taken: number; samples: number; got: number; type: number };

  private constructor(
    private readonly pico: PicoModule,
    private readonly engine: number,
    private readonly memory: number,
  ) {
    // slice makes a copy; a subarray would be a view that changes along with the engine. It is
    // taken after the voice is loaded, so restoring keeps the voice.
    this.freshMemory = pico.HEAPU8.slice(memory, memory + engineMemory);
    const [text, samples] = [pico._malloc(longestText), pico._malloc(samplesAtOnce * 2)];
    this.buffers = { text, samples, taken: pico._malloc(4), got: pico._malloc(4), type: pico._malloc(4) };
  }

  static async open(language: Language): Promise<SpeechEngine> {
    const pico = await openPico();
    const pointer = () => pico._malloc(4);
    // C expects a zero byte at the end of a string.
    const text = (value: string) => {
      const bytes = Buffer.from(`${value}\0`);
      const at = pico._malloc(bytes.length);
      pico.HEAPU8.set(bytes, at);
      return at;
    };
    const system = pointer();
    const memory = pico._malloc(engineMemory);
    succeed("start", pico._pico_initialize(memory, engineMemory, system));
    const systemId = pico.getValue(system, "i32");
    const voice = text("voice");
    succeed("voice", pico._pico_createVoiceDefinition(systemId, voice));
    // Each file is first written to the module's own file system, as the engine can't open files
    // of the disk. The name it reports for the resource then ties it to the voice.
    for (const file of dataFiles[language]) {
      pico.FS.writeFile(`/${file}`, readFileSync(dataFolder + file));
      const resource = pointer();
      const name = pico._malloc(200);
      succeed(file, pico._pico_loadResource(systemId, text(`/${file}`), resource));
      succeed(file, pico._pico_getResourceName(systemId, pico.getValue(resource, "i32"), name));
      succeed(file, pico._pico_addResourceToVoiceDefinition(systemId, voice, name));
    }
    const engine = pointer();
    succeed("engine", pico._pico_newEngine(systemId, voice, engine));
    return new SpeechEngine(pico, pico.getValue(engine, "i32"), memory);
  }

  /** `markup` is text without "<", ">" and "&", or the engine's own tags. */
  speak(markup: string, { speed, pitch }: Delivery): Float32Array {
    const { pico, engine, buffers } = this;
    pico.HEAPU8.set(this.freshMemory, this.memory);
    const tagged = `<speed level="${Math.round(speed)}"><pitch level="${Math.round(pitch)}"><volume level="50">${markup}</volume></pitch></speed>`;
    const bytes = Buffer.from(`${tagged}\0`);
    if (bytes.length > longestText) throw new Error(`Too long to speak: ${markup}`);
    pico.HEAPU8.set(bytes, buffers.text);

    const samples: number[] = [];
    // The engine may take less than the whole text, so the next round starts after the bytes it
    // took.
    for (let at = 0; at < bytes.length; at += pico.getValue(buffers.taken, "i16")) {
      const text = buffers.text + at;
      succeed("text", pico._pico_putTextUtf8(engine, text, bytes.length - at, buffers.taken));
      let step: number;
      do {
        step = pico._pico_getData(engine, buffers.samples, samplesAtOnce * 2, buffers.got, buffers.type);
        // Bytes become samples of 16 bits: 128 bytes are 64 samples. Addresses are halved for the
        // same reason, since HEAP16 counts in steps of two bytes.
        const count = pico.HEAP16[buffers.got >> 1]! >> 1; // mostly none: the engine answers after each small step
        const start = buffers.samples >> 1;
        for (let i = start; i < start + count; i++) samples.push(pico.HEAP16[i]! / 32_768);
      } while (step === stepBusy);
      if (step !== stepIdle) throw new Error(`Speech engine stopped with ${step} at: ${markup}`);
    }
    return new Float32Array(samples);
  }
}

function succeed(what: string, status: number): void {
  if (status !== 0) throw new Error(`Speech engine: ${what} failed with ${status}`);
}
