import type { Owner } from '../engine/owner';
import { MessageManager } from '../net/MessageManager';
import { type PlayedLevel, playedLevel } from './playedLevel';

/**
 * The level whose end was asked for. The result comes by itself and names no level; on a bad line the player has left
 * by then, and plays another one.
 */
let ending: PlayedLevel | undefined;

export function levelEnds() {
  ending = playedLevel();
}

/** The result of the level is there, or will never come. */
export function levelEnded() {
  const level = ending ?? playedLevel();
  ending = undefined;
  return level;
}

/** Hears how the level of a screen has ended, and nothing of the one that was left before. */
export function hearLevelEnd(heard: () => void, screen: Owner) {
  const left = ending;
  MessageManager.addMessage('GAME_RESULT_NOTIFY_MSG', screen, (level) =>
    level && level === left ? undefined : heard(),
  );
}
