import { fitDialog } from '../../../app/fit';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { AGAIN, LEAVE } from '../../../kit/wording';
import type { SpeechScore } from '../../../net/protocol/speech';
import { say } from '../../../sound/say';

class SynchroResultViewUI extends layout(
  dialogPanel(
    { title: '', titleVar: 'tipsTxt', width: 480, height: 380, closes: false },
    picture('', { var: 'verdictImg', x: 240, y: 162, ...MIDDLE, scaleX: 0.85, scaleY: 0.85 }),
    box(
      { var: 'coinBox', x: 240, y: 146 },
      picture('img/common/金币.png', { width: 108, height: 108, ...MIDDLE }),
      title({ var: 'countTxt', size: 42, y: 84 }),
    ),
    pillButton({ var: 'sureBtn', text: LEAVE, x: 240, y: 318 }),
    pillButton({ var: 'againBtn', text: AGAIN, tone: 'green', x: 350, y: 318 }),
  ),
) {}

/** Whether the words of a letter group were read well, and the coins that it has brought. */
export class SynchroResultView extends SynchroResultViewUI {
  /** The player wants to read the group once more. */
  isAgain = false;

  constructor({ PassFlag, Prize }: Pick<SpeechScore, 'PassFlag' | 'Prize'>) {
    super();
    this.name = 'SynchroResultView';
    fitDialog(this);
    const isPassed = PassFlag === 1;
    this.tipsTxt.text = isPassed ? '闯关成功' : '闯关失败';
    say(`sound/aside/langdu/${isPassed ? 'passed' : 'failed'}.wav`, this);
    const coins = coinsOf(Prize);
    this.countTxt.text = `x${coins}`;
    this.coinBox.visible = coins > 0;
    this.verdictImg.skin = coins ? '' : `img/pronounce/${isPassed ? 'well-done' : 'try-again'}.png`;
    this.sureBtn.on('click', this.close, this);
    this.againBtn.on('click', this.again, this);
    this.againBtn.visible = !isPassed;
    if (!isPassed) this.sureBtn.x = 130;
  }

  private again() {
    this.isAgain = true;
    this.close();
  }
}

/** Some servers send the bare number. */
const coinsOf = (prize: SpeechScore['Prize'] | number = 0) =>
  typeof prize === 'number' ? prize : (prize.Coin ?? 0);
