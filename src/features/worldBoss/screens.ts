/*
 * Registers the boss dialog, whose module is imported only when load runs.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  WordBossDialog: {
    set: 'worldBoss',
    load: async () => (await import('./WordBossDialog')).WordBossDialog,
  },
} satisfies Screens;
