import { openScreen } from '../../../app/openScreen';
import { GameData } from '../../../core/GameData';
import { isChannel } from '../../../core/isChannel';
import { ModuleEnum } from '../../../core/PbConst';
import { needTable } from '../../../core/packedTables';
import { openWorldMap } from '../../../widgets/openWorldMap';
import type { NewMainViewUI } from '../NewMainViewUI';
import {
  type Guard,
  guideIsFarEnough,
  mayInvite,
  notInFamilyEdition,
  oneAtATime,
  outsideGuide,
  unlocked,
} from './guards';

export interface Entry {
  /** The guards are asked in this order. */
  guards: readonly Guard[];
  open: (hub: NewMainViewUI) => Promise<unknown>;
  /** Milliseconds after which the next screen can open. */
  rest?: number;
  /** A player who has opened the entry knows its news, so its red dot goes out. */
  tellsNews?: boolean;
  /** Heard at every tap, also at one that opens nothing. */
  sound?: string;
}

const REST = 200;
/** Tabs of the settings. */
const [PROFILE, ACCOUNT] = [0, 2];
/** Why somebody writes to us. */
const [HELP, COMPLAINT] = [2, 3];

const usual = [outsideGuide, oneAtATime];

/** All that a tap on the hub can open, by the button or building that is tapped. */
export const ENTRIES = {
  roleBtn: {
    guards: [notInFamilyEdition, guideIsFarEnough, oneAtATime, outsideGuide],
    open: () => openScreen('NewSettingDialog', PROFILE),
  },
  roleMedalIcon: { guards: usual, open: () => openScreen('RiskLevelDialog'), rest: REST },
  searchBtn: { guards: [oneAtATime], open: () => openScreen('SearchDialog') },
  settingBtn: { guards: [oneAtATime], open: () => openScreen('NewSettingDialog', ACCOUNT), rest: REST },
  newbiegiftBtn: { guards: [oneAtATime], open: () => openScreen('NewbieGiftDialog'), rest: REST },
  dakaBtn: { guards: [oneAtATime], open: () => openScreen('MonthGiftDialog'), rest: REST },
  outshareIcon: { guards: [mayInvite], open: () => openScreen('ShareGiftDialog') },

  mallBtn: { guards: usual, open: () => openScreen('ShopDialog'), rest: REST },
  categorySprite: { guards: usual, open: () => openScreen('StudyEntryDialog'), rest: REST },
  worldBossBtn: {
    guards: [unlocked(ModuleEnum.SYS_MOUDLE_WORLDBOSS), oneAtATime, outsideGuide],
    open: () => openScreen('WordBossDialog'),
    rest: REST,
    tellsNews: true,
  },
  houseBtn: {
    guards: usual,
    open: ({ newMsgPoint }) =>
      openScreen('MyHouseView', GameData.userInfoModule.accountId, newMsgPoint.visible),
    rest: REST,
  },
  weekBtn: { guards: usual, open: () => openScreen('TaskDialog') },

  bagBtn: { guards: usual, open: () => openScreen('BagDialog'), rest: REST },
  magicBtn: {
    guards: [...usual, unlocked(ModuleEnum.SYS_MOUDLE_CARD)],
    open: () => openScreen('CardBookView'),
    rest: REST,
  },
  studentTestBtn: {
    guards: [notInFamilyEdition, ...usual],
    open: () => openScreen('PreEnterWordTestView'),
  },
  videoBtn: { guards: usual, open: () => openScreen('StudyRecordView') },
  rankingBtn: {
    guards: [...usual, unlocked(ModuleEnum.SYS_MOUDLE_RANK)],
    open: () => openScreen('RankingDialog'),
    rest: REST,
  },
  fingerBtn: {
    guards: [...usual, unlocked(ModuleEnum.SYS_MOUDLE_FINGER)],
    open: () => openScreen('FingerEnterView'),
  },
  friendBtn: {
    guards: [...usual, unlocked(ModuleEnum.SYS_MOUDLE_FRIEND)],
    open: () => openScreen('FriendsDialog'),
    tellsNews: true,
  },
  sharegiftBtn: { guards: [mayInvite], open: () => openScreen('ShareGiftDialog') },

  kefuBtn: { guards: usual, open: () => openScreen('WishDialog', isChannel('ZOZEZE') ? COMPLAINT : HELP) },
  aboutBtn: { guards: [], open: () => openScreen('AboutUsDialog') },

  wordsAdventureSprite: {
    guards: [oneAtATime],
    open: () => needTable('wsData').then(openWorldMap),
    sound: 'sound/enterwordgame.wav',
  },
  cardWarImg: {
    guards: [unlocked(ModuleEnum.SYS_MOUDLE_CARDGAME), oneAtATime],
    open: () => openScreen('CardWarHomeView'),
    rest: REST,
  },
  grammarMallSprite: {
    guards: [...usual, unlocked(ModuleEnum.SYS_MOUDLE_GRAMMAR)],
    open: () => openScreen('GrammarTrainMainView'),
    rest: REST,
  },
  bosscageArea: { guards: [], open: () => openScreen('BossCageDialog') },
} satisfies Partial<Record<keyof NewMainViewUI, Entry>>;

export type EntryName = keyof typeof ENTRIES;

/** Entries whose lock goes when the growth task of their module is done. */
export const LOCKED_BY_TASK: Record<number, EntryName> = {
  [ModuleEnum.SYS_MOUDLE_FINGER]: 'fingerBtn',
  [ModuleEnum.SYS_MOUDLE_RANK]: 'rankingBtn',
  [ModuleEnum.SYS_MOUDLE_WORLDBOSS]: 'worldBossBtn',
  [ModuleEnum.SYS_MOUDLE_CARDGAME]: 'cardWarImg',
};

/** Entries that can have news, by the module that the server names. */
export const DOTTED_BY_MODULE: Record<number, EntryName> = {
  [ModuleEnum.SYS_MOUDLE_WEEKTASK]: 'weekBtn',
  [ModuleEnum.SYS_MOUDLE_WORLDBOSS]: 'worldBossBtn',
};

/** Entries that some stores don't allow. */
export const NOT_IN_EVERY_STORE = [
  'worldBossBtn',
  'cardWarImg',
  'mallBtn',
  'wordsAdventureSprite',
] satisfies EntryName[];
