import type { GameNode } from '../../../engine/node';
import type { WordModeBaseView } from '../frame/WordModeBaseView';

interface Pause {
  /** The content of the book. */
  content: GameNode;
  /** Without a monster, full stones just go. */
  fights: boolean;
  /** No word is left: the stones in the row count as a full set. */
  isLast: boolean;
  /** A blow lands. */
  strike(): void;
  /** Runs before the next word: after a fight the content is out of sight then. */
  change(): void;
  next(): void;
}

/** Between two words a full set of power stones releases a fight. */
export function releaseStones(frame: WordModeBaseView, pause: Pause) {
  const { content, fights, isLast, strike, change, next } = pause;
  if (isLast) frame.showPower(frame.getPowerCount());
  const isFull = frame.isPowerFull();
  const fought = () => {
    if (frame.isClose) return;
    frame.clearPower();
    if (isLast) return next();
    change();
    frame.showMainUIByAni(content, next);
  };
  if (isFull && fights) return frame.hideMainUIByAni(content, () => frame.powerAttackAni(fought, strike));
  if (isFull) frame.clearPower();
  if (!isLast) change();
  next();
}
