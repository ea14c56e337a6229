import type { Goal } from '../../src/core/rules/weekGoals';
import type { DressUp, Pet } from '../../src/core/serverRecords';
import type { BookChests } from '../rules/bookChests';
import type { CourseWins } from '../rules/courseStars';
import type { TakenGifts } from '../rules/dayGifts';
import type { Diary } from '../rules/diary';
import type { DrillSet, Drills } from '../rules/drills';
import type { Dubbed } from '../rules/dubbing';
import type { Offer } from '../rules/fragments';
import type { Grammar } from '../rules/grammar';
import { type Home, newHome } from '../rules/home';
import type { GroupsRead } from '../rules/letterGroups';
import type { PaperList } from '../rules/paperList';
import type { Passes } from '../rules/passes';
import type { Place } from '../rules/progress';
import { newRaffle, type Raffle } from '../rules/raffle';
import type { Records } from '../rules/records';
import type { Reviewed } from '../rules/review';
import type { Run } from '../rules/run';
import { type BookSet, newShelf, type Shelf } from '../rules/shelf';
import type { Reserve } from '../rules/stamina';
import { newTyping, type Typing } from '../rules/typing';
import type { TakenTest } from '../rules/vocabulary';
import type { BossFight } from '../worldBoss/question';
import type { WonByUnit } from './earlier/fromUnits';
import type { FriendRequest, Talk } from './friends';
import type { Invited } from './invitations';
import type { Letter } from './mail';
import type { BestScores } from './saidSounds';

/** What a request told: its reply, and money, experience or the result of a level on the way. Or what came unasked. */
export interface Told {
  /** The mark by which the request is known when it comes again. */
  mark?: string;
  frames: string[];
}

/** All that the game keeps of a player. A field that is added later starts as in `newPlayer`. */
export interface Player {
  name: string;
  createTime: number;
  /** 0 until a role is chosen. */
  roleId: number;
  /** The player chooses a role again after the next login. */
  startsOver?: boolean;
  coin: number;
  diamond: number;
  /** Soul stones. */
  stone: number;
  level: number;
  exp: number;
  roleLevel: number;
  /** Combat power as the player was last told. */
  power: number;
  stamina: Reserve;
  houseLevel: number;
  /** The prop whose picture the house has, once one was chosen. */
  housePicture?: number;
  home: Home;
  /** Accounts that are friends of the player. Friendship is kept on both sides. */
  friends: number[];
  /** Requests for friendship, the last one first. */
  requests: FriendRequest[];
  /** What was said with each friend. */
  talks: Record<number, Talk>;
  /** Letters from the system, the last one first. */
  mail: Letter[];
  /** Friends whom the player has invited, by account. */
  invited: Record<number, Invited>;
  /** The account whose invitation has brought the player, and whether the gift of welcome was claimed. */
  invitedBy?: number;
  isWelcomed?: boolean;
  dayGifts: TakenGifts;
  /** When the player was last there. */
  seenAt?: number;
  /** What the player was told since the last login, as long as their client may not have heard it. */
  unheard: Told[];
  /** Since when the player waits for the next gift for staying online: each login waits anew. */
  waitingSince: number;
  /** When rests for the eyes were rewarded, the last one first. */
  rests: number[];
  /** The last reported step of the newbie guide. */
  step: number;
  /** When the guide ended last. Older accounts don't know. */
  guidedAt?: number;
  headPortrait: string;
  avatarBox: number;
  /** The medals on show: their ids, joined by commas. */
  medalSet?: string;
  /** The worn skin; 0 for the looks of the role. */
  modelId: number;
  wingId: number;
  dressUp: DressUp;
  /** How many of each prop. */
  props: Record<number, number>;
  /** The first one is the current pet. */
  pets: Pet[];
  passes: Passes;
  records: Records;
  /** What was won in an older form, of units that weren't found in the lessons yet. */
  byUnit?: WonByUnit;
  furthest: Place;
  /** The island that the map opens on. */
  island: number;
  /** The set of words that is being answered. */
  run?: Run;
  /** Final reviews that are half composed, by island, while something else is played. */
  waiting: Record<number, Run>;
  /** Word books, and what was learnt in them. */
  shelf: Shelf;
  /** Units of books that are being answered, the last one first. */
  bookSets: BookSet[];
  bookChests: BookChests;
  /** How the class training went, by what was trained, and its games that are being played, the last one first. */
  drills: Drills;
  drillSets: DrillSet[];
  groups: GroupsRead;
  grammar: Grammar;
  typing: Typing;
  /** Points of the card war; none before the first one. */
  cardWar?: { score: number };
  /** The fights with the bosses of a week, by their numbers. */
  bosses: { week: string; fights: Record<number, BossFight> };
  /** Scenes that were dubbed, by their names. */
  dubbed: Record<string, Dubbed>;
  /** How well letters and phonetic symbols were said. */
  said: { letters: BestScores; symbols: BestScores };
  /** How often anything was read aloud. */
  timesRead: number;
  /** The phonics course. */
  course: CourseWins;
  /** Achievements whose reward was claimed. */
  achieved: number[];
  /** How many islands were won in a mode, for achievements: no new lesson takes one away. */
  won?: Partial<Record<number, number>>;
  /** Tasks of the growth guide whose reward was claimed. */
  grown: number[];
  /** All that ever came in, and what was spent of it. */
  earned: { coin: number; diamond: number };
  paid: { coin: number; diamond: number };
  /** Cards for the card war. */
  cards: number[];
  /**
   * The error book: words that were wrong and not right on a later day, with the time of the last mistake. Any word may be a
   * name here and below, also "constructor": `Object.hasOwn` tells whether it was kept.
   */
  mistakes: Record<string, number>;
  /** Words of the error book that were missed again since the player has looked into it. */
  missedAgain?: string[];
  review: Record<string, Reviewed>;
  /** Collected words, with the time when they came in. */
  collection: Record<string, number>;
  /** By day, which words were answered. */
  diary: Diary;
  raffle: Raffle;
  /** Ids of what was claimed for acts of the story. */
  storyAwards?: string[];
  /** Today's offer of the shop's fragment area, and how often another one was asked for this week. */
  fragments?: Offer;
  fragmentResets?: { week: string; times: number };
  /** Vocabulary tests, the last one first. */
  tests: TakenTest[];
  /** Word lists on paper, the last one first. */
  paper: PaperList[];
  /** Milliseconds of study by day, for each day on which the player came. */
  studied: Record<string, number>;
  /** When study time was added last. */
  studiedUntil?: number;
  /** The time before this has been counted for what was played, and can't count for anything else. */
  takenUntil?: number;
  /**
   * What can be had only so often: a day's refills and awards, a month's new names. `classes` are the games of the
   * class training that have paid, `paidWars` counts the card wars that have paid, `beaten` names the opponent of each
   * one that brought points, `replays` counts the lessons that were played again and paid.
   */
  today: {
    day: string;
    refills: number;
    onlineAwards: number;
    reviewed: number;
    reviewedInBooks?: number;
    classes?: number[];
    paidWars?: number;
    beaten?: number[];
    replays?: number;
  };
  renamed: { month: string; times: number };
  /**
   * Steps towards the goals of the week, claimed goals and opened chests by number; `privileges` is the adventurer's
   * level up to which this week's letters are sent. `hasPaid`: a goal was claimed in this week or one before.
   */
  week: {
    start: string;
    done: Record<number, number>;
    claimed: Goal[];
    opened: number[];
    privileges?: number;
    hasPaid?: boolean;
  };
}

