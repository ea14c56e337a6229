import type { Screens } from '../app/openScreen';

export const screens = {
  LevelUpDialog: { set: 'levelup', load: async () => (await import('./LevelUpDialog')).LevelUpDialog },
  EggHatchDialog: { load: async () => (await import('./EggHatchDialog')).EggHatchDialog },
} satisfies Screens;
