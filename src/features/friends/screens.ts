/*
 * Names the two friends screens for whoever opens them, and imports the code of each only when
 * `load` runs.
 */
import type { Screens } from '../../app/openScreen';

export const screens = {
  FriendsDialog: {
    set: 'friend',
    leadsTo: ['FriendTalkDialog'],
    load: async () => (await import('./FriendsDialog')).FriendsDialog,
  },
  FriendTalkDialog: {
    set: 'friend',
    load: async () => (await import('./talk/FriendTalkDialog')).FriendTalkDialog,
  },
} satisfies Screens;
