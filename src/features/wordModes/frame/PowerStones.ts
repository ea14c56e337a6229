import { designScale } from '../../../app/fit';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import { screens } from '../../../engine/stack';
import { stopTweens, tween } from '../../../engine/time/tween';
import type { WordModeBaseViewUI } from './WordModeBaseViewUI';

/** Stones in a full set. */
const C_POWERMAXCOUNT = 3;

const EMPTY = 'img/wordGame/img_energy_black.png';
const RIGHT = {
  slot: 'img/wordGame/img_energy_blue.png',
  flying: 'img/wordGame/blupower.png',
  tip: 'img/wordGame/bluetip.png',
};
const WRONG = {
  slot: 'img/wordGame/img_energy_red.png',
  flying: 'img/wordGame/redpower.png',
  tip: 'img/wordGame/redtip.png',
};

const FLIGHT = 500;

/** Each answer fills a stone: blue when it was right, red when it was wrong. */
export class PowerStones {
  /** Whether the answers were right, the oldest first. */
  private filled: boolean[] = [];
  private size = C_POWERMAXCOUNT;
  private putBack?: () => void;

  constructor(private readonly frame: InstanceType<typeof WordModeBaseViewUI>) {}

  get count() {
    return this.filled.length;
  }
  get isFull() {
    return this.count >= this.size;
  }
  get hasRight() {
    return this.filled.includes(true);
  }
  get hasWrong() {
    return this.filled.includes(false);
  }

  /** Draws the row as a set of this size. */
  show(size = C_POWERMAXCOUNT) {
    if (size < 1 || size > C_POWERMAXCOUNT) return;
    this.size = size;
    this.frame.powerNode.visible = true;
    for (const [i, slot] of this.slots.entries()) {
      slot.visible = i < size;
      pictureIn(slot).skin = i < this.count ? this.lookOf(i).slot : EMPTY;
    }
  }

  add(right: boolean) {
    this.filled.push(right);
    this.fly();
  }

  clear() {
    this.filled = [];
    this.show();
  }

  /** The stone leaves the top layer, also in the middle of its flight. */
  land() {
    const { powerstone } = this.frame;
    stopTweens(powerstone);
    powerstone.visible = false;
    this.putBack?.();
    this.putBack = undefined;
  }

  private get slots() {
    return this.frame.powerNode.children;
  }

  private lookOf(stone: number) {
    return this.filled[stone] ? RIGHT : WRONG;
  }

  /**
   * The stone flies from above the pet, over everything, into its slot; a stone still on its way gives up its flight.
   */
  private fly() {
    const { powerstone, powerTip } = this.frame;
    const { flying, tip } = this.lookOf(this.count - 1);
    this.land();
    this.putBack = powerstone.moveInto(screens.top);
    powerstone.skin = flying;
    powerTip.skin = tip;
    const scale = designScale();
    assign(powerstone, { scale: 2 * scale, visible: true });
    tween(powerstone, { scaleX: scale, scaleY: scale }, FLIGHT, { done: () => this.enterSlot(scale) });
  }

  private enterSlot(scale: number) {
    const slot = this.slots[Math.min(this.count, this.size) - 1];
    if (!slot) return this.land();
    const place = slot.toStage(slot.width / 2, slot.height / 2);
    const end = { ...place, scaleX: scale / 2, scaleY: scale / 2 };
    tween(this.frame.powerstone, end, FLIGHT, { done: () => this.arrive(slot) });
  }

  private arrive(slot: GameNode) {
    this.land();
    this.show(this.size);
    const stone = pictureIn(slot);
    stone.scale = 1.8;
    tween(stone, { scaleX: 1, scaleY: 1 }, 400, { ease: 'backOut' });
  }
}

const pictureIn = (slot: GameNode) => slot.children[0] as Image;
