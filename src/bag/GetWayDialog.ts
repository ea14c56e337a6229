/*
 * Lists the ways to get one prop and opens the screen behind the way that is tapped. The
 * constructor fills the head of the dialog and the list; from then on only `go` acts, once for
 * each tap. A way leads somewhere only when its code stands in `PLACES`, which decides both
 * whether its button shows and whether a tap does anything.
 */
import { fitDialog } from '../app/fit';
import { openScreen } from '../app/openScreen';
import { Tool } from '../app/Tool';
import { GameDataController } from '../core/controller/GameDataController';
import { GameData } from '../core/GameData';
import { ModuleEnum } from '../core/PbConst';
import { screens } from '../engine/stack';
import { ImgUtil } from '../figures/ImgUtil';
import { frameOf } from '../widgets/rewards/rewardCells';
import { GetWayDialogUI } from './GetWayDialogUI';
import { waysTo } from './ways';

const { SYS_MOUDLE_GAME, SYS_MOUDLE_SHOP, SYS_MOUDLE_WEEKTASK, SYS_MOUDLE_MEMO } = ModuleEnum;

/** By the code of a way. Where children go to learn, nothing else stays open. */
const PLACES = {
  [SYS_MOUDLE_WEEKTASK]: { screen: 'TaskDialog', isAlone: false },
  [SYS_MOUDLE_MEMO]: { screen: 'ReviewMain', isAlone: true },
  [SYS_MOUDLE_GAME]: { screen: 'WorldMap', isAlone: true },
  [SYS_MOUDLE_SHOP]: { screen: 'ShopDialog', isAlone: false },
} as const;

const placeOf = (code: string) => (code in PLACES ? PLACES[Number(code) as keyof typeof PLACES] : undefined);

/** Tells where a prop is to be had, and leads there. */
export class GetWayDialog extends GetWayDialogUI {
  private isLeaving = false;

  constructor({ propId }: { propId: number }) {
    super();
    this.name = 'GetWayDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.showProp(propId);
    const ways = waysTo(propId);
    // Cells and `ways` share one order, so the index of a cell finds its way.
    this.wayList.onCellTap = (index) => this.go(ways[index].moduleId);
    this.wayList.show(ways, (cell, { way, moduleId }) => {
      cell.desTxt.text = way;
      cell.goBtn.visible = !!placeOf(moduleId);
    });
  }

  /** What isn't sold stands in no catalogue, but the player may hold it, or there is a text of it. */
  private showProp(propId: number) {
    const { getPropDataModule, getPropModule, getPropMsgById, getPropCountById } = GameDataController;
    const held = getPropModule(propId);
    // An empty name falls through to the next source, just like a missing record.
    const name = getPropDataModule(propId)?.propName || held?.propName || getPropMsgById(propId)?.Name;
    if (!name) return;
    this.nameTxt.text = name;
    this.numTxt.text = `拥有:${getPropCountById(propId)}`;
    this.itemBg.skin = frameOf(held?.level);
    this.propIcon.skin = ImgUtil.getPropImgUrl(propId);
  }

  private async go(code: string) {
    const place = placeOf(code);
    // The cell itself can be tapped even where its button is hidden, and again while a screen is
    // still opening.
    if (!place || this.isLeaving) return;
    const unlocked = GameDataController.getModuleUnlockLevel(Number(code));
    // Without account data the comparison with `undefined` is false, so the shop opens.
    if (place.screen === 'ShopDialog' && GameData.accountInfoModule?.level < unlocked)
      return Tool.tip(`${unlocked}级解锁商城后才能去购买哦!`);
    this.isLeaving = true;
    const opened = await openScreen(place.screen);
    this.isLeaving = false;
    // The dialog stays when nothing opened, and since `isLeaving` is false again, another tap can
    // try.
    if (!opened) return;
    this.close();
    if (place.isAlone) screens.closeAll(opened);
  }
}
