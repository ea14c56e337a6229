import { openScreen } from '../../app/openScreen';
import type { House } from '../../core/serverRecords';

/** What the magic pet has brought home. Every screen that shows the house hears of it; the first one tells it. */
export function showFinds(house: House) {
  const { MoChongAwards } = house;
  delete house.MoChongAwards;
  if (MoChongAwards) openScreen('RewardDialog', MoChongAwards, 'img/main/mochongTitle.png');
}
