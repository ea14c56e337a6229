import { fitDialog } from '../../app/fit';
import { GameDataController } from '../../core/controller/GameDataController';
import { ModuleEnum } from '../../core/PbConst';
import { screens } from '../../engine/stack';
import { ImgUtil } from '../../figures/ImgUtil';
import { tapHere } from '../../figures/tapHere';
import { say } from '../../sound/say';
import { goTo, type WayName } from '../../widgets/goTo';
import { frameOf } from '../../widgets/rewards/rewardCells';
import { GetWayDialogUI } from './GetWayDialogUI';
import { waysTo } from './ways';

const { SYS_MOUDLE_GAME, SYS_MOUDLE_SHOP, SYS_MOUDLE_WEEKTASK, SYS_MOUDLE_MEMO } = ModuleEnum;

/** By the code of a way. */
const PLACES: Record<string, WayName | undefined> = {
  [SYS_MOUDLE_WEEKTASK]: 'tasks',
  [SYS_MOUDLE_MEMO]: 'review',
  [SYS_MOUDLE_GAME]: 'worldMap',
  [SYS_MOUDLE_SHOP]: 'shop',
};

/** When a way leads to learning, nothing else stays open. */
const TO_LEARN: WayName[] = ['review', 'worldMap'];

/** Tells where a prop is to be had, and leads there. */
export class GetWayDialog extends GetWayDialogUI {
  constructor({ propId }: { propId: number }) {
    super();
    this.name = 'GetWayDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.showProp(propId);
    const ways = waysTo(propId);
    this.wayList.onCellTap = (index) => this.go(ways[index].moduleId);
    this.wayList.show(ways, (cell, { way, moduleId }) => {
      cell.desTxt.text = way;
      cell.goBtn.visible = !!PLACES[moduleId];
    });
    const { goBtn } = this.wayList.shownCells.find((cell) => cell.goBtn.visible) ?? {};
    if (!goBtn) return;
    tapHere(goBtn);
    say('sound/guide/more.wav', this);
  }

  /** A prop that isn't sold stands in no catalogue, but the player may hold it, or there is a text of it. */
  private showProp(propId: number) {
    const { getPropDataModule, getPropModule, getPropMsgById, getPropCountById } = GameDataController;
    const held = getPropModule(propId);
    const name = getPropDataModule(propId)?.propName || held?.propName || getPropMsgById(propId)?.Name;
    if (!name) return;
    this.nameTxt.text = name;
    this.numTxt.text = `拥有:${getPropCountById(propId)}`;
    this.itemBg.skin = frameOf(held?.level);
    this.propIcon.skin = ImgUtil.getPropImgUrl(propId);
  }

  private async go(code: string) {
    const way = PLACES[code];
    if (!way) return;
    const opened = await goTo(way);
    if (!opened) return;
    this.close();
    if (TO_LEARN.includes(way)) screens.closeAll(opened);
  }
}
