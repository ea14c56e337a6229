/*
 * Lists the screens of the tasks feature by name, each with a loader that imports its module only
 * when called; `satisfies` checks the table yet keeps its exact keys for callers.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  GameRank: { set: 'levelRank', load: async () => (await import('./ranking/GameRank')).GameRank },
  OnlineRewardDialog: { load: async () => (await import('./OnlineRewardDialog')).OnlineRewardDialog },
  GrowGuideDialog: {
    set: 'growGuide',
    load: async () => (await import('./growth/GrowGuideDialog')).GrowGuideDialog,
  },
  RankingDialog: {
    set: 'rank',
    load: async () => (await import('./ranking/RankingDialog')).RankingDialog,
  },
  TaskDialog: { set: 'task', load: async () => (await import('./TaskDialog')).TaskDialog },
} satisfies Screens;
