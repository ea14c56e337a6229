/*
 * Lets the player turn a wheel to a level, then start a test or look at earlier results. The
 * choice is kept in selectLevel until startTest sends it. Both buttons ask the server and stop
 * quietly when no answer comes. A word list must pass askedWords before the test opens, because
 * that screen needs a full set of questions.
 */
import { keepFit } from '../../app/fit';
import { lockWhile } from '../../app/lockWhile';
import { openScreen } from '../../app/openScreen';
import { patiently } from '../../app/patiently';
import { showTopics } from '../../app/showHelp';
import { Tool } from '../../app/Tool';
import { tween } from '../../engine/time/tween';
import { playersPet } from '../../figures/playersPet';
import { PbServiceManager } from '../../service/PbServiceManager';
import { ExamRecordDialog } from './ExamRecordDialog';
import { PreEnterWordTestViewUI } from './PreEnterWordTestViewUI';
import { askedWords } from './questions';

const TURN_MS = 500;
const TURN = 360;

type Level = 1 | 2 | 3;

/** `top`: how far the wheel has turned when this level stands at its top. */
const LEVELS = {
  1: { name: '简单', grades: '1-3年级', top: 0 },
  2: { name: '中等', grades: '4-6年级', top: 120 },
  3: { name: '困难', grades: '初1-初3', top: 240 },
};

/** Where the vocabulary test begins. */
export class PreEnterWordTestView extends PreEnterWordTestViewUI {
  /**
   * Has to agree with the layout, which begins with level 1 at the top and its texts in the
   * middle.
   */
  private selectLevel: Level = 1;
  /** The wheel only ever turns on. */
  private turned = 0;

  constructor() {
    super();
    this.name = 'PreEnterWordTestView';
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showTopics('词汇量测试主页'), this);
    this.startBtn.on('click', this.startTest, this);
    this.recordBtn.on('click', this.showRecord, this);
    for (const [i, disc] of this.discs.entries()) disc.on('click', this.choose, this, (i + 1) as Level);
    this.petBox.addChild(playersPet(1.3));
    keepFit(this);
  }

  /**
   * In the order of the levels, since the constructor takes index + 1 as the level.
   */
  private get discs() {
    return [this.levelCb1, this.levelCb2, this.levelCb3];
  }

  private choose(level: Level) {
    const { name, grades, top } = LEVELS[level];
    // Adding a full turn before the remainder keeps the step from going negative. From level 3 to
    // level 1 it is (360 + 0 - 240) % 360 = 120, and from 1 to 3 it is 240. Choosing the same
    // level again adds 0.
    this.turned += (TURN + top - LEVELS[this.selectLevel].top) % TURN;
    this.selectLevel = level;
    this.textSelect.text = name;
    this.txtGrade.text = grades;
    tween(this.circle, { rotation: this.turned }, TURN_MS);
    // The discs turn with the wheel as its children, so each turns back by the same angle in the
    // same time.
    for (const disc of this.discs) tween(disc, { rotation: -this.turned }, TURN_MS);
  }

  private async startTest() {
    // Kept from before the wait, so the test opens with the level its words were asked for.
    const level = this.selectLevel;
    const { entranceExamService } = PbServiceManager;
    const asked = patiently(this, entranceExamService.vocabularySubs, { Difficulty: level });
    const list = await lockWhile(this.startBtn, asked);
    if (!list) return;
    // Only a check here: the questions drawn are dropped, and the test screen draws its own from
    // the list.
    if (askedWords(list)) openScreen('VocabularyTestView', list, level);
    else Tool.tip('题目还没有准备好，请稍后再试');
  }

  private async showRecord() {
    const { entranceExamService } = PbServiceManager;
    const answer = await lockWhile(this.recordBtn, patiently(this, entranceExamService.vocabularyShow, {}));
    if (!answer) return;
    // A missing or empty record gives a tip instead of an empty dialog.
    if (answer.Data?.length) new ExamRecordDialog(answer.Data).popup();
    else Tool.tip('暂无报告，请先完成测试。');
  }
}