export const newPlayer = (name: string, now: number): Player => ({
  name,
  createTime: now,
  roleId: 0,
  coin: 200,
  diamond: 20,
  stone: 0,
  level: 1,
  exp: 0,
  roleLevel: 1,
  power: 0,
  stamina: { amount: 50, since: now },
  houseLevel: 1,
  home: newHome(),
  friends: [],
  requests: [],
  talks: {},
  mail: [],
  invited: {},
  dayGifts: { count: 0, day: '' },
  unheard: [],
  waitingSince: now,
  rests: [],
  step: 0,
  headPortrait: '',
  avatarBox: 800,
  modelId: 0,
  wingId: 0,
  dressUp: {},
  props: {},
  pets: [],
  passes: {},
  records: {},
  furthest: [1, 0],
  island: 1,
  waiting: {},
  shelf: newShelf(),
  bookSets: [],
  bookChests: {},
  drills: {},
  drillSets: [],
  groups: { passed: [], sets: [] },
  grammar: { steps: {}, practised: [], errors: [], mended: [] },
  typing: newTyping(),
  bosses: { week: '', fights: {} },
  dubbed: {},
  said: { letters: {}, symbols: {} },
  timesRead: 0,
  course: { stars: {}, medals: [] },
  achieved: [],
  grown: [],
  earned: { coin: 0, diamond: 0 },
  paid: { coin: 0, diamond: 0 },
  cards: [],
  mistakes: {},
  review: {},
  collection: {},
  diary: {},
  raffle: newRaffle(),
  tests: [],
  paper: [],
  studied: {},
  today: { day: '', refills: 0, onlineAwards: 0, reviewed: 0 },
  renamed: { month: '', times: 0 },
  week: { start: '', done: {}, claimed: [], opened: [] },
});
