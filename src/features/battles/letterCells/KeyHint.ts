import { InsertTypeEnum, type SpelledWord } from '../../../core/rules/spelling/SpelledWord';
import type { GameNode } from '../../../engine/node';
import { page } from '../../../engine/page';
import { clock } from '../../../engine/time/clock';
import { MovingHand } from '../../../figures/MovingHand';
import { keyboard } from '../../../widgets/typing/hearKeys';

/** A player who types nothing for so long may have no keyboard any more, or can't spell the word. */
const LOST = 8000;

type View = Record<'keyBox' | 'keys' | 'showKey', GameNode> & {
  charList: { cellAt(index: number): GameNode | undefined };
};

/**
 * A hand that helps a player who can't go on: to the keys on the screen, to a letter that is right but for its case, or to
 * the key that gives a word up.
 */
export class KeyHint {
  private readonly hand = new MovingHand();

  constructor(
    private readonly view: View,
    /** Whoever gives a word up learns it. */
    private readonly showsAnswer: boolean,
  ) {}

  update(word: SpelledWord) {
    const { keyBox, showKey, charList } = this.view;
    const { cells, isFull, rightCount, wrongCase, cursor, state, isDone } = word;
    clock.cancel(this.showWay, showKey);
    if (wrongCase >= 0 && wrongCase !== cursor) return this.hand.callTo(charList.cellAt(wrongCase));
    const isWrong = isFull && rightCount < cells.length;
    // The next key is lit already.
    const isLed = wrongCase >= 0 || state === InsertTypeEnum.Look;
    const needsKeys = page.isTouched && !keyboard.isHeard;
    if (keyBox.visible ? isWrong && !isLed : isWrong || needsKeys) return this.showWay();
    this.hand.callTo(undefined);
    if (!isDone && (!keyBox.visible || (this.showsAnswer && !isLed)))
      clock.after(LOST, this.showWay, showKey);
  }

  private readonly showWay = () => {
    const { keyBox, keys, showKey } = this.view;
    this.hand.callTo(keyBox.visible ? keys.child('enter') : showKey);
  };
}
