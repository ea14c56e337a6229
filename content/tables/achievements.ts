import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { AchievementRow } from '../../src/core/state/LoadedTables';
import { tablesIn } from '../written';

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

const { achievements: chains } = tablesIn<Chain>(
  'tables/achievements.txt',
  { achievements: '#mid #type group title targets info awards score medals? sent?' },
  { composing, reading, dictation },
);

/** Chains that follow on the last achievement of the chain before them. */
const followers = [10, 19, 20, 21, 23];
const fingerTraining = 27;
const petStages = 25;
/** Ids have three digits for the target, so large targets are counted in thousands or ten thousands. */
const countedIn: Record<number, number> = { 3: 10_000, 5: 1000, 6: 1000, 7: 1000, 8: 1000 };

export function achievements(): AchievementRow[] {
  const all: AchievementRow[] = [];
  for (const chain of chains) {
    let before = followers.includes(chain.mid) ? (all.at(-1)?.AchId ?? 0) : 0;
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
