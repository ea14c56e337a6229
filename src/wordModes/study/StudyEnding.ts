import type { Reward } from '../../core/reward';
import { SOURCE_CODE } from '../../core/rules/wordPlay/sources';
import { WordMode } from '../../core/wordMode';
import type { Screen } from '../../engine/screen';
import { wallClock } from '../../engine/time/clock';
import { MessageManager } from '../../net/MessageManager';
import type { Reply } from '../../net/protocol';
import { WordFlag } from '../../net/protocol/answerFlag';
import { PbServiceManager } from '../../service/PbServiceManager';
import { awaitAnswer } from '../../util/awaitAnswer';
import { openScreen } from '../../util/openScreen';
import { askAgain } from '../parts/askAgain';

/** The button of a textbook's result that leads on. */
const MEANING_LABEL = '词译模式练习';

/** A unit of an island, or one of a textbook, which also knows its book and the first word not yet studied. */
export interface StudyUnit {
  bigId: number;
  smallId: number;
  microId?: number;
  TypeName?: string;
  BookName?: string;
  Grade?: string;
  Unit?: string;
  Idx?: number;
  score?: number;
}

/**
 * Reports what was studied and shows what it brought. Islands hear of a unit when it is done; textbooks hear of each
 * word, and answer the last one with the result.
 */
export class StudyEnding {
  /** The report of the unit is on its way. */
  isOver = false;
  private isReporting = false;
  private time?: number;
  private readonly startTime = wallClock.now();
  /** Experience is told apart from the result, before or after it. */
  private addExp?: number;
  private result?: Reward & { addExp?: number };

  constructor(
    private readonly unit: StudyUnit,
    private readonly screen: Screen,
  ) {
    const { name } = screen;
    MessageManager.listen('Classification_GameSubmit', name, (reply) => this.onGameSubmit(reply), screen);
    MessageManager.listen('Account_AddExp', name, ({ AddExp }) => this.onAddExp(AddExp), screen);
  }

  private get isTextbook() {
    return this.unit.bigId === SOURCE_CODE.textbook;
  }

  /** The unit begins anew. */
  forget() {
    this.result = this.addExp = this.time = undefined;
    this.isReporting = false;
  }

  wordDone(Word: string, CostTime: number) {
    if (!this.isTextbook) return;
    const { TypeName = '', BookName = '', Grade = '', Unit = '' } = this.unit;
    PbServiceManager.mywordService.GameSubmit({
      ...{ TypeName, BookName, Grade, Unit, Word, CostTime },
      ...{ GameMode: WordMode.Study, WordFlag: WordFlag.Right },
    });
  }

  /** What got lost is sent again: by its time the server knows that it is the same report. */
  allDone() {
    if (this.isTextbook || this.isReporting) return;
    this.isOver = this.isReporting = true;
    const { bigId, smallId, microId } = this.unit;
    this.time ??= wallClock.now() - this.startTime;
    const report = [bigId, smallId, microId, WordMode.Study, this.time] as const;
    awaitAnswer<Reply<'WordGame_ResultUp'>>(
      this.screen,
      (done, failed) => PbServiceManager.wordGameService.ResultUp(...report, done, failed),
      ({ Data }) => {
        const prize = this.take({ addExp: 0, Diamond: 0, Coin: 0, ...Data });
        openScreen('NewResultDialog', WordMode.Study, { prize, bigId });
      },
      () => {
        this.isReporting = false;
        askAgain(() => this.allDone(), this.screen);
      },
    );
  }

  private async onGameSubmit({ PassFlag, Data }: Reply<'Classification_GameSubmit'>) {
    if (!PassFlag) return;
    this.isOver = true;
    const star = Math.max(this.unit.score ?? 1, 1);
    const dialog = await openScreen('MywordResult', { star }, WordMode.Study, this.take({ ...Data }));
    dialog?.on('close', (button: string) => this.onResultClosed(button), this.screen);
  }

  private onResultClosed(button: string) {
    const { TypeName = '', BookName = '', Grade = '', Unit = '' } = this.unit;
    if (button === MEANING_LABEL)
      PbServiceManager.mywordService.unitStatus(TypeName, BookName, Grade, Unit, WordMode.Meaning);
    this.screen.close();
  }

  private take(result: Reward & { addExp?: number }) {
    if (this.addExp) result.addExp = this.addExp;
    this.result = result;
    return result;
  }

  private onAddExp(AddExp?: number) {
    if (this.result) this.result.addExp = AddExp;
    else this.addExp = AddExp;
  }
}
