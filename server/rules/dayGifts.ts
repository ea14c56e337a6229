import type { Activity } from '../../src/core/serverRecords';

const [WEEK, MONTH] = [7, 31];

/** A gift for each day of the first week, then for each day of a month. None is handed out yet. */
export const dayGifts: Activity = {
  Id: 1,
  ActName: '新手豪礼',
  ActDetails: Array.from({ length: WEEK + MONTH }, (_, i) => ({
    DetailId: i + 1,
    RecFlag: 0,
    Awards: (i + 1) % WEEK ? { Coin: 200 } : { Coin: 500, Diamond: 50 },
  })),
};
