/*
 * Puts five animated chests on the bar of the weekly tasks and handles taps on them. A tap leads
 * to a preview of the contents while the activity is too low, and otherwise to `open`, which plays
 * the clip, asks for the reward and shows it. The state of the chests is read from
 * `GameData.weekTask` each time; only `isOpening` is kept here, and it blocks taps and redraws in
 * the meantime.
 */
import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { askForGifts } from '../../../widgets/askForGifts';
import type { TaskDialogUI } from '../TaskDialogUI';
import { RewardShowDiaog } from './RewardShowDiaog';
import { chestClip } from './weekOrder';

/** The chests one after the other on the bar. */
const FIGURES = ['chest_tutor', 'chest_uncommon', 'chest_rare', 'chest_epic', 'chest_legend'];

/** The five chests of the week. */
export class Chests {
  private readonly figures: SkeletonBox[];
  private isOpening = false;

  constructor(private readonly ui: TaskDialogUI) {
    const { places } = this;
    this.figures = FIGURES.map((name, i) => {
      places[i].on('click', () => this.touch(i + 1), ui);
      const figure = places[i].addChild(new SkeletonBox(`spine/${name}.sk`, 'idle', 0.2));
      figure.x = places[i].width / 2;
      // In a place of 96 by 92 the figure stands at 48, 84.
      figure.y = places[i].height - 8;
      return figure;
    });
  }

  private get places() {
    const { boxBtn1, boxBtn2, boxBtn3, boxBtn4, boxBtn5 } = this.ui;
    return [boxBtn1, boxBtn2, boxBtn3, boxBtn4, boxBtn5];
  }

  /** The first chest that can be opened. */
  get waiting() {
    // Integer keys are walked in ascending order, so the lowest chest that is ready wins. With
    // none ready the result is undefined.
    const { Boxs = {}, LiveNum = 0 } = GameData.weekTask ?? {};
    const chest = Object.values(Boxs).find(({ NeedLiveNum, Take }) => NeedLiveNum <= LiveNum && !Take);
    return chest && this.places[chest.Id - 1];
  }

  show() {
    const { Boxs = {}, LiveNum = 0 } = GameData.weekTask ?? {};
    // News from the server may call this while a chest opens; changing the clip then would cut the
    // opening short.
    if (this.isOpening) return;
    for (const chest of Object.values(Boxs)) this.figures[chest.Id - 1]?.changeAni(chestClip(chest, LiveNum));
  }

  /** A chest that is still closed tells what is in it. */
  private touch(nr: number) {
    SoundUtil.playLocalSound('sound/click.wav');
    const { Boxs, LiveNum = 0 } = GameData.weekTask ?? {};
    const chest = Boxs?.[nr];
    // A chest that was taken, or a tap during an opening, does nothing beyond the click sound.
    if (!chest || chest.Take || this.isOpening) return;
    if (LiveNum < chest.NeedLiveNum) new RewardShowDiaog(chest.Awards).popup();
    else this.open(nr);
  }

  private async open(nr: number) {
    this.isOpening = true;
    const figure = this.figures[nr - 1];
    await new Promise<void>((opened) => figure.changeAni('open', false, opened));
    const { taskService } = PbServiceManager;
    const paid = await taskService.boxRewardRequest(this.ui, { BoxId: `${nr}` });
    // Must be cleared before `show`, which otherwise returns at once. The redraw comes before the
    // check of `paid`, so a chest that wasn't paid goes back to the clip its data call for.
    this.isOpening = false;
    this.show();
    if (!paid) return;
    askForGifts(this.ui);
    await openScreen('RewardDialog', paid.Box.Awards);
    GameData.lvUpDialog?.popup();
  }
}
