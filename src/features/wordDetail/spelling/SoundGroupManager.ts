import type { GameNode } from '../../../engine/node';
import { sounds } from '../../../engine/sound/sounds';
import { clock } from '../../../engine/time/clock';
import { lightUp } from '../../../kit/runTime/lightUp';
import { SoundUtil } from '../../../sound/SoundUtil';

/** A recording of the content server, and the nodes that light up while it is heard. */
export interface ChainItem {
  targets: readonly (GameNode | undefined)[];
  sound: string;
}

/** No recording holds the chain for longer. */
const LONGEST = 3000;

/** Plays recordings one after the other. Recordings that the server doesn't have are left out. */
export class SoundGroupManager {
  private items?: readonly ChainItem[];
  private at = 0;
  /** Answers to an earlier item come too late. */
  private turn = 0;

  /** Items that are added to the list while it plays are played too. */
  playSoundGroup(items: readonly ChainItem[]) {
    this.items = items;
    this.at = 0;
    this.play();
  }

  stopSound() {
    if (!this.items) return;
    this.items = undefined;
    this.turn++;
    clock.cancelAll(this);
    sounds.stopAll();
  }

  private play() {
    const item = this.items?.[this.at];
    const turn = ++this.turn;
    if (!item) return;
    for (const target of item.targets) if (target) lightUp(target);
    const goOn = () => {
      if (turn === this.turn) this.next();
    };
    SoundUtil.checkRemoteResource(item.sound, (there) => {
      if (there && turn === this.turn) SoundUtil.playSound(item.sound, goOn);
      else goOn();
    });
    clock.after(LONGEST, this.cut, this, item.sound);
  }

  private cut(sound: string) {
    SoundUtil.stopSound(sound);
    this.next();
  }

  private next() {
    clock.cancel(this.cut, this);
    this.at++;
    this.play();
  }
}
