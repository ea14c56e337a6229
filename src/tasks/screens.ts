/*
 * Registers the online reward dialog; its module is imported only when `load` runs.
 */
import type { Screens } from '../app/openScreen';

export const screens = {
  OnlineRewardDialog: { load: async () => (await import('./OnlineRewardDialog')).OnlineRewardDialog },
} satisfies Screens;
