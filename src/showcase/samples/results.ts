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

export const samples = {
  MywordResult: () => new MywordResult({ star: 2 }, 7, won).popup(),
  resultLost: () => new MywordResult({ star: 2 }, 7, { PassFlag: 0 }).popup(),
  resultTwoWays: () => new MywordResult({ star: 3 }, 1, won).popup(),
  resultTime: () =>
    new MywordResult({ star: 3 }, 2, { ...won, CostTime: 42_400, bigId: 1, smallId: 2 }).popup(),
  NewResultDialog: () => new NewResultDialog(0, { bigId: 1, prize: won }).popup(),
  resultReview: () => new NewResultDialog(7, { result: { Coin: 10 } }).popup(),
};
