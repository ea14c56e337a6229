import { fitDialog } from '../../app/fit';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { progress } from '../../core/progress';
import { nameOf } from '../../core/rules/bookNames';
import { tapHere } from '../../figures/tapHere';
import { setTone } from '../../kit/buttons';
import { sayQuestion } from '../../sound/sayQuestion';
import { IslandConfirmDialogUI, NAME_Y } from './IslandConfirmDialogUI';

type Choice = { bigId: number | string } | { BookName: string; Grade: string };

/** Asks before the player changes over to another island or word book. The caller makes the change itself. */
export class IslandConfirmDialog extends IslandConfirmDialogUI {
  constructor(
    data: Choice,
    private readonly callback?: () => void,
  ) {
    super();
    this.name = 'IslandConfirmDialog';
    fitDialog(this);
    if ('bigId' in data) this.showIsland(Number(data.bigId));
    else this.showBook(data);
    // What invites stands on the right.
    tapHere(this.sureBtn.x > this.cancelBtn.x ? this.sureBtn : this.cancelBtn);
    this.cancelBtn.on('click', this.close, this);
    this.sureBtn.on('click', this.confirm, this);
  }

  private showIsland(island: number) {
    this.nameTxt.text = `《${GameDataController.getIslandName(island)}》`;
    this.levelTxt.text = `(难度：${GameData.levelData[island - 1]})`;
    const isAhead = island > Math.max(progress.chosen, progress.travelOn().island);
    if (isAhead) this.callToStay();
    sayQuestion(isAhead ? 'islandAhead' : 'island', this);
  }

  /** The words there are too hard for now: children who only follow the green button stay where they are. */
  private callToStay() {
    const { cancelBtn, cancelTxt, sureBtn, sureTxt } = this;
    [cancelBtn.x, sureBtn.x] = [sureBtn.x, cancelBtn.x];
    setTone(cancelBtn, cancelTxt, 'green');
    setTone(sureBtn, sureTxt, 'blue');
  }

  /** Behind the first bar the names of books hold what only the server needs. */
  private showBook(book: { BookName: string; Grade: string }) {
    this.msgTxt.text = '确定切换到以下词书学习吗？';
    this.nameTxt.text = `《${nameOf(book)}》`;
    this.nameTxt.y = NAME_Y.alone;
    this.levelTxt.visible = false;
    sayQuestion('book', this);
  }

  private confirm() {
    if (this.isClose) return;
    this.callback?.();
    this.close();
  }
}
