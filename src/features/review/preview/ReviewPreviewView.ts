import { keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import { WordList } from '../../../core/rules/wordList';
import { serverDay } from '../../../core/serverNow';
import { MovingHand } from '../../../figures/MovingHand';
import { markTab } from '../../../kit/tabs';
import { MessageManager } from '../../../net/MessageManager';
import type { ReviewWord } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { exportPicked } from '../../../widgets/exportWords';
import { PLANS, type Plan, type ReviewMode, reviewMode, reviewWords } from '../../../widgets/reviewWords';
import { backToLearning } from '../backToLearning';
import { grouped } from '../lists/grouped';
import { type Group, WordTable } from '../lists/WordTable';
import { ReviewPreviewViewUI } from './ReviewPreviewViewUI';

const A_SET = 10;

/** The words that are due, by their days: to review them, or to take them along on paper. */
export class ReviewPreviewView extends ReviewPreviewViewUI {
  private readonly table = new WordTable<ReviewWord>(this, {
    heading: ({ title, count }) => `${title}(共${count}词)`,
    picked: (count) => {
      this.selectWordTxt.text = `已选${count}词`;
      this.noneTxt.visible = !count;
    },
  });
  private readonly hand = new MovingHand(() => (this.dueBox.visible ? this.startBtn : this.learnBtn));
  private plan: Plan;
  /** Words are due in the other plan, while there are none in this one. */
  private isOtherDue = false;

  constructor({ type = 0 }: { type?: Plan } = {}) {
    super();
    this.name = 'ReviewPreviewView';
    this.plan = type;
    this.addEvents();
    keepFit(this);
    this.showMode();
    this.load();
  }

  private get tabs() {
    return [this.dmxTab, this.jcdcTab];
  }

  private get modes() {
    return [this.ciyiTab, this.pinxieTab, this.tingxieTab];
  }

  private addEvents() {
    this.closeBtn.on('click', this.close, this);
    this.learnBtn.on('click', () => this.goOn(), this);
    this.startBtn.on('click', this.start, this);
    this.exportBtn.on('click', this.export, this);
    this.calendarBtn.on('click', () => openScreen('ReviewBook'), this);
    this.reviewBook.on('click', () => openScreen('ReviewRuleView'), this);
    for (const [plan, tab] of this.tabs.entries()) tab.on('click', this.choose, this, plan as Plan);
    for (const tab of this.modes) tab.on('click', this.chooseMode, this, Number(tab.name) as ReviewMode);
    // Every review has moved the plan on.
    MessageManager.addMessage('Memo_Nums', this, this.load);
  }

  // ---- the words

  private choose(plan: Plan) {
    if (plan === this.plan) return;
    SoundUtil.playLocalSound('sound/menusound.wav');
    this.plan = plan;
    this.table.show([]);
    this.showsDue(true);
    this.load();
  }

  /** However fast the player changes over, the words of the marked tab are shown in the end. */
  private async load() {
    const { plan } = this;
    for (const [i, tab] of this.tabs.entries()) markTab(tab, i === plan);
    const asked = { SourceType: plan, Tomorrow: 1 } as const;
    const answer = await patiently(this, PbServiceManager.mywordService.getReviewWords, asked);
    if (!answer || plan !== this.plan) return;
    this.showPlan(grouped(answer.Data ?? [], ({ NextTime }) => NextTime));
  }

  /** The latest day first. Words of tomorrow are only counted. */
  private showPlan(days: readonly Group<ReviewWord>[]) {
    const tomorrow = serverDay(1);
    const due = days.filter(({ title }) => title !== tomorrow).sort((a, b) => (a.title < b.title ? 1 : -1));
    const ahead = days.find(({ title }) => title === tomorrow)?.words.length ?? 0;
    this.table.show(due);
    if (due.length) this.showsDue(true);
    else this.leadOn();
    // Words of the other plan may wait tomorrow when none of this one do.
    this.tomorrowTxt.text = ahead ? `明天有${ahead}个单词等你复习` : '';
  }

  /** Where nothing is due, one button leads on: to the words of the other plan, or to new ones where the player came from. */
  private async leadOn() {
    const { plan } = this;
    this.showWayOn(false);
    this.showsDue(false);
    const today = (await PbServiceManager.mywordService.TodayProgress(this))?.Data;
    const left = [today?.GameNeed, today?.ClassificationNeed][1 - plan] ?? 0;
    if (plan === this.plan) this.showWayOn(left > 0);
  }

  private showWayOn(isOtherDue: boolean) {
    this.isOtherDue = isOtherDue;
    this.doneTxt.text = isOtherDue ? '这里的单词都复习完啦！' : '今天的单词都复习完啦！';
    this.learnTxt.text = isOtherDue ? '继续复习' : '去学新单词';
  }

  private goOn() {
    if (this.isOtherDue) this.choose(this.plan ? 0 : 1);
    else backToLearning(this);
  }

  private showsDue(isDue: boolean) {
    this.toolBox.visible = this.dueBox.visible = isDue;
    this.noWordTip.visible = this.learnBtn.visible = !isDue;
    this.hand.callOn();
  }

  // ---- reviewing

  private chooseMode(mode: ReviewMode) {
    reviewMode.choose(mode);
    this.showMode();
  }

  private showMode() {
    [this.meanBtn, this.zuheBtn, this.spellBtn].forEach((light, i) => {
      light.visible = i + 1 === reviewMode.chosen;
    });
  }

  private start() {
    const { table } = this;
    if (!table.length) return;
    if (table.picked.length) return void reviewWords(table.picked, this.plan);
    const count = Math.min(A_SET, table.length);
    Tool.confirm(['reviewWords', `是否按照系统推送顺序，\n复习一组单词（${count}词）？`], () => {
      table.pickInOrder();
      this.start();
    });
  }

  private export() {
    const title = `复习本-${PLANS[this.plan]}`;
    exportPicked(this.table.picked, title, { CardName: WordList.Review, CardCustom: title });
  }
}
