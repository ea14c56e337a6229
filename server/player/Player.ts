import type { DressUp, Pet } from '../../src/net/protocol/records';
import type { Passes, Place } from '../rules/progress';
import type { Reserve } from '../rules/stamina';

/** All that the game keeps of a player. A field that is added later starts as in `newPlayer`. */
export interface Player {
  name: string;
  createTime: number;
  /** 0 until a role is chosen. */
  roleId: number;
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
  /** The last reported step of the newbie guide. */
  step: number;
  headPortrait: string;
  avatarBox: number;
  modelId: number;
  wingId: number;
  dressUp: DressUp;
  /** How many of each prop. */
  props: Record<number, number>;
  /** The first one is the current pet. */
  pets: Pet[];
  passes: Passes;
  /** How often each unit was played to its end, by mode: "1-3-2-7". */
  played: Record<string, number>;
  /** The furthest level. */
  furthest: Place;
  /** The island that the map opens on. */
  island: number;
  /** Cards for the card war. */
  cards: number[];
  /** By word: how often it was answered wrong since it was last right. */
  mistakes: Record<string, number>;
  studyMs: number;
  /** What can be had only so often a day. */
  today: { day: string; refills: number; onlineAwards: number };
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
  step: 0,
  headPortrait: '',
  avatarBox: 800,
  modelId: 0,
  wingId: 0,
  dressUp: {},
  props: {},
  pets: [],
  passes: {},
  played: {},
  furthest: [1, 0],
  island: 1,
  cards: [],
  mistakes: {},
  studyMs: 0,
  today: { day: '', refills: 0, onlineAwards: 0 },
});
