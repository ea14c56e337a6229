import type { GameNode } from '../../engine/node';
import type { WordModeBaseView } from '../frame/WordModeBaseView';

interface Pause {
  /** What lies on the book. */
  content: GameNode;
  /** Without a monster, full stones just go. */
  fights: boolean;
  /** No word is left: the stones that there are count as a full set. */
  isLast: boolean;
  /** A blow lands. */
  strike(): void;
  /** The content comes back out of sight: it can change now. */
  returns(): void;
  next(): void;
}

/** Between two words a full set of power stones releases a fight. */
export function releaseStones(frame: WordModeBaseView, pause: Pause) {
  const { content, fights, isLast, strike, returns, next } = pause;
  if (isLast) frame.showPower(frame.getPowerCount());
  if (!frame.isPowerFull()) return next();
  const fought = () => {
    frame.clearPower();
    if (isLast) return next();
    returns();
    frame.showMainUIByAni(content, next);
  };
  if (fights) frame.hideMainUIByAni(content, () => frame.powerAttackAni(fought, strike));
  else {
    frame.clearPower();
    next();
  }
}
