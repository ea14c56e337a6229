import { openScreen } from '../../app/openScreen';
import { PbServiceManager } from '../../service/PbServiceManager';
import { WorldBossResult } from '../../worldBoss/WorldBossResult';

const WORDS = [
  { En: 'tiger', Cn: '老虎' },
  { En: 'umbrella', Cn: '雨伞' },
  { En: 'breakfast', Cn: '早餐' },
];

/** Stands in for the server. */
function play(beaten: number, left = 640, submitted = 3, claimed = 0) {
  const status = Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [`Boss${i + 1}`, i < beaten ? 0 : i === beaten ? left : 1000]),
  );
  let tries = submitted;
  let damage = 0;
  const game = (BossNo: number) => ({
    BossNo,
    Words: WORDS,
    SubmitNum: tries,
    LastNum: status[`Boss${BossNo}`],
    RecFlag: claimed,
  });
  const names = ['小小冒险家', '阳光小雨', '乐乐爱英语', '勇敢的大熊猫宝宝', '米朵', '天天', '果果', '豆豆'];
  Object.assign(PbServiceManager.worldBossService, {
    BossInfo: async () => ({ Data: { TotalWordNums: Array(9).fill(1000), BossStatus: status } }),
    BossGet: async (_: unknown, { BossNo }: { BossNo: number }) => ({
      Data: {
        Game: game(BossNo),
        RankList: names.map((RealName, i) => ({ Rid: i + 1, RealName, Num: 98 - i * 11 })),
        JoinAwards: { Coin: 100, Exp: 50, Diamond: 5, Props: [{ PropID: 110, Change: 1 }] },
      },
    }),
    BossSubmit: async (_: unknown, { Title, Answer, BossNo }: Record<string, never>) => {
      tries++;
      if (Title === Answer) {
        damage++;
        status[`Boss${BossNo}`]--;
      }
      return { Data: { Game: game(BossNo), DamageNum: damage } };
    },
    RecAwards: async () => ({ Data: { Awards: { Coin: 500, Diamond: 20 } } }),
  });
  return openScreen('WordBossDialog');
}

export const samples = {
  WordBossDialog: () => play(0),
  ...Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`worldBoss${i + 1}`, () => play(i)])),
  worldBossLast: () => play(1, 2),
  worldBossTired: () => play(0, 300, 48),
  worldBossOver: () => play(9),
  WorldBossResult: () => new WorldBossResult('甜心蛋糕怪', 37).popup(),
};
