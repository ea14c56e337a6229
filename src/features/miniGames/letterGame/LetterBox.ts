/*
 * Makes one letter block in a random colour and keeps whether it can be taken in mouseEnabled
 * alone, which starts as false, so a new block stays put until isLoose is set.
 */
import { viewLayout } from '../../../engine/layout/layout';
import { randomInt } from '../../../engine/random';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { title } from '../../../kit/text';
import { SIZE } from './board';
import { FOLDER } from './LetterGameViewUI';

const COLORS = 6;

/**
 * With the pivot at 40, 38 the x and y of a block are its middle, the same point that HOLES holds.
 */
class LetterBoxUI extends viewLayout(
  box(
    { ...SIZE, pivotX: SIZE.width / 2, pivotY: SIZE.height / 2, mouseEnabled: false },
    picture('', { var: 'bg' }),
    title({
      var: 'letterTxt',
      x: 40,
      y: 36,
      size: 52,
      font: FONT.word,
      bold: true,
      edge: '#00000044',
      ...MIDDLE,
    }),
  ),
) {}

/** A wooden block. The player can take it as long as it isn't in its hole. */
export class LetterBox extends LetterBoxUI {
  constructor(readonly letter: string) {
    super();
    this.bg.skin = `${FOLDER}/Block_${randomInt(1, COLORS)}.png`;
    this.letterTxt.text = letter;
  }

  get isLoose() {
    return !!this.mouseEnabled;
  }
  set isLoose(value: boolean) {
    this.mouseEnabled = value;
  }
}
