/*
 * Shows the results after learning, levels, battles and reviews: won, lost or with something
 * special. Some screens get the outcome as arguments. For others the helpers write it into
 * GameData first, so the order is always state, then screen. That state is shared and stays until
 * another sample replaces it.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { GameModeEnum } from '../../core/PbConst';
import { PetModule } from '../../core/records/pet';
import { WordGameResultModule } from '../../core/records/wordGame';
import { WordMode } from '../../core/rules/wordMode';
import { assign } from '../../engine/assign';
import type { WordGameResultDialog } from '../../features/battles/result/WordGameResultDialog';

/**
 * Spread into several results below; they all share the one Props array, as spreading doesn't copy
 * it.
 */
const won = {
  PassFlag: 1,
  Exp: 36,
  Coin: 120,
  Diamond: 2,
  Stone: 30,
  Props: [
    { PropID: 110, Change: 1 },
    { PropID: 201, Change: 2 },
  ],
};

/**
 * The modes are taken out by name, so that the samples below read shortly.
 */
const { Compose, Dictation, Study, Copy, Meaning } = WordMode;
const { Finger } = GameModeEnum;

/** A whole level, with its times in milliseconds. */
function endLevel(Pass: 0 | 1, CurrentTime = 41_500, MinTime = 38_000) {
  // Spreading keeps Exp and the module gets the same 36 as AddExp too.
  const result = new WordGameResultModule({ ...won, AddExp: won.Exp, Pass });
  result.GameWordNum = { StudyNum: 86, TotalNum: 145, CurrentTime, MinTime };
  GameData.wordGameResultModule = result;
}

/**
 * The rest parameters are those of endLevel, so times that are left out reach its defaults.
 */
function showLevel(
  game: WordMode.Compose | WordMode.Dictation,
  ...[Pass, ...times]: Parameters<typeof endLevel>
) {
  // This has to come before the opening, because the screen is handed only the mode and the
  // level's id.
  endLevel(Pass, ...times);
  return openScreen('NewResultDialog', game, { bigId: 1 });
}

/**
 * A lost game has -1 stars here, a won one 2 or 3. Everything is passed along, so GameData isn't
 * touched.
 */
const showKeys = (star: number) =>
  openScreen('NewResultDialog', Finger, { result: { star, CostTimeRank: { MinTime: 58_000 } }, m: 1, s: 5 });

/**
 * Taken from the dialog's constructor, so the battles allowed here follow the dialog when it
 * changes.
 */
type Battle = ConstructorParameters<typeof WordGameResultDialog>[0];

function showBattle(battle: Battle, ...[Pass, ...times]: Parameters<typeof endLevel>) {
  endLevel(Pass, ...times);
  // The stars aren't among the arguments either, so they are set before the dialog opens.
  GameData.starNum = 2;
  return openScreen('WordGameResultDialog', battle, { bigId: 1 });
}

/** The pet wears two pieces and has won a third, or not. */
function showEquipped(equipment: string, open: () => unknown) {
  const worn = { Equipment1: '104', Equipment2: '108', Equipment3: '112' };
  // The whole list is replaced, so this is the only pet the screen can find.
  GameData.petModuleList = [new PetModule({ PetModelId: 102, PetLevel: 1, ...worn })];
  endLevel(1);
  const { wordGameResultModule: result } = GameData;
  // Written after endLevel, which makes a new result and would drop the piece.
  if (result) result.equipment = equipment;
  return open();
}

/** The newbie guide speaks as soon as the rewards were seen. */
function guided(step: number, show: () => unknown) {
  // Step and start point are in place before the screen is shown, so the guide can go on from
  // them.
  assign(GameData, { guideStep: step, startPoint: 'wordwar' });
  return show();
}

/**
 * Only index 2, tent, was missed; the other five are right.
 */
const PLAYED = ['rocket', 'island', 'tent', 'ice cream', 'grandmother', 'in'].map((word, i) => ({
  word,
  isRight: i !== 2,
}));

