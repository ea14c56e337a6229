import type { SpelledWord } from '../../../core/rules/spelling/SpelledWord';
import type { GameNode } from '../../../engine/node';
import { page } from '../../../engine/page';
import { clock } from '../../../engine/time/clock';
import { MovingHand } from '../../../figures/MovingHand';
import { tapFromAbove, tapFromLeft } from '../../../figures/tapHere';
import { keyboard } from '../../../widgets/typing/hearKeys';

/** A player who types nothing for so long may have no keyboard any more. */
const LOST = 8000;

type View = Record<'keyBox' | 'keys' | 'showKey', GameNode> & {
  charList: { cellAt(index: number): GameNode | undefined };
};

/**
 * A hand that helps a player who can't go on: to the keys on the screen, to a letter that is right but for its case, or to
 * the key that gives up a wrong word.
 */
export class KeyHint {
  private readonly hand = new MovingHand();

  constructor(private readonly view: View) {}

  update(word: SpelledWord) {
    const { keyBox, keys, showKey, charList } = this.view;
    const { cells, isFull, rightCount, wrongCase, cursor } = word;
    const isWrong = isFull && rightCount < cells.length;
    clock.cancel(this.showWay, showKey);
    if (!keyBox.visible && !cells.some(({ typed }) => typed)) clock.after(LOST, this.showWay, showKey);
    if (wrongCase >= 0 && wrongCase !== cursor) this.hand.callTo(charList.cellAt(wrongCase), tapFromAbove);
    else if (keyBox.visible) this.hand.callTo(isWrong && wrongCase < 0 ? keys.child('enter') : undefined);
    else if (isWrong || (page.isTouched && !keyboard.isHeard)) this.showWay();
    else this.hand.callTo(undefined);
  }

  private readonly showWay = () => this.hand.callTo(this.view.showKey, tapFromLeft);
}
