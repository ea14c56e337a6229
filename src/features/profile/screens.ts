/*
 * Ties the names given to openScreen to a set and a loader for each screen; the dynamic imports
 * fetch a screen's code only when its loader runs.
 */
import type { Screens } from '../../app/openScreen';

/**
 * `satisfies` checks the entries against Screens yet keeps the exact names as keys.
 */
export const screens = {
  RoleInfoDialog: { set: 'roleInfo', load: async () => (await import('./RoleInfoDialog')).RoleInfoDialog },
  ChangeHeadBoxDialog: {
    set: 'roleInfo',
    load: async () => (await import('./ChangeHeadBoxDialog')).ChangeHeadBoxDialog,
  },
  MyTableDialog: { set: 'roleInfo', load: async () => (await import('./MyTableDialog')).MyTableDialog },
  RiskLevelDialog: { set: 'achieve', load: async () => (await import('./RiskLevelDialog')).RiskLevelDialog },
} satisfies Screens;
