/*
 * Lists the training screens by the names that openScreen takes, each with a function that loads
 * its class. The imports run inside these functions, so a screen's code is loaded when it is asked
 * for and not with this table. The keys must match the names used in calls, such as
 * 'TextWordLevelView'.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  WordsTypeDialog: {
    set: 'wordsType',
    load: async () => (await import('./WordsTypeDialog')).WordsTypeDialog,
  },
  TextWordView: { set: 'wordsType', load: async () => (await import('./lists/TextWordView')).TextWordView },
  TextWordLevelView: {
    set: 'wordsType',
    leadsTo: ['BookWordView'],
    load: async () => (await import('./lists/TextWordLevelView')).TextWordLevelView,
  },
  ClassifyWordView: {
    set: 'wordsType',
    leadsTo: ['BookWordView'],
    load: async () => (await import('./lists/ClassifyWordView')).ClassifyWordView,
  },
  WordRecordDialog: {
    set: 'levelRank',
    quiet: true,
    load: async () => (await import('./records/WordRecordDialog')).WordRecordDialog,
  },
  BookWordView: {
    set: 'wordTraining',
    leadsTo: ['SentenceResultDialog'],
    load: async () => (await import('./game/BookWordView')).BookWordView,
  },
  SentenceResultDialog: {
    set: 'trainingResult',
    load: async () => (await import('./game/SentenceResultDialog')).SentenceResultDialog,
  },
} satisfies Screens;
