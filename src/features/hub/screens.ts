/*
 * Lists the hub's screens by name, each with its preload set and a loader that imports the code
 * when called.
 */
import type { Screens } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import type { SetName } from '../../core/tables/preloadSets';

/** Nobody knows the role before the player has logged in. */
function homeSet(): SetName {
  const role = GameData.userInfoModule?.roleId;
  // Role 102 gives `home102`; a missing or different role gives the plain `home`.
  return role === 101 || role === 102 || role === 103 ? `home${role}` : 'home';
}

/**
 * `homeSet` is handed over as a function, so the role is read when it is called and not when this
 * table is built.
 */
export const screens = {
  EyeDefendDialog: {
    set: 'eyedefend',
    quiet: true,
    load: async () => (await import('./start/EyeDefendDialog')).EyeDefendDialog,
  },
  AboutUsDialog: { set: 'aboutUs', load: async () => (await import('./about/AboutUsDialog')).AboutUsDialog },
  NewMainScene: {
    set: homeSet,
    leadsTo: ['StudyEntryDialog', 'RewardDialog'],
    load: async () => (await import('./NewMainScene')).NewMainScene,
  },
  StudyEntryDialog: {
    set: 'studyEntry',
    leadsTo: ['WorldIsland'],
    load: async () => (await import('./study/StudyEntryDialog')).StudyEntryDialog,
  },
} satisfies Screens;
