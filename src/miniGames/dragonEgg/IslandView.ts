/*
 * Shows one egg on its island with a word on it, or a question mark where the word has to be
 * heard. The word is fixed when the island is made; wobble and hatch only change the look.
 */
import { viewLayout } from '../../engine/layout/layout';
import { tween } from '../../engine/time/tween';
import { box, MIDDLE, picture } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';

const FOLDER = 'img/smallgmae/dragonEgg';

class IslandViewUI extends viewLayout(
  box(
    { mouseEnabled: true },
    picture(`${FOLDER}/island.png`, { y: 70, ...MIDDLE }),
    picture(`${FOLDER}/egg.png`, { var: 'eggImg', y: 48, anchorX: 0.5, anchorY: 1 }),
    label({
      var: 'wordTxt',
      y: -22,
      size: 40,
      font: FONT.word,
      bold: true,
      color: '#ffffff',
      stroke: 6,
      strokeColor: '#6b3d12',
      ...MIDDLE,
    }),
  ),
) {}

/** An egg on an island of its own; what it stands for is read, or heard at a tap. */
export class IslandView extends IslandViewUI {
  constructor(
    readonly word: string,
    isHeard: boolean,
  ) {
    // Builds the children first; wordTxt doesn't exist before it.
    super();
    this.wordTxt.text = isHeard ? '?' : word;
  }

  wobble() {
    // Each swing starts when the one before is done, 370 ms in all, and the last ends upright. The
    // egg is anchored at its bottom, so it rocks on its foot.
    tween(this.eggImg, { rotation: 9 }, 110, {
      done: () =>
        tween(this.eggImg, { rotation: -7 }, 140, { done: () => tween(this.eggImg, { rotation: 0 }, 120) }),
    });
  }

  hatch() {
    // Nothing in this class brings the word or the whole egg back.
    this.wordTxt.visible = false;
    this.eggImg.skin = `${FOLDER}/egg_o.png`;
  }
}
