import { layout } from '../../../engine/layout/layout';
import { picture } from '../../../kit/panels';
import { keyBox } from '../../../widgets/typing/keyBox';
import { typingScreen, wordBox } from '../typing/typingScreen';

/** A word to copy, its meaning, and a keyboard to type it on. */
export class CopyModeViewUI extends layout(
  typingScreen(
    picture('', { var: 'wordSplit', x: 352, y: 133, width: 200, height: 32 }),
    wordBox('#cc5959'),
    keyBox(),
  ),
) {}
