import type { Screens } from '../app/openScreen';

export const screens = {
  RewardDialog: {
    set: 'reward',
    inTurn: true,
    load: async () => (await import('./rewards/RewardDialog')).RewardDialog,
  },
  MarketAwardDialog: {
    set: 'shop',
    load: async () => (await import('./rewards/MarketAwardDialog')).MarketAwardDialog,
  },
} satisfies Screens;
