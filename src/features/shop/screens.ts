/*
 * Names the shop's screen; its code is imported only on `load`.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  ShopDialog: { set: 'shop', load: async () => (await import('./ShopDialog')).ShopDialog },
} satisfies Screens;
