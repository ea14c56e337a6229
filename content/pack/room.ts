import { availableParallelism, freemem, totalmem } from 'node:os';

const MB = 1024 ** 2;

/** What the game and its packer take themselves, and what each picture or sound does that is made meanwhile. */
const ALWAYS = 1100 * MB;
const EACH = 150 * MB;

/** More at once would take all together beyond 2 GB while somebody plays. */
const MOST = 7;

/** So many pictures and sounds are made at once: fewer where memory is short, which only takes longer. */
export function roomHere() {
  // macOS fills all memory with what it can do without, and calls little of it free.
  const free = process.platform === 'darwin' ? totalmem() : freemem();
  const memory = Math.min(free, process.constrainedMemory() || free);
  return Math.max(1, Math.min(availableParallelism(), MOST, Math.floor((memory - ALWAYS) / EACH)));
}
