import { WordMode } from './rules/wordMode';

/**
 * The games that a server and the statistics tell apart: those with words by the number of their `WordMode`, and others
 * beside them. Several share a code, so a test for one is a test for the other, too.
 */
export const GameModeEnum = {
  OldTraining: 1,
  Group: WordMode.Compose,
  Training: WordMode.Dictation,
  Break: WordMode.Dictation,
  Wrong: 3,
  Copy: WordMode.Copy,
  Finger: 4,
  Relaxation: 5,
  Family: 6,
  Meaning: WordMode.Meaning,
} as const;

/** What the server calls the parts of the game. */
export const ModuleEnum = {
  SYS_MOUDLE_GAME: 0,
  SYS_MOUDLE_TEACH: 1,
  SYS_MOUDLE_CLASSIFY: 2,
  SYS_MOUDLE_GRAMMAR: 3,
  SYS_MOUDLE_FINGER: 4,
  SYS_MOUDLE_WRODTOTAL: 5,
  SYS_MOUDLE_SHOP: 6,
  SYS_MOUDLE_RANK: 7,
  SYS_MOUDLE_SYNCH: 8,
  SYS_MOUDLE_PHC: 9,
  SYS_MOUDLE_WEEKTASK: 10,
  SYS_MOUDLE_MAINTASK: 11,
  SYS_MOUDLE_MEMO: 12,
  SYS_MOUDLE_ACH: 13,
  SYS_MOUDLE_ROLELEVEL: 14,
  SYS_MOUDLE_PETFRIEND: 15,
  SYS_MOUDLE_PROPOSAL: 16,
  SYS_MOUDLE_PK: 18,
  SYS_MOUDLE_SPACE: 19,
  SYS_MOUDLE_FRIEND: 20,
  SYS_MOUDLE_PET: 21,
  SYS_MOUDLE_WORLDBOSS: 22,
  SYS_MOUDLE_CARDGAME: 23,
  SYS_MOUDLE_CARD: 24,
  SYS_MOUDLE_ADDCOIN: 25,
} as const;

export const PropTypeEnum = {
  Other: 0,
  WorldGame: 1,
  Wings: 2,
  House: 3,
  Headbox: 4,
  Skin: 5,
  MoChong: 7,
  Dress: 20,
} as const;

/** Props that the game knows by their id. */
export const PropEnum = {
  /** Each evolution of a pet takes some. */
  Ring: 10,
  WateringCan: 30,
  Hoe: 31,
  /** Sends the magic pet to look for treasures. */
  DispatchCard: 32,
  /** Magnifier: shows a letter. */
  Prop101: 101,
  /** Potion: takes a wrong answer back. */
  Prop102: 102,
  Prop103: 103,
  /** Golden egg. */
  Prop104: 104,
  /** Chocolate, noodles and milk give stamina. */
  Prop110: 110,
  Prop111: 111,
  Prop112: 112,
  /** Buys the adventurer's levels. */
  Prop999: 999,
} as const;

/** What tasks and achievements count. */
export const MidTypeEnum = {
  RiskLevel: 1,
  RoleLevel: 2,
  CeBreak: 3,
  MedalCount: 4,
  HaveGold: 5,
  HaveDiamond: 6,
  UseGold: 7,
  UseDiamond: 8,
  HouseLevel: 9,
  MineLevel: 10,
  HaveHouse: 11,
  HaveWing: 12,
  HaveSkin: 13,
  HaveHeadBox: 14,
  InviteFriend: 15,
  HaveFriend: 16,
  InviteFriendBuy: 17,
  Review: 18,
  SpellModeCount: 19,
  ReadModeCount: 20,
  AllModeCount: 21,
  ComposeModePass: 22,
  SpellModePass: 23,
  PetFriendness: 24,
  PetLevel: 25,
  MonsterCount: 26,
  FingerTrain: 27,
  GrammarTrain: 28,
} as const;

export const MoneyEnum = { Gold: 1, Diamond: 2, Ticket: 3 } as const;

export const WordEntrance = { bookword: 'C', typeword: 'T' } as const;
export type WordEntrance = (typeof WordEntrance)[keyof typeof WordEntrance];
