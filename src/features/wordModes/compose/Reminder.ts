import { assign } from '../../../engine/assign';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { fitText } from '../../../kit/runTime/fitText';
import { type NewComposeViewUI, REMINDER } from './NewComposeViewUI';

const SHOWN_FOR = 4000;

/** The pet keeps a missed word in sight while the next one comes already: children need longer to read it. */
export class Reminder {
  constructor(private readonly ui: Pick<NewComposeViewUI, 'missedBox' | 'missedTxt' | 'missedCnTxt'>) {}

  show(word: string, meaning: string) {
    const { missedBox, missedTxt, missedCnTxt } = this.ui;
    missedTxt.text = word;
    missedCnTxt.text = meaning;
    for (const text of [missedTxt, missedCnTxt]) fitText(text, REMINDER.text);
    assign(missedBox, { visible: true, scale: 0 });
    tween(missedBox, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut' });
    clock.after(SHOWN_FOR, this.hide, this.ui.missedBox);
  }

  /** The word that is asked now may not stand there. */
  hideAnswer(word: string) {
    if (this.ui.missedTxt.text === word) this.hide();
  }

  readonly hide = () => {
    clock.cancelAll(this.ui.missedBox);
    this.ui.missedBox.visible = false;
  };
}
