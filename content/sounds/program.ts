import { readFileSync } from 'node:fs';

/** What programs find open, and the numbers of the files that they open. */
const FOLDER = 3;
const INPUT = 4;
const OUTPUT = 5;
const NO_MORE = 8;
const CREATES = 1;

/**
 * A WebAssembly program for the command line (WASI) that reads one file and writes another, whatever it calls them. Both
 * only stand in the memory: it reaches nothing of this machine.
 */
export async function loadProgram(path: string) {
  const module = await WebAssembly.compile(readFileSync(path));
  let given: Buffer[] = [];
  let input = Buffer.alloc(0);
  /** What goes to the file, and what is told on the way. */
  let [output, told]: Buffer[][] = [[], []];

  const view = () => new DataView(memory.buffer);
  const bytes = (at: number, size: number) => Buffer.from(memory.buffer, at, size);
  const setNumber = (at: number, value: number) => view().setUint32(at, value, true);
  const pieces = (list: number, count: number) =>
    Array.from({ length: count }, (_, i) =>
      bytes(view().getUint32(list + 8 * i, true), view().getUint32(list + 8 * i + 4, true)),
    );
  const calls: Record<string, (...given: never[]) => number> = {
    args_sizes_get(count: number, size: number) {
      setNumber(count, given.length);
      setNumber(size, Buffer.concat(given).length);
      return 0;
    },
    args_get(list: number, at: number) {
      for (const [i, each] of given.entries()) {
        setNumber(list + 4 * i, at);
        at += each.copy(bytes(at, each.length));
      }
      return 0;
    },
    fd_prestat_get(folder: number, at: number) {
      if (folder !== FOLDER) return NO_MORE;
      setNumber(at, 0);
      setNumber(at + 4, 1);
      return 0;
    },
    fd_prestat_dir_name(_folder: number, at: number) {
      bytes(at, 1).write('/');
      return 0;
    },
    fd_fdstat_get(_file: number, at: number) {
      bytes(at, 8).fill(0);
      // It may do everything.
      bytes(at + 8, 16).fill(255);
      return 0;
    },
    path_open(...[, , , , flags, , , , at]: number[]) {
      setNumber(at, flags & CREATES ? OUTPUT : INPUT);
      return 0;
    },
    fd_read(_file: number, list: number, count: number, at: number) {
      let read = 0;
      for (const piece of pieces(list, count)) read += input.copy(piece, 0, read);
      input = input.subarray(read);
      setNumber(at, read);
      return 0;
    },
    fd_write(file: number, list: number, count: number, at: number) {
      const written = Buffer.concat(pieces(list, count));
      (file === OUTPUT ? output : told).push(written);
      setNumber(at, written.length);
      return 0;
    },
    proc_exit(code: number) {
      throw new Error(`The program ended with ${code}: ${Buffer.concat(told)}`);
    },
  };
  const others = WebAssembly.Module.imports(module).map(({ name }) => [name, () => 0]);
  const { exports } = await WebAssembly.instantiate(module, {
    wasi_snapshot_preview1: { ...Object.fromEntries(others), ...calls },
  });
  const memory = exports.memory as WebAssembly.Memory;
  const start = exports._start as () => void;
  const atFirst = new Uint8Array(memory.buffer).slice();

  return (args: string[], file: string) => {
    given = ['program', ...args].map((each) => Buffer.from(`${each}\0`));
    input = Buffer.from(file);
    [output, told] = [[], []];
    // To load it anew for each run would take ten times as long.
    bytes(0, atFirst.length).set(atFirst);
    start();
    return { written: Buffer.concat(output), told: `${Buffer.concat(told)}`.trimEnd() };
  };
}
