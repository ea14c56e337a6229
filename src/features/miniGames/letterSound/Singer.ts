import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import { randomInt } from '../../../engine/random';
import { Animation } from '../../../engine/skeleton/frameAnimation';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { MIDDLE } from '../../../kit/panels';
import { FOLDER } from './LetterSoundViewUI';

const SIZE = { width: 100, height: 100 };
/** Not all blink at once. */
const LATEST = 900;

/** A letter with eyes. */
export class Singer extends Animation {
  private readonly crown = this.addChild(new Image());
  private isSmall = false;
  /** The letter jumps again and again, until it may rest. */
  sings = false;

  constructor(readonly letter: string) {
    super();
    assign(this as Singer, { source: 'animate/lettersound/letter.ani', ...SIZE, ...MIDDLE });
    assign(this.crown, { skin: `${FOLDER}/crown.png`, x: 50, y: 2, ...MIDDLE, visible: false });
    this.on('end', this.goOn, this);
    this.rest();
    clock.after(randomInt(0, LATEST), this.rest, this);
  }

  private show(clip: 'idle' | 'active', loop: boolean) {
    this.play(`${this.isSmall ? this.letter.toLowerCase() : this.letter}_${clip}`, loop);
  }

  rest() {
    this.sings = false;
    this.show('idle', true);
  }

  /** The letter jumps for joy, wherever it is touched. */
  act() {
    this.show('active', false);
    assign(this as Singer, { scaleX: 1.3, scaleY: 0.75 });
    tween(this as Singer, { scaleX: 1, scaleY: 1 }, 700, { ease: 'elasticOut' });
  }

  private goOn() {
    if (this.sings) this.act();
    else this.rest();
  }

  /** The letter comes back as the small one, or the large one. */
  turn(isSmall: boolean, delay: number) {
    const grow = () => {
      this.isSmall = isSmall;
      this.rest();
      tween(this as Singer, { scaleX: 1, scaleY: 1 }, 250);
    };
    tween(this as Singer, { scaleX: 0, scaleY: 0 }, 250, { delay, done: grow });
  }

  /** Letters that were found wear a crown until the stage is over. */
  get isFound() {
    return this.crown.visible;
  }
  set isFound(value: boolean) {
    this.crown.visible = value;
    if (!value) return;
    this.crown.scale = 0;
    tween(this.crown, { scaleX: 1, scaleY: 1 }, 500, { ease: 'backOut' });
  }
}
