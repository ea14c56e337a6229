/*
 * Names the vocabulary screens and how they follow each other: leadsTo goes from the start to the
 * test and on to the result, matching their openScreen calls. Each load imports its view only when
 * called.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  PreEnterWordTestView: {
    set: 'entrance',
    hidesHub: true,
    leadsTo: ['VocabularyTestView'],
    load: async () => (await import('./PreEnterWordTestView')).PreEnterWordTestView,
  },
  VocabularyTestView: {
    set: 'entrance',
    leadsTo: ['VocabularyTestResult'],
    load: async () => (await import('./VocabularyTestView')).VocabularyTestView,
  },
  VocabularyTestResult: {
    set: 'entrance',
    load: async () => (await import('./VocabularyTestResult')).VocabularyTestResult,
  },
} satisfies Screens;
