import type { WordCard } from '../state/LoadedTables';

const DANS = ['青铜', '白银', '黄金', '铂金', '钻石', '大师', '王者'];
/** Scores that lead to the next dan. */
const DAN_SCORES = [500, 1000, 1500, 2500, 4000, 6000];
const DAN_BADGES = ['qingtong', 'baiyin', 'huangjin', 'bojin', 'zhuanshi', 'wangzhe', 'quesheng'];

const RARITIES: Record<string, string> = { S: 'SSR', A: 'UR', B: 'SR', C: 'R' };

/** Levels of cards, from the most frequent to the rarest. */
const LEVELS = ['C', 'C+', 'B', 'B+', 'A', 'S'];
export const rarityOrder = ({ Level }: WordCard) => LEVELS.indexOf(Level);

const danLevel = (score: number) => DAN_SCORES.filter((needed) => score >= needed).length;

/** From this round on the player who is ahead after it has won: two who know their words would fight on for ever. */
export const DECIDING_ROUND = 8;
/** The robot's account in every game. */
export const ROBOT = 100_000;
/** So many of the dealt cards are thrown away. */
export const THROWN = 2;
/** Meanings to choose from. */
export const CHOICES = 3;

/** How long each turn and each word may take, and how much longer a side is waited for: a fight is seen before a turn. */
export const WAR_SECONDS = { discard: 15, play: 30, magic: 30, word: 11, grace: 12 };

/** What a side is waited for. */
export type WarTurn = 'discard' | 'play' | 'magic' | 'answer';

/**
 * The seconds after which the server goes on without a side, which was asked so many words. Where there are too few
 * meanings to choose from, the game adds words.
 */
export function patienceFor(turn: WarTurn, asked: number, seconds = WAR_SECONDS) {
  const answer = seconds.word * (asked && Math.max(asked, CHOICES));
  return seconds.grace + { ...seconds, answer }[turn];
}

/** An attack card asks the opponent so many words. */
export const askedBy = ({ Remark }: WordCard) => Number(/\d+/.exec(Remark)?.[0]);

const MOST_ENERGY = 10;
export const energyOf = (round: number) => Math.min(round, MOST_ENERGY);

/** Magic cards: draw two, heal, more energy, take a card, double the damage, cancel magic. */
export const EffectType = {
  ChouKa: 100,
  Huifu: 101,
  Nengliang: 102,
  Duoka: 103,
  Shuangbei: 104,
  Dixiao: 105,
} as const;

/**
 * A test for one card after the other: whether it is among the named ones. Of two equal cards both have to be named.
 */
export function amongThese(named: readonly number[]) {
  const left = [...named];
  return (card: number) => {
    const place = left.indexOf(card);
    if (place >= 0) left.splice(place, 1);
    return place >= 0;
  };
}

/** Names of the card war. */
export const cardWar = {
  getDanLevelByScore: danLevel,
  getDanByScore: (score: number) => DANS[danLevel(score)],
  /** The animation of a dan's badge. */
  getDanByLevel: (level: number): string | undefined => DAN_BADGES[level],
  limitedDan: (level: number) => Math.min(Math.max(level, 0), DAN_BADGES.length - 1),
  /** What is missing for the next dan, and how much of the way from the last one is done. Nothing comes after the best. */
  nextDan(score: number) {
    const level = danLevel(score);
    const [from, to] = [DAN_SCORES[level - 1] ?? 0, DAN_SCORES[level]];
    return to && { name: DANS[level + 1], missing: to - score, share: (score - from) / (to - from) };
  },
  tranformCardLevel: (letter: string): string | undefined => RARITIES[letter.replace(/\+$/, '')],
};
