/**
 * Gives types to espeak-ng: start takes options for printing and loading its WebAssembly, and its
 * promise brings an FS that reads and writes files by path.
 */
declare module 'espeak-ng' {
  interface Options {
    noInitialRun?: boolean;
    print?(text: string): void;
    printErr?(text: string): void;
    instantiateWasm?(
      imports: WebAssembly.Imports,
      done: (instance: WebAssembly.Instance, module: WebAssembly.Module) => void,
    ): object;
  }
  interface FileSystem {
    readFile(path: string): Uint8Array;
    writeFile(path: string, data: string | Uint8Array): void;
  }
  export default function start(options: Options): Promise<{ FS: FileSystem }>;
}
