import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import type { Place } from '../../../engine/place';
import { randomInt } from '../../../engine/random';

const COINS = 10;
const APART = 300;
const ROWS = 6;
const ROW = 69;
/** How near the middle of the ship has to come. */
const REACH = { x: 120, y: 66 };

/** Coins fly by, and the ship takes those that it meets. */
export class CoinRun {
  private readonly coins: GameNode[];

  constructor(private readonly coinBox: GameNode) {
    const look = { skin: 'img/common/金币.png', width: 56, height: 56, anchorX: 0.5, anchorY: 0.5 };
    this.coins = Array.from({ length: COINS }, (_, i) =>
      coinBox.addChild(assign(new Image(), { ...look, x: i * APART, y: ROW * randomInt(0, ROWS - 1) })),
    );
  }

  /** Gives the coins that the ship has met in this step. */
  move(speed: number, ship: Place) {
    this.coinBox.x -= speed;
    const { x, y } = this.coinBox;
    const isMet = (coin: GameNode) =>
      coin.visible && Math.abs(x + coin.x - ship.x) < REACH.x && Math.abs(y + coin.y - ship.y) < REACH.y;
    const met = this.coins.filter(isMet);
    for (const coin of met) coin.visible = false;
    return met;
  }
}
