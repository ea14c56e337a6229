import { GameData } from '../core/GameData';
import { TestDis } from '../net/TestDis';
import { PetSkeletonUI } from './PetSkeletonUI';
import { SkeletonBox } from './SkeletonBox';

type Done = () => void;

/** How the files of each pet, and of the egg that it comes from, begin. */
const FIGURES: Record<number, { pet: string; egg: string }> = {
  101: { pet: 'leidian', egg: 'shandianXT' },
  102: { pet: 'huli', egg: 'yinghuaXT' },
  103: { pet: 'long', egg: 'shuiXT' },
};

/** The egg of a pet: whole, or cracked so that the pet looks out. */
export const eggOf = (petModelId: number, cracked: boolean) =>
  `spine/${(FIGURES[petModelId] ?? FIGURES[101]).egg}0${cracked ? 2 : 1}.sk`;

/** A pet that moves. It stands on its own place. */
export class PetSkeleton extends PetSkeletonUI {
  figure: SkeletonBox;

  /** The player's own pet may still be an egg; `isSelf` is false for the pets of others. */
  constructor(petModelId = 101, petLevel = 1, scale = 1, frameRate = 1, isSelf = true) {
    super();
    const files = FIGURES[petModelId] ?? FIGURES[101];
    const isEgg = () => isSelf && GameData.eggState >= 0;
    const look = () =>
      isEgg()
        ? new SkeletonBox(eggOf(petModelId, GameData.eggState === 1), 'idle', scale === 1 ? 0.3 : 0.2)
        : new SkeletonBox(`newspine/unlimit/pet/${files.pet}0${petLevel || 1}.sk`, 'idle', scale);
    this.figure = this.addChild(look());
    this.setFrameRate(frameRate);
    if (!isEgg()) return;
    const hatch = () => {
      this.figure.destroy();
      this.figure = this.addChild(look());
      this.setFrameRate(frameRate);
    };
    TestDis.AddNotice('eggShown', this, hatch);
  }

  setFrameRate(rate: number) {
    this.figure.setPlayRate(rate);
  }

  attack(done?: Done) {
    this.playOnce('skill', done);
  }

  underAttack(done?: Done) {
    this.playOnce('attack', done);
  }

  run() {
    this.figure.changeAni('run');
  }

  /** Shows off; not yet on the first levels of the first island. */
  playAction(loop = true) {
    if (GameData.nowBigID === 1 && GameData.nowSmallID < 10) return;
    this.cheer(loop);
  }

  /** Is glad for the player, wherever they are. */
  cheer(loop = false) {
    if (loop) this.figure.changeAni('action');
    else this.playOnce('action');
  }

  dispose() {
    this.figure.dispose();
    this.destroyChildren();
  }

  private playOnce(ani: string, done?: Done) {
    this.figure.changeAni(ani, false, () => {
      this.figure.changeAni('idle');
      done?.();
    });
  }
}
