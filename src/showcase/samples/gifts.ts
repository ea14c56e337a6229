/*
 * Shows the gift dialogs in chosen states. `afterDays` marks the shared gift days before a dialog
 * opens, while the invitations are put in after the dialog has had its answer.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { clock } from '../../engine/time/clock';
import { ShareToFriendDialog } from '../../features/gifts/ShareToFriendDialog';

/** So many gifts were claimed; the next one is ready. */
function afterDays(count: number) {
  const days = GameData.newbieGiftData?.ActDetails ?? [];
  // With `count` 2, the first two days get 2, the third gets 1 and the rest 0. The days are
  // changed in place, so each sample must mark them anew; without gift data nothing happens.
  for (const [i, day] of days.entries()) day.RecFlag = i < count ? 2 : i === count ? 1 : 0;
}

function newbie(count: number) {
  afterDays(count);
  return openScreen('NewbieGiftDialog');
}

function month(count: number, isPreview = false) {
  afterDays(count);
  return openScreen('MonthGiftDialog', isPreview);
}

/** One of two friends has been paid for. */
async function invitations() {
  const dialog = await openScreen('ShareGiftDialog');
  const friends = [1, 0].map((inviter_reward_status) => ({ status: 1, inviter_reward_status }));
  // After what the server tells.
  if (dialog) clock.after(500, () => dialog.showFriends(friends), dialog);
}

export const samples = {
  invitations: () => invitations(),
  shareCard: () => new ShareToFriendDialog().popup(),
  newbieGift: () => newbie(2),
  // Six claimed leaves the seventh day ready.
  newbieGiftLast: () => newbie(6),
  monthGift: () => month(16),
  monthGiftPreview: () => month(3, true),
};
