import { WordMode } from '../../src/core/rules/wordMode';
import type { Face } from '../../src/core/serverRecords';
import { scoreOf } from '../cardWar/fighters';
import type { Player } from '../player/Player';
import { timeStudied } from '../player/pace';
import { faceOf } from '../player/tell';
import { MINUTE_MS } from '../rules/day';
import { powerOf } from '../rules/power';
import { countKnown } from '../rules/progress';
import { isUnread } from '../store/parts';

/**
 * What a player is ranked by, and how the others see them there. It is kept with the account, so that nobody has to look
 * at players for it. Nothing in it follows from lessons: it stays right when they change.
 */
export interface Standing {
  face: Face;
  hasRole: boolean;
  level: number;
  words: number;
  power: number;
  /** Of study. */
  minutes: number;
  /** In the card war. */
  score: number;
  seenAt: number;
}

/** Whose passes nobody has asked for knows as many words as `before`. To read and count them takes some ms. */
export function standingOf(player: Player, before?: Standing): Standing {
  const isAsBefore = before && isUnread(player, 'passes');
  const words = isAsBefore ? before.words : countKnown(player.passes, WordMode.Compose);
  return {
    face: faceOf({ player }),
    hasRole: player.roleId > 0,
    level: player.level,
    words,
    power: powerOf(player, words),
    minutes: Math.round(timeStudied(player) / MINUTE_MS),
    score: scoreOf(player),
    seenAt: player.seenAt ?? 0,
  };
}
