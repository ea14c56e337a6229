import { GameData } from '../GameData';

/** Ids come as numbers from one side and as texts from the other. */
const same = (one: unknown, other: unknown) => String(one) === String(other);

/** The first row with this value; nothing while the table isn't loaded. */
const first = <Row, Key extends keyof Row>(rows: Row[] | undefined, key: Key, value: unknown) =>
  rows?.find((row) => same(row[key], value));

/** Words are keys of tables, and "constructor" is a word. */
const member = <Row>(rows: Record<string, Row> | undefined, key: string | number) =>
  rows && Object.hasOwn(rows, key) ? rows[key] : undefined;

const levelModes = (island: number | string, level: number | string) =>
  GameData.gameModesData?.find(({ BigId, SmallId }) => same(BigId, island) && same(SmallId, level));

/** Rows of the game's tables by what screens know of them. */
export const lookups = {
  getPropDataModule: (propId: number | string) => first(GameData.propDataList, 'propId', propId),
  getPropModule: (propId: number | string) => first(GameData.propModuleList, 'propId', propId),
  getCoordsDataModule: (island: number | string, level: number | string) =>
    GameData.coordsData?.find(({ bigId, smallId }) => same(bigId, island) && same(smallId, level)),
  getGameModesModule: levelModes,
  /** Nothing for the levels of books, and for what is no level. */
  levelTypeOf: (island: number | string, level: number | string) => levelModes(island, level)?.Type,
  /** Pets stand here too, as "model_stage". */
  getMonsterNameModule: (id: number | string) => first(GameData.monsterNameList, 'id', id),
  getAlphabetDataModule: (keyCode: number) => first(GameData.alphabetDataModule, 'keyCode', keyCode),
  getAchInfoById: (id: number | string) => first(GameData.achConfig, 'AchId', id),
  getPropMsgById: (propId: number | string) => first(GameData.PropInfo, 'Id', propId),
  getSmallPetById: (propId: number | string) => first(GameData.MoChongData, 'PropId', propId),
  getCollectWord: (word: string) => first(GameData.collectWord, 'Word', word),
  getPhonicsColorDataBySymbol: (symbol: string) => first(GameData.PhonicsColorConfig, 'symbol', symbol),
  getSymbolInfoBySymbol: (symbol: string) => first(GameData.SymbolInfoConfig, 'symbol', symbol),
  getCardMsgById: (cardNo: number | string) => member(GameData.CardsData, cardNo),
  getSplitColorData: (word: string) => member(GameData.SplitColorData, word),
  /** The places of the word's letters to paint red and amber. */
  getLetterMarks: (word: string) => member(GameData.wsData, word),
  getPieceVoices: (word: string) => member(GameData.SplitsData, word)?.split('-'),
  getWordExtraData: (word: string) => member(GameData.wordExtraData, word),
};
