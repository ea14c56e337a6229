/*
 * Tells the player how a reading went, with a picture of winning or losing, a spoken aside, a coin
 * count and two buttons. The constructor settles all of it from the pass flag, the prize and
 * whether the player could be heard. Both buttons close the view. What tells them apart afterwards
 * is `isAgain`, which is false unless the player asked for another round.
 */
import { assign } from '../../../engine/assign';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, picture, SCREEN } from '../../../kit/panels';
import { heading } from '../../../kit/text';
import { AGAIN, LEARN_ON, LEAVE } from '../../../kit/wording';
import type { SpeechScore } from '../../../net/protocol/speech';
import { say } from '../../../sound/say';
import { lineUp } from '../../../widgets/results/lineUp';
import { ground, lostGame, wonGame } from '../../../widgets/results/resultParts';
import { layGround, showOutcome } from '../../../widgets/results/summary';

class SynchroResultViewUI extends layout(
  box(
    SCREEN,
    ground(),
    wonGame(
      heading({ var: 'tipsTxt', x: 650, y: 334, size: 40 }),
      box(
        { var: 'coinBox', x: 650, y: 438 },
        picture('img/common/金币.png', { x: -56, width: 108, height: 108, anchorX: 0.5, anchorY: 0.5 }),
        heading({ var: 'countTxt', x: 20, size: 46, anchorX: 0 }),
      ),
    ),
    lostGame(),
    pillButton({ var: 'sureBtn', textVar: 'sureTxt', text: '', y: 615, size: 34 }),
    pillButton({ var: 'againBtn', textVar: 'againTxt', text: '', y: 615, size: 34 }),
  ),
) {}

/** In place of praise for what could only be looked at. The voice says the same. */
const SEEN = {
  text: '这一组学完啦！\n等有了麦克风，再来大声读一读吧！',
  align: 'center',
  fontSize: 76,
  y: 390,
} as const;

/** Whether the words of a letter group were read well, and the coins that it has brought. */
export class SynchroResultView extends SynchroResultViewUI {
  /** The player wants to read the group once more. */
  isAgain = false;

  /**
   * `isHeard` changes the voice and the text only after a pass; a failed reading sounds and looks
   * the same either way.
   */
  constructor({ PassFlag, Prize }: Pick<SpeechScore, 'PassFlag' | 'Prize'>, isHeard = true) {
    super();
    this.name = 'SynchroResultView';
    this.popupEffect = this.closeEffect = null;
    layGround(this);
    // Strict comparison: the number 1 is a pass, and other values lead to the losing side.
    const isPassed = PassFlag === 1;
    showOutcome(this, isPassed ? 'vic' : 'def', '还差一点点！再读一次，\n你一定行！');
    say(`sound/aside/langdu/${!isPassed ? 'failed' : isHeard ? 'passed' : 'seen'}.wav`, this);
    this.tipsTxt.text = isPassed ? '闯关成功' : '闯关失败';
    // The prize may be absent, a bare number or an object: nothing gives 0, 5 gives 5, `{ Coin: 3
    // }` gives 3. At 0 the coin box is hidden.
    const coins = coinsOf(Prize);
    this.countTxt.text = `x${coins}`;
    this.coinBox.visible = coins > 0;
    // Has to follow the line that sets `tipsTxt.text`, since SEEN replaces that text along with
    // its size and place.
    if (isPassed && !isHeard) assign(this.tipsTxt, SEEN);
    this.sureBtn.on('click', this.close, this);
    this.againBtn.on('click', this.again, this);
    const { sureBtn, sureTxt, againBtn, againTxt } = this;
    if (isPassed) lineUp([sureBtn, sureTxt, LEARN_ON], [againBtn, againTxt, undefined]);
    else lineUp([sureBtn, sureTxt, LEAVE], [againBtn, againTxt, AGAIN]);
  }

  private again() {
    // Set before closing, so that whatever runs on close already reads the player's wish.
    this.isAgain = true;
    this.close();
  }
}

/** Some servers send the bare number. */
const coinsOf = (prize: SpeechScore['Prize'] | number = 0) =>
  typeof prize === 'number' ? prize : (prize.Coin ?? 0);
