/*
 * Lists the word book screens by name, each with its picture set and a loader that imports its
 * module only when called, so a screen's code isn't fetched before it is needed.
 */
import type { Screens } from '../../app/openScreen';

/**
 * The check at the end keeps the exact names as keys.
 */
export const screens = {
  SelectBookDialog: {
    set: 'myword',
    leadsTo: ['BookDetailDialog'],
    load: async () => (await import('./choose/SelectBookDialog')).SelectBookDialog,
  },
  AddBookDialog: { set: 'myword', load: async () => (await import('./choose/AddBookDialog')).AddBookDialog },
  BookDetailDialog: {
    set: 'myword',
    leadsTo: ['WordStudyModeDialog'],
    load: async () => (await import('./detail/BookDetailDialog')).BookDetailDialog,
  },
  MyWordDialog: {
    set: 'myword',
    leadsTo: ['WordLearnView'],
    load: async () => (await import('./mine/MyWordDialog')).MyWordDialog,
  },
  WordLearnView: { set: 'wordCard', load: async () => (await import('./mine/WordLearnView')).WordLearnView },
} satisfies Screens;
