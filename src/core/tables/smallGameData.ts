import { gameRecords, type miniGames } from './miniGames';

/** A game as the menu of the phonics games shows it. */
export interface SmallGame {
  name: string;
  /** What it trains; nothing for those that the menu leaves out. */
  group: string;
  /** Its pictures in the menu. */
  pict: string;
  badge: string;
  /** The medal for all its stars. */
  badgeId?: number;
  des: string;
  /** Its preload set. */
  source: string;
}

/** Typing stands among the games, but asks no lesson. */
const TYPING: SmallGame = {
  name: '指法练习',
  group: '',
  pict: 'finger',
  badge: 'finger_b',
  des: '熟悉键盘，越打越快。',
  source: 'fingerTrainLevel',
};

const games = gameRecords.map(
  ({ name, group = '', pict, medal, des, source }): SmallGame => ({
    name,
    group,
    pict,
    badge: `${pict}_b`,
    badgeId: medal.id,
    des,
    source,
  }),
);

/** By the name that the player reads. */
export const smallGameData: Record<string, SmallGame> = Object.fromEntries(
  [...games, TYPING].map((game) => [game.name, game]),
);

type Games = typeof miniGames;

/** The name that the player reads -> the screen that plays it. */
export const name2GameClass = {
  ...(Object.fromEntries(gameRecords.map(({ name, screen }) => [name, screen])) as {
    [Name in keyof Games]: Games[Name]['screen'];
  }),
  指法练习: 'FingerEnterView',
} as const;
