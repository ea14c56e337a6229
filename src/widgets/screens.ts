import type { Screens } from '../app/openScreen';

export const screens = {
  RewardDialog: { set: 'reward', load: async () => (await import('./rewards/RewardDialog')).RewardDialog },
} satisfies Screens;
