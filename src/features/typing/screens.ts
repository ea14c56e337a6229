/*
 * Names the typing screens for the app to open. Each load imports its view only when called, so
 * this table does not pull the views in.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  FingerEnterView: {
    set: 'fingerTrainLevel',
    hidesHub: true,
    load: async () => (await import('./entrance/FingerEnterView')).FingerEnterView,
  },
  FingerPracticeView: {
    set: 'fingerPractice',
    load: async () => (await import('./practice/FingerPracticeView')).FingerPracticeView,
  },
  FingerTrainView: {
    set: 'fingerTrain',
    load: async () => (await import('./battle/FingerTrainView')).FingerTrainView,
  },
} satisfies Screens;
