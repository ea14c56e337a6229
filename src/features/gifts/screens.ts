/*
 * Names the four gift dialogs for the app's opener; each entry has the `set` it belongs to and a
 * `load` that imports its module only when called.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  MonthGiftDialog: {
    set: 'newbieGift',
    load: async () => (await import('./MonthGiftDialog')).MonthGiftDialog,
  },
  NewbieGiftDialog: {
    set: 'newbieGift',
    load: async () => (await import('./NewbieGiftDialog')).NewbieGiftDialog,
  },
  InviteeRewardDialog: {
    set: 'shareGift',
    load: async () => (await import('./InviteeRewardDialog')).InviteeRewardDialog,
  },
  ShareGiftDialog: {
    set: 'shareGift',
    load: async () => (await import('./ShareGiftDialog')).ShareGiftDialog,
  },
} satisfies Screens;
