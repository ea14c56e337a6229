import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { randomInt } from '../../engine/random';
import { Animation } from '../../engine/skeleton/frameAnimation';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { MIDDLE } from '../../kit/panels';
import { FOLDER } from './LetterSoundViewUI';

const SIZE = { width: 100, height: 100 };
/** Not all blink at once. */
const LATEST = 900;

/** A letter with eyes. */
export class Singer extends Animation {
  private readonly crown = this.addChild(new Image());

  constructor(readonly letter: string) {
    super();
    assign(this as Singer, { source: 'animate/lettersound/letter.ani', ...SIZE, ...MIDDLE });
    assign(this.crown, { skin: `${FOLDER}/crown.png`, x: 50, y: 2, ...MIDDLE, visible: false });
    this.on('end', this.rest, this);
    this.rest();
    clock.after(randomInt(0, LATEST), this.rest, this);
  }

  private rest() {
    this.play(`${this.letter}_idle`);
  }

  /** It jumps for joy, wherever it is touched. */
  act() {
    this.play(`${this.letter}_active`, false);
    assign(this as Singer, { scaleX: 1.3, scaleY: 0.75 });
    tween(this as Singer, { scaleX: 1, scaleY: 1 }, 700, { ease: 'elasticOut' });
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
