import { assign } from '../../../engine/assign';
import { viewLayout } from '../../../engine/layout/layout';
import { randomInt } from '../../../engine/random';
import { tween } from '../../../engine/time/tween';
import { ImgUtil } from '../../../figures/ImgUtil';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { fitText } from '../../../kit/runTime/fitText';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { FOLDER } from './BigGunGameUI';

const FIRST = 101;
const LAST = 290;
/** The same kinds come again on each island; one of them, a crocodile, would walk on its head. */
const KINDS = 36;
const HEAD_DOWN = 14;
const WALKERS = Array.from({ length: LAST - FIRST + 1 }, (_, i) => i)
  .filter((i) => i % KINDS !== HEAD_DOWN)
  .map((i) => FIRST + i);
/** Units that a monster walks in a frame, by stage. */
const SPEEDS = [0.5, 0.7, 1];
const FEET = 196;
const ROOM = 86;
/** At this size the three monsters no longer hide each other. */
const APART = 0.85;

class MonsterViewUI extends viewLayout(
  box(
    {
      width: 200,
      height: 200,
      pivotX: 100,
      hitArea: { x: 27, y: 20, width: 145, height: 180 },
      // The hand lies on the monster itself, not beside it.
      handAt: { x: 112, y: 140 },
    },
    box(
      { var: 'wordSp', x: 100, y: 98 },
      picture('', { var: 'boardImg', anchorX: 0.5, anchorY: 1 }),
      label({ var: 'wordTxt', y: -59, size: 44, font: FONT.word, bold: true, ...MIDDLE }),
      picture('', { var: 'wordImg', y: -73, width: 80, height: 80, ...MIDDLE }),
    ),
    picture('', { var: 'monsterImg', x: 100, y: FEET, width: 124, height: 124, anchorX: 0.5, anchorY: 1 }),
  ),
) {}

/** A monster comes out of the gate with an answer, and walks up to the player's wall. */
export class MonsterView extends MonsterViewUI {
  word = '';
  isWalking = false;
  /** The monster was hit, or is on its way home. */
  isGone = true;
  private speed = 0;
  private steps = 0;

  /** The monster comes from the gate to where its way begins. Nobody can aim at it before it stands apart. */
  come(word: string, pictured: boolean, level: number, way: { x: number; y: number }) {
    const { monsterImg, boardImg, wordTxt, wordImg } = this;
    this.word = word;
    this.speed = SPEEDS[level - 1];
    this.isGone = this.isWalking = false;
    ImgUtil.getMonsterImg(monsterImg, WALKERS[randomInt(0, WALKERS.length - 1)]);
    boardImg.skin = `${FOLDER}/${pictured ? 'pictureBg' : 'wordBg'}.png`;
    wordImg.skin = pictured ? ImgUtil.getWordDrawingUrl(word) : '';
    wordTxt.text = pictured ? '' : word;
    fitText(wordTxt, ROOM);
    this.wordSp.visible = true;
    monsterImg.scaleX = 1;
    assign(this as MonsterView, { x: 1200, y: 216, alpha: 0, scale: 0.5, rotation: 0, visible: true });
    this.mouseEnabled = false;
    tween(this as MonsterView, { alpha: 1 }, 400);
    tween(this as MonsterView, { ...way, scaleX: 1, scaleY: 1 }, 2000, {
      ease: 'quadOut',
      step: () => (this.mouseEnabled = this.scaleX > APART),
      done: this.startMove,
    });
  }

  startMove() {
    this.isWalking = !this.isGone;
  }

  /** The monster hops from foot to foot as long as it is there, and goes on up to the wall when nothing holds it. */
  step(wall: number) {
    const { monsterImg, wordSp } = this;
    const beat = Math.sin(++this.steps / (12 - 4 * this.speed));
    monsterImg.y = FEET - 9 * Math.abs(beat);
    monsterImg.rotation = 4 * beat;
    wordSp.rotation = -3 * beat;
    if (this.isWalking) this.x = Math.max(this.x - this.speed, wall);
  }

  /** The monster sees that it is aimed at. */
  startle() {
    assign(this.monsterImg, { scaleX: 0.8, scaleY: 1.3 });
    tween(this.monsterImg, { scaleX: 1, scaleY: 1 }, 600, { ease: 'elasticOut' });
  }

  die() {
    this.vanish({ y: this.y - 90, alpha: 0, rotation: 200 }, 500);
  }

  /** The monster runs for its life, as far as this. */
  scareRun(edge: number) {
    this.monsterImg.scaleX = -1;
    this.wordSp.visible = false;
    this.vanish({ x: edge }, 1000);
  }

  private vanish(to: { x?: number; y?: number; alpha?: number; rotation?: number }, ms: number) {
    if (this.isGone) return;
    this.isGone = true;
    this.isWalking = false;
    const done = () => (this.visible = false);
    tween(this as MonsterView, to, ms, { ease: to.x ? 'backIn' : 'quadOut', done });
  }

  /** Shows that this monster is the one to hit. */
  wave() {
    assign(this.wordSp, { scaleX: 1.5, scaleY: 1.5 });
    tween(this.wordSp, { scaleX: 1, scaleY: 1 }, 1000, { ease: 'elasticOut' });
  }

  /** Shows that this monster would have been the right one. */
  showOff() {
    tween(this as MonsterView, { scaleX: 1.25, scaleY: 1.25 }, 500, { ease: 'elasticOut', done: this.die });
  }
}
