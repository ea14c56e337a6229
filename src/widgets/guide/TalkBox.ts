import { fitScreen } from '../../app/fit';
import type { GuideText } from '../../core/state/LoadedTables';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { type Box, union } from '../../engine/place';
import { sounds } from '../../engine/sound/sounds';
import { screens } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import type { PetSkeleton } from '../../figures/PetSkeleton';
import { petInSight, petsIn } from '../../figures/petInSight';
import { playersPet } from '../../figures/playersPet';
import { say } from '../../sound/say';
import { besideNode } from './besideNode';
import { handOn, withHand } from './handOn';
import { liftNode } from './liftNode';
import { TalkBoxUI } from './TalkBoxUI';
import { fitToText, hangOver, turnTo } from './talkBubble';

export type Speech = Pick<GuideText, 'msg'> & Partial<GuideText>;

interface Mask {
  /** The rest of the screen is dimmed: by the bubble itself, or as beneath any dialog. */
  dims?: 'own' | 'common';
  /** The node stands out of the dimming, alive. */
  lifts?: boolean;
}

const MASKS: Record<number, Mask> = {
  1: { dims: 'own', lifts: true },
  2: { dims: 'common' },
  3: { lifts: true },
  [-1]: {},
};

const PET_HEIGHT = 180;

/**
 * The player's pet says something about a node, and a finger taps on it. The bubble has one size on all stages and
 * finds its place beside the node by itself: the scale and the offsets that openers know of are not needed.
 */
export class TalkBox extends TalkBoxUI {
  /** What the bubble leaves in sight with the node. */
  beside?: GameNode;
  /** What the finger taps on, when that is only a part of the node. */
  tapped?: GameNode;
  /** A pet that stands on the screen already speaks for itself. */
  speaker?: PetSkeleton;
  private readonly cover: Mask;
  /** Behind the bubble, so that no wing lies over the words. */
  readonly pet = this.confirmBox.addChild(playersPet(), 0);
  /** What the node lies in while it is not lifted. */
  private home?: GameNode | null;
  private putBack?: () => void;

  constructor(
    private readonly pointed: GameNode | null | undefined,
    _scale: number,
    private readonly speech?: Speech,
    /** A tap on the bubble closes it; else the opener does. */
    private readonly selfClose = false,
    showMask = 1,
  ) {
    super();
    this.name = 'TalkBox';
    this.popupEffect = null;
    this.cover = MASKS[showMask] ?? { dims: 'own' };
    this.bg.visible = this.cover.dims === 'own';
    this.sureBtn.visible = selfClose;
    if (selfClose) this.confirmBox.on('click', this.close, this);
    this.finger.play('animation', { loop: true });
  }

  override popup() {
    this.say(this.speech);
  }

  /** Puts the node back where it was. */
  override close() {
    if (this.isClose) return;
    this.isClose = true;
    this.putBack?.();
    if (this.parent) screens.maskVisible = true;
    this.leave();
  }

  /** Without words the step is over at once. */
  protected say(speech?: Speech) {
    if (!this.pointed || this.isClose) return;
    if (!speech) {
      clock.after(0, this.close, this);
      return;
    }
    this.confirmTxt.text = speech.msg.trim();
    sounds.stopAll();
    if (speech.sound) say(`sound/guide/${speech.sound}.wav`, this);
    screens.maskVisible = this.cover.dims === 'common';
    this.home = this.pointed.parent;
    // Beneath the dimming a pet of the screen would speak out of the dark.
    if (!this.cover.dims) this.speaker = petInSight(this.pointed);
    // A pet that is in the light with the node speaks for itself.
    const isLit = !this.cover.dims || this.cover.lifts;
    this.pet.visible = !this.speaker && !(isLit && petsIn(this.pointed).length);
    // A pet that jumps for joy would hit its head at the bubble.
    this.speaker?.figure.changeAni('idle');
    super.popup();
    stage.on('fitted', this.arrange, this);
    stage.on('fonts', this.arrange, this);
    stage.on('screens', this.onScreens, this);
    this.arrange();
    this.confirmBox.scale = 0.5;
    tween(this.confirmBox, { scaleX: 1, scaleY: 1 }, 300, { ease: 'backOut' });
  }

  /** The stack tells of a closing screen just before it is destroyed. */
  private onScreens() {
    clock.after(0, this.leaveWithScreen, this);
  }

  /** A screen that went away with the node leaves nothing to tap on, and no next step. */
  private leaveWithScreen() {
    if (!this.home?.destroyed) return;
    this.closeHandler = null;
    this.close();
  }

  /** Again when the stage changes: the node has another place then. */
  private arrange() {
    if (!this.pointed) return;
    this.putBack?.();
    fitScreen(this);
    if (this.cover.lifts) this.putBack = liftNode(this.pointed, this.lifted);
    const node = this.pointed.drawnIn(this);
    const room = stage.rectIn(this);
    const { confirmBox, confirmTxt, finger, sureBtn, speaker, selfClose } = this;
    // The bubble may still be growing.
    confirmBox.scale = 1;
    const hand = handOn(this.tapped?.drawnIn(this) ?? node, room);
    const beside = this.beside?.drawnIn(this);
    const shown = beside ? union(node, beside) : selfClose ? node : withHand(node, hand);
    const place = speaker
      ? hangOver(speaker.pointIn(this, 0, -PET_HEIGHT), this)
      : this.findPlace(shown, room, beside && node);
    confirmBox.x = place.x + confirmBox.width / 2;
    confirmBox.y = place.y + confirmBox.height / 2;
    if (!speaker) turnTo(node.x + node.width / 2 > confirmBox.x ? 'right' : 'left', this);
    // From outside the bubble the finger hides none of the words.
    assign(finger, selfClose ? handOn(sureBtn.rectIn(this), room, confirmTxt.rectIn(this)) : hand);
  }

  private findPlace(node: Box, room: Box, nearest?: Box) {
    const { confirmBox, pet } = this;
    fitToText(this);
    // The pet is taller than its bubble when that has few lines.
    const head = pet.visible ? Math.max(0, PET_HEIGHT - confirmBox.height) : 0;
    return besideNode(node, confirmBox, { ...room, y: room.y + head, height: room.height - head }, nearest);
  }
}
