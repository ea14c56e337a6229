/*
 * The entrance keeps the scores by part and shows them as a giant whose pieces come back one by
 * one. The constructor lays the pieces in the grass and starts renew, which asks the server and
 * draws pieces, gems, bubble and chest from the answer. A tap on the giant goes through choose and
 * openParts to the dialog, and from there to play. When the screen that play opened closes,
 * comeBack runs renew again and compares the new scores with those before. The last part stands
 * for the whole course, because the dialog opens a part only after the one before it is passed.
 */
import { keepCovered, keepFit } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { showHelp } from '../../../app/showHelp';
import { Tool } from '../../../app/Tool';
import { traceVisit } from '../../../app/traceVisit';
import { GameData } from '../../../core/GameData';
import { GameModeEnum } from '../../../core/PbConst';
import { PASSED, TYPING_PARTS, type TypingPart } from '../../../core/rules/typing';
import { courseNames } from '../../../core/tables/courseNames';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { page } from '../../../engine/page';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { MovingHand } from '../../../figures/MovingHand';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { burst } from '../../../widgets/playing/burst';
import { RewardDialog } from '../../../widgets/rewards/RewardDialog';
import { showMoney } from '../../../widgets/showMoney';
import { keyboard } from '../../../widgets/typing/hearKeys';
import { FingerEnterViewUI } from './FingerEnterViewUI';
import { ModeSelectDialog, type Scores } from './ModeSelectDialog';
import { pieceSkin } from './pieceSkin';

const { fingerService } = PbServiceManager;

/** Where each piece lies in the grass, and where it belongs. Arms, fists, legs. */
const PLACES = [
  { lies: { x: 92, y: 596, rotation: -28 }, belongs: { x: 444, y: 330, rotation: 0 } },
  { lies: { x: 1204, y: 596, rotation: 24 }, belongs: { x: 756, y: 330, rotation: 0 } },
  { lies: { x: 336, y: 612, rotation: 14 }, belongs: { x: 414, y: 440, rotation: 0 } },
  { lies: { x: 964, y: 612, rotation: -18 }, belongs: { x: 786, y: 440, rotation: 0 } },
  { lies: { x: 214, y: 622, rotation: -10 }, belongs: { x: 532, y: 522, rotation: 0 } },
  { lies: { x: 1084, y: 622, rotation: 12 }, belongs: { x: 668, y: 522, rotation: 0 } },
];
/**
 * The giant asks until the last part is passed, offers the reward when that has just happened, and
 * only gives thanks on later visits.
 */
const TEXTS = {
  asks: '洞里有宝藏，可惜被我的身体挡住了！！',
  rewards: '谢谢你帮助我，这是给你的答谢',
  thanks: '谢谢你的帮助',
};
/**
 * Milliseconds of a piece's flight, and the measure for what must wait for it: a flight ends after
 * 400 + 900 = 1300, so a wait of 2 * FLIES = 1800 leaves half a second to see the landing.
 */
const FLIES = 900;
/** Where the chest looks out from behind the giant, as he is and once his arm is back. */
const BEHIND = { body: 758, arm: 848 };
/** Where the chest comes to stand: before the cave, clear of the giant. */
const FREE = { x: 980, y: 500 };

/** The entrance to typing. Each part that is passed brings a piece of the giant back, and all of them a treasure. */
export class FingerEnterView extends FingerEnterViewUI {
  private scores?: Scores;
  private readonly pieces = [this.part1, this.part2, this.part3, this.part4, this.part5, this.part6];
  /**
   * The gems are found by their names in gemBox, gem1 for index 0. This needs pieces to be set
   * first, and both need the layout that super() has built.
   */
  private readonly gems = this.pieces.map((_, i) => this.gemBox.child(`gem${i + 1}`) as GameNode);
  private readonly hand = new MovingHand();

