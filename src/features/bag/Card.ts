import { PropTypeEnum } from '../../core/PbConst';
import type { PropModule } from '../../core/records/prop';
import { assign } from '../../engine/assign';
import { ImgUtil } from '../../figures/ImgUtil';
import { Hero } from '../../widgets/Hero';
import { frameOf } from '../../widgets/rewards/rewardCells';
import type { BagDialogUI } from './BagDialogUI';
import type { Thing } from './PropGrid';
import { CARD } from './places';

/** By the quality of a thing. */
const COLORS = ['#745d44', '#113ea1', '#5a1672', '#b94e17', '#b5330e'];

/** What the bag tells of the chosen thing. */
export class Card {
  private readonly hero: Hero;

  constructor(private readonly ui: BagDialogUI) {
    this.hero = new Hero(ui.heroBox);
  }

  show({ propId, propName = '', level }: Thing) {
    const { ui } = this;
    const quality = Number(level) || 1;
    ui.selectIconImg.skin = ImgUtil.getPropImgUrl(propId);
    ui.selectIconImg.visible = ui.selectBg.visible = true;
    ui.selectBg.skin = frameOf(quality);
    ui.propNameTxt.text = propName;
    assign(ui.qualityTxt, { text: `${quality}级物品`, color: COLORS[quality - 1] });
    ui.hintBox.visible = false;
  }

  /** A thing that can be worn is seen on the player, beside what is told of it. */
  tell(text: string, { propId, moudleId: moduleId = 0 }: PropModule) {
    const { ui, hero } = this;
    if (moduleId === PropTypeEnum.Skin) hero.trySkin(propId);
    ui.heroBox.visible = moduleId === PropTypeEnum.Skin || hero.tryOn({ propId, moduleId });
    const width = ui.heroBox.visible ? CARD.besideHero : CARD.tale;
    assign(ui.propDesTxt, { text, width: width / ui.propDesTxt.scaleX });
  }

  /** What to do while nothing is chosen. */
  invite(isBare = false) {
    this.ui.hintTxt.text = isBare ? '这里还是空的，快去冒险赢宝物吧！' : '点一点左边，选一个物品吧！';
  }

  clear() {
    const { ui } = this;
    ui.heroBox.visible = false;
    ui.selectIconImg.visible = ui.selectBg.visible = false;
    for (const text of [ui.propNameTxt, ui.qualityTxt, ui.propDesTxt]) text.text = '';
    this.offer();
    ui.hintBox.visible = true;
    this.invite();
  }

  /** The ways on: one button stands in the middle, two beside each other. A grey one says what it waits for. */
  offer({ action = '', hasSources = false, isReady = true } = {}) {
    const { useBtn, useBtnTxt, getBtn, hintBox } = this.ui;
    const { left, middle, right } = CARD.buttons;
    if (action) useBtnTxt.text = action;
    assign(useBtn, { visible: !!action, gray: !isReady, x: hasSources ? right : middle });
    hintBox.y = action ? CARD.hint.aboveButton : CARD.hint.y;
    assign(getBtn, { visible: hasSources, x: action ? left : middle });
  }
}
