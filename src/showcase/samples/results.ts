import { GameData } from '../../core/GameData';
import { WordGameResultModule } from '../../core/records/wordGame';
import { MywordResult } from '../../wordModes/results/MywordResult';
import { NewResultDialog } from '../../wordModes/results/NewResultDialog';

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

/** After the guide, which would point at a button. */
function show(make: () => MywordResult | NewResultDialog) {
  GameData.guideStep = 26;
  make().popup();
}

function showLevel(Pass: 0 | 1) {
  GameData.wordGameResultModule = new WordGameResultModule({ ...won, Pass });
  show(() => new NewResultDialog(1, { bigId: 1, smallId: 2 }));
}

export const samples = {
  MywordResult: () => show(() => new MywordResult({ star: 2 }, 7, won)),
  resultLost: () => show(() => new MywordResult({ star: 2 }, 7, { PassFlag: 0 })),
  resultTwoWays: () => show(() => new MywordResult({ star: 3 }, 1, won)),
  resultTime: () =>
    show(() => new MywordResult({ star: 3 }, 2, { ...won, CostTime: 42_400, bigId: 1, smallId: 2 })),
  NewResultDialog: () => show(() => new NewResultDialog(0, { bigId: 1, prize: won })),
  resultCopy: () => show(() => new NewResultDialog(3, { bigId: 1, prize: won })),
  resultLevel: () => showLevel(1),
  resultLevelLost: () => showLevel(0),
  resultReview: () => show(() => new NewResultDialog(7, { result: { Coin: 10 } })),
};
