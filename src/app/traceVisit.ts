import type { Screen } from '../engine/screen';
import { DebugManager } from '../net/DebugManager';

/** Notes in the action trail that a screen opens, and when it is gone. */
export function traceVisit(screen: Screen, opens: string, closes: string) {
  DebugManager.addAction(opens);
  screen.once('removed', () => DebugManager.addAction(closes), screen);
}
