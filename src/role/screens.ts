/*
 * Lists two screens, each of which imports its module when its loader is called.
 */
import type { Screens } from '../app/openScreen';

export const screens = {
  NewStoryView: { set: 'story', load: async () => (await import('./NewStoryView')).NewStoryView },
  RoleView: { set: 'role', load: async () => (await import('./RoleView')).RoleView },
} satisfies Screens;
