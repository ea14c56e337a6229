/*
 * Lays out a row of medal pictures and fills it from a comma-joined string of ids, where an empty
 * string gives no cells and ids after the fifth are dropped.
 */
import { list, type MembersOf } from '../engine/layout/description';
import type { List } from '../engine/list/list';
import { ImgUtil } from '../figures/ImgUtil';
import { box, picture } from '../kit/panels';

const MOST = 5;
const SIZE = 42;
/**
 * Counted from left edge to left edge: 46 leaves 4 between medals of 42.
 */
export const MEDAL_STEP = 46;

const medal = () =>
  box({ width: SIZE, height: SIZE }, picture('', { var: 'icon', width: SIZE, height: SIZE }));

/** The medals that a player has put on show. */
export const medalRow = <const V extends string>(named: V, x: number, y: number, step = MEDAL_STEP) =>
  list({ var: named, x, y, repeatX: MOST, repeatY: 1, spaceX: step - SIZE }, medal());

/** `ids` are joined by commas. */
export const showMedals = (row: List<MembersOf<ReturnType<typeof medal>>>, ids = '') =>
  row.show(ids ? ids.split(',').slice(0, MOST) : [], ({ icon }, id) => {
    icon.skin = ImgUtil.getAchieveImgUrl(id);
  });
