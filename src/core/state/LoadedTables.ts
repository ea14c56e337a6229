import type { CourseGame } from '../courseRecords';
import type { LevelType } from '../rules/levelType';
import type { WordMode } from '../rules/wordMode';
import type { Meant } from '../wordRecords';

type ByWord<T> = Record<string, T>;

/** A level of an island. All values are texts. */
export interface LevelPlace {
  bigId: string;
  smallId: string;
  x: string;
  y: string;
  levelType: string;
  mapID: string;
  levelID: string;
  monsterID: string;
}

export interface LevelModes {
  BigId: number;
  SmallId: number;
  Type: LevelType;
  GameModes: string;
}

export interface MonsterName {
  id: string;
  name: string;
  /** Its skeleton; empty for a still picture. */
  ani: string;
}

/** A key, where it is drawn, and the picture of the finger that types it. */
export interface KeyPlace {
  id: string;
  name: string;
  x: number;
  y: number;
  finger: string;
  keyCode: number;
  andriodCode: number;
}

/**
 * Letter groups and phonetic symbols of a word, each with the types of their sounds: British ones end in "_en",
 * American ones in "_us". Each text holds its parts joined by "+".
 */
export type SoundSplit = { word: string } & Record<
  `${'split' | 'symbol'}_${'spell' | 'type'}_${'en' | 'us'}`,
  string
>;

/** What each level of the landmarks gives, and what it takes to get there. Level 1 comes first. */
export interface SpaceLevels {
  HouseConfigList: { Level: number; StaminaLimit: number; NeedCoin: number; NeedUserLevel: number }[];
  MineConfigList: {
    Level: number;
    WeekTrappersNum: number;
    TrappersMinute: number;
    StoneNum: number;
    NeedHouseLevel: number;
    NeedRecNum: number;
    NeedCoin: number;
  }[];
  TreeConfigList: {
    Level: number;
    PerDayNum: number;
    WeekFriendWaterNum: number;
    Output: number;
    OutputTime: number;
    NeedWaterNum: number;
    NeedHouseLevel: number;
    NeedCoin: number;
  }[];
}

export interface DisplayedAward {
  Coin: number;
  Diamond: number;
  MedalId: number;
  Score: number;
  Exp: number;
  Raffle: number;
  Stone: number;
  /** Prop 0 is a surprise. */
  PropIds: { PropID: number; Change: number }[];
}

export interface AchievementRow {
  AchId: number;
  Type: number;
  T: number;
  SendFlag: number;
  Score: number;
  MedalId: number;
  /** The achievement before this one. */
  Bid: number;
  /** What it counts: one of `MidTypeEnum`. */
  Mid: number;
  Info: string;
  /** "coins,diamonds" */
  Awards: string;
  Title: string;
}

export interface Medal {
  MedalId: number;
  /** Combat power that it gives. */
  Ce: number;
  Info: string;
  Type: string;
}

/** What the bag tells of a prop, and where more of it is to be had. */
export interface PropText {
  Id: string;
  Name: string;
  Info: string;
  /**
   * Ways to get the prop, joined by "、", and in the same order the modules they lead to, joined by commas. Empty where
   * the prop's kind tells them.
   */
  Remark: string;
  MoudleId: string;
}

/** A form of a magic pet, and what its next one takes. */
export type MagicPet = Record<
  'PropId' | 'Name' | 'Level' | 'NextPropId' | 'Coin' | 'UserLevel' | 'RoleLevel',
  string
>;

export interface Garment {
  PropId: string;
  Suit: string;
  RoleId: number;
  DressUpType: string;
  /** Slots of the role's skeleton that show the garment, joined by commas. */
  Ass: string;
  Remark: string;
}

export interface WordCard {
  CardNo: number;
  CardName: string;
  /** How the words of an attack card are asked. */
  Mode?: WordMode;
  Level: string;
  Color: number;
  Type: number;
  Cost: number;
  Remark: string;
}

interface PhonicsColor {
  /** Without slashes. */
  symbol: string;
  phonics: string;
  color: string;
  isdouble: 0 | 1;
  type: string;
}

export interface StoryPage {
  id: number;
  title: string;
  dialog: string;
  bg: string;
  en: string;
  person1?: string;
  person2?: string;
  sound?: string;
  cartoons?: number[];
}

export interface GuideText {
  title: string;
  msg: string;
  offsetX: number;
  offsetY: number;
  offsetBoxX: number;
  offsetBoxY: number;
  sound: string;
  reverse?: 1;
}

/** Tables that come packed with the game. The hub copies them here when it starts; the last three come when needed. */
export class LoadedTables {
  /** Places of the letters to colour: red ones and amber ones. */
  wsData!: ByWord<[number[], number[]]>;
  SplitData!: ByWord<string>;
  /** Sounds of a word's chunks, joined by "-". */
  SplitsData!: ByWord<string>;
  SplitColorData!: ByWord<SoundSplit>;
  myspaceData!: SpaceLevels;
  displayAward!: { ClassificationAwards: DisplayedAward; WordGameAwards: Record<string, DisplayedAward> };
  coordsData!: LevelPlace[];
  monsterNameList!: MonsterName[];
  alphabetDataModule!: KeyPlace[];
  keyboardDataModule!: Omit<KeyPlace, 'andriodCode'>[];
  /** A text, pictures as "图示:a-b", or texts by topic. */
  helpData!: Record<string, string | Record<string, string>>;
  gameModesData!: LevelModes[];
  /** How many words each island teaches; island 1 comes first. */
  islandWordNum!: number[];
  wordGroupData!: ByWord<string[]>;
  achConfig!: AchievementRow[];
  medalConfig!: Medal[];
  sentenceData!: unknown;
  PropInfo!: PropText[];
  FragGroup!: unknown;
  MoChongData!: MagicPet[];
  CardsData!: Record<string, WordCard>;
  randomWord!: (Meant & { Word: string })[];
  DressConfig!: Record<string, Garment>;
  SentenceDigConfig!: ByWord<{ word: string; En: string; sentence: string; digging: string }>;
  PhonicsColorConfig!: PhonicsColor[];
  SymbolInfoConfig!: { symbol: string; type: string; isdouble: 0 | 1 }[];
  /** Words that have no picture. */
  undrawnWords?: string[];

  storyData?: StoryPage[];
  guideData?: Record<string, Record<string, GuideText>>;
  phoincGameData?: CourseGame[];
}
