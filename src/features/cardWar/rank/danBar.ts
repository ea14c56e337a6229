import { cardWar } from '../../../core/rules/cardWar';
import type { MembersOf } from '../../../engine/layout/description';
import { box } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { title } from '../../../kit/text';

const EDGE = '#8a4f1d';
/** How long the bar is when the next rank is reached. */
const LENGTH = 236;

/** The name of the player's rank, their score, and how far the next rank is. */
export const danBar = (at: { x: number; y: number }, track?: string) =>
  box(
    at,
    title({ var: 'danTxt', size: 32, anchorX: 0, edge: EDGE }),
    title({ var: 'scoreTxt', x: LENGTH, size: 27, anchorX: 1, edge: EDGE }),
    box({ y: 22 }, progressBar({ maskVar: 'danMask', width: LENGTH, height: 24, fill: '#5cc23a', track })),
    title({ var: 'nextTxt', x: LENGTH / 2, y: 66, size: 25, edge: EDGE }),
  );

export function showDan(bar: MembersOf<ReturnType<typeof danBar>>, score = 0) {
  const next = cardWar.nextDan(score);
  bar.danTxt.text = cardWar.getDanByScore(score);
  bar.scoreTxt.text = `${score}分`;
  bar.danMask.width = LENGTH * (next ? next.share : 1);
  bar.nextTxt.text = next ? `再得${next.missing}分，升到${next.name}！` : '你是最强的王者！';
}
