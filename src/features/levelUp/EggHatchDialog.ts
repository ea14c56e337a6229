import { keepFit } from '../../app/fit';
import { GameData } from '../../core/GameData';
import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import { eggOf, PetSkeleton } from '../../figures/PetSkeleton';
import { playersPet } from '../../figures/playersPet';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { tapHere } from '../../figures/tapHere';
import { TestDis } from '../../net/TestDis';
import { say } from '../../sound/say';
import { EggHatchDialogUI } from './EggHatchDialogUI';

/** Each egg has a shaking of its own, by the pet in it. */
const SHAKING: Record<number, string> = { 101: 'dan03', 102: 'dan01', 103: 'dan02' };
const CRACKED = 1;
/** Milliseconds until the way on is there in any case. */
const LONGEST = 6000;

/** The egg shakes. Then it has cracked, or the pet stands there. */
export class EggHatchDialog extends EggHatchDialogUI {
  private readonly isCracked = GameData.eggState === CRACKED;
  private readonly transitionAni: SkeletonBox;
  /** The figure at the end of the shaking. It is there from the start, so that nobody waits for it then. */
  private readonly eggAni: GameNode;

  constructor(petId: number) {
    super();
    this.name = 'EggHatchDialog';
    this.closeEffect = null;
    keepFit(this);
    this.sureBtn.on('click', this.close, this);
    // A quick finger would miss the pet. It still gets on when the shaking can't be shown.
    this.sureBtn.visible = false;
    clock.after(LONGEST, this.offerWayOn, this);
    this.titleTxt.text = this.isCracked ? '哇，你的精灵就要破壳而出了！' : '恭喜，你的精灵破壳而出了！';
    const file = `spine/podan00${this.isCracked ? 1 : 2}.sk`;
    this.transitionAni = new SkeletonBox(file, SHAKING[petId], 0.3, false, this.hatched);
    this.petBox.addChild(this.transitionAni);
    this.eggAni = this.petBox.addChild(
      this.isCracked ? new SkeletonBox(eggOf(petId, true), 'idle', 0.3) : playersPet(0.8),
    );
    this.eggAni.visible = false;
  }

  private hatched = () => {
    this.transitionAni.destroy();
    say(`sound/guide/${this.isCracked ? 'eggCracks' : 'hatched'}.wav`, this);
    this.eggAni.visible = true;
    if (this.eggAni instanceof PetSkeleton) this.eggAni.cheer();
    this.offerWayOn();
  };

  private offerWayOn() {
    if (this.sureBtn.visible) return;
    this.sureBtn.visible = true;
    tapHere(this.sureBtn);
  }

  override close() {
    if (this.isClose) return;
    super.close();
    TestDis.Emit('eggShown');
  }
}
