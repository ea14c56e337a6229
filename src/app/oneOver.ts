import type { Screen } from '../engine/screen';

/**
 * One screen at a time over another, however fast the taps come: `const openOne = oneOver(this);` and then `const shop
 * = await openOne(() => openScreen('ShopDialog'))`. A player who has left before the screen came doesn't want it any
 * more.
 */
export function oneOver(below: Screen) {
  let isOpening = false;
  return async <Above extends { close(): void }>(open: () => Promise<Above | undefined>) => {
    if (isOpening || below.isClose) return;
    isOpening = true;
    const above = await open();
    isOpening = false;
    if (!below.isClose) return above;
    above?.close();
  };
}
