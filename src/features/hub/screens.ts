import type { Screens } from '../../app/openScreen';

export const screens = {
  EyeDefendDialog: {
    set: 'eyedefend',
    quiet: true,
    load: async () => (await import('./start/EyeDefendDialog')).EyeDefendDialog,
  },
  AboutUsDialog: { set: 'aboutUs', load: async () => (await import('./about/AboutUsDialog')).AboutUsDialog },
  NewMainScene: {
    set: 'home',
    leadsTo: ['StudyEntryDialog', 'RewardDialog'],
    load: async () => (await import('./NewMainScene')).NewMainScene,
  },
  StudyEntryDialog: {
    set: 'studyEntry',
    leadsTo: ['WorldIsland'],
    load: async () => (await import('./study/StudyEntryDialog')).StudyEntryDialog,
  },
} satisfies Screens;
