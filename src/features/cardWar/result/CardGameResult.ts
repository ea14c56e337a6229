import { keepCovered, keepFit } from '../../../app/fit';
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { playersPet } from '../../../figures/playersPet';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { tapHere } from '../../../figures/tapHere';
import type { CardGameEnd } from '../../../net/protocol/cardWar';
import { SoundUtil } from '../../../sound/SoundUtil';
import { Hero } from '../../../widgets/Hero';
import { burst } from '../../../widgets/playing/burst';
import { rewardItems, showRewardRow } from '../../../widgets/rewards/rewardCells';
import { badge, badgeFalls, badgeRises } from '../rank/badge';
import { showDan } from '../rank/danBar';
import { CardGameResultUI } from './CardGameResultUI';

/** The widest wings have room between the edge of the panel and the score. */
const SCALE = 0.54;
const COMFORT = '没关系，去闯关补充卡牌，提升自己的实力吧！';
/** A war that ends in its first round changes no score, nor does one victory after another over the same player. */
const UNSCORED = '这一局不计分哦。换个对手，再来一局吧！';
const AWAY = '你离开太久啦，这一局算输哦';
const LEFT = { scored: '对手离开了，你赢啦！', unscored: '对手离开了，这一局不计分哦。' };
/** Without rewards, the score has the panel to itself. */
const ALONE = { x: -116, y: 8, scale: 1.15 };
/** A new badge fills the panel, below the ribbon of the victory. */
const NEW_BADGE = { x: 650, y: 413, scale: 1.5 };
/** So far the stars of a new rank fly. */
const FAR = 300;
const TITLES = 'newspine/unlimit/uieffect_tubiao.sk';

/** Ends a card war: who won, what it brought, and what became of the player's rank. Raises "close" when it is left. */
export class CardGameResult extends CardGameResultUI {
  constructor({ PassFlag, HasLeft, Awards, Upgrade }: CardGameEnd) {
    super();
    this.name = 'CardGameResult';
    this.popupEffect = this.closeEffect = null;
    const isWon = PassFlag === 1;
    this.bg.skin = `img/cardWar/result/${isWon ? 'won' : 'lost'}.jpg`;
    keepFit(this);
    keepCovered(this.bg);
    this.exitBtn.on('click', this.close, this);
    tapHere(this.exitBtn);
    SoundUtil.stopMusic();
    SoundUtil.playLocalSound(`sound/cardwar/${isWon ? 'win' : 'lose'}.wav`);
    const title = this.titleBox.addChild(new SkeletonBox(TITLES, isWon ? 'vic' : 'def', 0.45));
    if (!isWon) title.changeAni('def', false, () => title.changeAni('def_idle'));
    new Hero(this.roleAniBox);
    const pet = this.petBox.addChild(playersPet());
    this.winLight.visible = isWon;
    EffectUtil.rotate(this.winLight);
    const rewards = rewardItems(Awards);
    showRewardRow(this.rewardList, rewards, this.rewardList.x);
    if (!rewards.length) assign(this.scoreBox, ALONE);
    this.showChange(Number(Awards.Score) || 0);
    this.showRank(Upgrade);
    this.petTxt.text = this.wordsOfPet(isWon, Number(Awards.Score) || 0, Upgrade, HasLeft);
    this.sayBox.visible = !!this.petTxt.text;
    // A pet that speaks doesn't go on jumping into its own words.
    if (isWon) pet.cheer(!this.petTxt.text);
  }

  private wordsOfPet(isWon: boolean, change: number, upgrade: number, hasLeft = false) {
    if (!isWon) return hasLeft ? AWAY : COMFORT;
    if (upgrade === 1) return `恭喜你，升到${this.danTxt.text}啦！`;
    if (hasLeft) return change ? LEFT.scored : LEFT.unscored;
    return change ? '' : UNSCORED;
  }

  private showChange(change: number) {
    showDan(this, GameData.userInfoModule.extend?.CardGameScore);
    if (change) this.changTxt.text = change < 0 ? `(${change})` : `(+${change})`;
    const [color, strokeColor] = change < 0 ? ['#ff0000', '#ffffff'] : ['#85ff00', '#2f7d19'];
    assign(this.changTxt, { color, strokeColor });
  }

  /** A new rank has the panel to itself, until the player has seen it. */
  private showRank(upgrade: number) {
    const { CardGameLevel: level = 0 } = GameData.userInfoModule.extend ?? {};
    const { medalBox, scoreBox } = this;
    const resting = medalBox.addChild(badge(level, SCALE));
    if (!upgrade) return;
    resting.visible = false;
    const { x, y } = medalBox;
    const makeRoom = () => {
      change.destroy();
      resting.visible = true;
      tween(medalBox, { x, y, scaleX: 1, scaleY: 1 }, 400, { ease: 'quadOut' });
      tween(scoreBox, { alpha: 1 }, 400, { delay: 200 });
      if (upgrade === 1) burst(this, medalBox, FAR);
    };
    assign(medalBox, NEW_BADGE);
    scoreBox.alpha = 0;
    const change = medalBox.addChild((upgrade === 1 ? badgeRises : badgeFalls)(level, SCALE, makeRoom));
  }

  override close() {
    if (this.isClose) return;
    this.emit('close', undefined);
    super.close();
  }
}
