/*
 * Ties each screen's name to its `set` and to a loader that imports the class only when called.
 */
import type { Screens } from '../app/openScreen';

export const screens = {
  JumpGridGame: {
    set: 'jumpgrid',
    load: async () => (await import('./jumpGrid/JumpGridGame')).JumpGridGame,
  },
  MatchGameView: {
    set: 'matchgame',
    load: async () => (await import('./match/MatchGameView')).MatchGameView,
  },
} satisfies Screens;
