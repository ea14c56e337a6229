/*
 * Registers the main view of the grammar training, whose module is imported only when load is
 * called.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  GrammarTrainMainView: {
    set: 'grammarTrain',
    hidesHub: true,
    load: async () => (await import('./GrammarTrainMainView')).GrammarTrainMainView,
  },
} satisfies Screens;
