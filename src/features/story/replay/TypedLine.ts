import type { Label } from '../../../engine/text/label';
import { clock } from '../../../engine/time/clock';

const PACE = 300;

/** Writes a line into a label, one character after the other, as fast as it is read aloud. */
export class TypedLine {
  private line = '';
  private written = 0;
  isTyping = false;

  /** `done` runs when all of the line is there. */
  constructor(
    private readonly text: Label,
    private readonly done: () => void,
  ) {}

  type(line: string) {
    this.stop();
    this.line = line;
    this.written = 0;
    this.text.text = '';
    this.isTyping = true;
    clock.every(PACE, this.next, this);
  }

  private next() {
    this.text.text = this.line.slice(0, ++this.written);
    if (this.written >= this.line.length) this.finish();
  }

  /** Writes all of the line at once. */
  finish() {
    this.stop();
    this.text.text = this.line;
    this.done();
  }

  stop() {
    this.isTyping = false;
    clock.cancelAll(this);
  }
}
