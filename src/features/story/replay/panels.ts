import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';

/** The middle of the page, which lies beside the way back in the corner. */
const MIDDLE = 682;
const GAP = 14;
const MOVING = 400;

/** Shows these panels (from 1) side by side. New panels pop up, and those that were there make room. */
export function showPanels(sheet: GameNode, shown: readonly number[] = []) {
  const panels = sheet.children.filter((_, i) => shown.includes(i + 1));
  const width = panels.reduce((sum, panel) => sum + panel.width + GAP, -GAP);
  let left = MIDDLE - width / 2;
  for (const panel of sheet.children) {
    const wasThere = panel.visible;
    panel.visible = panels.includes(panel);
    if (!panel.visible) continue;
    const x = left + panel.width / 2;
    left += panel.width + GAP;
    if (wasThere) tween(panel, { x }, MOVING, { ease: 'cubicOut' });
    else tween(assign(panel, { x, scale: 0.6 }), { scaleX: 1, scaleY: 1 }, MOVING, { ease: 'backOut' });
  }
  sheet.visible = panels.length > 0;
}
