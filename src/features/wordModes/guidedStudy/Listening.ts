import { clock } from '../../../engine/time/clock';
import { hear, type Piece } from './pieces';

/** A voice that never tells its end holds nobody for longer. */
const LONGEST = 5000;

interface Heard {
  /** The piece was not heard before. */
  isNew: boolean;
  /** False when nobody waited for the end any longer. */
  toTheEnd: boolean;
}

/** The pieces of a word are heard from the front, one at a time; once all were, any of them again. */
export class Listening {
  /** How many pieces were heard. */
  count = 0;
  private current?: object;

  constructor(private readonly pieces: readonly Piece[]) {}

  get isDone() {
    return this.count >= this.pieces.length;
  }

  mayPlay(index: number) {
    return !this.current && (this.isDone || index === this.count);
  }

  play(index: number, done: (heard: Heard) => void) {
    const voice = {};
    const isNew = !this.isDone;
    const end = (toTheEnd: boolean) => {
      if (this.current !== voice) return;
      this.stop();
      if (isNew) this.count++;
      done({ isNew, toTheEnd });
    };
    this.current = voice;
    clock.after(LONGEST, end, this, false);
    hear(this.pieces[index].voice, () => end(true));
  }

  /** Ends the voice, and nothing comes of it. */
  stop() {
    this.current = undefined;
    clock.cancelAll(this);
  }
}
