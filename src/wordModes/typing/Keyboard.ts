import type { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { tween } from '../../engine/time/tween';

const NORMAL = 'img/wordGame/img_key.png';
const WANTED = 'img/wordGame/img_key_wanted.png';
const DEPTH = 6;

/** The keyboard on the screen. Its keys bear the names of their letters, and each has a cap that goes down. */
export class Keyboard {
  private wanted?: GameNode;
  private stopPulse = () => {};

  constructor(
    private readonly keys: GameNode,
    typed: (letter: string) => void,
  ) {
    for (const key of keys.children)
      key.on(
        'down',
        () => {
          this.press(key.name);
          typed(key.name);
        },
        key,
      );
  }

  /** Also when the letter comes from a real keyboard. */
  press(letter: string) {
    const cap = this.keys.child(letter.toLowerCase())?.children[0];
    if (!cap) return;
    cap.y = DEPTH;
    tween(cap, { y: 0 }, 220, { ease: 'backOut', delay: 60 });
  }

  /** The key of this letter calls for a finger. */
  pointAt(letter: string) {
    this.stopPulse();
    if (this.wanted) this.dress(this.wanted, NORMAL);
    this.wanted = this.keys.child(letter.toLowerCase());
    if (!this.wanted) return;
    this.dress(this.wanted, WANTED);
    this.pulse(this.wanted);
  }

  private dress(key: GameNode, skin: string) {
    key.scale = 1;
    (key.children[0].children[0] as Image).skin = skin;
  }

  private pulse(key: GameNode) {
    const again = () => {
      key.scale = 1;
      this.pulse(key);
    };
    this.stopPulse = tween(key, { scaleX: 0.9, scaleY: 0.9 }, 200, { delay: 250, done: again });
  }
}
