import { closeElsewhere } from '../../../app/closeElsewhere';
import { designScale } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { PropEnum } from '../../../core/PbConst';
import { assign } from '../../../engine/assign';
import { partOf } from '../../../engine/layout/named';
import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/time/tween';
import { MovingHand } from '../../../figures/MovingHand';
import { SoundUtil } from '../../../sound/SoundUtil';
import { follow } from '../../../widgets/follow';
import { openOnce } from '../entries/latch';
import { type LandmarkMenu, MINE, TREE, WIDTHS } from '../layout/spaceMenus';
import type { NewMainViewUI } from '../NewMainViewUI';
import type { Upgrade } from './landmarks';

const COUNTER = {
  met: { skin: 'img/mainview/redrec.png', color: '#2f7d19' },
  unmet: { skin: 'img/mainview/grayrec.png', color: '#ffffff' },
};
/** Room that a landmark takes around its foot: with its ring, its signs, and the bars at the top. */
const BESIDE = 168;
const BELOW = 62;
const ABOVE = 330;
const POSSIBLE = 'img/mainview/mineupBtn.png';
const IMPOSSIBLE = 'img/mainview/waterupBtn.png';

/** The menus of mine and tree. They share one place with the task strip and the way home, so only one of them is seen. */
export class SpaceMenus {
  /** Work that would bring nothing now. */
  private readonly needless = new Set<GameNode>();
  /** No hand sends anybody to grey work. */
  private readonly hand = new MovingHand(() => {
    const { work } = this.tools.find(({ menu }) => menu === this.guided) ?? {};
    return work?.gray ? undefined : work;
  });
  /** The menu in which a hand taps on the work. */
  private guided?: GameNode;

  constructor(private readonly ui: NewMainViewUI) {
    // Taps on the landmarks open and close a menu themselves.
    closeElsewhere(ui, 'up', [ui.mineArea, ui.treeArea], () => this.opened && this.show());
    follow(ui, ['bag'], () => this.countTools());
    for (const { id: propId, moreTools, work } of this.tools) {
      moreTools.on('click', () => openOnce(() => openScreen('GetWayDialog', { propId })), this);
      work.on('click', () => this.guide(), this);
    }
  }

  /** The window has another shape. */
  fit() {
    if (this.opened) this.lift(this.opened);
  }

  /** The island makes room for the menu, as far as it must for the whole landmark to be seen. */
  private lift(menu: GameNode) {
    const { liftBox, mineMsgBox, mineArea, treeArea } = this.ui;
    const landmark = menu === mineMsgBox ? mineArea : treeArea;
    const foot = landmark.pointIn(liftBox, landmark.width / 2, landmark.height);
    const [across, up] = [stage.width, stage.height].map((length) => length / designScale() / 2);
    const x = missing(foot.x, 650 - across + BESIDE, 650 + across - BESIDE);
    const y = missing(foot.y, 350 - up + ABOVE, menu.y - BELOW);
    tween(liftBox, { x, y }, 260, { ease: 'quadOut' });
  }

  private putDown() {
    tween(this.ui.liftBox, { x: 0, y: 0 }, 260, { ease: 'quadOut' });
  }

  toggle(menu: GameNode) {
    SoundUtil.playLocalSound('sound/menusound.wav');
    this.show(menu.visible ? undefined : menu);
  }

  /** Opens a menu in which a hand taps on the work. Without one, the player has tapped. */
  guide(menu?: GameNode) {
    this.guided = menu;
    if (menu) this.show(menu);
    else this.hand.callOn();
  }

  /** Without a menu the other parts are back. */
  show(menu?: GameNode) {
    const { mineMsgBox, treeMsgBox, mineRing, treeRing } = this.ui;
    const { taskSp, houseBtn, studyTip } = this.ui;
    mineMsgBox.visible = mineRing.visible = menu === mineMsgBox;
    treeMsgBox.visible = treeRing.visible = menu === treeMsgBox;
    if (this.guided !== menu) this.guided = undefined;
    houseBtn.visible = !menu;
    // Half of it would look out from under the menu.
    assign(studyTip, { alpha: menu ? 0 : 1, mouseEnabled: !menu });
    taskSp.visible = !menu && !GameData.isZozezePlat;
    if (!menu) return this.putDown();
    this.lift(menu);
    this.countTools();
    spring(menu);
  }

  /** Whether work would bring something now; else its button is grey. */
  offer(work: GameNode, isUseful: boolean) {
    if (isUseful) this.needless.delete(work);
    else this.needless.add(work);
    this.countTools();
  }

  private get tools() {
    return [
      { id: PropEnum.WateringCan, ...partOf(this.ui, TREE) },
      { id: PropEnum.Hoe, ...partOf(this.ui, MINE) },
    ];
  }

  /** Work for which the tool is missing is grey, and shows the way to more. */
  private countTools() {
    for (const { id, work, tools, moreTools } of this.tools) {
      const left = GameDataController.getPropCountById(id);
      tools.text = `x${left}`;
      moreTools.visible = !left;
      work.gray = !left || this.needless.has(work);
    }
    this.hand.callOn();
  }

  private get opened() {
    return [this.ui.mineMsgBox, this.ui.treeMsgBox].find(({ visible }) => visible);
  }
}

/** How far something is from its place between two edges. */
const missing = (at: number, least: number, most: number) => Math.min(Math.max(at, least), most) - at;

function spring(menu: GameNode) {
  menu.scale = 0.9;
  tween(menu, { scaleX: 1, scaleY: 1 }, 260, { ease: 'backOut' });
}

/** Shows what the next level takes, and says whether it can be had. A friend's landmark is only worked at. */
export function showUpgrade(menu: LandmarkMenu, upgrade: Upgrade, isOwn: boolean) {
  menu.next.visible = isOwn;
  menu.menu.width = menu.back.width = isOwn ? WIDTHS.own : WIDTHS.friends;
  for (const name of ['done', 'house'] as const) {
    const { text, met } = upgrade[name];
    const { skin, color } = met ? COUNTER.met : COUNTER.unmet;
    menu[`${name}Bg`].skin = skin;
    assign(menu[`${name}Txt`], { text, color });
    menu[`${name}Tick`].visible = met;
  }
  menu.price.visible = upgrade.price !== undefined;
  menu.priceTxt.text = String(upgrade.price ?? '');
  menu.upgrade.skin = upgrade.possible ? POSSIBLE : IMPOSSIBLE;
  return isOwn && upgrade.possible;
}
