import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { WordGameResultModule } from '../../core/records/wordGame';
import type { MywordResult } from '../../wordModes/results/MywordResult';
import type { NewResultDialog } from '../../wordModes/results/NewResultDialog';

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

/** The guide is over: else it would point at a button. */
const GUIDE_OVER = 26;

function showUnit(...args: ConstructorParameters<typeof MywordResult>) {
  GameData.guideStep = GUIDE_OVER;
  return openScreen('MywordResult', ...args);
}

function showGame(...args: ConstructorParameters<typeof NewResultDialog>) {
  GameData.guideStep = GUIDE_OVER;
  return openScreen('NewResultDialog', ...args);
}

function showLevel(Pass: 0 | 1) {
  GameData.wordGameResultModule = new WordGameResultModule({ ...won, Pass });
  return showGame(1, { bigId: 1, smallId: 2 });
}

/** The newbie guide speaks as soon as the rewards were seen. */
function guided(step: number, show: () => unknown) {
  Object.assign(GameData, { guideStep: step, startPoint: 'wordwar' });
  return show();
}

export const samples = {
  resultStudyGuide: () => guided(7, () => openScreen('NewResultDialog', 0, { bigId: 1, prize: won })),
  resultMeaningGuide: () => guided(8, () => openScreen('MywordResult', { star: 2 }, 7, won)),
  MywordResult: () => showUnit({ star: 2 }, 7, won),
  resultLost: () => showUnit({ star: 2 }, 7, { PassFlag: 0 }),
  resultTwoWays: () => showUnit({ star: 3 }, 1, won),
  resultTime: () => showUnit({ star: 3 }, 2, { ...won, CostTime: 42_400, bigId: 1, smallId: 2 }),
  NewResultDialog: () => showGame(0, { bigId: 1, prize: won }),
  resultCopy: () => showGame(3, { bigId: 1, prize: won }),
  resultLevel: () => showLevel(1),
  resultLevelLost: () => showLevel(0),
  resultReview: () => showGame(7, { result: { Coin: 10 } }),
};
