/*
 * Lets `openScreen` find both dialogs by name and load their code only when needed.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  LevelUpDialog: { set: 'levelup', load: async () => (await import('./LevelUpDialog')).LevelUpDialog },
  EggHatchDialog: {
    set: 'egg',
    quiet: true,
    load: async () => (await import('./EggHatchDialog')).EggHatchDialog,
  },
} satisfies Screens;
