/*
 * Builds the end of a game from the kind of game and what was played. The constructor picks one of
 * five endings, and each shows the outcome, then the prize, then offers its buttons. What the
 * player taps goes through choose in GameResult, which raises "close" with "again", a mode or
 * nothing, so the opener decides what really starts. For whole levels the verdict is read from
 * GameData, which must therefore be filled before the dialog is built. Once shown, the dialog may
 * also lead a new player on by the guide.
 */
import { hasStamina } from '../../app/hasStamina';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { GuideStep } from '../../core/guideStep';
import { GameModeEnum } from '../../core/PbConst';
import type { WordGameResultModule } from '../../core/records/wordGame';
import { WordMode, wordModes } from '../../core/rules/wordMode';
import { randomInt } from '../../engine/random';
import { clock } from '../../engine/time/clock';
import { AGAIN, LEARN_ON, LEAVE } from '../../kit/wording';
import { twoDigits } from '../../net/dateText';
import type { TypingRank } from '../../net/protocol/typing';
import type { PlayedWord } from '../../service/SetOutcome';
import { SoundUtil } from '../../sound/SoundUtil';
import { say } from '../../sound/say';
import { showGuide } from '../guide/showGuide';
import { wonPiece } from './equipment';
import { showFight, WELL_PRACTISED } from './fightNotes';
import { GameResult, prizeOf, type Way } from './GameResult';
import { COMFORT } from './resultParts';
import { showPlayedWords } from './showPlayedWords';
import {
  type GamePrize,
  guideHome,
  REWARDS_SEEN,
  showOutcome,
  starsOf,
  tell,
  whenCelebrated,
} from './summary';
import { withSamples } from './withSamples';

/**
 * endUnit takes a prize that is null or left out as an empty one.
 */
interface PlayedUnit {
  bigId?: number;
  prize?: GamePrize | null;
}

/** The server has told how the level ended: that stands in the game's data. */
interface PlayedLevel {
  bigId?: number;
  /** How often the level was passed in a row. */
  passCount?: number;
}

/**
 * Stars left out count as those the mode gives by itself, while 0 stars mean a loss.
 */
interface PlayedMeanings {
  result?: GamePrize | null;
  /** How well the words were known. */
  stars?: number;
  words?: readonly PlayedWord[];
  /** The words can be played again, and copied next. */
  canRestart?: boolean;
}

interface TypedKeys {
  /** One to three stars, or -1 for a failure. */
  result: { star: number; CostTimeRank?: Pick<TypingRank, 'MinTime'> };
  /** The next practice has more keys. */
  isLonger?: boolean;
  /** Minutes and seconds of this try. */
  m: number;
  s: number;
}

const { Finger: KEYS } = GameModeEnum;

/**
 * Pairs each game with the facts it needs, so that a check of the game in the constructor also
 * settles the type of `played`.
 */
type Ended =
  | [game: WordMode.Study | WordMode.Copy, played: PlayedUnit]
  | [game: WordMode.Meaning, played: PlayedMeanings]
  | [game: WordMode.Compose | WordMode.Dictation, played: PlayedLevel]
  | [game: typeof KEYS, played: TypedKeys];

const LAST_COMFORT = 11;

/** What a mode leads to, and what its button says. */
function wayOn(mode: WordMode) {
  // Only the first of the following modes is offered. The mode needs at least one, or there is no
  // name to read.
  const [next] = wordModes[mode].next;
  return { next, name: wordModes[next].name };
}

/**
 * Ends a game outside of the chain of a textbook: guided study and copying of an island's unit, whole levels that were
 * composed or spelt, meaning games with words from elsewhere, and practice with single keys.
 */
export class NewResultDialog extends GameResult {
  /**
   * Read once as the dialog is built: the buttons and the guide then go by the same step, even if
   * the game's own step moves on.
   */
  private readonly guideStep = GameData.guideStep;

  constructor(...[game, played]: Ended) {
    // Meanings and single keys know no island, so the ground is laid without one.
    super('bigId' in played ? played.bigId : undefined);
    this.name = 'NewResultDialog';
    const level = GameData.wordGameResultModule;
    if (game === KEYS) this.endKeys(played);
    else if (game === WordMode.Meaning) this.endMeaning(played);
    else if (game === WordMode.Study || game === WordMode.Copy) this.endUnit(game, played);
    else if (level?.pass) this.winLevel(game === WordMode.Dictation, level, played);
    else this.loseLevel(game === WordMode.Dictation, played);
  }

  private endUnit(game: WordMode.Study | WordMode.Copy, { bigId = 0, prize }: PlayedUnit) {
    const { next, name } = wayOn(game);
    const isStudy = game === WordMode.Study;
    showOutcome(this, isStudy ? 'sta' : 'vic');
    tell(this, `已开启${name}`);
    this.showPrize(withSamples(prize ?? {}));
    // Study can be repeated without stamina; copying asks for it first. The way on asks in
    // practise, which also refuses islands from the deep sea on.
    this.offer(
      ['right', LEAVE, this.close],
      ['left', AGAIN, () => (isStudy || hasStamina()) && this.choose('again')],
      ['middle', name, () => this.goOn(next, bigId)],
    );
  }

