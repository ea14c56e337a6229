import { assign } from '../../../engine/assign';
import { viewLayout } from '../../../engine/layout/layout';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { ImgUtil } from '../../../figures/ImgUtil';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { fitText } from '../../../kit/runTime/fitText';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { FOLDER } from './FishGameUI';

const WIDTH = 112;
const TEXT_WIDTH = 98;
const MIDDLE_X = WIDTH / 2;

const CALM = 3.5;
const WILD = 24;

class FishViewUI extends viewLayout(
  box(
    {
      width: WIDTH,
      height: 200,
      pivotX: MIDDLE_X,
      mouseEnabled: true,
      // Below its word, so that the word can be read.
      handFrom: 'below',
      handAt: { y: 185 },
    },
    picture('', { var: 'fishImg', x: MIDDLE_X, anchorX: 0.5 }),
    box(
      { var: 'wordBox', x: MIDDLE_X, y: 152 },
      picture(`${FOLDER}/word.png`, MIDDLE),
      label({ var: 'wordTxt', size: 32, font: FONT.word, bold: true, ...MIDDLE }),
    ),
    box(
      { var: 'imgBox', x: MIDDLE_X, y: 156, visible: false },
      picture(`${FOLDER}/picture.png`, MIDDLE),
      picture('', { var: 'wordImg', width: 80, height: 80, ...MIDDLE }),
    ),
  ),
) {}

/** A fish that hangs on its rope and swings, until it is cut down. */
export class FishView extends FishViewUI {
  readonly rope = new SkeletonBox(
    'spine/smallgame/jumpgrid/shengzhi.sk',
    'jump_two',
    0.45,
    false,
    null,
    false,
  );
  private time: number;
  /** How many degrees the fish swings to each side. */
  private swings = CALM;

  constructor(
    nr: number,
    readonly word: string,
    pictured: boolean,
  ) {
    super();
    this.fishImg.skin = `${FOLDER}/fish${nr}.png`;
    this.wordBox.visible = !pictured;
    this.imgBox.visible = pictured;
    if (pictured) this.wordImg.skin = ImgUtil.getWordDrawingUrl(word);
    this.wordTxt.text = word;
    fitText(this.wordTxt, TEXT_WIDTH);
    // No two fish swing together.
    this.time = 20 * nr;
    clock.everyFrames(1, this.swing, this);
  }

  private swing() {
    this.swings += (CALM - this.swings) / 20;
    this.time += this.swings / CALM;
    this.rotation = this.swings * Math.sin(this.time / 22);
  }

  /** The fish was touched. */
  wriggle() {
    this.swings = WILD;
    assign(this as FishView, { scaleX: 0.8, scaleY: 1.2 });
    tween(this as FishView, { scaleX: 1, scaleY: 1 }, 500, { ease: 'elasticOut' });
  }

  /** The fish falls into the mouth that waits below. */
  fall(done: () => void) {
    this.rope.changeAni('jump_two', false, () => (this.rope.visible = false));
    tween(this as FishView, { y: this.y + 130, scaleX: 0.45, scaleY: 0.45 }, 320, { ease: 'quadIn', done });
    tween(this as FishView, { alpha: 0 }, 90, { delay: 250 });
  }

  /** Shows that this fish is the one that was called. */
  wave() {
    this.toTop();
    assign(this as FishView, { scale: 1 });
    tween(this as FishView, { scaleX: 1.25, scaleY: 1.25 }, 700, { ease: 'elasticOut' });
  }
}
