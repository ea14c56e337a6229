/*
 * Lists the battle screens by name for openScreen. Each class is imported when its load is called,
 * and satisfies checks the table against Screens while keeping its exact types.
 */
import type { Screens } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { isEquipped } from '../../core/rules/equipment';

export const screens = {
  WordGameView: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog'],
    load: async () => (await import('./spelling/WordGameView')).WordGameView,
  },
  WordBossGameView: {
    // The mode is ignored; island 3 and '3' both give 'guardian3'.
    set: (_mode: number, island: number | string) => `guardian${Number(island)}`,
    leadsTo: ['MywordResult'],
    load: async () => (await import('./boss/WordBossGameView')).WordBossGameView,
  },
  WordPronunceGameView: {
    set: 'reading',
    leadsTo: ['WordGameResultDialog'],
    load: async () => (await import('./reading/WordPronunceGameView')).WordPronunceGameView,
  },
  WordGameResultDialog: {
    // A function, so the pet's equipment is looked up at each call.
    set: () => (isEquipped(GameData.getPetModule()) ? 'equippedResult' : 'newResult'),
    load: async () => (await import('./result/WordGameResultDialog')).WordGameResultDialog,
  },
} satisfies Screens;
