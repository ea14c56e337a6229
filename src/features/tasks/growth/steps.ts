/*
 * Maps the growth guide's task ids, 1 to 25, to the way each one leads and the pictures of what is
 * to be had there. The pictures sit behind a function, so their paths are put together only when a
 * caller asks for them and not while the module loads. An empty array means there is nothing to
 * picture, and an id without an entry gives undefined.
 */
import { ImgUtil } from '../../../figures/ImgUtil';
import type { WayName } from '../../../widgets/goTo';

const exp = 'img/common/expicon.png';
const coins = 'img/common/金币.png';
const diamonds = 'img/common/钻石.png';
const cards = 'img/growGuide/卡背.png';
const prop = (id: number) => ImgUtil.getPropImgUrl(id);

interface Step {
  leadsTo: WayName;
  /** Pictures of the things that are to be had there. */
  brings: () => string[];
}

/**
 * One object shared by tasks 1 to 5 and 22, so a change here reaches all six.
 */
const words: Step = { leadsTo: 'worldMap', brings: () => [exp, coins] };

/** Where the tasks of the growth guide lead, by their id. */
export const STEPS: Record<number, Step> = {
  1: words,
  2: words,
  3: words,
  4: words,
  5: words,
  6: { leadsTo: 'cards', brings: () => [cards] },
  7: { leadsTo: 'typing', brings: () => [cards] },
  8: { leadsTo: 'tasks', brings: () => [diamonds, prop(999), exp, prop(20)] },
  9: { leadsTo: 'review', brings: () => [prop(10)] },
  10: { leadsTo: 'shop', brings: () => [] },
  11: { leadsTo: 'ranking', brings: () => [] },
  12: { leadsTo: 'achievements', brings: () => [diamonds, ImgUtil.getAchieveImgUrl(10001)] },
  13: { leadsTo: 'adventurer', brings: () => [coins, prop(999)] },
  14: { leadsTo: 'closeness', brings: () => [prop(2005)] },
  15: { leadsTo: 'house', brings: () => [diamonds, prop(41)] },
  16: { leadsTo: 'phonics', brings: () => [coins] },
  17: { leadsTo: 'books', brings: () => [coins] },
  18: { leadsTo: 'wish', brings: () => [] },
  19: { leadsTo: 'friends', brings: () => [] },
  20: { leadsTo: 'classes', brings: () => [coins] },
  21: { leadsTo: 'worldBoss', brings: () => [diamonds] },
  22: words,
  23: { leadsTo: 'pet', brings: () => [ImgUtil.getEquipImgUrl_F(101, 101)] },
  24: { leadsTo: 'cardWar', brings: () => [coins, diamonds] },
  25: { leadsTo: 'grammar', brings: () => [] },
};
