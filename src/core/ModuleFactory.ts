/*
 * Wraps plain server rows in record classes. Three small builders take a class and return a
 * converter, for a single row, an array, or an answer with its rows under `List`; most entries of
 * the factory are such converters. The rest are written out because they adjust a value, regroup
 * rows or treat empty input differently.
 */
import { page } from '../engine/page';
import { FAMILY_STEP } from './guideStep';
import {
  AccountInfoModule,
  AccountTaskInfoModule,
  MoneyChangeModule,
  UserInfoModule,
} from './records/account';
import { PetModule } from './records/pet';
import { PropDataModule, PropModule } from './records/prop';
import { ReportWordGradeRank, ReportWordRank, ReportWordZoneRank } from './records/ranking';
import {
  TextBookWordCurriculumInfoModule,
  TextBookWordGameDataModule,
  WordBookInfoModule,
  WordCommitInfoModule,
  WordCurriculumInfoModule,
  WordGradeInfoModule,
  WordTypeStrChangeModule,
} from './records/wordBook';
import {
  GameErrorNum,
  GamePrizeListDataModule,
  WordGameModule,
  WordGameModuleCode,
  WordGameResultModule,
} from './records/wordGame';

type Given = object | null | undefined;
/**
 * Follows the argument's type: a certain object gives a certain record, while an argument that may
 * be null or undefined gives a result that may be undefined.
 */
type Answer<G extends Given, R> = G extends object ? R : R | undefined;
type RecordClass<R> = new (from: object) => R;

const one =
  <R>(Kind: RecordClass<R>) =>
  <G extends Given>(from: G) =>
    (from ? new Kind(from) : undefined) as Answer<G, R>;

/**
 * An empty array stays an empty list; only null or undefined gives undefined.
 */
const many =
  <R>(Kind: RecordClass<R>) =>
  <G extends readonly object[] | null | undefined>(rows: G) =>
    rows?.map((row) => new Kind(row)) as Answer<G, R[]>;

/** For answers that hold their rows under `List`. */
const listed =
  <R>(Kind: RecordClass<R>) =>
  <G extends { List?: readonly object[] | null } | null | undefined>(data: G) =>
    (data ? (data.List ?? []).map((row) => new Kind(row)) : undefined) as Answer<G, R[]>;

/** The same rows in a list of their own. */
const copied = <R extends unknown[] | undefined>(rows: R) => rows?.slice() as R;

const getPropData = one(PropDataModule);

/** Turns what the server sends into the records of the game. Nothing given, nothing made. */
export const ModuleFactory = {
  getUserInfo: one(UserInfoModule),

  getAccountInfoModule<G extends Given>(from: G) {
    const profile = one(AccountInfoModule)(from);
    // Runs after the record is built, so it replaces whatever step the server sent.
    if (profile && page.address.includes('family')) profile.step = FAMILY_STEP;
    return profile;
  },

  getMoneyChange: one(MoneyChangeModule),

  // Makes a record even when no task is given, unlike the converters built with `one`.
  getAccountTaskInfoModule(task: unknown) {
    const record = new AccountTaskInfoModule();
    // An empty object becomes 0; other values, an empty array included, are stored as they come.
    record.task = JSON.stringify(task) === '{}' ? 0 : task;
    return record;
  },

  getPet: one(PetModule),

  /** Nothing for an empty list, too: a player without a pet gets the first one. */
  getPets: (pets: readonly object[] | null | undefined) => (pets?.length ? many(PetModule)(pets) : undefined),

  getProp: one(PropModule),
  // Null becomes an empty list here, so callers get an array in every case.
  getProps: (props: readonly object[] | null | undefined) => many(PropModule)(props ?? []),

  getPropData,

  /** The catalogue of the shop: by type of prop, and as one list. */
  getPropDatas(
    rows: readonly object[] | null | undefined,
  ): [Record<string, PropDataModule[]>, PropDataModule[]] {
    const all = (rows ?? []).map(getPropData);
    const byType: Record<string, PropDataModule[]> = {};
    for (const prop of all) {
      // Both results hold the same record objects, in the order of the rows. Types 2, 7, 2 give
      // two props under "2" and one under "7".
      byType[prop.propType] ??= [];
      byType[prop.propType].push(prop);
    }
    return [byType, all];
  },

  getWordGame: one(WordGameModule),
  getWordGameCode: one(WordGameModuleCode),
  getWordGameResult: one(WordGameResultModule),
  getGameErrorNum: one(GameErrorNum),
  getGamePrizeListDataModule: many(GamePrizeListDataModule),

  getWordGradeList: listed(WordGradeInfoModule),
  getWordBookList: listed(WordBookInfoModule),
  getTextBookWordCurriculumList: listed(TextBookWordCurriculumInfoModule),
  getTextBookWordGameDataModule: one(TextBookWordGameDataModule),
  getWordCurriculumList: listed(WordCurriculumInfoModule),
  getCommit: one(WordCommitInfoModule),
  getWordType: one(WordTypeStrChangeModule),

  getReportWordRank: many(ReportWordRank),
  getReportWordGradeRank: many(ReportWordGradeRank),
  getReportWordZoneRank: many(ReportWordZoneRank),

  getCoordsData: copied,
  getMonsterNameData: copied,
  // Hands back the very same rows, not a copy as the two above do, so changes to the result reach
  // the source.
  getAlphabetDataModule: <T>(rows: T) => rows,
};
