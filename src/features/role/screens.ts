/*
 * Offers the role screen by name and imports it on demand.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  RoleView: { set: 'role', load: async () => (await import('./RoleView')).RoleView },
} satisfies Screens;
