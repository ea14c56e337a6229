import { openScreen } from '../../app/openScreen';
import type { House } from '../../core/serverRecords';

/** Shows what the magic pet has brought home. Every screen with the house is told; only the first one shows it. */
export function showFinds(house: House) {
  const { MoChongAwards } = house;
  delete house.MoChongAwards;
  if (MoChongAwards) openScreen('RewardDialog', MoChongAwards, 'img/main/mochongTitle.png');
}
