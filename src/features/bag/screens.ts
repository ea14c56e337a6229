/*
 * Maps screen names to loaders that import a dialog's code when called.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  BagDialog: { set: 'bag', load: async () => (await import('./BagDialog')).BagDialog },
  GetWayDialog: { load: async () => (await import('./GetWayDialog')).GetWayDialog },
} satisfies Screens;
