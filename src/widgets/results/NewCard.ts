/*
 * Shows the card of a won monster over a screen, from its flight into view to the tap that puts it
 * away. The steps run in a chain: present brings the back of the card, turnOver flips it,
 * celebrate shows name and button, and putAway removes the card and tells its opener. Each step is
 * unlocked by the end of the tween before it. levelCard builds the card for a level, and
 * showWonCard wraps it in a promise, so that a result can wait for it.
 */
import { designScale } from '../../app/fit';
import { GameDataController } from '../../core/controller/GameDataController';
import { GameData } from '../../core/GameData';
import type { WordSource } from '../../core/rules/wordPlay/sources';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { randomInt } from '../../engine/random';
import { stage } from '../../engine/stage';
import { tween } from '../../engine/time/tween';
import { SkeletonBox } from '../../figures/SkeletonBox';
import type { SetResult } from '../../service/SetOutcome';
import { SoundUtil } from '../../sound/SoundUtil';
import { say } from '../../sound/say';
import { levelMonster } from '../levelMonster';
import { burst } from '../playing/burst';
import { NewCardUI } from './newCardUI';

/**
 * How long the card takes to spin into view. FLIP is one half of turning it over, so the whole
 * turn takes twice 500.
 */
const TURN = 2000;
const FLIP = 500;
const LAST_GREETING = 5;

/** The monster of a level is caught in a card, which the player turns over. */
export class NewCard extends NewCardUI {
  /**
   * Set by the first tap and never taken back: a card turns once.
   */
  private isTurned = false;

  constructor(
    private readonly picture: string,
    /** Who is in the card. */
    private readonly monster: string,
    private readonly done: () => void,
  ) {
    super();
    // A tap on the words below the card, or beside it, turns it, too.
    for (const part of [this.cardBack, this.cardShade]) part.on('click', this.turnOver, this);
    // This button stays hidden until celebrate, so the card can't be put away before it was
    // turned.
    this.cardOkBtn.on('click', this.putAway, this);
  }

  /** `caught` runs when the monster is in the card. */
  capture(caught: () => void) {
    // The net is thrown once, not in a loop. Its callback removes it before the card appears, and
    // `caught` runs before present, so the opener can change its scene first.
    const net = this.captureBox.addChild(new SkeletonBox('spine/shoufu.sk', 'throw', 0.7, false));
    net.changeAni('throw', false, () => {
      net.destroy();
      caught();
      this.present();
    });
  }

  /**
   * Can be called directly, without capture, when there is no monster on the screen to catch.
   */
  present() {
    const { cardBox, cardBack, cardFront, cardTip, cardNew, cardName, cardOkBtn } = this;
    this.shade();
    stage.on('resize', this.shade, cardBox);
    for (const later of [cardTip, cardNew, cardName, cardOkBtn, cardFront]) later.visible = false;
    // A monster without a known name leaves the line empty.
    cardName.text = GameDataController.getMonsterNameModule(this.monster)?.name ?? '';
    cardFront.skin = `${GameData.ASSETS_URL}/assets/imgs/newcard/${this.picture}.png`;
    cardBox.visible = true;
    SoundUtil.playLocalSound('sound/getCard.wav');
    SoundUtil.playLocalSound(`sound/aside/zuhe/getcard_${randomInt(0, LAST_GREETING)}.wav`);
    // Starts at nothing and deaf to taps; `there` wakes it when the spin has ended.
    assign(cardBack, { scale: 0, mouseEnabled: false });
    // The visible tip is also the sign for turnOver that the card has arrived, which matters for
    // taps on the shade: that is not disabled meanwhile.
    const there = () => {
      cardTip.visible = cardBack.mouseEnabled = true;
    };
    tween(cardBack, { scaleX: 1, scaleY: 1, rotation: 360 }, TURN, { ease: 'quintInOut', done: there });
  }

  /**
   * An arrow function, as the stage calls it with cardBox as its owner, while it needs the card
   * itself as `this`. Dividing by the design scale makes the shade cover the stage: 2600 wide at a
   * scale of 2 needs 1300.
   */
  private readonly shade = () => {
    const scale = designScale();
    assign(this.cardShade, { width: stage.width / scale, height: stage.height / scale });
  };

  private turnOver() {
    const { cardBack, cardFront, cardTip } = this;
    // Ignores taps during the spin, when the tip is still hidden, and second taps during the flip.
    if (this.isTurned || !cardTip.visible) return;
    this.isTurned = true;
    cardTip.visible = false;
    SoundUtil.playLocalSound('sound/click.wav');
    const turned = () => {
      cardBack.visible = false;
      SoundUtil.playLocalSound('sound/new/open_reward.wav');
      assign(cardFront, { visible: true, scaleX: 0 });
      tween(cardFront, { scaleX: 1 }, FLIP, { ease: 'backOut', done: () => this.celebrate() });
    };
    // The back narrows to a line, and only then the front widens from a line: together they look
    // like one card turning.
    tween(cardBack, { scaleX: 0 }, FLIP, { ease: 'quadIn', done: turned });
  }

  private celebrate() {
    const { cardBox, cardFront, cardRays, cardNew, cardName, cardOkBtn } = this;
    burst(cardBox, cardFront, 330);
    cardRays.addChild(new SkeletonBox('newspine/unlimit/guangxiao_1.sk', 'huangse', 4));
    // The voice belongs to the box of the card, not to the screen below.
    say(`sound/monster/${this.monster}.wav`, cardBox);
    cardNew.visible = cardName.visible = cardOkBtn.visible = true;
    cardNew.scale = 0.3;
    tween(cardNew, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
  }

  private putAway() {
    // The card goes first, so that the opener's next step finds the screen without it.
    this.destroy();
    this.done();
  }
}

/** The card of a level's monster, which lies on the screen until it is put away. */
export const levelCard = (screen: GameNode, { code, level }: WordSource, done: () => void) =>
  screen.addChild(new NewCard(`${code}-${level}`, levelMonster(code, level).id, done));

/** A quiz and a guardian may bring a card: it is seen before their result. */
export const showWonCard = (screen: GameNode, source: WordSource, { CardNo }: SetResult) =>
  new Promise<void>((done) => {
    // Without a card number the promise is fulfilled at once; with one, only when the player puts
    // the card away.
    if (CardNo) levelCard(screen, source, done).present();
    else done();
  });
