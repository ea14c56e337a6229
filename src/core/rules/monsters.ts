import { GameModeEnum } from '../PbConst';

const MONSTERS_OF_ISLAND = 36;

/** Bosses of word books that are drawn as another one. */
const BOOK_BOSSES: Record<number, number> = { 10025: 10053, 10026: 10093, 10027: 10121 };

/** Who keeps the last level of each island, by the name of their figure. */
const GUARDIANS: Record<number, string | undefined> = {
  10001: 'Shuren',
  10002: 'Jiqiren',
  10003: 'Shouren',
  10004: 'Shuangtouren',
  10005: 'Bawanglong',
  10006: 'Zhangyu',
};

export const monsters = {
  /** On each island five monsters are followed by a boss. */
  getMonsterId(mode: number | string, island: number | string, level: number | string) {
    const [nr, place] = [Number(island), Number(level)];
    if (place === 31) return `1000${nr}`;
    if (nr === 0 && place === 1) return '100';
    const before = 100 + MONSTERS_OF_ISLAND * Math.max(nr - 1, 0);
    if (Number(mode) === GameModeEnum.Training) return before + place + Math.max(Math.ceil(place / 5) - 1, 0);
    if (Number(mode) === GameModeEnum.Wrong) return before + 6 * place;
    return before;
  },

  /** The figure of an island's guardian; bosses of word books bear the same numbers. */
  getGuardian: (monsterId: number | string) => GUARDIANS[Number(monsterId)],

  transformBookMonsterId: (monsterId: number) => BOOK_BOSSES[monsterId] ?? monsterId,
};
