/*
 * Shows the player's avatar and name above two bars, one for the best time and one for the number
 * of passes. Whoever owns the board reports each pass with its time, and both bars are drawn anew
 * from the two values kept here. As long as there are coins to win, a copy of the coin then flies
 * off, and done is called when it has gone; later passes call done at once.
 */
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { tween } from '../../engine/time/tween';
import { showAvatar } from '../../figures/avatar';
import { avatar } from '../../kit/avatar';
import { box, picture } from '../../kit/panels';
import { progressBar } from '../../kit/progressBar';
import { COLOR } from '../../kit/style';
import { label } from '../../kit/text';
import { DataUtil } from '../../text/DataUtil';

const PASSES = 6;
const LENGTH = 190;
/** A player who copies a word in so many milliseconds is as fast as the bar can show. */
const FAST_WORD = 2500;
/**
 * Shared by the coin in the layout and its flying copy, so that the copy starts out exactly over
 * it. The anchors make x and y the centre of the coin.
 */
const COIN = { width: 34, height: 34, anchorX: 0.5, anchorY: 0.5 };

/** Who copies, how fast the words were copied at best, and how often: each of the first passes brings a coin. */
export class PassBoard extends viewLayout(
  box(
    { x: 112, y: 178 },
    node('Rect', {
      x: -16,
      y: -78,
      width: LENGTH + 32,
      height: 198,
      radius: 24,
      fillColor: '#0a3a5e',
      alpha: 0.5,
    }),
    ...avatar({ x: 24, y: -38, size: 46 }),
    label({
      var: 'nameTxt',
      x: 62,
      y: -52,
      width: LENGTH - 62,
      size: 24,
      color: COLOR.white,
      overflow: 'hidden',
    }),
    label({ var: 'bestTimeTxt', text: '最快用时', size: 22, color: COLOR.white }),
    progressBar({ maskVar: 'speedBar', y: 26, width: LENGTH, height: 22, fill: '#3d9be9' }),
    label({ var: 'passTxt', text: '练习次数', size: 22, color: COLOR.white, y: 56 }),
    progressBar({ maskVar: 'repeatBar', y: 82, width: LENGTH, height: 22, fill: '#5cc23a' }),
    picture('img/common/金币.png', { ...COIN, var: 'repeatCoin', x: LENGTH / PASSES, y: 93 }),
  ),
) {
  private passes = 0;
  /**
   * Infinity lets the first time win the comparison, whatever it is.
   */
  private best = Number.POSITIVE_INFINITY;

  constructor(private readonly words: number) {
    super();
    this.speedBar.width = this.repeatBar.width = 0;
    showAvatar(this.faceImg, this.headBox);
    this.nameTxt.text = GameData.userInfoModule.realName;
  }

  pass(time: number, done: () => void) {
    this.best = Math.min(this.best, time);
    this.passes++;
    this.bestTimeTxt.text = `最快用时 ${DataUtil.getTimingTime(this.best / 1000)}`;
    this.passTxt.text = `练习次数 ${this.passes}`;
    // With 3 words the bar is full at 7500 ms. A best time of 15000 ms gives half of it, 95 of
    // 190.
    this.speedBar.width = LENGTH * Math.min(1, (FAST_WORD * this.words) / this.best);
    this.repeatBar.width = LENGTH * Math.min(1, this.passes / PASSES);
    // The count has already gone up, so the sixth pass still wins a coin and the seventh is the
    // first without one.
    if (this.passes > PASSES) return done();
    this.winCoin(done);
  }

  private winCoin(done: () => void) {
    const { repeatCoin } = this;
    const { x, y, skin } = repeatCoin;
    const coin = this.addChild(assign(new Image(), { ...COIN, x, y, skin }));
    // The copy has taken the old place, so the coin itself can move to the mark of the next pass:
    // after the first pass that is 190 / 6 * 2, about 63. After the sixth it is hidden.
    repeatCoin.x = (LENGTH / PASSES) * (this.passes + 1);
    repeatCoin.visible = this.passes < PASSES;
    const gone = () => {
      coin.destroy();
      done();
    };
    // The rise takes 1000 ms and this fading 500 ms, so done comes about a second and a half after
    // the pass.
    const leave = () => void tween(coin, { alpha: 0, y: -80 }, 500, { done: gone });
    tween(coin, { y: y - 60 }, 1000, { ease: 'bounceOut', done: leave });
  }
}
