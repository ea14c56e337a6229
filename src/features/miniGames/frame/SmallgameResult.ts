import type { CourseGame } from '../../../core/courseRecords';
import { assign } from '../../../engine/assign';
import { tween } from '../../../engine/time/tween';
import { AGAIN, LEARN_ON, LEAVE } from '../../../kit/wording';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { NOT_SAVED, SETTLING } from '../../../widgets/playing/settling';
import { praise } from '../../../widgets/results/fightNotes';
import { GameResult, type Way } from '../../../widgets/results/GameResult';
import { type GamePrize, showOutcome, starsOf } from '../../../widgets/results/summary';

/** Ends a mini game, and brings the stars to the server. Their prize is shown when the server has told all of it. */
export class SmallgameResult extends GameResult {
  private prize?: GamePrize;
  private experience?: number;

  constructor(lesson: CourseGame, stars: number, CostTime: number) {
    super();
    this.name = 'SmallgameResult';
    const again: Way = ['left', AGAIN, () => this.choose('again')];
    // Who has won all stars is led on to what comes next.
    if (stars === 3) this.offer(again, ['right', LEARN_ON, this.close]);
    else this.offer(['right', LEAVE, this.close], again);
    if (stars < 1) this.showLoss('再接再厉！\n再来一次，\n星星就是你的啦！');
    else this.celebrate(lesson, stars as 1 | 2 | 3, CostTime);
  }

  private async celebrate({ Id, GameName }: CourseGame, Star: 1 | 2 | 3, CostTime: number) {
    showOutcome(this, starsOf(Star));
    this.expBox.visible = this.propBox.visible = false;
    // Mostly the prize is there before anybody could read this text.
    assign(this.settlingTxt, { text: SETTLING, visible: true, alpha: 0 });
    tween(this.settlingTxt, { alpha: 1 }, 200, { delay: 600 });
    MessageManager.addMessage('Account_AddExp', this, ({ AddExp }) => this.told({ experience: AddExp }));
    const stars = { CourseId: Id, GameName, Star, CostTime };
    const answer = await PbServiceManager.courseGameService.GameSubmit(this, stars);
    if (answer) {
      praise(this, `表现不错！\n${Star}颗星星是你的啦！`);
      this.told({ prize: answer.Data ?? {} });
    } else this.settlingTxt.text = NOT_SAVED;
  }

  /** Reply and experience come in any order. */
  private told(news: { prize?: GamePrize; experience?: number }) {
    Object.assign(this, news);
    const { prize, experience } = this;
    if (!prize || experience === undefined) return;
    this.settlingTxt.visible = false;
    this.expBox.visible = true;
    this.showPrize({ ...prize, AddExp: experience });
  }
}
