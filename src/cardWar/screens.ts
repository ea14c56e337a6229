/*
 * Lists the screens by name, each with the asset set it belongs to and a loader for its class. The
 * `leadsTo` entries chain home, match, game and result.
 */
import type { Screens } from '../app/openScreen';

/**
 * `satisfies` checks the entries against `Screens` yet keeps their exact keys. Each `import()`
 * runs only when its `load` is called.
 */
export const screens = {
  CardWarHomeView: {
    set: 'cardwar',
    hidesHub: true,
    leadsTo: ['CardMatchView'],
    load: async () => (await import('./home/CardWarHomeView')).CardWarHomeView,
  },
  CardMatchView: {
    set: 'cardwar',
    leadsTo: ['CardWarGameView'],
    load: async () => (await import('./match/CardMatchView')).CardMatchView,
  },
  CardGameResult: {
    set: 'cardwarResult',
    load: async () => (await import('./result/CardGameResult')).CardGameResult,
  },
  CardWarGameView: {
    set: 'cardwar_game',
    leadsTo: ['CardGameResult'],
    load: async () => (await import('./game/CardWarGameView')).CardWarGameView,
  },
  CardwarRankDialog: {
    set: 'levelRank',
    load: async () => (await import('./ranking/CardwarRankDialog')).CardwarRankDialog,
  },
  CardBookView: {
    set: 'cardBook',
    leadsTo: ['WordDetailsDialog'],
    load: async () => (await import('./book/CardBookView')).CardBookView,
  },
} satisfies Screens;
