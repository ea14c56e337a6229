import { assign } from '../../engine/assign';
import { GameNode } from '../../engine/node';
import { Rect } from '../../engine/shapes';
import { clock } from '../../engine/time/clock';
import type { Reading } from './Reading';

const BARS = 7;
const BAR = { width: 12, height: 12, radius: 6, fillColor: '#55b833' };
const GAP = 22;
/** Beyond the microphone in the middle. */
const FIRST = 92;
const HIGHEST = 96;

/** The player sees that it is heard: its voice runs in waves from the microphone to both sides. */
export class VoiceWaves extends GameNode {
  private readonly sides = [-1, 1].map((way) =>
    Array.from({ length: BARS }, (_, i) => this.addChild(bar(way * (FIRST + GAP * i)))),
  );
  private levels: number[] = [];

  constructor() {
    super();
    this.rest();
  }

  follow(reading: Reading<unknown>) {
    // Phone apps don't tell how loud it is.
    if (reading.level === undefined) return;
    this.visible = true;
    clock.everyFrames(2, this.move, this, reading);
  }

  rest() {
    clock.cancel(this.move, this);
    this.levels = [];
    this.visible = false;
  }

  private move({ level = 0 }: Reading<unknown>) {
    this.levels = [level, ...this.levels].slice(0, BARS);
    for (const side of this.sides)
      for (const [i, one] of side.entries()) {
        // Soft voices are to be seen, too.
        const height = BAR.height + Math.sqrt(this.levels[i] ?? 0) * (HIGHEST - BAR.height);
        assign(one, { height, y: -height / 2 });
      }
  }
}

const bar = (middle: number) => assign(new Rect(), { ...BAR, x: middle - BAR.width / 2 });
