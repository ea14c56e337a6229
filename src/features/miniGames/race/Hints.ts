import { tapHere } from '../../../figures/tapHere';
import { NOSE } from './RaceCar';
import type { RaceGameUI } from './RaceGameUI';
import type { Run } from './Run';

/** Steps before something is there: high time to press a button. */
const SOON = 50;

/** Until the player knows both buttons, a hand shows when to press them. */
export class Hints {
  hasSmashed = false;
  hasCaught = false;
  private readonly boostHand;
  private readonly jumpHand;

  constructor(private readonly view: RaceGameUI) {
    this.boostHand = tapHere(view.speedBtn);
    this.jumpHand = tapHere(view.jumpBtn);
    this.hide();
  }

  hide() {
    this.boostHand.visible = this.jumpHand.visible = false;
  }

  /** `isWrong` and `isFuel` tell what comes. A player who is short of fuel is shown again how to get at it. */
  show({ speed, isLow }: Run, isWrong: boolean, isFuel: boolean) {
    const isSoon = ({ x }: { x: number }) => x > NOSE && x < NOSE + SOON * speed;
    const { wordBubble, fuelImg } = this.view;
    this.boostHand.visible = isWrong && !this.hasSmashed && isSoon(wordBubble);
    this.jumpHand.visible = isFuel && (isLow || !this.hasCaught) && isSoon(fuelImg);
  }
}
