import { keepFit } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { showTopics } from '../../../app/showHelp';
import type { GrammarStep } from '../../../core/grammarRecords';
import type { SectionId } from '../../../core/tables/grammarSections';
import { wallClock } from '../../../engine/time/clock';
import { playersPet } from '../../../figures/playersPet';
import { tapHere } from '../../../figures/tapHere';
import type { GrammarPrize, GrammarQuestion } from '../../../net/protocol/grammar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { TimeFormat } from '../../../text/TimeFormat';
import { lampOfStep, placeSkin } from '../catalogue';
import { GrammarResultUpDialog } from './GrammarResultUpDialog';
import { GrammarTitleViewUI, WIDE } from './GrammarTitleViewUI';
import { lightUp } from './lampTrack';
import { QuestionSheet } from './QuestionSheet';

/** A set of a lesson, or the practice over a whole chapter. */
interface AskedSet {
  /** The lesson, or the chapter. */
  id: number;
  name: string;
  /** Where it stands. */
  section: SectionId;
  /** How well the lesson is known so far. */
  known?: GrammarStep;
}

const LIMITS = { lesson: 900, practice: 1200 };

/** Questions about one lesson or one chapter, answered against the clock. */
export class GrammarTitleView extends GrammarTitleViewUI {
  /** How the set went, once the server has said so. */
  resultData?: GrammarPrize;
  /** Is glad for each answer; which were right, nobody knows yet. */
  private readonly pet = this.petBox.addChild(playersPet(1.1));
  private readonly sheet = new QuestionSheet(this, WIDE, () => this.pet.cheer());
  private readonly limit: number;
  private remainTime: number;

  constructor(
    questions: readonly GrammarQuestion[],
    private readonly asked: AskedSet,
  ) {
    super();
    this.name = 'GrammarTitleView';
    const { known, name, section } = asked;
    this.limit = this.remainTime = known === undefined ? LIMITS.practice : LIMITS.lesson;
    this.title.text = name;
    this.bg.skin = placeSkin(section);
    this.lampBox.visible = known !== undefined;
    lightUp(this, lampOfStep(known));
    this.sheet.show(questions);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on(
      'click',
      () => showTopics('语法训练题目', { 返回: '点击返回键将会返回上一级界面。' }),
      this,
    );
    this.submitBtn.on('click', this.submit, this);
    keepFit(this);
    this.showTime();
    wallClock.every(1000, this.tick, this);
  }

  get isHandedIn() {
    return this.sheet.isHandedIn;
  }

  private showTime() {
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, this.remainTime);
  }

  private tick() {
    this.remainTime--;
    this.showTime();
    if (this.remainTime <= 0) this.handIn();
  }

  private submit() {
    if (this.isHandedIn) this.close();
    else this.sheet.submit(() => this.handIn());
  }

  /** The marked sheet stays, to be looked at. */
  private async handIn() {
    // Time may be over while the player thinks about the question.
    if (this.isHandedIn) return;
    wallClock.cancel(this.tick, this);
    const answers = { ...this.sheet.handIn(), CostTime: 1000 * (this.limit - this.remainTime) };
    this.submitTxt.text = '看好了';
    this.titlePanel.scrollTo(0, 0);
    const answer = await lockWhile(this.submitBtn, this.commit(answers));
    if (!answer?.Prize) return;
    this.resultData = answer.Prize;
    if (answer.Prize.Pass === 1) lightUp(this, lampOfStep(answer.Prize.Difficulty));
    const result = new GrammarResultUpDialog(answer.Prize, false, this.asked.known);
    // The button to go on stands below all questions.
    result.closeHandler = () => tapHere(this.closeBtn);
    result.popup();
  }

  private commit(answers: { SubIds: number[]; Answers: string[]; CostTime: number }) {
    const { grammarTrainService } = PbServiceManager;
    const { id: CId, known } = this.asked;
    if (known === undefined) return grammarTrainService.compRecordCommit(this, { CId, ...answers });
    const { difficulty: Difficulty } = this.sheet;
    return grammarTrainService.curriculumRecordCommit(this, { CId, Difficulty, ...answers });
  }
}
