/*
 * Shows how a battle ended and lets the player choose what comes next. The constructor reads the
 * stored result and takes one of three paths: comfort for a loss, endTyping for a passed typing
 * battle, celebrate for a passed boss or reading battle. Each path shows its outcome before it
 * offers the ways on. The result must stand in GameData before the dialog is built.
 */
import { hasStamina } from '../../../app/hasStamina';
import { GameData } from '../../../core/GameData';
import type { WordGameResultModule } from '../../../core/records/wordGame';
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { randomInt } from '../../../engine/random';
import { AGAIN, LEARN_ON, LEAVE } from '../../../kit/wording';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { wonPiece } from '../../../widgets/results/equipment';
import { showFight, WELL_PRACTISED } from '../../../widgets/results/fightNotes';
import { GameResult, prizeOf, type Way } from '../../../widgets/results/GameResult';
import { showOutcome, starsOf, tell } from '../../../widgets/results/summary';

type Battle = 'boss' | 'reading' | 'typing';

interface Fought {
  /**
   * When left out, the base class receives undefined, while celebrate and comfort work with 0.
   */
  bigId?: number;
  /** How often the level was passed in a row. */
  passCount?: number;
}

const LAST_COMFORT = 11;

/** Ends a battle. The server has told how it ended, and what it brought: that stands in the game's data. */
export class WordGameResultDialog extends GameResult {
  constructor(battle: Battle, fought: Fought = {}) {
    super(fought.bigId);
    this.name = 'WordGameResultDialog';
    const result = GameData.wordGameResultModule;
    // A missing result counts as a loss, so both branches below can rely on one that passed.
    if (!result?.pass) this.comfort(battle, fought);
    else if (battle === 'typing') this.endTyping(result);
    else this.celebrate(battle === 'reading', result, fought);
  }

  private endTyping(result: WordGameResultModule) {
    const { starNum } = GameData;
    showOutcome(this, starNum > 0 ? starsOf(starNum) : 'vic');
    // Only a better result than before is paid.
    if (!result.coin) tell(this, '这样的成绩已经领过金币啦~');
    this.showPrize(prizeOf(result));
    this.offer(['right', LEARN_ON, this.quitGame]);
  }

  private celebrate(isRead: boolean, result: WordGameResultModule, { bigId = 0, passCount = 0 }: Fought) {
    showOutcome(this, 'vic');
    this.showPrize(prizeOf(result), wonPiece(result));
    // praise is handed over as a function because it also starts a sound, which then waits until
    // showFight calls it.
    showFight(this, { result, island: bigId, passCount }, () => praise(passCount >= WELL_PRACTISED));
    // Winning may have solved a growth task.
    if (!GameData.newbieComplete) PbServiceManager.accountService.accountNewbieTask(this);
    const again: Way = ['left', AGAIN, this.again];
    // Who can read the words spells them next. Behind a boss lies the next island.
    const spell = () => hasStamina() && this.choose(WordMode.Dictation);
    // Reading offers three ways, a boss two. spell asks hasStamina first, so without stamina no
    // mode is chosen.
    if (isRead)
      this.offer(['right', LEAVE, this.quitGame], again, [
        'middle',
        wordModes[WordMode.Dictation].name,
        spell,
      ]);
    else this.offer(again, ['right', LEARN_ON, this.quitGame]);
  }

  private comfort(battle: Battle, { bigId = 0 }: Fought) {
    if (battle === 'typing') {
      // Copying words makes no fingers faster.
      this.showLoss('没关系！\n再来一次，\n这次一定能打败怪物！');
      say('sound/guide/lost.wav', this);
    } else {
      this.showLoss('别灰心，熟能生巧，\n多去练练抄写，\n成功率会大大提升哦~');
      SoundUtil.playLocalSound(`sound/aside/quanpin/fail_${randomInt(0, LAST_COMFORT)}.wav`);
    }
    const copy: Way = ['middle', '去抄写', () => this.practise(WordMode.Copy, bigId)];
    // Only a lost boss battle offers copying. For reading and typing the empty list adds nothing
    // to the spread, which leaves two ways.
    const ways = battle === 'boss' ? [copy] : [];
    this.offer(['right', LEAVE, this.quitGame], ...ways, ['left', AGAIN, this.again]);
  }

  private again() {
    this.choose('again');
  }
}

/**
 * Returns the line to show and plays the matching sound as a side effect, so each call is heard.
 */
function praise(isPractised: boolean) {
  SoundUtil.playLocalSound(`sound/aside/quanpin/${isPractised ? `win_${randomInt(0, 1)}` : 'again'}.wav`);
  return isPractised
    ? '太厉害了！让我们去挑战更多关卡吧！'
    : '太棒了，又获得金币奖励了！熟能生巧，再次挑战还可以获取金币哦~';
}
