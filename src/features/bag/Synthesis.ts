/*
 * Makes props out of fragments. The service gives a table of recipes keyed by the fragments' prop
 * id; the left list picks such a key, the right one a recipe under it, and act sends the request
 * for the chosen recipe. The tab hides the shared grid while it is open and brings it back in
 * leave. A chosen recipe is forgotten on leaving or on a change of kind, while the kind itself is
 * kept.
 */
import { openScreen } from '../../app/openScreen';
import { stayWhile } from '../../app/stayWhile';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { isOnceOnly } from '../../core/rules/goods';
import { ImgUtil } from '../../figures/ImgUtil';
import { MovingHand } from '../../figures/MovingHand';
import type { Recipe } from '../../net/protocol/craft';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { RichTextMaker } from '../../text/RichTextMaker';
import { frameOf } from '../../widgets/rewards/rewardCells';
import type { BagDialogUI } from './BagDialogUI';
import type { BagTab } from './BagTab';
import type { Card } from './Card';

/** The player has it, and nobody needs it twice. */
function isOwned({ PropId }: Recipe) {
  // A record with a total of 0 doesn't count as owned.
  const held = GameDataController.getPropModule(PropId);
  return !!held?.total && isOnceOnly(Number(held.moudleId));
}

/**
 * The fragments' prop id is also the name of their picture: kind 12 would give img/bag/12.png.
 */
const fragmentSkin = (kind: string) => `img/bag/${kind}.png`;
/**
 * One piece of text for RichTextMaker. The closing bars let two pieces be joined, as for the held
 * and the needed count.
 */
const counted = (count: number, color: string, sign = '') =>
  `F:Arial&W:bold&S:25&C:${color}&T:${sign}${count}||`;

/** Makes things of fragments. */
export class Synthesis implements BagTab {
  /** Recipes by the prop id of their fragments. */
  private recipes: Record<string, Recipe[]> = {};
  /** The kind of fragments stays while the bag is open. */
  private kind = '';
  private chosen?: Recipe;
  private isOpen = false;
  /**
   * Points at the first recipe until one is chosen.
   */
  private readonly hand = new MovingHand(() => (this.chosen ? undefined : this.ui.composeList.cellAt(0)));

  constructor(
    private readonly ui: BagDialogUI,
    private readonly card: Card,
  ) {
    // The list was filled from the same keys, so an index here means the same kind as there.
    ui.typeList.onCellTap = (index) => this.chooseKind(Object.keys(this.recipes)[index]);
    ui.composeList.onCellTap = (index) => this.choose(this.recipes[this.kind][index]);
    ui.composeList.on('scroll', this.hand.callOn, this);
  }

  async show() {
    this.isOpen = true;
    this.ui.composeBox.visible = true;
    this.ui.propList.visible = false;
    this.showChosen();
    const table = await PbServiceManager.propService.SynDdecShow(this.ui);
    // The player may have left during the request; filling the lists then would be of no use.
    if (!table || !this.isOpen) return;
    this.recipes = table.Data ?? {};
    // An earlier kind wins over the first one of the table, and an empty table leaves it empty.
    this.kind ||= Object.keys(this.recipes)[0] ?? '';
    this.showKinds();
  }

  leave() {
    this.isOpen = false;
    this.chosen = undefined;
    this.ui.composeBox.visible = this.ui.hechengBox.visible = false;
    this.ui.propList.visible = true;
  }

  async act() {
    const { chosen, ui } = this;
    // The checks run before the sound and the request, so a refused attempt has neither. Holding
    // exactly the needed number is enough.
    if (!chosen) return Tool.tip('请选择要合成的物品');
    if (isOwned(chosen)) return Tool.tip('你已经拥有它啦，换一个合成吧~');
    if (this.held < chosen.Num) return Tool.tip('道具数量不足!');
    SoundUtil.playLocalSound('sound/hecheng.wav');
    const asked = PbServiceManager.propService.Synthesis(ui, { PropId: chosen.PropId, Num: 1 });
    const made = await stayWhile(ui.useBtn, asked);
    if (made) openScreen('RewardDialog', made.Data);
  }

  private get held() {
    // The kind doubles as the prop id of the fragments.
    return GameDataController.getPropCountById(this.kind);
  }

  private chooseKind(kind: string) {
    this.kind = kind;
    this.chosen = undefined;
    this.card.clear();
    this.ui.hechengBox.visible = false;
    this.showKinds();
  }

  private showKinds() {
    const { typeList, composeList } = this.ui;
    typeList.show(Object.keys(this.recipes), (cell, kind) => {
      cell.bg.skin = fragmentSkin(kind);
      cell.bg.scale = kind === this.kind ? 1 : 0.8;
    });
    // A kind without recipes gives an empty list.
    composeList.show(this.recipes[this.kind] ?? [], (cell, { PropId, Level }) => {
      cell.iconImg.skin = ImgUtil.getPropImgUrl(PropId);
      cell.itemBg.skin = frameOf(Level);
    });
    this.hand.callOn();
  }

  private choose(recipe: Recipe) {
    this.chosen = recipe;
    this.showChosen();
  }

  private showChosen() {
    const { ui, kind, chosen, held } = this;
    const isTaken = !!chosen && isOwned(chosen);
    this.card.offer({ action: isTaken ? '已拥有' : '合成', isReady: !!chosen && !isTaken });
    ui.hechengBox.visible = !!chosen;
    // Called before the early return, as the hand has to react both to a new choice and to none.
    this.hand.callOn();
    if (!chosen) return;
    const { PropId, PropName, Level, Num } = chosen;
    this.card.show({ propId: PropId, propName: PropName, level: Level, total: 1 });
    // With 3 held and 5 needed the text reads 3/5, and the 3 is red.
    const color = held < Num ? '#ff0000' : '#ffffff';
    ui.countTxt.innerHTML = RichTextMaker.parseToHTML(counted(held, color) + counted(Num, '#ffffff', '/'));
    ui.chipImg.skin = fragmentSkin(kind);
    ui.stuffBg.skin = frameOf(Level);
    ui.stuffImg.skin = ImgUtil.getPropImgUrl(PropId);
  }
}
