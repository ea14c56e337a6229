import { WAR_SECONDS } from '../../src/core/rules/cardWar';

/** How the card war is played; settings that its players know of, too, stand in the rules of the game. */
export const WAR = {
  /** The hit points that each player begins with. A wrong answer costs one. */
  blood: 7,
  /** So many cards a player brings along, and so many of them are magic. */
  deck: 24,
  magic: 6,
  /** Cards at the beginning. Later each round brings some. */
  dealt: 5,
  drawn: 2,
  /** No hand holds more. */
  hand: 12,
  /** Every so many rounds begin with magic. */
  magicEvery: 2,
  /** Before its first turn, both fighters are shown. The robot takes its time. */
  seconds: { ...WAR_SECONDS, versus: 12, robot: 2 },
  /** No war with more than one round is over sooner, in milliseconds. */
  quickest: 30_000,
  /** A player who lets so many turns pass without a sign has left. */
  missed: 2,
};

/**
 * Training brings a little, a match against a player more, and its loss costs some of the score. The loser has learnt
 * something, too: coins for each word that was known.
 */
export const PRIZES = {
  training: { won: { score: 10, coins: 50 }, lost: { score: 0, coinsAWord: 2 } },
  match: { won: { score: 25, coins: 100 }, lost: { score: -15, coinsAWord: 2 } },
};

/** So many wars of a day bring coins: two friends could win by turns for ever. */
export const PAID_WARS = 10;
/** So many victories of a day over the same player bring points, for the same reason. */
export const WINS_OVER_ONE = 10;

/**
 * How the robot plays. It begins as somebody who `knows` so many words, and is soon about as good as its opponent: the
 * more `patience`, the later, and never better than `atBest`. It doesn't always see the best card.
 */
export const ROBOT_SKILL = { knows: 0.72, patience: 4, atBest: 0.82, careful: 0.7 };
