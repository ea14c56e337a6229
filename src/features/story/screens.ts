/*
 * Maps each story screen name to its display flags and an async loader that imports the screen's
 * module only when it is called.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  NewStoryView: {
    set: 'story',
    leadsTo: ['NewMainScene'],
    load: async () => (await import('./NewStoryView')).NewStoryView,
  },
  BossCageDialog: {
    set: 'bossCage',
    load: async () => (await import('./cage/BossCageDialog')).BossCageDialog,
  },
  StoryView: {
    set: 'storyBook',
    hidesHub: true,
    load: async () => (await import('./replay/StoryView')).StoryView,
  },
} satisfies Screens;