  constructor() {
    super();
    this.name = 'FingerEnterView';
    traceVisit(this, '打开指法训练', '关闭指法训练');
    keepFit(this);
    keepCovered(this.bg);
    showMoney(this);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showHelp(courseNames.typing), this);
    this.enterBtn.on('click', this.choose, this);
    this.rewardBox.on('click', this.openChest, this);
    for (const [i, piece] of this.pieces.entries()) assign(piece, PLACES[i].lies);
    this.renew();
  }

  /** Says whether a piece has come back since the player looked last. */
  private async renew() {
    const answer = await patiently(this, fingerService.fingerPrizeListRequest, {
      GameMode: `${GameModeEnum.Finger}`,
    });
    const { GamePrizeListDataModule: best } = GameData;
    if (!answer || !best) return false;
    // The old scores must be kept before they are replaced, since isWhole reads the new ones from
    // here on. On the first load there are none, so nothing counts as new and finished pieces are
    // simply put in place.
    const before = this.scores;
    this.scores = Object.fromEntries(best.map(({ difficulty, score }) => [difficulty, score]));
    // New means passed now and below PASSED before. If part 3 had no score and now has PASSED,
    // isNew is true and the piece with index 2 flies home.
    const isNew = TYPING_PARTS.some(
      (_, i) => this.isWhole(i + 1) && !!before && (before[i + 1] ?? 0) < PASSED,
    );
    // A piece that was home already is in neither branch below and stays where it is.
    for (const [i, piece] of this.pieces.entries()) {
      if (!this.isWhole(i + 1)) continue;
      piece.skin = pieceSkin(i + 1, true);
      this.gems[i].gray = false;
      if (before && (before[i + 1] ?? 0) < PASSED) this.flyHome(i);
      else if (!before) assign(piece, PLACES[i].belongs);
    }
    const isDone = this.isWhole(TYPING_PARTS.length);
    this.talkTxt.text = isDone ? (isNew ? TEXTS.rewards : TEXTS.thanks) : TEXTS.asks;
    this.medalIcon.gray = !isDone;
    this.hand.callTo(isDone ? undefined : this.handBox);
    // Piece 2 is an arm that belongs at x 756, right where the chest peeks out at 758, so with
    // that arm back the chest moves to 848.
    if (isDone) this.bringChest(isNew, !answer.IsRewarded);
    else this.rewardBox.x = this.isWhole(2) ? BEHIND.arm : BEHIND.body;
    if (isDone && isNew) this.celebrate();
    return isNew;
  }

  private readonly isWhole = (part: number) => (this.scores?.[part] ?? 0) >= PASSED;

  private flyHome(index: number) {
    const piece = this.pieces[index];
    const land = () => {
      burst(this, piece);
      SoundUtil.playLocalSound('sound/new/succ.wav');
    };
    tween(piece, PLACES[index].belongs, FLIES, { ease: 'backOut', delay: 400, done: land });
  }

  /** Once the giant stands, the chest comes out from behind him, and calls until it was opened. */
  private bringChest(isNew: boolean, isFull: boolean) {
    // The chest is drawn behind the body by its place in the layout; the raised zOrder brings it
    // to the front before it moves.
    this.rewardBox.zOrder = 1;
    const call = () => this.hand.callTo(isFull ? this.rewardBox : this.closeBtn);
    // On a later visit the chest is moved with duration and delay 0. After a fresh win it waits
    // 1800 ms, until the last piece has landed.
    tween(this.rewardBox, FREE, isNew ? 700 : 0, {
      ease: 'backOut',
      delay: isNew ? 2 * FLIES : 0,
      done: call,
    });
  }

  /** The gems of the whole giant greet one after the other, and the medal last. */
  private celebrate() {
    // A gem grows for 500 ms and shrinks for 500 ms, so one shrinks while the next grows. With six
    // gems the medal has index 6 and starts at 1800 + 3000 = 4800 ms.
    for (const [i, each] of [...this.gems, this.medalIcon].entries()) {
      const size = each === this.medalIcon ? 1.5 : 1.2;
      const shrink = () => tween(each, { scaleX: 1, scaleY: 1 }, 500);
      tween(each, { scaleX: size, scaleY: size }, 500, { delay: 2 * FLIES + 500 * i, done: shrink });
    }
  }

  private async choose() {
    // Without scores the dialog can't tell which parts are open, so a failed first load is tried
    // once more here, and the tap does nothing if that fails too.
    if (!this.scores) await this.renew();
    if (!this.scores) return;
    if (page.isTouched && !keyboard.isHeard)
      return Tool.confirm(
        ['keyboard', '指法训练要用真正的键盘。接上键盘，或者在电脑上练习吧！键盘已经接好了吗？'],
        this.close,
        this,
        this.openParts,
        '接好了',
        '去学别的',
      );
    this.openParts();
  }

  private openParts() {
    // comeBack may have planned this call already. Without cancelling it, a player who taps the
    // giant during the wait would get a second dialog.
    clock.cancel(this.openParts, this);
    if (this.scores) new ModeSelectDialog(this.scores, (part, practice) => this.play(part, practice)).popup();
  }

  private async play(part: TypingPart, practice: number) {
    // Parts count from 1 and the table from 0. A battle has one length, so its screen gets no
    // practice.
    const isBattle = TYPING_PARTS[part - 1].kind === 'battle';
    const view = await (isBattle
      ? openScreen('FingerTrainView', part)
      : openScreen('FingerPracticeView', part, practice));
    if (view) view.closeHandler = () => this.comeBack();
  }

  /** First the player sees the won piece, and then goes on. */
  private async comeBack() {
    const isNew = await this.renew();
    // The dialog returns at once, or after the flight if a piece was won. It stays away when the
    // last piece has just come, because then the chest and the gems have their show.
    if (!this.isWhole(TYPING_PARTS.length) || !isNew)
      clock.after(isNew ? 2 * FLIES : 0, this.openParts, this);
  }

  /** The bubble says already what is missing, and the pieces in the grass show themselves. */
  private refuse() {
    const missing = this.pieces.filter((_, i) => !this.isWhole(i + 1));
    for (const each of [this.rewardBox, this.talkBox, ...missing]) swell(each);
  }

  private async openChest() {
    if (!this.isWhole(TYPING_PARTS.length)) return this.refuse();
    const answer = await lockWhile(this.rewardBox, fingerService.recAwards(this));
    if (answer) this.hand.callTo(this.closeBtn);
    // Code 200 brings the reward; with another code the player reads the server's message, if
    // there is one.
    if (answer?.Code === 200) new RewardDialog(answer.Data).popup();
    else if (answer?.Msg) Tool.tip(answer.Msg);
  }
}

function swell(node: GameNode) {
  const back = () => tween(node, { scaleX: 1, scaleY: 1 }, 700, { ease: 'elasticOut' });
  tween(node, { scaleX: 1.25, scaleY: 1.25 }, 160, { ease: 'quadOut', done: back });
}
