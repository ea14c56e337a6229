import { PropModule } from './prop';
import { derived, int, notZero, received, record, wholeNumber } from './record';

/** The running word battle or typing game. */
export class WordGameModule extends record({
  bigId: int('BigId'),
  smallId: int('SmallId'),
  gameMode: int('GameMode'),
  /** How many answers were given. */
  answerIndex: int('AnswerIndex'),
  score: int('Score'),
  correct: int('Correct'),
  times: int('Times'),
  words: received<string[]>('Words'),
  /** Meanings and phonetic symbols stand in the order of the words. */
  wordsCn: received<string[]>('WordsCn'),
  symbols: received<string[]>('Symbols'),
  answer: received<string[]>('Answer'),
  passed: received<unknown>('Passed'),
  prize: received<unknown>('Prize'),
  hardNum: received<unknown>('HardNum'),
  finish: notZero('Finish'),
  errorCount: derived((game) => wholeNumber(game.AnswerIndex) - wholeNumber(game.Correct), 0),
}) {}

/** How the server took the start of a game: 606 refuses one for too many wrong words. */
export class WordGameModuleCode extends record({
  code: int('Code'),
  msg: received<string | undefined>('Msg'),
}) {}

/** The prize of a finished game. */
export class WordGameResultModule extends record({
  coin: int('Coin'),
  diamond: int('Diamond'),
  pass: notZero('Pass'),
  props: derived(({ Props }) => ((Props as object[]) ?? []).map((prop) => new PropModule(prop))),
  equipment: received<string | undefined>('Equipment', ''),
  addExp: int('AddExp'),
  stone: int('Stone'),
}) {
  /** Words learnt today and in all; the times are milliseconds. */
  GameWordNum?: { StudyNum: number; TotalNum: number; CurrentTime: number; MinTime: number };
}

/** How many wrong words the player has collected. */
export class GameErrorNum extends record({ errorNum: int('ErrorNum') }) {}

/** A prize step of the typing training. */
export class GamePrizeListDataModule extends record({
  score: int('score'),
  difficulty: int('difficulty'),
}) {}
