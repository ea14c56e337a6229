import { openScreen } from '../../app/openScreen';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import { DEEP_SEA, isDeepSea } from '../../core/rules/islandProgress';
import { LevelType } from '../../core/rules/levelType';
import { hasStar } from '../../core/rules/stars';
import { WordMode, wordModes } from '../../core/rules/wordMode';
import { closesUnit, type Ended, waysOn } from '../../core/rules/wordPlay/chain';
import { SOURCE_CODE } from '../../core/rules/wordPlay/sources';
import { isEnough } from '../../core/rules/wordPlay/winning';
import { FADE } from '../../engine/screen';
import { clock } from '../../engine/time/clock';
import { tapHere } from '../../figures/tapHere';
import { AGAIN, LEARN_ON, LEAVE } from '../../kit/wording';
import type { PlayedWord } from '../../service/SetOutcome';
import { say } from '../../sound/say';
import { DataUtil } from '../../text/DataUtil';
import { lineUp, type Way } from './lineUp';
import { MywordResultUI } from './MywordResultUI';
import { showPlayedWords } from './showPlayedWords';
import {
  celebrateLevelUp,
  type GamePrize,
  guideHome,
  layGround,
  REWARDS_SEEN,
  showExperience,
  showOutcome,
  showRewards,
  starsOf,
  whenCelebrated,
} from './summary';
import { withSamples } from './withSamples';

/** The reply to the last answer, with what the word mode adds to it. */
interface ModeResult extends GamePrize, Ended {
  CostTime?: number;
  bigId?: number;
  smallId?: number;
  microId?: number;
  words?: PlayedWord[];
  wordCount?: number;
}

/** Why the monster still stands. The voice says the same. */
const COMFORT = {
  lost: '没关系！\n再来一次，\n这次一定能打败怪物！',
  almostWon: '差一点就打败怪物啦！\n下次再多一个单词\n一次就答对，你一定行！',
};

/** Ends a word mode. It raises "close" once, with the mode that the player wants next, if any. */
export class MywordResult extends MywordResultUI {
  bigId?: number;
  private readonly guideStep = GameData.guideStep;
  private readonly ways: readonly WordMode[];

  constructor(
    { star }: { star: number },
    private readonly mode: WordMode,
    private readonly result: ModeResult = {},
  ) {
    super();
    this.name = 'MywordResult';
    this.popupEffect = this.closeEffect = FADE;
    this.bigId = result.bigId;
    this.ways = waysOn(mode, result);
    layGround(this, result.bigId);
    this.initEvent();
    showExperience(this, result.Exp || result.addExp || result.AddExp);
    this.showOutcome(star);
    this.showWaysOn();
    this.showTime();
    celebrateLevelUp(this);
  }

  private get isLost() {
    return wordModes[this.mode].canBeLost && this.result.PassFlag !== 1;
  }

  /** One more right answer would have been enough. Words that were answered another day are not known here. */
  private get isAlmostWon() {
    const { words = [], wordCount } = this.result;
    const right = words.filter(({ isRight }) => isRight).length;
    // Who had enough was too fast.
    return words.length === wordCount && !isEnough(right, wordCount) && isEnough(right + 1, wordCount);
  }

  /** The way out leads to new words, on the island or in the textbook. What else the result offers is practice. */
  private get leadsOn() {
    const { mode, result, isLost, guideStep } = this;
    if (isLost || guideStep < GuideStep.Rewards || !closesUnit(mode, result)) return false;
    return result.bigId === SOURCE_CODE.textbook || (!!result.bigId && result.bigId < DEEP_SEA);
  }

  private initEvent() {
    this.exitBtn.on('click', this.close, this);
    this.sureBtn.on('click', this.close, this);
    this.spellBtn.on('click', () => this.choose(this.ways[1]), this);
    this.meanBtn.on('click', () => this.choose(this.ways[0]), this);
    this.rankBtn.on('click', this.openRanking, this);
  }

  private showOutcome(star: number) {
    const won = hasStar(this.mode) ? starsOf(star) : 'vic';
    const comfort = this.isAlmostWon ? 'almostWon' : 'lost';
    showOutcome(this, this.isLost ? 'def' : won, COMFORT[comfort]);
    if (this.isLost) {
      this.propBox.visible = false;
      return say(`sound/guide/${comfort}.wav`, this);
    }
    const { words } = this.result;
    showRewards(this, withSamples(this.result));
    if (!this.propBox.visible && words?.length) showPlayedWords(this, words);
  }

  private showWaysOn() {
    const [main, aside] = this.ways.map((way) => (way === this.mode ? AGAIN : `${wordModes[way].name}练习`));
    this.learModeBtnBox.visible = !!main;
    this.sureBtn.visible = !main;
    const practice: Way[] = [
      [this.spellBtn, this.leftLabel, aside],
      [this.meanBtn, this.modeTxt, main],
    ];
    const { exitBtn, exitTxt, leadsOn } = this;
    if (!leadsOn) return lineUp([exitBtn, exitTxt, LEAVE], ...practice);
    lineUp(...practice, [exitBtn, exitTxt, LEARN_ON]);
    tapHere(exitBtn);
  }

  /** Levels of an island have a ranking of the fastest. */
  private showTime() {
    const { mode, result } = this;
    const { bigId = -1, smallId = -1, CostTime = 0 } = result;
    if (mode !== WordMode.Dictation || this.isLost || bigId === -1 || smallId === -1) return;
    const type = GameDataController.levelTypeOf(bigId, smallId);
    if (type === undefined || type === LevelType.FinalReview) return;
    this.timeBox.visible = true;
    this.timeTxt.text = DataUtil.getTimingTime(CostTime / 1000);
  }

  override popup() {
    super.popup();
    // The books of the deep sea are no chain of modes. Who has lost can try again there, too.
    if (isDeepSea(this.bigId) && !this.isLost) {
      this.sureBtn.visible = true;
      this.learModeBtnBox.visible = false;
    }
    if (this.guideStep < GuideStep.Rewards)
      clock.after(
        REWARDS_SEEN,
        whenCelebrated,
        this,
        () => guideHome(this, this.exitBtn, [this.meanBtn, this.spellBtn]),
        this,
      );
  }

  private choose(next?: WordMode) {
    if (this.isClose) return;
    this.emit('close', next);
    super.close();
  }

  private openRanking() {
    const { bigId = -1, smallId = -1, microId = -1 } = this.result;
    openScreen('GameRank', bigId, smallId, microId);
  }

  override close() {
    this.choose();
  }
}
