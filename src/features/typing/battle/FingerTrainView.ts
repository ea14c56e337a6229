/*
 * Runs a typing battle from its start on the server to the result dialog. The words that come back
 * make a march, with a monster for each walker; one timer moves them and another counts the
 * seconds down. Typed keys go to the march, which reports a walker that is through, whether hit or
 * not. Its answer is sent off, and the next monster is chosen. When no walker is left, the score
 * is sent, and a message from the server opens the result.
 */
import { keepCovered, keepFit } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { traceVisit } from '../../../app/traceVisit';
import { GameData } from '../../../core/GameData';
import { GameModeEnum } from '../../../core/PbConst';
import { battleStars, strengthLeft, type TypingPart } from '../../../core/rules/typing';
import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import { screens } from '../../../engine/stack';
import { stage } from '../../../engine/stage';
import { clock, wallClock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { MessageManager } from '../../../net/MessageManager';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { isFirstTime, say } from '../../../sound/say';
import { TimeFormat } from '../../../text/TimeFormat';
import { askAgain } from '../../../widgets/playing/askAgain';
import { awaitReply } from '../../../widgets/playing/awaitReply';
import { burst } from '../../../widgets/playing/burst';
import { gameScreen } from '../../../widgets/playing/gameScreen';
import { followResult } from '../../../widgets/results/unitResult';
import { hearKeys } from '../../../widgets/typing/hearKeys';
import { FingerTrainMonster } from './FingerTrainMonster';
import { FingerTrainViewUI, STRENGTH } from './FingerTrainViewUI';
import { type Ended, March, type Walker } from './March';

const { fingerService } = PbServiceManager;
/** The last answers may still be on their way; the score needs them. */
const LONGEST_WAIT = 4_000;
/**
 * How far beyond the side of the stage monsters come in on the right and leave on the left.
 */
const OUTSIDE = 110;
const SHOT = 420;

const TYPE_WORDS = 'sound/guide/typeWords.wav';

/** Monsters walk in with words. A player who types a word in time hits its monster. */
export class FingerTrainView extends gameScreen(FingerTrainViewUI) {
  private readonly pet = this.petBox.addChild(playersPet(1.3));
  /**
   * Just the monsters still in the march. One that was hit or let through leaves this list before
   * its last tween starts.
   */
  private monsters: FingerTrainMonster[] = [];
  private march?: March;
  private seconds = 0;
  /**
   * One promise for each answer sent in this battle; finish waits for them.
   */
  private answers: Promise<unknown>[] = [];
  /** The result of a battle that the player has left may still come, and tells nothing about this one. */
  private awaitsResult = false;

  constructor(private readonly part: TypingPart) {
    super();
    this.name = 'FingerTrainView';
    traceVisit(this, '进入指法打怪', '退出指法打怪');
    keepFit(this);
    keepCovered(this.bg);
    clock.fast(this);
    SoundUtil.playMusic(SoundUtil.MusicEnum.Finger);
    this.closeBtn.on('click', this.goBack, this);
    hearKeys(this, { typed: (character) => this.type(character) });
    MessageManager.addMessage('FINGER_RESULT_NOTIFY_MSG', this, this.showResult);
    // Only the length of the array counts: part 3 gives three flames.
    this.flameList.show(Array(part).fill(undefined), () => {});
    this.begin();
  }

  override restart() {
    this.begin();
  }

  private async begin() {
    const fields = { GameMode: `${GameModeEnum.Finger}`, BigId: 1, SmallId: 1, Difficulty: this.part };
    const isStarted = await patiently(this, fingerService.fingerStartRequest, fields);
    const { words, times } = GameData.wordGameModule ?? {};
    if (!isStarted || !words?.length) return this.close();
    // A function and not a number, so the edge is worked out from the stage as it is at the time
    // of the call.
    const edge = () => this.fromStage(stage.width, 0).x + OUTSIDE;
    const march = new March(words, edge, (end) => this.end(end));
    this.march = march;
    this.answers = [];
    // A restart comes through here too, so monsters of the battle before must go first.
    this.fieldBox.destroyChildren();
    this.monsters = march.walkers.map((walker) => new FingerTrainMonster(walker));
    // Monsters in front are drawn over those behind.
    for (const monster of [...this.monsters].reverse()) this.fieldBox.addChild(monster);
    this.monsters[0].choose();
    if (isFirstTime(TYPE_WORDS)) say(TYPE_WORDS, this);
    this.seconds = times ?? 0;
    this.showStrength();
    this.showTime();
    // Both timers get the methods themselves, because finish cancels them by the same function and
    // owner; an arrow function made here couldn't be found again.
    wallClock.every(1000, this.tick, this);
    clock.everyFrames(1, this.step, this);
  }

  /** The monsters wait while another screen lies over them, and so does their time. */
  private tick() {
    if (screens.cover(this)) return;
    if (this.seconds > 0) this.seconds--;
    this.showTime();
  }

  private showTime() {
    this.timeTxt.text = TimeFormat.format(TimeFormat.TimeEnum.mmss, this.seconds);
  }

  private step() {
    if (screens.cover(this)) return;
    // The march moves first, then the monsters copy the new places; the other way round they would
    // lag a frame behind.
    this.march?.step(clock.frameLength);
    for (const monster of this.monsters) monster.follow();
  }

  private type(character: string) {
    const { march } = this;
    // Looked up before the letter goes in. A letter that completes the word can make another
    // walker the current one, and showWord below is meant for the monster just typed on.
    const monster = this.monsterOf(march?.current);
    if (!march || !monster) return;
    // The character is tried as typed and then in lower case, so with caps lock on, "T" can still
    // count as "t". The search stops at the first one accepted, so one key press doesn't type two
    // letters.
    const isNext = [character, character.toLowerCase()].some((letter) => march.type(letter));
    SoundUtil.playLocalSound(isNext ? 'sound/keyclick.wav' : 'sound/wrong.wav');
    monster.showWord();
  }

  private readonly monsterOf = (walker?: Walker) =>
    this.monsters.find((monster) => monster.walker === walker);

  private end({ walker, answer, isHit }: Ended) {
    const monster = this.monsterOf(walker);
    // Taken out before the tweens below begin. Otherwise step would keep setting the monster's
    // place from its walker and work against them.
    this.monsters = this.monsters.filter((each) => each !== monster);
    if (monster && isHit) this.shoot(monster);
    else if (monster) this.letThrough(monster);
    // The strength is drawn again after the reply, since it rests on the error count in GameData.
    this.answers.push(
      fingerService.fingerSubmitRequest(this, { Word: answer }).then(() => this.showStrength()),
    );
    this.monsterOf(this.march?.current)?.choose();
    if (!this.march?.current) this.finish();
  }

  private shoot(monster: FingerTrainMonster) {
    this.pet.attack();
    const ball = this.fieldBox.addChild(new Image());
    // The ball lives in the field, like the monsters, so its start beside the pet is converted to
    // the field's coordinates. Both ends of its flight are then measured alike.
    const from = this.petBox.pointIn(this.fieldBox, 60, -90);
    assign(ball, { skin: 'img/wordGame/blupower.png', anchorX: 0.5, anchorY: 0.5, ...from });
    const hit = () => {
      ball.destroy();
      burst(this.fieldBox, monster.monsterImg);
      SoundUtil.playSound(SoundUtil.SoundEnum.Finger_Bomb);
      tween(monster, { scaleX: 0.2, scaleY: 0.2, alpha: 0 }, 260, { done: () => monster.destroy() });
    };
    // The target is read once. That is enough, as the monster no longer follows its walker.
    tween(ball, { x: monster.x, y: monster.y, rotation: 360 }, SHOT, { ease: 'quadIn', done: hit });
  }

  /** The monster runs past, and the pet ducks. */
  private letThrough(monster: FingerTrainMonster) {
    this.pet.underAttack();
    SoundUtil.playLocalSound('sound/hit.wav');
    tween(monster, { x: this.fromStage(0, 0).x - OUTSIDE }, 900, {
      ease: 'quadIn',
      done: () => monster.destroy(),
    });
  }

  /** Wrong words take strength; what is left is the score. */
  private showStrength() {
    const left = this.strength;
    // With 60 left the bar goes to 300 * 60 / 100 = 180. It keeps a width of at least 1, even with
    // nothing left.
    tween(this.hpBar, { width: Math.max((STRENGTH * left) / 100, 1) }, 250);
    // If battleStars gives 2, the stars at 0 and 1 are lit and the one at 2 takes the "_g"
    // picture.
    for (const [i, star] of [this.star1, this.star2, this.star3].entries())
      star.skin = `img/common/star${i < battleStars(left) ? '' : '_g'}.png`;
  }

  private get strength() {
    // Without a game module this counts as no words and no errors.
    const { words = [], errorCount } = GameData.wordGameModule ?? {};
    return strengthLeft(words.length, errorCount ?? 0);
  }

  private async finish() {
    clock.cancel(this.step, this);
    wallClock.cancel(this.tick, this);
    const late = new Promise((done) => wallClock.after(LONGEST_WAIT, done, this));
    // Goes on as soon as all answers are in, or after 4 seconds without them.
    await Promise.race([Promise.all(this.answers), late]);
    // The player may have left during the wait, and then no score is sent.
    if (this.isClose) return;
    // Set before the request goes out, because the message with the result may come before the
    // wait for the reply is over.
    this.awaitsResult = true;
    const fields = { Difficulty: this.part, Score: this.strength, Words: '', Answer: '' };
    const isHeard = await awaitReply(this, fingerService.fingerResultUpRequest, fields);
    // If the result has been shown meanwhile, the flag is down and the player isn't asked.
    // Otherwise a retry runs finish again, with the answers already collected.
    if (!isHeard && this.awaitsResult) askAgain(() => this.finish(), this);
  }

  private async showResult() {
    if (!this.awaitsResult) return;
    // Taken down before the dialog loads, so a second message in the meantime doesn't open a
    // second one.
    this.awaitsResult = false;
    GameData.starNum = battleStars(this.strength);
    const dialog = await openScreen('WordGameResultDialog', 'typing');
    followResult(this, dialog);
  }

  override close() {
    // A second call stops here and doesn't start the music again.
    if (this.isClose) return;
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
