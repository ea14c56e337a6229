/*
 * Draws one island with an egg that carries a word, and plays the egg's reactions. DragonEggGame
 * decides which reaction fits: a wobble, a wave as the right answer, or hatching followed by
 * clear().
 */
import { viewLayout } from '../../../engine/layout/layout';
import { tween } from '../../../engine/time/tween';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { choiceText, showChoice } from '../frame/choiceText';
import { hop } from '../frame/hop';

const FOLDER = 'img/smallgmae/dragonEgg';

class IslandViewUI extends viewLayout(
  box(
    { mouseEnabled: true },
    picture(`${FOLDER}/island.png`, { y: 70, ...MIDDLE }),
    box(
      { var: 'eggBox', y: 48 },
      picture(`${FOLDER}/egg.png`, { var: 'eggImg', anchorX: 0.5, anchorY: 1 }),
      choiceText({ y: -70 }, '#6b3d12'),
    ),
  ),
) {}

/** An egg on an island of its own. */
export class IslandView extends IslandViewUI {
  constructor(
    readonly word: string,
    isHeard: boolean,
  ) {
    super();
    showChoice(this, word, isHeard);
  }

  wobble() {
    const { eggBox } = this;
    const back = () => tween(eggBox, { rotation: 0 }, 120);
    // Three swings of 90, 140 and 120 ms, to 9, then -7, then upright.
    tween(eggBox, { rotation: 9 }, 90, { done: () => tween(eggBox, { rotation: -7 }, 140, { done: back }) });
  }

  /** Shows that this egg would have been the right one. */
  wave() {
    showChoice(this, this.word, false);
    hop(this.eggBox);
  }

  hatch() {
    showChoice(this, '', false);
    this.eggImg.skin = `${FOLDER}/egg_o.png`;
  }

  /** Only the island stays, to stand on. */
  clear() {
    // The click handler knows only its column, so a tap on this old island would otherwise choose
    // the new egg above it.
    this.mouseEnabled = false;
    tween(this.eggBox, { alpha: 0 }, 300);
  }
}
