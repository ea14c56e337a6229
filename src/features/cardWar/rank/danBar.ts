import { cardWar } from '../../../core/rules/cardWar';
import type { MembersOf } from '../../../engine/layout/description';
import { box } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { COLOR } from '../../../kit/style';
import { heading } from '../../../kit/text';

/** How long the bar is when the next rank is reached. */
const LENGTH = 236;

/** For where the bar lies on something orange. */
export const ON_ORANGE = { color: COLOR.white, stroke: 5, strokeColor: '#8a4f1d' };

/** The name of the player's rank, their score, and how far the next rank is. */
export const danBar = (at: { x: number; y: number }, look?: typeof ON_ORANGE) =>
  box(
    at,
    heading({ var: 'danTxt', size: 32, anchorX: 0, ...look }),
    heading({ var: 'scoreTxt', x: LENGTH, size: 27, anchorX: 1, ...look }),
    box(
      { y: 22 },
      progressBar({
        maskVar: 'danMask',
        width: LENGTH,
        height: 24,
        fill: '#5cc23a',
        track: look?.strokeColor,
      }),
    ),
    heading({ var: 'nextTxt', x: LENGTH / 2, y: 66, size: 25, ...look }),
  );

export function showDan(bar: MembersOf<ReturnType<typeof danBar>>, score = 0) {
  const next = cardWar.nextDan(score);
  bar.danTxt.text = cardWar.getDanByScore(score);
  bar.scoreTxt.text = `${score}分`;
  bar.danMask.width = LENGTH * (next ? next.share : 1);
  bar.nextTxt.text = next ? `再得${next.missing}分，升到${next.name}！` : '你是最强的王者！';
}
