import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { AchievementRow } from '../../src/core/state/LoadedTables';
import { rows } from './rows';

interface Chain {
  mid: number;
  type: number;
  /** First three digits of its achievement ids. */
  group: string;
  title: string;
  /** One target after the other, or "first..last by step". */
  targets: string;
  /** "{}" stands for the target; several texts go to the achievements in order, the last one to the rest. */
  info: string;
  awards: string;
  score: string;
  medals?: string;
  /** Targets whose achievement is told to others. */
  sent?: string;
}

const [composing, reading, dictation] = [WordMode.Compose, WordMode.Reading, WordMode.Dictation].map(
  (mode) => wordModes[mode].name,
);

const chains = rows<Chain>(`
#mid | #type | group | title      | targets                  | info                    | awards                                      | score       | medals                                    | sent
1    | 1     | 101   | 冒险家     | 1..7                     | 冒险家等级达到{}级      | 300,30/300,30/300,30/500,50/500,50/1000,100 | 10/10/10/30/30/50 | 10401/10402/10403/10404/10405/10406/10407 | 6/7
2    | 1     | 102   | 高级训练家 | 10..400 by 10            | 角色等级达到{}级        | 500,50                                      | 30          |                                           |
3    | 1     | 103   | 我很强     | 10000..600000 by 10000   | 战力突破{}万            | 500,50                                      | 30          |                                           |
4    | 1     | 107   | 功绩满满   | 10..150 by 10            | 累计收集{}个勋章        | 1000,100                                    | 50          |                                           | all
5    | 1     | 108   | 世界首富   | 5000..200000 by 5000     | 累计拥有{}金币          | 1000,100                                    | 50          |                                           |
6    | 1     | 109   | 钻石大亨   | 2000..60000 by 2000      | 累计拥有{}钻石          | 1000,100                                    | 50          |                                           |
7    | 1     | 110   | 世界首富   | 5000..200000 by 5000     | 累计消耗{}金币          | 1000,100                                    | 50          |                                           |
8    | 1     | 111   | 钻石大亨   | 2000..60000 by 2000      | 累计消耗{}钻石          | 1000,100                                    | 50          |                                           |
9    | 2     | 201   | 环卫者     | 2..5                     | 钻石树{}级              | 300,30/500,50/500,50/500,100                | 10/30/30/50 | 10101/10102/10103/10104                   | 5
10   | 2     | 202   | 资深矿工   | 2..5                     | 矿山{}级                | 300,30/500,50/500,50/500,100                | 10/30/30/50 | 10201/10202/10203/10204                   | 5
11   | 2     | 203   | 舒服呀     | 1/5                      | 拥有{}套房子            | 300,30/500,100                              | 10/50       | 0/11201                                   | 5
12   | 2     | 204   | 会飞了     | 1/5                      | 拥有{}个翅膀            | 300,30/500,100                              | 10/50       | 0/11301                                   | 5
13   | 2     | 205   | 变变变     | 1/5                      | 拥有{}套服装            | 300,30/500,100                              | 10/50       | 0/11101                                   | 5
14   | 2     | 206   | 很可爱     | 1                        | 拥有一个头饰            | 300,30                                      | 10          |                                           |
15   | 2     | 207   | 友谊的小船 | 1/3                      | 邀请好友体验/邀请3位好友体验 | 80,80                                  | 30          | 10803/10802                               | 1
16   | 2     | 208   | 八面玲珑   | 5                        | 拥有5位好友             | 2000,200                                    | 50          |                                           |
17   | 2     | 209   | 友谊的小船 | 1..15                    | 和{}位受邀好友一起学习  | 3000,300                                    | 50          | 10801/0                                   | all
18   | 3     | 301   | 复习师     | 100/300/600              | 累计完成{}个复习单词    | 300,30/500,50/1000,100                      | 10/30/50    | 10701/10702/10703                         | 600
19   | 3     | 302   | 狩猎者     | 30/200/500               | ${dictation}累计挑战{}次    | 3000,30/500,50/1000,100                     | 10/30/50    | 10001/10002/10003                         | 200/500
20   | 3     | 303   | 好声音     | 30/200/500               | ${reading}累计挑战{}次    | 300,30/500,50/1000,100                      | 10/30/50    | 10501/10502/10503                         | 200/500
21   | 3     | 304   | 次数达成   | 100/500/999              | 所有模式挑战次数达{}次  | 300,30/500,50/1000,100                      | 10/30/50    | 10601/10602/10603                         | 500/999
22   | 3     | 305   | 拼写挑战   | 1..10                    | ${composing}通关第{}岛屿    | 500,100                                     | 50          |                                           | all
23   | 3     | 306   | 听写挑战   | 1..10                    | ${dictation}通关第{}岛屿    | 2000,200                                    | 50          |                                           |
24   | 4     | 401   | 精灵好感度 | 30..150 by 30            | 精灵亲密度达到{}级      | 300,30/500,50/500,50/500,50/500,100         | 10/30/30/30/50 |                                        |
25   | 4     | 402   | 精灵进化   | 1..7                     | 精灵进化到{}级          | 1000,1000                                   | 50          | 10901/10902/10903/10904/10905/0           | all
26   | 4     | 403   | 我是收藏家 | 10..400 by 10            | 怪物收集{}个            | 500,100                                     | 50          |                                           |
27   | 5     | 501   | 金手指     | 1/1/1/1/1/1              | 通过左手指法练习/通过右手指法练习/通过双手指法练习/通过1-3个字母指法练习/通过3-5个字母指法练习/通过5-7个字母指法练习 | 300,30/300,30/500,50/500,50/500,50/500,100 | 10/10/30/30/30/50 | 0/0/0/0/0/11501 | last
28   | 5     | 502   | 语法冲刺   | 5/10/15                  | 点亮5个语法绿色灯牌/点亮10个语法蓝色灯牌/点亮15个语法紫色灯牌 | 300,30/500,50/500,100 | 10/30/50    | 10301/10302/10303                         | 15
`);

