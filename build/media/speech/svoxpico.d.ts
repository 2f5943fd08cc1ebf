/**
 * Types for the speech engine's WebAssembly module, which is used like C: the caller reserves
 * memory with _malloc, passes pointers as numbers and reads results back out of the heap. The
 * default export has to be awaited before there is a module to call.
 */
declare module "@echogarden/svoxpico-wasm" {
  /** The engine's C functions, as compiled: pointers and status codes are numbers. */
  export interface PicoModule {
    HEAPU8: Uint8Array;
    /**
     * Indexed in steps of two bytes: the sample at byte pointer 1000 is at index 500.
     */
    HEAP16: Int16Array;
    FS: { writeFile(path: string, data: Uint8Array): void };
    getValue(pointer: number, type: "i16" | "i32"): number;
    _malloc(size: number): number;
    _pico_initialize(memory: number, size: number, system: number): number;
    _pico_createVoiceDefinition(system: number, name: number): number;
    _pico_loadResource(system: number, path: number, resource: number): number;
    _pico_getResourceName(system: number, resource: number, name: number): number;
    _pico_addResourceToVoiceDefinition(system: number, voice: number, name: number): number;
    _pico_newEngine(system: number, voice: number, engine: number): number;
    _pico_putTextUtf8(engine: number, text: number, size: number, taken: number): number;
    _pico_getData(engine: number, buffer: number, size: number, got: number, type: number): number;
  }
  export default function open(): Promise<PicoModule>;
}
