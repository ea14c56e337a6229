import type { Screens } from '../app/openScreen';

export const screens = {
  MatchGameView: {
    set: 'matchgame',
    load: async () => (await import('./match/MatchGameView')).MatchGameView,
  },
} satisfies Screens;