  private endMeaning({
    result,
    stars = wordModes[WordMode.Meaning].stars,
    words,
    canRestart,
  }: PlayedMeanings) {
    // 0 is the one number that leads to the loss. An opener that leaves the stars out gets the
    // default above instead.
    if (stars) showOutcome(this, starsOf(stars));
    else this.showLoss('没关系，\n下次再见到它们，\n你就记住啦！');
    this.showPrize(result ? withSamples(result) : {});
    // The played words fill the place of the rewards, so they appear only when showPrize has left
    // that box hidden.
    if (!this.propBox.visible && words?.length) showPlayedWords(this, words);
    // Words that can't be played again leave a single button, which just closes.
    if (!canRestart) return this.offer(['middle', LEARN_ON, this.close]);
    const { next, name } = wayOn(WordMode.Meaning);
    // The guide leads on from here.
    const again: Way[] = this.guideStep < GuideStep.GoOn ? [] : [['left', AGAIN, this.playAgain]];
    // Goes to choose directly and not through goOn, since this game has no island to check.
    this.offer(['right', LEAVE, this.close], ...again, [
      'middle',
      name,
      () => hasStamina() && this.choose(next),
    ]);
  }

  private winLevel(
    isSpelt: boolean,
    result: WordGameResultModule,
    { bigId = 0, passCount = 0 }: PlayedLevel,
  ) {
    // A composed level that was passed gets three stars, however it went; a spelt one gets a plain
    // victory.
    showOutcome(this, isSpelt ? 'vic' : 'sta3');
    this.showPrize(withSamples(prizeOf(result)), wonPiece(result));
    if (isSpelt)
      showFight(this, { result, island: bigId, passCount }, () => '太棒了，多加练习可以记得更牢哦~');
    else SoundUtil.playLocalSound(`sound/aside/zuhe/${passCount >= WELL_PRACTISED ? 'unlock' : 'again'}.wav`);
    // Leaving goes through quitGame, unlike in the other endings, so that a promised reward of the
    // parents opens after a passed level.
    this.offer(
      ['right', LEAVE, this.quitGame],
      ['left', AGAIN, this.playAgain],
      [
        'middle',
        isSpelt ? '不听声音再来' : wordModes[WordMode.Dictation].name,
        () => hasStamina() && this.choose(WordMode.Dictation),
      ],
    );
  }

  private loseLevel(isSpelt: boolean, { bigId = 0 }: PlayedLevel) {
    // Below it stands what to practise.
    this.msgBg.height = COMFORT.small.height;
    // Shrinks the height that the text has now, so this may run only once for a dialog.
    this.comfortTxt.height -= 2 * (COMFORT.large.height - COMFORT.small.height);
    this.showLoss();
    SoundUtil.playLocalSound(`sound/aside/zuhe/fail_${randomInt(0, LAST_COMFORT)}.wav`);
    this.lose.visible = true;
    this.goCopyBtn.on('click', () => this.practise(WordMode.Copy, bigId), this);
    // After a lost composing, this button is the same as playing again and raises "again"; after a
    // lost dictation it asks for composing as a mode, with the check of the island.
    const compose = isSpelt ? () => this.practise(WordMode.Compose, bigId) : this.playAgain;
    this.goGroupBtn.on('click', compose, this);
    // The last way stands out: after a loss that is trying again, not leaving.
    this.offer(['middle', LEAVE, this.close], ['left', AGAIN, this.playAgain]);
  }

  private endKeys({ result: { star, CostTimeRank }, isLonger, m, s }: TypedKeys) {
    const best = CostTimeRank?.MinTime;
    // The best time comes in thousandths: 83500 gives 83 seconds, shown as "1分23秒". A time that is
    // missing or 0 is shown as "无".
    const seconds = Math.floor((best ?? 0) / 1000);
    // Only a negative number is a failure; the others go to starsOf.
    if (star < 0) {
      this.showLoss('失败乃成功之母，\n还差一点了！继续加油！');
      say('sound/guide/nearly.wav', this);
    } else showOutcome(this, starsOf(star));
    this.showPrize({});
    this.expBox.y = 326;
    this.fingerBox.visible = true;
    this.fingerCurrentTxt.text = `${twoDigits(m)}分${twoDigits(s)}秒`;
    this.fingerBestTxt.text = `最快用时：${best ? `${Math.floor(seconds / 60)}分${seconds % 60}秒` : '无'}`;
    // A longer practice changes just the text. The choice stays "again", so the opener has to know
    // by itself which practice follows.
    const again: Way = ['left', isLonger ? '下一关卡' : AGAIN, () => this.choose('again')];
    // Who has won all stars is led on to what comes next.
    if (star === 3) this.offer(again, ['middle', LEARN_ON, this.close]);
    else this.offer(['middle', LEAVE, this.close], again);
  }

  /**
   * Needs the dialog as `this`, which offer and the click handlers pass along. Without stamina the
   * dialog stays open.
   */
  private playAgain() {
    if (hasStamina()) this.choose('again');
  }

  private goOn(next: WordMode, island: number) {
    // The guide closes even if practise then refuses the mode; choose would close it only when the
    // game really goes on.
    Tool.closeGuide();
    this.practise(next, island);
  }

  override popup() {
    super.popup();
    // Waits until the rewards could be seen, then hands the last two arguments to whenCelebrated,
    // so that the guide doesn't start over a celebration.
    if (this.guideStep < GuideStep.Rewards)
      clock.after(REWARDS_SEEN, whenCelebrated, this, () => this.guideOn(), this);
  }

  private guideOn() {
    // A player before this step is shown the next mode on the middle button; later ones are led
    // home by the right button, which means leaving wherever it is offered.
    if (this.guideStep < GuideStep.NextMode) showGuide(this.middleBtn, GuideStep.NextMode, { mask: 3 });
    else guideHome(this, this.rightBtn, [this.leftBtn, this.middleBtn]);
  }
}
