import { randomInt } from '../../../engine/random';

/** A word on its way to the pet. */
export interface Walker {
  readonly word: string;
  x: number;
  /** Where it has set out. */
  from: number;
  readonly y: number;
  /** Letters that are typed already. */
  typed: number;
}

/** Design units a second, and seconds between two monsters. */
const SPEED = 50;
const APART = 4.32;
const HEAD_START = 3;
/** Beyond this line the pet can't hit them any more. */
const LINE = 350;
const LANES = [
  { from: 170, to: 250 },
  { from: 390, to: 480 },
];

/** Neighbours walk above and below each other. */
function laneOf(i: number) {
  const { from, to } = LANES[i % LANES.length];
  return randomInt(from, to);
}

export interface Ended {
  walker: Walker;
  /** What the server is told: letters that weren't typed are question marks. */
  answer: string;
  isHit: boolean;
}

/** Monsters with words walk in one after the other. The player types at the first one; it ends hit, or gets through. */
export class March {
  readonly walkers: Walker[];
  private readonly all: Walker[];
  /** Nobody waits for the first monster. */
  private time = HEAD_START;

  constructor(
    words: readonly string[],
    /** Where the monsters come from: outside of what is seen, also after the window has become wider. */
    private readonly edge: () => number,
    private readonly ended: (end: Ended) => void,
  ) {
    const from = edge();
    this.walkers = words.map((word, i) => ({ word, from, x: from, y: laneOf(i), typed: 0 }));
    this.all = [...this.walkers];
  }

  get current(): Walker | undefined {
    return this.walkers[0];
  }

  /** Moves all monsters by so many milliseconds. */
  step(ms: number) {
    this.time += ms / 1000;
    const edge = this.edge();
    for (const [i, walker] of this.all.entries()) {
      const walked = SPEED * (this.time - i * APART);
      if (walked <= 0) walker.from = edge;
      walker.x = walker.from - Math.max(walked, 0);
    }
    const { current } = this;
    if (current && current.x < LINE) this.end(false);
  }

  /** Says whether the character was the next letter. */
  type(character: string) {
    const { current } = this;
    if (!current || current.word[current.typed] !== character) return false;
    current.typed++;
    if (current.typed === current.word.length) this.end(true);
    return true;
  }

  private end(isHit: boolean) {
    const walker = this.walkers.shift();
    if (!walker) return;
    const { word, typed } = walker;
    this.ended({ walker, isHit, answer: word.slice(0, typed).padEnd(word.length, '?') });
  }
}
