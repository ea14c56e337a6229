/*
 * The practice screen asks for one key at a time and measures how well and how fast the player
 * types. begin picks the keys and startRun makes a PracticeRun from them; then press feeds it the
 * typed characters until it is over. The first key starts the clock. end stops it, sends the score
 * and either repeats the same keys or leads to the result. The practice can rise after a good run,
 * so the next begin may ask for more keys than the last.
 */
import { keepCovered, keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { traceVisit } from '../../../app/traceVisit';
import { GameData } from '../../../core/GameData';
import { GameModeEnum } from '../../../core/PbConst';
import { PRACTICES, STAR_SCORES, type TypingPart } from '../../../core/rules/typing';
import { courseNames } from '../../../core/tables/courseNames';
import { assign } from '../../../engine/assign';
import { onMobile } from '../../../engine/device';
import { sounds } from '../../../engine/sound/sounds';
import { screens } from '../../../engine/stack';
import { clock, wallClock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { showAvatar } from '../../../figures/avatar';
import { EffectUtil } from '../../../figures/EffectUtil';
import { playersPet } from '../../../figures/playersPet';
import type { TypingRank } from '../../../net/protocol/typing';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { isFirstTime, say } from '../../../sound/say';
import { DataUtil } from '../../../text/DataUtil';
import { TimeFormat } from '../../../text/TimeFormat';
import { burst } from '../../../widgets/playing/burst';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import { handIn } from '../../../widgets/playing/handIn';
import { followResult } from '../../../widgets/results/unitResult';
import { showMoney } from '../../../widgets/showMoney';
import { Hands } from '../../../widgets/typing/Hands';
import { hearKeys } from '../../../widgets/typing/hearKeys';
import { FingerReportDialog } from '../report/FingerReportDialog';
import { FingerPracticeViewUI } from './FingerPracticeViewUI';
import { KeyboardKeys } from './keyboardKeys';
import { NewCardDialog } from './NewCardDialog';
import { keysToPress, PracticeRun } from './PracticeRun';

/**
 * By practice, counted from 0 like PRACTICES.
 */
const TIPS = ['全对可获得1颗星', '全对且时间小于30秒可获得2颗星', '全对且时间小于30秒可获得3颗星'];
/** How often the clock is drawn, in milliseconds. */
const TICK = 50;
/** How long the pet laughs at a wrong key. */
const LAUGH = 600;

const FIND_KEY = 'sound/guide/findKey.wav';

/** One key after the other is to be found with the right finger. */
export class FingerPracticeView extends gameScreen(FingerPracticeViewUI) {
  private readonly keys = new KeyboardKeys(this.keyBox, GameData.keyboardDataModule);
  private readonly hands = this.handBox.addChild(new Hands(GameData.keyboardDataModule));
  private readonly pet = this.petBox.addChild(playersPet());
  /**
   * Kept apart from the run, so that tryAgain can build a new run with the same keys.
   */
  private asked!: ReturnType<typeof keysToPress>;
  private run!: PracticeRun;
  /**
   * The sound started last. It lets say stop it, and lets a finished line see whether it is still
   * wanted.
   */
  private said = '';
  /** The time since the first key, in milliseconds. */
  private time = 0;
  private startTime = '';

  constructor(
    private readonly part: TypingPart,
    private practice: number,
  ) {
    super();
    this.name = 'FingerPracticeView';
    traceVisit(this, '进入指法入门训练', '关闭指法入门训练');
    keepFit(this);
    keepCovered(this.bg);
    SoundUtil.stopMusic();
    // A phone is too low to show more of them than some finger tips.
    this.handBox.visible = !onMobile();
    this.closeBtn.on('click', this.goBack, this);
    this.helpBtn.on('click', () => showHelp(courseNames.typing), this);
    this.reportBtn.on('click', () => new FingerReportDialog(part).popup(), this);
    this.keyBox.on('click', this.explainKeys, this);
    // The listeners are set before begin asks for the first key, and press reads the current run
    // each time, so they stay valid when a new run replaces the old one.
    hearKeys(this, { typed: (character) => this.press(character) });
    showMoney(this);
    this.showPlayer();
    this.begin();
  }

  /** The drawn keys only show where the real ones lie. */
  private explainKeys() {
    Tool.tip('用真正的键盘，按下发亮的键哦！');
    say('sound/guide/realKeys.wav', this);
  }

  private showPlayer() {
    showAvatar(this.faceImg, this.headBox);
    this.nameTxt.text = GameData.userInfoModule.realName;
    this.ceTxt.text = `战力:${GameData.accountInfoModule.ce}`;
  }

  /**
   * Uses this.practice as it is now, which end may have raised since the last run.
   */
  override restart() {
    this.begin();
  }

  private begin() {
    this.asked = keysToPress(this.part, GameData.alphabetDataModule);
    // The guiding line is only for practice 0, and isFirstTime isn't asked in longer ones.
    this.startRun(this.isFirstPractice && isFirstTime(FIND_KEY) ? FIND_KEY : undefined);
  }

  /** `line` is said before the first key. */
  private startRun(line?: string) {
    // The run must be new before the lines below, since showProgress and ask read from it.
    this.run = new PracticeRun(this.practice, this.asked);
    this.time = 0;
    this.startTime = '';
    this.tipTxt.text = TIPS[this.practice];
    this.showTime();
    this.showProgress();
    this.ask(line);
  }

  private ask(line?: string) {
    const { target } = this.run;
    this.letterTxt.text = target;
    this.letterBox.scale = 0.7;
    tween(this.letterBox, { scaleX: 1, scaleY: 1 }, 200, { ease: 'backOut' });
    this.keys.point(target);
    this.hands.show(target);
    const letter = `/assets/sounds/fingering/${target.toLowerCase()}.wav`;
    // The letter follows when the line has ended. If the player has pressed the right key
    // meanwhile, said holds the next letter's sound, and the old letter is no longer spoken.
    if (line) this.say(line, () => this.said === line && this.say(letter));
    else this.say(letter);
  }

  private get isFirstPractice() {
    return this.practice === 0;
  }

  /** Fast fingers don't wait for the voice. */
  private say(line: string, done?: () => void) {
    SoundUtil.stopSound(this.said);
    this.said = line;
    if (done) sounds.play(line, { done });
    else SoundUtil.playSound(line);
  }

  private showProgress() {
    const { count, length, accuracy } = this.run;
    this.processTxt.text = `${count}/${length}`;
    this.accuracyTxt.text = `${accuracy}%`;
  }

  private showTime() {
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, this.time / 1000);
  }

  /** A player who reads the help or the report loses no time. */
  private tick() {
    // While another screen lies over this one the tick is skipped and the time stands still.
    if (screens.cover(this)) return;
    // Time grows in fixed steps, so 20 ticks count as one second.
    this.time += TICK;
    this.showTime();
  }

  private press(character: string) {
    const { run } = this;
    // Keys pressed after the last letter are ignored while the result is on its way.
    if (run.isOver) return;
    // A wrong first key starts the clock as well. This comes before run.press, so that even the
    // shortest run has a start time when end reports it.
    if (!this.startTime) this.start();
    const isRight = run.press(character);
    this.showProgress();
    if (isRight) this.praise();
    else this.laugh();
    // After a wrong key nothing new is asked, and the same letter stays.
    if (run.isOver) this.end();
    else if (isRight) this.ask();
  }

  private start() {
    this.startTime = DataUtil.getNowFormatDate();
    wallClock.every(TICK, this.tick, this);
  }

  private praise() {
    SoundUtil.playLocalSound('sound/right.wav');
    burst(this, this.letterBox, 70);
  }

  /** The pet is dizzy for a moment; the key stays the same. */
  private laugh() {
    SoundUtil.playLocalSound('sound/wrong.wav');
    this.pet.underAttack();
    EffectUtil.shake(this.letterBox, true);
    this.wrongImg.visible = true;
    clock.after(LAUGH, this.forget, this);
  }

  private readonly forget = () => assign(this.wrongImg, { visible: false });

  private async end() {
    // The values of this run are held here, because the rest may go on after an await or in a
    // callback.
    const { run, part, time } = this;
    wallClock.cancel(this.tick, this);
    this.keys.point();
    this.hands.rest();
    const Score = run.score(time);
    // The server counts practices from 1. The number must be taken before this.practice is raised
    // below.
    const [SmallId, CostTime] = [this.practice + 1, time];
    this.report(Score, CostTime);
    const fields = { Difficulty: part, Score, ...run.report, CostTime, SmallId };
    // A first practice without a score is still sent, but its answer isn't awaited: no result
    // opens, and the keys come again after 600 ms.
    if (this.isFirstPractice && !Score) {
      PbServiceManager.fingerService.fingerResultUpRequest(this, fields);
      return void clock.after(LAUGH, this.tryAgain, this);
    }
    const answer = await handIn(this, PbServiceManager.fingerService.fingerResultUpRequest, fields);
    // The place in STAR_SCORES gives the stars: the second score is 2 stars, no score is -1. With
    // 1 star practice 0 goes on to 1, with 2 stars straight to 2; 1 star in practice 1 changes
    // nothing.
    const star = Score ? STAR_SCORES.indexOf(Score) + 1 : -1;
    // A player who does well goes on with more keys.
    if (star > this.practice) this.practice = Math.min(star, PRACTICES.length - 1);
    // Runs at once, or when the dialog with the new card is closed, so that the two don't lie over
    // each other.
    const showResult = () => this.showResult({ star, CostTimeRank: answer.CostTimeRank }, time);
    const [card] = answer.CardNames ?? [];
    if (!card) return showResult();
    const dialog = new NewCardDialog(card);
    dialog.closeHandler = showResult;
    dialog.popup();
  }

  /** Who has just begun isn't told of a loss: the same keys come again at once. */
  private tryAgain() {
    this.pet.cheer();
    Tool.tip('没关系，马上再来一次！');
    this.startRun('sound/guide/keysAgain.wav');
  }

  private report(Score: number, CostTime: number) {
    const { accountId: AccountId } = GameData.userInfoModule;
    const { part } = this;
    PbServiceManager.gameService.moniteGamePrizeUpRequest(this, {
      AccountId,
      BigId: part,
      SmallId: part,
      Score,
      GameMode: GameModeEnum.Finger,
      CostTime,
      StartTime: this.startTime,
      EndTime: DataUtil.getNowFormatDate(),
      SysType: GameData.portType,
    });
  }

  private async showResult(result: { star: number; CostTimeRank?: TypingRank }, time: number) {
    const seconds = Math.floor(time / 1000);
    // The run still knows the practice that was played, while this.practice may be raised already:
    // 1 against 0 means that a longer one comes next.
    const isLonger = this.practice > this.run.practice;
    // Whole minutes and the seconds left over: 95400 ms are 95 seconds, so m is 1 and s is 35.
    const played = { result, isLonger, m: Math.floor(seconds / 60), s: seconds % 60 };
    const dialog = await openScreen('NewResultDialog', GameModeEnum.Finger, played);
    followResult(this, dialog);
  }
}
