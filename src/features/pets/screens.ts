/*
 * Maps screen names to a `set` and a loader; the dynamic import fetches a dialog's module only
 * when `load` is called.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  PetInfoDialog: { set: 'petinfo', load: async () => (await import('./PetInfoDialog')).PetInfoDialog },
  PetLvupDialog: { set: 'evolution', load: async () => (await import('./PetLvupDialog')).PetLvupDialog },
  PetLovelyDialog: { set: 'petinfo', load: async () => (await import('./PetLovelyDialog')).PetLovelyDialog },
} satisfies Screens;