export const samples = {
  resultStudyGuide: () => guided(7, () => openScreen('NewResultDialog', Study, { bigId: 1, prize: won })),
  resultMeaningGuide: () => guided(8, () => openScreen('MywordResult', { star: 2 }, 7, won)),
  MywordResult: () => openScreen('MywordResult', { star: 2 }, 7, won),
  resultPractised: () => openScreen('MywordResult', { star: 2 }, 7, { PassFlag: 1, Coin: 60, PassedNum: 3 }),
  resultReplayed: () =>
    openScreen('MywordResult', { star: 3 }, Compose, {
      PassFlag: 1,
      words: PLAYED,
    }),
  resultLost: () => openScreen('MywordResult', { star: 2 }, 7, { PassFlag: 0 }),
  // Two of five words are right, and wordCount agrees with the length of the list.
  resultAlmostWon: () =>
    openScreen('MywordResult', { star: 2 }, 7, {
      PassFlag: 0,
      words: [true, true, false, false, false].map((isRight, i) => ({ word: `${i}`, isRight })),
      wordCount: 5,
    }),
  resultBook: () => openScreen('MywordResult', { star: 3 }, 1, { ...won, bigId: 999 }),
  // Differs from resultBook only in bigId, 1 instead of 999.
  resultTwoWays: () => openScreen('MywordResult', { star: 3 }, 1, { ...won, bigId: 1 }),
  resultTime: () =>
    openScreen('MywordResult', { star: 3 }, 2, { ...won, CostTime: 42_400, bigId: 1, smallId: 2 }),
  NewResultDialog: () => openScreen('NewResultDialog', Study, { bigId: 1, prize: won }),
  resultCopy: () => openScreen('NewResultDialog', Copy, { bigId: 1, prize: won }),
  resultLevel: () => showLevel(Compose, 1),
  resultLevelLost: () => showLevel(Compose, 0),
  resultSpelling: () => showLevel(Dictation, 1),
  resultSpellingRecord: () => showLevel(Dictation, 1, 75_000, 90_000),
  resultSpellingLost: () => showLevel(Dictation, 0),
  resultKeys: () => showKeys(2),
  resultKeysAllStars: () => showKeys(3),
  resultKeysLost: () => showKeys(-1),
  MarketAwardDialog: () => openScreen('MarketAwardDialog', { propId: 110, propName: '巧克力' }, 3),
  WordGameResultDialog: () => showBattle('boss', 1),
  battleRecord: () => showBattle('reading', 1, 75_000, 90_000),
  battleLost: () => showBattle('boss', 0),
  battleReadingLost: () => showBattle('reading', 0),
  battleTyping: () => showBattle('typing', 1),
  // This one goes round endLevel: the result holds Pass alone, without prizes, word counts or
  // times, and the dialog gets no level.
  battleTypingAgain: () => {
    assign(GameData, { wordGameResultModule: new WordGameResultModule({ Pass: 1 }), starNum: 3 });
    return openScreen('WordGameResultDialog', 'typing');
  },
  battleTypingLost: () => showBattle('typing', 0),
  // The opening is handed over as a function, so that it runs only after the pet and the result
  // are set.
  battleNewPiece: () =>
    showEquipped('103', () => openScreen('WordGameResultDialog', 'reading', { bigId: 1 })),
  resultNewPiece: () => showEquipped('103', () => openScreen('NewResultDialog', Dictation, { bigId: 1 })),
  resultEquipped: () => showEquipped('', () => openScreen('NewResultDialog', Dictation, { bigId: 1 })),
  // The three samples with Meaning differ in what they pass: a result with Raffle, the played
  // words, or no stars at all. None of them needs a level in GameData.
  resultReview: () => openScreen('NewResultDialog', Meaning, { result: { Raffle: 9 }, stars: 3 }),
  resultMistakes: () => openScreen('NewResultDialog', Meaning, { stars: 3, words: PLAYED }),
  resultReviewNone: () => openScreen('NewResultDialog', Meaning, { stars: 0 }),
};
