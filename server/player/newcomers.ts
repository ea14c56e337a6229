import { FIRST_SUIT, garments } from '../../content/tables/dress';
import { levelCount, levelUnits } from '../../content/words/levels';
import { GuideStep } from '../../src/core/guideStep';
import { LADDER, type WordMode } from '../../src/core/rules/wordMode';
import type { DressUp, Pet } from '../../src/core/serverRecords';
import { DAY_MS, dayOf } from '../rules/day';
import { type Home, newHome } from '../rules/home';
import { further, levelsOf, type Passes } from '../rules/progress';
import { currentBook, type Shelf } from '../rules/shelf';
import { unitKey } from '../rules/unitNames';
import { sendMail } from './mail';
import { newPlayer, type Player } from './Player';

/** A suit of a role. The first one comes with its everyday face. */
export function firstClothes(roleId: number, suit = FIRST_SUIT): DressUp {
  const own = Object.values(garments()).filter(({ RoleId, Suit }) => RoleId === roleId && Suit === suit);
  return Object.fromEntries(own.map(({ DressUpType, PropId }) => [DressUpType, Number(PropId)]));
}

/** The pieces of a suit that a role has, without its face. */
export const clothesOf = (roleId: number, suit: string) => {
  const { Face, ...clothes } = firstClothes(roleId, suit);
  return Object.values(clothes);
};

/** The props of a player with what they wear, which belongs to the bag, too, and with the magic pet of the house. */
export const withWorn = ({ props, dressUp, wingId, home }: Player) => ({
  ...Object.fromEntries(
    [...Object.values(dressUp), wingId, home.magicPet].flatMap((id) => (id ? [[id, 1]] : [])),
  ),
  ...props,
});

/** The pet that comes with the role. */
export const firstPet = (roleId: number, now: number): Pet => ({
  PetId: roleId,
  PetModelId: roleId,
  PetLevel: 1,
  CreateTime: now,
  Closeness: 1,
  Friendliness: 0,
});

/** The hour that the game offers for starting over, and half an hour for slow clocks and long thoughts. */
const START_OVER_MS = 90 * 60_000;
/** Steps are reported with the way that the guide started on, in thousands. */
const isGuided = (step: number) => step % 1000 >= GuideStep.GoOn;

/** A step of the guide was shown; the last ones end it. */
export function followGuide(player: Player, step: number, now: number) {
  if (isGuided(step) && !isGuided(player.step)) player.guidedAt = now;
  player.step = step;
}

export const mayStartOver = ({ guidedAt = 0 }: Player, now: number) => now - guidedAt < START_OVER_MS;

/** Leads back to the story and the choice of a role; what was learnt and won stays. */
export function startOver(player: Player) {
  Object.assign(player, { startsOver: false, roleId: 0, modelId: 0, step: 0, dressUp: {}, pets: [] });
}

const ISLANDS = [1, 2, 3, 4, 5, 6];
const GUIDE_DONE = 2026;

/** Minutes of the last days, from yesterday backwards: today counts once the player comes. */
const STUDIED = [35, 62, 48, 90, 25, 130, 75, 40, 55];

/** Mine and tree are ready to grow, and a week of diamonds waits. */
function demoHome(now: number): Home {
  const home = newHome();
  Object.assign(home.mine, { level: 2, done: 6 });
  Object.assign(home.tree, { level: 3, watered: 40, lastDay: dayOf(now - 5 * DAY_MS) });
  return { ...home, magicPet: 3054 };
}

/** One book is being learnt, another waits. */
function demoShelf(modes: WordMode[]): Shelf {
  const [current, next] = ['词屿分级 三年级上', '词屿主题 一年级上'];
  const [first, second] = currentBook({ current })?.units.map(({ words: [{ word }] }) => word) ?? [];
  return {
    own: [next, current],
    current,
    passes: { [current]: { [first]: modes, [second]: modes.slice(0, 3) } },
  };
}

/** Units in the order in which they are learnt, with all that can be played in them; all of them without a count. */
export const passedUnits = (count?: number): Passes => {
  const keys = ISLANDS.flatMap((island) =>
    levelsOf(island).flatMap((level) =>
      levelUnits(island, level).map((_, i) => unitKey(island, level, i + 1)),
    ),
  );
  return Object.fromEntries(keys.slice(0, count).map((key) => [key, LADDER]));
};

/** Passes all islands, whatever they teach by now. */
export function winAll(player: Player) {
  Object.assign(player.passes, passedUnits());
  player.furthest = further(player.furthest, [6, levelCount(6)]);
}

const DEMO_MAIL: Parameters<typeof sendMail>[2][] = [
  { text: '欢迎来到词屿！和新朋友一起，每天认识几个新单词吧。' },
  { text: '小岛主，集市送来了一箱礼物，快看看里面有什么！', awards: { Coin: 200, Diamond: 10 } },
  {
    text: '你已经走遍了六座小岛，这些工具会帮你把家园建得更漂亮。',
    awards: { Coin: 500, Props: [30, 31, 110].map((PropID) => ({ PropID, Change: 2 })) },
  },
];

const DEMO_TOOLS = [
  10, 20, 21, 22, 30, 31, 32, 41, 42, 101, 102, 103, 104, 108, 110, 111, 112, 200, 201, 2001, 2002, 2003,
  2004, 2005,
];
/** Wings, frames, a house, a pet for it, and a magician's suit. */
const DEMO_LOOKS = [1003, 4005, 801, 807, 1401, 3055, 9250, 9251, 9252, 9253, 9254, 9255, 9256];

const bagful = (count: number, ids: number[]) => Object.fromEntries(ids.map((id) => [id, count]));

/** A player who has been everywhere and can afford everything. */
export function demoPlayer(now: number): Player {
  const player: Player = {
    ...newPlayer('小岛主', now),
    roleId: 102,
    coin: 1_000_000,
    earned: { coin: 1_000_000, diamond: 100_000 },
    diamond: 100_000,
    stone: 100_000,
    level: 60,
    roleLevel: 7,
    stamina: { amount: 999, since: now },
    houseLevel: 5,
    home: demoHome(now),
    wingId: 4002,
    step: GUIDE_DONE,
    dressUp: firstClothes(102),
    props: { ...bagful(20, DEMO_TOOLS), ...bagful(1, DEMO_LOOKS) },
    pets: [{ ...firstPet(102, now), PetLevel: 3, Closeness: 30 }],
    // Today's gift was taken, so that nothing opens by itself.
    dayGifts: { count: 3, day: dayOf(now) },
    studied: Object.fromEntries(
      STUDIED.map((minutes, i) => [dayOf(now - (i + 1) * DAY_MS), minutes * 60_000]),
    ),
    shelf: demoShelf(LADDER),
    cards: ISLANDS.flatMap((island) => levelsOf(island).map((level) => 100_000 + 1000 * island + level)),
  };
  player.props = withWorn(player);
  for (const letter of DEMO_MAIL) sendMail(player, now, letter);
  winAll(player);
  // All parts of the typing course are open, and the last one is still to be won.
  Object.assign(player.typing.scores, { 1: 100, 2: 100, 3: 100, 4: 100, 5: 100 });
  return player;
}
