/*
 * Checks what a player is offered after a battle and what becomes of the winnings. Win or loss and
 * a new piece of equipment reach the dialogs through GameData, so the helpers fill it before they
 * build one. Buttons are pressed by emitting clicks, and the choice is read from the dialog's
 * 'close' event. Pieces stay on the pet for later results, and a promised award is handed out
 * once.
 */
import { beforeEach, expect, it } from 'vitest';
import { setScreens } from '../../../src/app/openScreen';
import { GameData } from '../../../src/core/GameData';
import { PetModule } from '../../../src/core/records/pet';
import { WordGameResultModule } from '../../../src/core/records/wordGame';
import { WordMode } from '../../../src/core/rules/wordMode';
import { Dialog } from '../../../src/engine/screen';
import { WordGameResultDialog } from '../../../src/features/battles/result/WordGameResultDialog';
import type { Pet } from '../../../src/figures/Pet';
import { NewResultDialog } from '../../../src/widgets/results/NewResultDialog';
import type { Choice } from '../../../src/widgets/results/unitResult';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { standIns } from '../../support/standIn';

const promised = { RewardName: '去动物园', Pic: 'zoo.png' };
const opened: unknown[] = [];

beforeEach(() => {
  useFiles({});
  hearSounds();
  opened.length = 0;
  // The award dialog is replaced by one that writes down what it was given. It is loaded through a
  // promise, so tests must let time pass before they look.
  setScreens({
    ...standIns('CopyModeView'),
    MarketAwardDialog: {
      load: async () =>
        class extends Dialog {
          constructor(award: unknown) {
            super();
            opened.push(award);
          }
        },
    },
  });
  GameData.userInfoModule = { roleId: 102 } as never;
  GameData.petModuleList = [
    new PetModule({ PetModelId: 102, PetLevel: 1, Equipment1: '104', Equipment3: '112' }),
  ];
  GameData.StaminaRecovery = { ...GameData.StaminaRecovery, Stamina: 6 };
});

type Battle = ConstructorParameters<typeof WordGameResultDialog>[0];
/**
 * The dialog is told only the battle and the unit, so the outcome has to be in GameData before it
 * is built.
 */
const end = (battle: Battle, Pass: 0 | 1, equipment = '') => {
  GameData.wordGameResultModule = Object.assign(new WordGameResultModule({ Pass }), { equipment });
  GameData.starNum = 2;
  return new WordGameResultDialog(battle, { bigId: 1 });
};

// Each row names the visible buttons and the choice they close with; undefined means that the
// player goes away without choosing.
it.each<[Battle, 0 | 1, Record<string, Choice>]>([
  ['boss', 1, { 再来一次: 'again', 继续学习: undefined }],
  ['boss', 0, { 去抄写: WordMode.Copy, 再来一次: 'again', 返回: undefined }],
  ['reading', 1, { 再来一次: 'again', 听写模式: WordMode.Dictation, 返回: undefined }],
  ['reading', 0, { 再来一次: 'again', 返回: undefined }],
  ['typing', 1, { 继续学习: undefined }],
  ['typing', 0, { 再来一次: 'again', 返回: undefined }],
])('a %s battle (won: %s) is followed by what its buttons say', (battle, pass, ways) => {
  // Every side gets a dialog of its own, since a click ends one. Hidden buttons give an empty
  // list, which flatMap drops, so a button too many would show up as well as one missing.
  const offered = (['left', 'middle', 'right'] as const).flatMap((side) => {
    const result = end(battle, pass);
    const told: Choice[] = [];
    result.on('close', (choice) => told.push(choice), told);
    result[`${side}Btn`].emit('click');
    return result[`${side}Btn`].visible ? [[result[`${side}Label`].text, ...told]] : [];
  });
  // toEqual would take a button that is missing for one whose choice is undefined.
  expect(Object.fromEntries(offered)).toStrictEqual(ways);
});

it.each<[Battle, boolean]>([
  ['reading', true],
  ['typing', false],
])('who loses a %s battle is told to copy words: %s', (battle, isTold) => {
  expect(end(battle, 0).comfortTxt.text.includes('抄写')).toBe(isTold);
});

it.each<[Battle, 0 | 1, boolean, number]>([
  ['boss', 1, false, 1],
  ['boss', 1, true, 0],
  ['boss', 0, false, 0],
])(
  'a %s battle (won: %s) may have solved a task of newcomers (all done: %s)',
  (battle, pass, done, asked) => {
    const line = openLine();
    // Must be set before the dialog is built, for building it is what sends the request. Of these
    // cases, only a won boss battle with tasks left asks the server.
    GameData.newbieComplete = done;
    end(battle, pass);
    expect(line.sent('Account.NewbieTask')).toHaveLength(asked);
    line.end();
  },
);

/**
 * The same win for the dialog of the spelling modes, so that both can run through one test.
 */
const spell = (equipment = '') => {
  GameData.wordGameResultModule = Object.assign(new WordGameResultModule({ Pass: 1 }), { equipment });
  return new NewResultDialog(WordMode.Dictation, { bigId: 1 });
};

it.each([
  ['read', (piece?: string) => end('reading', 1, piece)],
  ['spelled', spell],
])('puts a new piece on the pet when it has flown there: words were %s', async (_, win) => {
  const result = win('103');
  result.popup();
  const [pet] = result.winPetBox.children as Pet[];
  // At first the pet is drawn without the new piece; the third slot appears when the flight is
  // over, within 1900 ms.
  expect([pet.equipImg1.visible, pet.equipImg3.visible]).toEqual([true, false]);
  await step(1900);
  expect(pet.equipImg3.visible).toBe(true);
  // It keeps it on.
  const [later] = win().winPetBox.children as Pet[];
  // This win brought no piece, so what is seen in the third slot was kept from the one before.
  expect([later.equipImg1, later.equipImg3].map(({ visible, skin }) => visible && skin)).toEqual([
    'img/icon/equip/102_101.png',
    'img/icon/equip/102_103.png',
  ]);
});

it('gives what the parents promised to who leaves, once', async () => {
  GameData.ParentReward = promised;
  // This button does not leave, so the award must stay promised.
  end('reading', 1).leftBtn.emit('click');
  await step(100);
  expect(opened).toEqual([]);
  end('reading', 1).rightBtn.emit('click');
  // The second to leave gets nothing, because the first has used the promise up. Both clicks come
  // before any loading is done, so it must be gone at once.
  end('typing', 1).rightBtn.emit('click');
  await step(100);
  expect(opened).toEqual([promised]);
});
