/*
 * Registers the word page and the word search, and imports the code of each when its `load` is
 * called.
 */
import type { Screens } from '../app/openScreen';

export const screens = {
  WordDetailsDialog: {
    set: 'wordDetail',
    load: async () => (await import('./WordDetailsDialog')).WordDetailsDialog,
  },
  WordSearchView: {
    set: 'wordCard',
    leadsTo: ['WordDetailsDialog'],
    load: async () => (await import('./panel/WordSearchView')).WordSearchView,
  },
} satisfies Screens;
