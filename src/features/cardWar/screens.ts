/*
 * Lists the screens of the card war under the names by which they are opened, each with its set,
 * the screens it leads to and a way to load it. The imports stand inside load, so a screen's
 * module is asked for only when load is called.
 */
import type { Screens } from '../../app/openScreen';
import { needTable } from '../../core/packedTables';

/** Its quiz puts words together from chunks, and mixes meanings with those of other words. */
async function withWords<Code>(code: Promise<Code>) {
  // The import is already under way when it is handed in, so code and tables load side by side.
  // The screen is given out only once both tables are there; if one fails, load fails too.
  await Promise.all([needTable('wordGroupData'), needTable('randomWord')]);
  return code;
}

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
    load: async () => (await withWords(import('./game/CardWarGameView'))).CardWarGameView,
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
