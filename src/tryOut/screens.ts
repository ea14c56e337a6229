import type { Screens } from '../app/openScreen';

export const screens = {
  WordGameDemo: {
    set: 'wordMode',
    leadsTo: ['NewResultDialog'],
    load: async () => (await import('./WordGameDemo')).WordGameDemo,
  },
} satisfies Screens;
