import type { SpelledWord } from '../../../core/rules/spelling/SpelledWord';
import type { GameNode } from '../../../engine/node';
import { page } from '../../../engine/page';
import { clock } from '../../../engine/time/clock';
import { tapFromLeft, tapHere } from '../../../figures/tapHere';
import { keyboard } from '../../../widgets/typing/hearKeys';

/** A player who types nothing for so long may have no keyboard any more. */
const LOST = 8000;

/** A hand that helps a player who can't go on: to the keys on the screen, or to the key that gives up a wrong word. */
export class KeyHint {
  private at?: GameNode | null;
  private hand?: GameNode | null;

  constructor(private readonly view: Record<'keyBox' | 'keys' | 'showKey', GameNode>) {}

  update(word: SpelledWord) {
    const { keyBox, keys, showKey } = this.view;
    const isWrong = word.isFull && word.rightCount < word.cells.length;
    clock.cancel(this.showWay, showKey);
    if (!keyBox.visible && !word.cells.some(({ typed }) => typed)) clock.after(LOST, this.showWay, showKey);
    if (keyBox.visible) this.pointAt(isWrong ? keys.child('enter') : null);
    else this.pointAt(isWrong || (page.isTouched && !keyboard.isHeard) ? showKey : null);
  }

  private readonly showWay = () => this.pointAt(this.view.showKey);

  private pointAt(node?: GameNode | null) {
    if (node === this.at) return;
    this.hand?.destroy();
    this.at = node;
    this.hand = node && (node === this.view.showKey ? tapFromLeft(node) : tapHere(node));
  }
}
