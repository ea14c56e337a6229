import type { GuideText } from '../../src/core/state/LoadedTables';
import { tablesIn } from '../written';

const { steps } = tablesIn<GuideText & { start: string; step: string }>('texts/guide.txt', {
  steps: 'start step title #offsetX #offsetY #offsetBoxX #offsetBoxY sound? #reverse? msg',
});

/** What the pet tells a new player: start point -> step -> its bubble. */
export function guide() {
  const points: Record<string, Record<string, GuideText>> = {};
  for (const { start, step, ...bubble } of steps) {
    points[start] ??= {};
    points[start][step] = bubble;
  }
  return points;
}
