import { layout } from '../../../engine/layout/layout';
import { picture } from '../../../kit/panels';
import { keyBox } from '../../../widgets/typing/keyBox';
import { typingScreen, wordBox } from '../typing/typingScreen';

/** The place of the picture that shows how a word is put together: under its meaning, or over its picture. */
export const SPLIT = { beside: { x: 378, y: 340 }, below: { x: 352, y: 133 } };

/** A word to copy, its meaning, and a keyboard to type it on. */
export class CopyModeViewUI extends layout(
  typingScreen(picture('', { var: 'wordSplit', width: 200, height: 32 }), wordBox('#cc5959'), keyBox()),
) {}
