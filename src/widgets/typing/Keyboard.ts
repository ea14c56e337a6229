import type { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { isTooSoon } from '../../engine/pointer';
import type { Label } from '../../engine/text/label';
import { tween } from '../../engine/time/tween';
import type { Keys } from './hearKeys';
import { KEY_SKIN } from './keyBox';
import { pulse } from './pulse';

const DEPTH = 6;

/** Keys that do something else than to write their name. */
const CAPS = 'capsLK';
const COMMANDS = { enter: 'enter', del: 'erase' } as const;

/** The keyboard on the screen (`keyBox`). Its keys bear the names of their letters, and each has a cap that goes down. */
export class Keyboard {
  private wanted?: GameNode;
  private stopPulse = () => {};
  private capitals = false;
  /** The letter that is pointed at. */
  private next = '';

  constructor(
    private readonly keys: GameNode,
    private readonly heard: Keys,
  ) {
    for (const key of keys.children) {
      key.switches = key.name === CAPS;
      key.on('down', () => this.tap(key), key);
    }
  }

  private tap(key: GameNode) {
    const { name } = key;
    this.sink(key);
    if (name === CAPS) isTooSoon() || this.setCapitals(!this.capitals);
    else if (name in COMMANDS) this.heard[COMMANDS[name as keyof typeof COMMANDS]]?.();
    else this.heard.typed?.(this.capitals ? name.toUpperCase() : name);
  }

  /** Capitals stay until they are switched off, or a new word begins. */
  setCapitals(on: boolean) {
    this.capitals = on;
    for (const key of this.keys.children) {
      if (key.name === CAPS) this.dress(key, on ? KEY_SKIN.wanted : KEY_SKIN.plain);
      else if (key.name.length === 1)
        (key.children[0].children[1] as Label).text = on ? key.name.toUpperCase() : key.name;
    }
    if (this.next) this.pointAt(this.next);
  }

  /** Also when the letter comes from a real keyboard. */
  press(letter: string) {
    const key = this.keys.child(letter.toLowerCase());
    if (key) this.sink(key);
  }

  private sink(key: GameNode) {
    const [cap] = key.children;
    cap.y = DEPTH;
    tween(cap, { y: 0 }, 220, { ease: 'backOut', delay: 60 });
  }

  /** The key of this letter calls for a finger; before a capital, the key for capitals does. */
  pointAt(letter: string) {
    this.next = letter;
    this.stopPulse();
    if (this.wanted) this.dress(this.wanted, this.isOn(this.wanted) ? KEY_SKIN.wanted : KEY_SKIN.plain);
    const small = letter.toLowerCase();
    const switchesCase = small !== letter.toUpperCase() && (letter !== small) !== this.capitals;
    this.wanted = (switchesCase && this.keys.child(CAPS)) || this.keys.child(small);
    if (!this.wanted) return;
    this.dress(this.wanted, KEY_SKIN.wanted);
    this.stopPulse = pulse(this.wanted);
  }

  private isOn(key: GameNode) {
    return key.name === CAPS && this.capitals;
  }

  private dress(key: GameNode, skin: string) {
    (key.children[0].children[0] as Image).skin = skin;
  }
}
