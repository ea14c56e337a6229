import type { Screens } from '../app/openScreen';

export const screens = {
  WordDetailsDialog: {
    set: 'wordDetail',
    load: async () => (await import('./WordDetailsDialog')).WordDetailsDialog,
  },
} satisfies Screens;
