/*
 * Lists the dialogs that can be opened by name, each with its set and the way to load its class.
 * The imports run when `load` is called, so this table does not pull in the dialogs' code by
 * itself.
 */
import type { Screens } from '../app/openScreen';
import { GameData } from '../core/GameData';
import { isEquipped } from '../core/rules/equipment';
import { WordMode } from '../core/rules/wordMode';

export const screens = {
  RewardDialog: {
    set: 'reward',
    inTurn: true,
    load: async () => (await import('./rewards/RewardDialog')).RewardDialog,
  },
  MarketAwardDialog: {
    set: 'reward',
    inTurn: true,
    load: async () => (await import('./rewards/MarketAwardDialog')).MarketAwardDialog,
  },
  MywordResult: {
    set: 'newResult',
    load: async () => (await import('./results/MywordResult')).MywordResult,
  },
  NewResultDialog: {
    // The pet is looked at for dictation alone; without a game the plain set is taken.
    set: (game?: number) =>
      game === WordMode.Dictation && isEquipped(GameData.getPetModule()) ? 'equippedResult' : 'newResult',
    load: async () => (await import('./results/NewResultDialog')).NewResultDialog,
  },
} satisfies Screens;