/** Chains that follow on the last achievement of the chain before them. */
const followers = [10, 19, 20, 21, 23];
const fingerTraining = 27;
const petStages = 25;
/** Ids have three digits for the target, so large targets are counted in thousands or ten thousands. */
const countedIn: Record<number, number> = { 3: 10_000, 5: 1000, 6: 1000, 7: 1000, 8: 1000 };

export function achievements(): AchievementRow[] {
  const all: AchievementRow[] = [];
  for (const chain of chains) {
    let before = followers.includes(chain.mid) ? all[all.length - 1].AchId : 0;
    const targets = readTargets(chain.targets);
    targets.forEach((target, index) => {
      const step = chain.mid === fingerTraining ? index + 1 : target / (countedIn[chain.mid] ?? 1);
      const id = Number(chain.group + String(step).padStart(3, '0'));
      all.push({
        AchId: id,
        Type: chain.type,
        T: target,
        SendFlag: isSent(chain, target, index === targets.length - 1) ? 1 : 0,
        Score: Number(inOrder(chain.score, index)),
        MedalId: Number(inOrder(chain.medals ?? '0', index)),
        Bid: chain.mid === fingerTraining ? 0 : before,
        Mid: chain.mid,
        Info: inOrder(chain.info, index).replace('{}', spoken(chain, target)),
        Awards: inOrder(chain.awards, index),
        Title: chain.title,
      });
      before = id;
    });
  }
  return all;
}

function readTargets(text: string): number[] {
  const range = /^(\d+)\.\.(\d+)(?: by (\d+))?$/.exec(text);
  if (!range) return text.split('/').map(Number);
  const [first, last, step] = [range[1], range[2], range[3] ?? 1].map(Number);
  return Array.from({ length: (last - first) / step + 1 }, (_, index) => first + index * step);
}

function inOrder(list: string, index: number): string {
  const each = list.split('/');
  return each[Math.min(index, each.length - 1)];
}

const isSent = ({ sent = '' }: Chain, target: number, isLast: boolean): boolean =>
  sent === 'all' || (sent === 'last' && isLast) || sent.split('/').includes(String(target));

function spoken({ mid }: Chain, target: number): string {
  if (mid === petStages) return '零一二三四五六七'[target];
  return String(mid === 3 ? target / 10_000 : target);
}
