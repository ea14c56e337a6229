import { afterEach, beforeEach, expect, vi } from 'vitest';
import { GameData } from '../../../src/core/GameData';
import { PetModule } from '../../../src/core/records/pet';
import type { WordMode } from '../../../src/core/rules/wordMode';
import { storage } from '../../../src/core/storage';
import '../../../src/service/PbServiceManager';
import type { ConfirmDialog } from '../../../src/app/dialogs/ConfirmDialog';
import { setScreens } from '../../../src/app/openScreen';
import type { GameNode } from '../../../src/engine/node';
import { Dialog } from '../../../src/engine/screen';
import { screens } from '../../../src/engine/stack';
import { GameConfig } from '../../../src/features/start/GameConfig';
import type { WordModeBaseView } from '../../../src/features/wordModes/frame/WordModeBaseView';
import { DebugManager } from '../../../src/net/DebugManager';
import { NewCard } from '../../../src/widgets/results/NewCard';
import { openLine } from '../../service/line';
import { hearSounds, step, useFiles } from '../../support/engine';
import { tap } from '../../support/player';

// Buttons that give way to a finger, as in the game.
GameConfig.init();

/** The results that a word mode has shown. They only keep what they were given; the test chooses for the player. */
export const opened: { name: string; args: unknown[]; dialog: Dialog }[] = [];

const result = (name: string) => ({
  load: async () =>
    class extends Dialog {
      constructor(...args: unknown[]) {
        super();
        this.closeEffect = null;
        opened.push({ name, args, dialog: this });
      }
    },
});

export let line: ReturnType<typeof openLine>;

/** Opens a word mode as an island does, and hears with which mode it goes on once it has closed. */
export function start(game: Dialog & { goesOnWith?: WordMode }) {
  const goesOn: (WordMode | undefined)[] = [];
  game.closeHandler = () => goesOn.push(game.goesOnWith);
  game.popup();
  return goesOn;
}

/** The player leaves in the middle, and says so when the game asks. */
export function leaveHalfway({ _baseView: frame }: { _baseView: WordModeBaseView }) {
  tap(frame.closeBtn);
  screens.find<ConfirmDialog>('ConfirmDialog')?.cancelBtn.emit('click');
}

/** Turns the card that was won, and puts it away. The result waits until then. */
export async function turnCard(game: GameNode) {
  const card = game.children.find((each) => each instanceof NewCard);
  if (!card) throw new Error('No card was won');
  await step(2100);
  tap(card.cardBack);
  await step(1500);
  expect(opened).toEqual([]);
  tap(card.cardOkBtn);
  tap(card.cardOkBtn);
  await step(100);
}

/** What was asked of the server on these paths. */
export const requests = (...paths: string[]) =>
  line.sent().filter(({ Path }) => paths.includes(Path as string));

/** The same in short: the values, without times. */
export const sent = (...paths: string[]) =>
  requests(...paths).map(({ Path, CostTime, ...fields }) => Object.values(fields).join(' '));

/** A player with a pet, who knows the game, before each test; nothing is left of the game after it. */
export function playWordModes() {
  beforeEach(() => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    line = openLine();
    hearSounds();
    useFiles({});
    storage.clear();
    opened.length = 0;
    const results = ['MywordResult', 'NewResultDialog', 'WordGameResultDialog'];
    setScreens(Object.fromEntries(results.map((name) => [name, result(name)])));
    GameData.userInfoModule = { accountId: 7 } as typeof GameData.userInfoModule;
    GameData.StaminaRecovery = { Stamina: 9, StaminaLimit: 90 } as typeof GameData.StaminaRecovery;
    GameData.petModuleList = [new PetModule({ PetModelId: 102, PetLevel: 1 })];
    GameData.guideStep = 20;
  });

  afterEach(async () => {
    for (const screen of screens.screens.reverse()) screen.close();
    line.end();
    vi.restoreAllMocks();
  });
}

/** The last things that an error report would tell, the newest first. */
export const trail = (count: number) =>
  DebugManager.actionList.slice(0, count).map((action) => action.split('|')[0]);

/** What stands in the cells of a word that is spelled: "ca_". */
export const written = ({ shownCells }: { shownCells: { charTxt: { text: string } }[] }) =>
  shownCells.map(({ charTxt }) => charTxt.text || '_').join('');
