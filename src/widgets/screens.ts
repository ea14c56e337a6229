import type { Screens } from '../app/openScreen';
import { GameData } from '../core/GameData';
import { GameModeEnum } from '../core/PbConst';
import { isEquipped } from '../core/rules/equipment';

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
  MywordResult: {
    set: 'newResult',
    load: async () => (await import('./results/MywordResult')).MywordResult,
  },
  NewResultDialog: {
    set: (game?: number) =>
      game === GameModeEnum.Break && isEquipped(GameData.getPetModule()) ? 'equippedResult' : 'newResult',
    load: async () => (await import('./results/NewResultDialog')).NewResultDialog,
  },
} satisfies Screens;
