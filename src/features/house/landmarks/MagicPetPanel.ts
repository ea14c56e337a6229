/*
 * Shows the magic pet of a house with the forms it grows into, or, where none lives, the pets of
 * the player that could move in. All drawing goes through show, which reads the pet, the bag and
 * the player's levels and coins anew, so no copy of them has to be kept in step. showNeeds leaves
 * canUp behind for evolve. The constructor ties purse, bag and pet notices to refresh, which draws
 * only while the pet tab is visible.
 */
import { stayWhile } from '../../../app/stayWhile';
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import type { MagicPet } from '../../../core/state/LoadedTables';
import type { Label } from '../../../engine/text/label';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { follow } from '../../../widgets/follow';
import type { HouseFunctionShow } from './HouseFunctionShow';
import { FORM, FORMS } from './HouseFunctionShowUI';

const MET = '#45a800';
const MISSING = '#e07e00';
const MOST_FORMS = 3;

/** The form and all forms that it grows into. */
function formsFrom(first: MagicPet) {
  const forms: MagicPet[] = [];
  // The first form is part of the result, so a pet in its last form gives a list of one. The chain
  // must end in an id without a pet: a form that led back to an earlier one would keep this loop
  // running.
  for (
    let form: MagicPet | undefined = first;
    form;
    form = GameDataController.getSmallPetById(form.NextPropId)
  )
    forms.push(form);
  return forms;
}

/** The magic pet of the house: its forms, what the next one takes, and the others that wait in the bag. */
export class MagicPetPanel {
  private canUp = false;
  /**
   * True while a request is under way, so that a second tap does not send another.
   */
  private isChoosing = false;

  constructor(private readonly ui: HouseFunctionShow) {
    ui.lvupBtn.visible = ui.isSelf;
    ui.lvupBtn.on('click', this.evolve, this);
    ui.ownedList.onCellTap = (index) => this.choose(this.owned[index].propId);
    ui.petList.onCellTap = (index) => {
      // Once a pet lives here, the cells show its growth and there is nothing to pick. Otherwise
      // they are the candidates in the same order, so the index fits.
      if (!this.current) this.choose(Number(this.candidates[index].PropId));
    };
    follow(ui, ['purse', 'bag'], () => this.refresh());
    TestDis.AddNotice('Mochong_Change', ui, () => this.refresh());
  }

  private refresh() {
    if (this.ui.petBox.visible) this.show();
  }

  get current() {
    const id = this.ui.mySpace.MoChong?.MoChongId;
    return id ? GameDataController.getSmallPetById(id) : undefined;
  }

  private get owned() {
    // A friend's house offers none of the player's pets, so without a pet of its own it counts as
    // empty and its tab does not open.
    return this.ui.isSelf ? GameDataController.getMagicPets() : [];
  }

  /** As many as there is room for; the others can take turns with them afterwards. */
  private get candidates() {
    const pets = this.owned.map(({ propId }) => GameDataController.getSmallPetById(propId));
    // Pets missing from the table are dropped before the cut, or they would use up places.
    return pets.filter((pet) => !!pet).slice(0, MOST_FORMS);
  }

  get isEmpty() {
    return !this.current && !this.candidates.length;
  }

  /** A house without a magic pet shows those who could move in. */
  show() {
    const { current, ui } = this;
    const forms = current ? formsFrom(current) : this.candidates;
    ui.titleTxt.text = current ? '魔宠进阶' : '选一只魔宠';
    ui.lastFormTxt.text = current ? '已经是最终形态了' : '点一点魔宠，请它住进小屋吧！';
    // The list begins with the present form, so only a second one means that there is a next
    // stage.
    ui.nextFormBox.visible = !!current && forms.length > 1;
    ui.lastFormTxt.visible = !ui.nextFormBox.visible;
    if (current) this.showNeeds(current);
    this.showForms(forms);
    this.showOwned(current);
    ui.hand.callOn();
  }

  private showNeeds({ UserLevel, RoleLevel, Coin }: MagicPet) {
    const { ui } = this;
    const { level, roleLevel } = GameData.accountInfoModule;
    const say = (label: Label, text: string, has: number, needs: string) => {
      label.text = text;
      // Having exactly enough counts as met: level 10 of 10 is green.
      label.color = has >= Number(needs) ? MET : MISSING;
      return has >= Number(needs);
    };
    ui.levelFlag.visible = say(ui.needLevelTxt, `${level}/${UserLevel}`, level, UserLevel);
    ui.riskFlag.visible = say(ui.riskLevelTxt, `${roleLevel}/${RoleLevel}`, roleLevel, RoleLevel);
    const affordable = say(ui.needGoldTxt, `消耗：${Coin}`, GameData.userInfoModule.coin, Coin);
    this.canUp = ui.levelFlag.visible && ui.riskFlag.visible && affordable;
    ui.lvupBtn.gray = !this.canUp;
  }

  private showForms(forms: MagicPet[]) {
    const { petList, petSelectAni } = this.ui;
    const isGrowth = !!this.current;
    petSelectAni.visible = isGrowth;
    // Two forms take 540 of 898, so the row begins at 179 and the animation stands at 179 + 135 =
    // 314, the middle of the first form.
    petList.x = (FORMS - forms.length * FORM) / 2;
    petSelectAni.x = petList.x + FORM / 2;
    petSelectAni.play();
    petList.show(forms, (cell, { PropId, Name }, i) => {
      cell.petName.text = Name;
      cell.icon.skin = `img/house/${PropId}.png`;
      // In a growth only the first form is reached, and the later ones are grey and pale.
      // Candidates all keep their colours.
      cell.icon.gray = isGrowth && i > 0;
      cell.icon.alpha = cell.icon.gray ? 0.7 : 1;
      cell.arrow.visible = isGrowth && i < forms.length - 1;
    });
  }

  /** One pet leaves nothing to choose. */
  private showOwned(current?: MagicPet) {
    const { owned, ui } = this;
    ui.ownedBox.visible = !!current && owned.length > 1;
    ui.formsBox.x = ui.ownedBox.visible ? 206 : 121;
    ui.ownedList.show(owned, (cell, { propId }) => {
      cell.ownedImg.skin = `img/house/${propId}.png`;
      // Without a pet in the house Number gives NaN, which equals no propId, so no cell is marked.
      cell.ownedBg.skin = `img/dialog/list_bg${propId === Number(current?.PropId) ? '_s' : ''}.png`;
    });
  }

  private async evolve() {
    const { current, ui } = this;
    if (!current) return;
    // showNeeds makes the button grey but does not disable it, so a tap that comes too early is
    // answered here.
    if (!this.canUp) return Tool.tip('不满足升级条件');
    const asked = PbServiceManager.propService.PropUpgrade(ui, { PropId: Number(current.PropId) });
    const answer = await stayWhile(ui.lvupBtn, asked);
    // Drawn again whether or not the request succeeded, since the pet or the coins may differ by
    // now.
    this.show();
    if (answer) Tool.tip('魔宠进化成功!');
  }

  private async choose(PropId: number) {
    if (this.isChoosing || PropId === Number(this.current?.PropId)) return;
    this.isChoosing = true;
    const answer = await PbServiceManager.propService.useRequest(this.ui, { PropId });
    this.isChoosing = false;
    // Unlike evolve, this does not draw: the new pet appears through refresh.
    if (answer) Tool.tip('魔宠切换成功!');
  }
}
