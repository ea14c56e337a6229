/*
 * Registers the word mode screens by name, each with its set, the screens it may lead to and a
 * loader. Each loader imports its module when called, so listing a screen here doesn't load its
 * code.
 */
import type { Screens } from '../../app/openScreen';

/**
 * `satisfies` checks each entry against Screens but keeps the exact keys in the type. A key must
 * match the export that its loader picks from the module.
 */
export const screens = {
  WordStudyModeDialog: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog', 'LevelUpDialog'],
    load: async () => (await import('./study/WordStudyModeDialog')).WordStudyModeDialog,
  },
  NewWordStudyDialog: {
    set: 'guidedStudy',
    leadsTo: ['NewResultDialog'],
    load: async () => (await import('./guidedStudy/NewWordStudyDialog')).NewWordStudyDialog,
  },
  ReviewWordView: {
    set: 'wordMode',
    load: async () => (await import('./quiz/ReviewWordView')).ReviewWordView,
  },
  ListenAndPick: {
    set: 'wordMode',
    leadsTo: ['MywordResult'],
    load: async () => (await import('./meaning/ListenAndPick')).ListenAndPick,
  },
  CopyModeView: {
    set: 'wordMode',
    load: async () => (await import('./copy/CopyModeView')).CopyModeView,
  },
  NewComposeWordView: {
    set: 'wordMode',
    load: async () => (await import('./compose/NewComposeWordView')).NewComposeWordView,
  },
  SpellWordView: {
    set: 'wordMode',
    leadsTo: ['MywordResult'],
    load: async () => (await import('./dictation/SpellWordView')).SpellWordView,
  },
  WordPronunceGameDemo: {
    set: 'reading',
    leadsTo: ['MywordResult'],
    load: async () => (await import('./reading/WordPronunceGameDemo')).WordPronunceGameDemo,
  },
} satisfies Screens;
