import type { Image } from '../../engine/image';

const WITH_MEDAL = 3;

/** The first three places have a medal in place of their number, and a ground of its colour. False for all others. */
export function markPlace(place: number, medal: Image, ground?: Image) {
  const hasMedal = place > 0 && place <= WITH_MEDAL;
  medal.skin = hasMedal ? `img/historyRecords/top${place}.png` : '';
  if (ground) ground.skin = `img/historyRecords/${hasMedal ? `ground${place}` : 'normalbg'}.png`;
  return hasMedal;
}
