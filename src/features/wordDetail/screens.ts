/*
 * Maps each screen's name to its settings and a loader; the dynamic import inside `load` asks for
 * the screen's module when the loader is called.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  WordDetailsDialog: {
    set: 'wordDetail',
    load: async () => (await import('./WordDetailsDialog')).WordDetailsDialog,
  },
  SearchDialog: {
    set: 'myword',
    quiet: true,
    load: async () => (await import('./dictionary/SearchDialog')).SearchDialog,
  },
  WordSearchView: {
    set: 'wordCard',
    leadsTo: ['WordDetailsDialog'],
    load: async () => (await import('./panel/WordSearchView')).WordSearchView,
  },
} satisfies Screens;
