import type { Screens } from '../app/openScreen';

export const screens = {
  SymbolsCourseView: {
    set: 'newspell',
    load: async () => (await import('./symbols/SymbolsCourseView')).SymbolsCourseView,
  },
} satisfies Screens;
