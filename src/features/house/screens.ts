/*
 * Lists two screens under the names they are opened by; the module of each is imported only when
 * its `load` runs.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  MyHouseView: {
    set: 'houseView',
    hidesHub: true,
    load: async () => (await import('./view/MyHouseView')).MyHouseView,
  },
  HouseFunctionShow: {
    set: 'house',
    load: async () => (await import('./landmarks/HouseFunctionShow')).HouseFunctionShow,
  },
} satisfies Screens;
