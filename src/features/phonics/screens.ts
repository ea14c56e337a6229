/*
 * Tells for the name of each phonics screen how it is opened: options such as `set` and `leadsTo`,
 * and a `load` that imports the code of the screen when it is called. A dynamic import gives a
 * whole module, so `load` picks the class out of it. The two screens made with `withLessons` wait
 * for a table of data as well.
 */
import type { Screens } from '../../app/openScreen';
import { needTable } from '../../core/packedTables';

/** The lessons of the course come with the screens that list them. */
async function withLessons<Code>(code: Promise<Code>) {
  // The import is already running when its promise is handed in, so code and table load side by
  // side. If the table fails, so does the `load` that waits for it.
  await needTable('phoincGameData');
  return code;
}

/**
 * `satisfies` checks the entries but keeps their exact keys and classes for those who use them. A
 * new screen needs its class exported under the name that `load` picks.
 */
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
  NewSpellView: {
    set: 'newspell',
    hidesHub: true,
    load: async () => (await import('./spelling/NewSpellView')).NewSpellView,
  },
  SpellStudyView: {
    set: 'newspell',
    load: async () => (await import('./spelling/SpellStudyView')).SpellStudyView,
  },
  SpellLeveView: {
    set: 'newspell',
    load: async () => (await import('./spelling/SpellLeveView')).SpellLeveView,
  },
  PronounceTestView: {
    set: 'pronounce',
    quiet: true,
    leadsTo: ['PronouncePreView'],
    load: async () => (await import('./dubbing/PronounceTestView')).PronounceTestView,
  },
  PronouncePreView: {
    set: 'pronounce',
    quiet: true,
    leadsTo: ['PronunciationEvaluationView'],
    load: async () => (await import('./dubbing/PronouncePreView')).PronouncePreView,
  },
  PronunciationEvaluationView: {
    set: 'pronounce',
    load: async () => (await import('./dubbing/PronunciationEvaluationView')).PronunciationEvaluationView,
  },
  SymbolsCourseView: {
    set: 'newspell',
    load: async () => (await import('./symbols/SymbolsCourseView')).SymbolsCourseView,
  },
  WordLevelView: {
    set: 'letterGroups',
    leadsTo: ['SpellWordReadView'],
    load: async () => (await import('./spelling/WordLevelView')).WordLevelView,
  },
  SpellWordReadView: {
    set: 'reading',
    leadsTo: ['SynchroResultView'],
    load: async () => (await import('./spelling/SpellWordReadView')).SpellWordReadView,
  },
  SynchroResultView: {
    load: async () => (await import('./spelling/SynchroResultView')).SynchroResultView,
  },
} satisfies Screens;
