/*
 * Names the phonics screens, each with its set and a loader that imports its module when it is
 * called.
 */
import type { Screens } from '../app/openScreen';
import { needTable } from '../core/packedTables';

/** The lessons of the course come with the screens that list them. */
async function withLessons<Code>(code: Promise<Code>) {
  // The import is already under way when this waits, so table and code arrive side by side.
  await needTable('phoincGameData');
  return code;
}

export const screens = {
  PhoncisView: {
    set: 'phonics',
    hidesHub: true,
    load: async () => (await withLessons(import('./course/PhoncisView'))).PhoncisView,
  },
  GameMenuView: {
    set: 'gamemenu',
    load: async () => (await withLessons(import('./course/GameMenuView'))).GameMenuView,
  },
  SymbolsCourseView: {
    set: 'newspell',
    load: async () => (await import('./symbols/SymbolsCourseView')).SymbolsCourseView,
  },
} satisfies Screens;
