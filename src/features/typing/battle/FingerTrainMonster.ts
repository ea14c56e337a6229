/*
 * Draws one walker of a march as a monster with its word on a plate. Place and progress belong to
 * the walker and are only copied here, so the owner has to call follow after the march has moved
 * and showWord after a letter was typed. The swaying needs no call, as it starts with the monster
 * and keeps itself going.
 */
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { randomInt } from '../../../engine/random';
import { tween } from '../../../engine/time/tween';
import { ImgUtil } from '../../../figures/ImgUtil';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { styledText } from '../../../kit/text';
import type { Walker } from './March';

const COLOURS = { typed: '#ff3b1f', open: '#3a2a1a' };
const CHOSEN = { fillColor: '#e6f6ff', lineColor: '#2f92f2', lineWidth: 7 };

class FingerTrainMonsterUI extends viewLayout(
  box(
    {},
    picture('', { var: 'monsterImg', width: 150, height: 150, ...MIDDLE }),
    box(
      { var: 'contentImg', y: 100 },
      node('Rect', {
        var: 'plate',
        x: -105,
        y: -32,
        width: 210,
        height: 64,
        radius: 32,
        fillColor: '#fffaf0',
        lineColor: '#c57d33',
        lineWidth: 4,
      }),
      styledText({
        var: 'wordTxt',
        x: -105,
        y: -24,
        width: 210,
        align: 'center',
        fontSize: 40,
        font: FONT.word,
        bold: true,
      }),
    ),
  ),
) {}

/** A monster that carries a word. */
export class FingerTrainMonster extends FingerTrainMonsterUI {
  constructor(readonly walker: Walker) {
    super();
    this.name = 'FingerTrainMonster';
    ImgUtil.getMonsterImg(this.monsterImg, 100 + randomInt(1, GameData.monsterCount));
    this.follow();
    this.showWord();
    this.sway(4);
  }

  follow() {
    this.x = this.walker.x;
    this.y = this.walker.y;
  }

  showWord() {
    const { word, typed } = this.walker;
    // For the word "train" with 2 letters typed, the runs are "tr" in red and "ain" in dark brown.
    // An empty run is dropped, as before the first letter and after the last.
    this.wordTxt.runs = [
      { text: word.slice(0, typed), color: COLOURS.typed },
      { text: word.slice(typed), color: COLOURS.open },
    ].filter(({ text }) => text);
  }

  /** Makes the monster larger whose word is being typed, and lights its plate. */
  choose() {
    assign(this.plate, CHOSEN);
    // This scales the whole monster while the swaying turns just the picture, so the two tweens
    // don't touch the same values.
    tween(this, { scaleX: 1.2, scaleY: 1.2 }, 250, { ease: 'backOut' });
  }

  private sway(angle: number) {
    // Each swing starts the opposite one when it is done, from 4 to -4 and back. The plate isn't
    // turned, so the word stays level.
    tween(this.monsterImg, { rotation: angle }, 420, { ease: 'sineInOut', done: () => this.sway(-angle) });
  }
}
