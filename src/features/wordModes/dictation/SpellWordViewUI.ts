import { layout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { fullScreenKey } from '../../../widgets/typing/fullScreenKey';
import { keyBox } from '../../../widgets/typing/keyBox';
import { cursorRow, typingScreen, wordBox } from '../typing/typingScreen';

/** A word to write from hearing it, what it means, and a keyboard. */
export class SpellWordViewUI extends layout(
  typingScreen(
    wordBox(COLOR.right, cursorRow()),
    keyBox('words'),
    fullScreenKey(350, 650),
    box(
      { var: 'editBox' },
      button('img/wordGame/img_reset.png', { var: 'refreshBtn', x: 350, y: 571 }),
      button('img/wordGame/img_erase.png', { var: 'delBtn', x: 950, y: 571 }),
    ),
  ),
) {}
