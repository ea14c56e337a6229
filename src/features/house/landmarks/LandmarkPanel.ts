import { stayWhile } from '../../../app/stayWhile';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { HIGHEST_LANDMARK, type LandmarkName, landmarks } from '../../../core/rules/landmarks';
import { assign } from '../../../engine/assign';
import { tween } from '../../../engine/time/tween';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { HouseFunctionShow } from './HouseFunctionShow';
import { COIN_BAR, factSpace, GOAL_BAR, NEEDS } from './HouseFunctionShowUI';
import { LANDMARKS } from './landmarkTable';

/** A landmark that has risen grows into its place. */
const SMALL = { scaleX: 0.6, scaleY: 0.6 };
const FULL = { scaleX: 1, scaleY: 1 };

const checkbox = (met: boolean) => `img/common/checkbox${met ? '_s' : ''}.png`;

/** City, mine and tree: what their level gives, what later ones would give, and what the next one takes. */
export class LandmarkPanel {
  private name: LandmarkName = 'city';
  /** The player looks ahead from the level that is reached. */
  private level = 1;
  private isRising = false;

  constructor(private readonly ui: HouseFunctionShow) {
    ui.preArrow.on('click', this.browse, this, -1);
    ui.nextArrow.on('click', this.browse, this, 1);
    ui.upBtn.on('click', this.upgrade, this);
    for (const rise of ['MySpace_HouseUp', 'MySpace_MineUp', 'MySpace_TreeUp'] as const)
      MessageManager.addMessage(rise, ui, this.risen, this);
  }

  show(name: LandmarkName) {
    this.name = name;
    this.draw(this.reached);
  }

  /**
   * Runs when the landmark has risen, also when the player has asked for that before this was opened: the next level
   * has another price.
   */
  private risen() {
    if (this.ui.landmarkBox.visible && !this.isRising) this.draw(this.reached);
  }

  private get reached() {
    return landmarks[this.name].level(this.ui.mySpace);
  }

  private browse(step: number) {
    this.draw(Math.min(Math.max(this.level + step, this.reached), HIGHEST_LANDMARK));
  }

  private draw(level: number) {
    const { ui, reached, name } = this;
    const { title, name: kind, picture, about } = LANDMARKS[name];
    const { effects, goals, price, isPossible } = about(level, reached, ui.mySpace);
    this.level = level;
    ui.titleTxt.text = title;
    ui.landmarkImg.skin = `${picture}${level}.png`;
    const isNow = level === reached;
    ui.tagTxt.text = isNow ? '现在' : '以后';
    const facts = effects.map((effect, i) => ({ caption: `效果${i + 1}`, ...effect }));
    ui.factList.spaceY = factSpace(facts.length + 1);
    ui.factList.show(
      [{ caption: '分类', icon: 'img/common/star.png', text: `${kind} ${level} 级`, later: '' }, ...facts],
      (cell, fact) => {
        cell.captionTxt.text = fact.caption;
        cell.factTxt.text = fact.text;
        cell.factImg.skin = fact.icon;
        cell.factImg.visible = !fact.later;
        cell.laterBox.visible = !!fact.later;
        cell.laterTxt.text = fact.later;
      },
    );
    // On the last level there is nothing ahead.
    ui.preArrow.visible = ui.nextArrow.visible = ui.isSelf && reached < HIGHEST_LANDMARK;
    ui.preArrow.gray = isNow;
    ui.nextArrow.gray = level === HIGHEST_LANDMARK;
    ui.goalList.show(goals, (cell, { text, met, part }) => {
      cell.goalTxt.text = text;
      cell.checkImg.skin = checkbox(met);
      cell.barBox.visible = part !== undefined;
      cell.barMask.width = GOAL_BAR * (part ?? 0);
    });
    const isDone = isNow && price === undefined && goals.every(({ met }) => met);
    ui.needTxt.text = isDone ? '已达成' : '升级需要';
    ui.lastTxt.visible = price === undefined;
    this.showCoins(ui.isSelf ? price : undefined);
    const room = NEEDS.height / (goals.length + Number(ui.lastTxt.visible || ui.coinsBox.visible));
    assign(ui.goalList, { y: (room - NEEDS.row) / 2, spaceY: room - NEEDS.row });
    ui.lastTxt.y = ui.coinsBox.y = NEEDS.height - room / 2;
    this.offer(isNow ? price : undefined, isPossible);
  }

  /** How far the player's coins go, where the house is their own. */
  private showCoins(price?: number) {
    const { coinsBox, coinsTxt, coinsMask, coinsCheck } = this.ui;
    coinsBox.visible = price !== undefined;
    if (price === undefined) return;
    const { coin } = GameData.userInfoModule;
    coinsTxt.text = `${coin}/${price}`;
    coinsMask.width = COIN_BAR * Math.min(coin / price, 1);
    coinsCheck.skin = checkbox(coin >= price);
  }

  /** Only the next level is for sale. Its button is grey while something lacks: the server says what. */
  private offer(price: number | undefined, isPossible: boolean) {
    const { ui, reached, isRising } = this;
    ui.upBtn.visible = ui.isSelf && reached < HIGHEST_LANDMARK;
    ui.topTxt.visible = reached >= HIGHEST_LANDMARK;
    ui.sceneBox.y = ui.upBtn.visible || ui.topTxt.visible ? 150 : 200;
    ui.upBtn.disabled = isRising || price === undefined;
    ui.upBtn.gray = !isPossible;
    ui.priceBox.visible = price !== undefined;
    ui.upPrice.text = `${price ?? ''}`;
    ui.upTxt.x = price === undefined ? 160 : 76;
    ui.hand.callOn();
  }

  private async upgrade() {
    const { ui, name } = this;
    const { upgrade, risen } = LANDMARKS[name];
    this.isRising = true;
    this.draw(this.level);
    const answer = await stayWhile(ui.upBtn, PbServiceManager.houseService[upgrade](ui));
    this.isRising = false;
    if (answer) Tool.tip(risen);
    // Another landmark may be shown by now.
    const isSeen = !!answer && name === this.name;
    this.draw(isSeen ? this.reached : this.level);
    if (isSeen) tween(assign(ui.landmarkImg, SMALL), FULL, 600, { ease: 'backOut' });
  }
}
