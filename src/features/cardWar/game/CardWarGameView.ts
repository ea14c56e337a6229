/*
 * Runs the screen of a card war and links its parts. `CardGameManager` holds the state of the
 * game, which `WarScene` and `WarCourse` share; the course also gets the scene. Taps on the
 * buttons are checked here against what the scene has selected, and only a permitted move goes on
 * to the course. `close` undoes what the constructor set up, and both leaving and other ways out
 * have to pass through it.
 */
import { keepCovered, keepFit } from '../../../app/fit';
import { Tool } from '../../../app/Tool';
import { traceVisit } from '../../../app/traceVisit';
import { GameData } from '../../../core/GameData';
import { ROBOT, THROWN } from '../../../core/rules/cardWar';
import type { Asked } from '../../../core/tables/questions';
import { release } from '../../../engine/owner';
import { sounds } from '../../../engine/sound/sounds';
import { stage } from '../../../engine/stage';
import { clock, wallClock } from '../../../engine/time/clock';
import { DebugManager } from '../../../net/DebugManager';
import { MessageManager } from '../../../net/MessageManager';
import type { CardGame } from '../../../net/protocol/cardWar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { Friendship } from '../../../widgets/ranking/Friendship';
import { CardGameManager } from '../CardGameManager';
import { CardWarGameViewUI } from './CardWarGameViewUI';
import { refusalToPlay } from './handRules';
import { WarCourse } from './WarCourse';
import { WarScene } from './WarScene';

const { cardGameService } = PbServiceManager;

/** A lost line isn't opened again at once. */
const RECOVERS = 1000;

/** A whole card war, from the deal to its result. */
export class CardWarGameView extends CardWarGameViewUI {
  private readonly war: CardGameManager;
  private readonly scene: WarScene;
  private readonly course: WarCourse;

  constructor(game: CardGame) {
    super();
    this.name = 'CardWarGameView';
    // Holds until `close` sets it back.
    GameData.inBattle = true;
    this.war = new CardGameManager(game);
    this.scene = new WarScene(this, this.war);
    // The order is fixed: the scene needs the war, and the course needs both.
    this.course = new WarCourse(this.war, this.scene);
    keepFit(this);
    keepCovered(this.bg, this.operateMask);
    stage.on('resize', this.keepDown, this);
    this.keepDown();
    this.closeBtn.on('click', this.leaveGame, this);
    this.sureCardBtn.on('click', this.discard, this);
    this.outCardBtn.on('click', this.playCards, this);
    this.skipBtn.on('click', () => this.course.skip(), this);
    // A robot can't be befriended, so the button stays hidden in training.
    if (!this.isTraining) this.offerFriendship();
    MessageManager.addMessage('SOCKET_CLOSE_MSG', this, this.lineLost);
    traceVisit(this, '开始词牌大作战', '结束词牌大作战');
    SoundUtil.playLocalMusic('sound/bgm/card_game.mp3');
    // Comes last, when the scene and the listeners are ready for the first step.
    this.course.begin();
  }

  private get isTraining() {
    return this.war.other.AccountId === ROBOT;
  }

  private keepDown() {
    // The lower edge of the stage, in this view's own coordinates. What lies in `bottomSp` is
    // measured upwards from there, so its y values are negative. It is set anew at each resize.
    this.bottomSp.y = this.fromStage(0, stage.height).y;
  }

  private offerFriendship() {
    const { addBtn, addTxt } = this;
    const { AccountId } = this.war.other;
    // The callback names the constant that is still being assigned. That works as long as it is
    // called later, not within the constructor of `Friendship`.
    const friendship = new Friendship(this, () => friendship.show(addBtn, addTxt, AccountId));
    addBtn.visible = true;
    addBtn.on('click', () => friendship.befriend(addBtn, AccountId), this);
  }

  private discard() {
    const { thrown } = this.scene.dealt;
    // The button can be tapped with too few or too many cards chosen, as it only turns gray; so
    // the count is checked here too.
    if (thrown.length === THROWN) this.course.discard(thrown);
    else Tool.tip('请选择两张牌');
  }

  private playCards() {
    const cards = this.scene.hand.chosen;
    // The refusal is the text to show. Without one the chosen cards are played, in the order in
    // which they were tapped.
    const refusal = refusalToPlay(cards, this.war.Cost);
    if (refusal) Tool.tip(refusal);
    else this.course.play(cards);
  }

  /** A player who only waits for the opponent would wait for ever. */
  private lineLost() {
    DebugManager.reportError('词牌大作战连接断开', '网络异常');
    wallClock.after(RECOVERS, () => this.course.findOut(), this);
  }

  private leaveGame() {
    // Only a real war warns of lost points; training has a question and a key of its own.
    const question: Asked = this.isTraining
      ? ['leaveTraining', '确定要退出训练吗？']
      : ['leaveWar', '中途退出会被判定为失败，并扣除分数，确定要退出吗？'];
    const leave = () => {
      cardGameService.CardGameOutGame(cardGameService, { GameId: this.war.GameId });
      this.close();
    };
    Tool.confirmLoss(question, ['退出', leave], ['继续']);
  }

  override close() {
    // A second call would otherwise release and dispose everything again.
    if (this.isClose) return;
    // The course goes before the scene that it drives.
    release(this.course);
    clock.cancelAll(this);
    this.scene.dispose();
    sounds.stopAll();
    GameData.inBattle = false;
    super.close();
  }
}
