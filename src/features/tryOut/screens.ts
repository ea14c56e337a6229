/*
 * Lists the screens of the try-out by name, with their sets, the screens they lead to and a loader
 * for each. A loader imports its module when it is called, so this table alone pulls in no screen.
 * The satisfies clause checks the entries but keeps their exact keys.
 */
import type { Screens } from '../../app/openScreen';

/**
 * The keys are the names that openScreen is given, as in playTryOut, so both must change together.
 */
export const screens = {
  LevelModelDemo: {
    set: 'levelModes',
    leadsTo: ['WordStudyDemo'],
    load: async () => (await import('./LevelModelDemo')).LevelModelDemo,
  },
  WordStudyDemo: {
    set: 'guidedStudy',
    leadsTo: ['ListenAndPickDemo'],
    load: async () => (await import('./WordStudyDemo')).WordStudyDemo,
  },
  ReadingDemo: {
    set: 'reading',
    leadsTo: ['MywordResult'],
    load: async () => (await import('./ReadingDemo')).ReadingDemo,
  },
  ListenAndPickDemo: {
    set: 'wordMode',
    leadsTo: ['CopyModeDemo'],
    load: async () => (await import('./ListenAndPickDemo')).ListenAndPickDemo,
  },
  CopyModeDemo: {
    set: 'tryOutCopy',
    leadsTo: ['ComposeWordDemo'],
    load: async () => (await import('./CopyModeDemo')).CopyModeDemo,
  },
  ComposeWordDemo: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog'],
    load: async () => (await import('./ComposeWordDemo')).ComposeWordDemo,
  },
  WordGameDemo: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog'],
    load: async () => (await import('./WordGameDemo')).WordGameDemo,
  },
} satisfies Screens;
