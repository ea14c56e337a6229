import { islands } from '../../content/words/lessonFiles';
import { levelsOf } from '../../content/words/levels';
import { LADDER } from '../../src/core/rules/wordMode';
import { assign } from '../../src/engine/assign';
import type { Account } from '../Accounts';
import { standing } from '../rules/achievements';
import { DAY_MS, dayOf } from '../rules/day';
import { type Home, newHome } from '../rules/home';
import { namesIn, type Passes, pass } from '../rules/passes';
import { cardAt } from '../rules/progress';
import { currentBook, type Shelf } from '../rules/shelf';
import { beginCourses } from './demoCourses';
import { befriend, note } from './friends';
import { sendMail } from './mail';
import { firstClothes, firstPet, winAll, withWorn } from './newcomers';
import { newPlayer, type Player } from './Player';
import { liveThroughWeeks } from './pastWeeks';

const GUIDE_DONE = 2026;

/** The mine is ready to grow, the tree once a neighbour has watered it today, and a week of diamonds waits. */
function demoHome(now: number): Home {
  const home = newHome();
  assign(home.mine, { level: 2, done: 6 });
  assign(home.tree, { level: 3, watered: 39, lastDay: dayOf(now - 5 * DAY_MS) });
  return { ...home, magicPet: 3054 };
}

const BOOK = '词屿分级 三年级上';
const LEARNT_UNITS = currentBook({ current: BOOK })?.units.slice(0, 4) ?? [];

/** One book is being learnt, another waits. */
function demoShelf(): Shelf {
  const passes: Passes = {};
  for (const [i, unit] of LEARNT_UNITS.entries())
    pass(passes, namesIn(unit), ...(i < LEARNT_UNITS.length - 1 ? LADDER : LADDER.slice(0, 3)));
  return { own: ['词屿主题 一年级上', BOOK], current: BOOK, passes: { 词屿分级: passes } };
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
    createTime: now - 28 * DAY_MS,
    seenAt: now,
    roleId: 102,
    coin: 1_000_000,
    earned: { coin: 1_000_000, diamond: 100_000 },
    diamond: 100_000,
    stone: 100_000,
    level: 60,
    exp: 128,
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
    shelf: demoShelf(),
    cards: islands.flatMap((island) => levelsOf(island).map((level) => cardAt(island, level))),
  };
  player.props = withWorn(player);
  // A letter came every few days, the last one yesterday.
  for (const [i, letter] of DEMO_MAIL.entries())
    sendMail(player, now - (1 + 4 * (DEMO_MAIL.length - 1 - i)) * DAY_MS, letter);
  winAll(player);
  // All parts of the typing course are open, and the last one is still to be won.
  assign(player.typing.scores, { 1: 100, 2: 100, 3: 100, 4: 100, 5: 100 });
  liveThroughWeeks(
    player,
    now,
    LEARNT_UNITS.map(({ words }) => words),
  );
  beginCourses(player, now);
  // Tickets for ten draws are left, and the first chest beside the machine can be opened.
  const spent = 10 * Math.floor((player.raffle.tickets - 100) / 10);
  assign(player.raffle, { tickets: player.raffle.tickets - spent, spent });
  claimFirst(player);
  return player;
}

/** The first achievements of each kind were claimed, and the next ones wait. */
function claimFirst(player: Player) {
  for (let round = 0; round < 3; round++)
    for (const { CurrentAchConfId, Status } of standing(player))
      if (Status === 1) player.achieved.push(CurrentAchConfId);
}

/** Islanders who are friends, and the last stickers that each has sent. */
const DEMO_FRIENDS: [id: number, ...stickers: number[]][] = [
  [9001, 27, 101],
  [9003],
  [9004, 11],
  [9006],
  [9008, 38, 5],
];

/** Makes the demo player a friend of islanders, some of whom have just written. Gives these friends. */
export function meetIslanders(demo: Account, islanders: Account[], now: number) {
  return DEMO_FRIENDS.flatMap(([id, ...stickers]) => {
    const friend = islanders.find((each) => each.id === id);
    if (!friend) return [];
    befriend(demo, friend);
    for (const number of stickers) note(demo, friend, { from: id, number, at: now });
    return friend;
  });
}
