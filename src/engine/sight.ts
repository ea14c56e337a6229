import type { Container } from 'pixi.js';
import type { GameNode } from './node';
import { catchUpPlayers } from './players';
import { settleAll } from './settle';
import { stage } from './stage';

/** Edges that were scaled to the stage miss its edge by less than this. */
const ROUNDING = 0.01;

/** Right before each picture: what is covered is left out of it, and what moves by itself shows how far it is. */
export function prepareToDraw() {
  settleAll();
  hideBeneath(stage);
  catchUpPlayers();
}

/** Leaves out what lies in this node beneath a cover. True when that hides all that was drawn before the node, too. */
function hideBeneath(node: GameNode): boolean {
  if (!node.visible) return false;
  let covered = false;
  for (let i = node.children.length - 1; i >= 0; i--) {
    const child = node.children[i];
    if (covered || !child.display.renderable) draw(child.display, !covered);
    covered ||= hideBeneath(child);
  }
  return covered || (node.opaque && fillsStage(node));
}

/**
 * The library goes on placing moving nodes in a display that it doesn't draw, as long as that is among its groups. So a
 * display that was hidden once is a group of its own, and leaves them while it is hidden.
 */
function draw(display: Container, drawn: boolean) {
  display.renderable = drawn;
  if (display.children.length) display.isRenderGroup = true;
  const groups = display.parentRenderGroup?.renderGroupChildren;
  if (!display.renderGroup || !groups) return;
  const at = groups.indexOf(display.renderGroup);
  if (drawn && at < 0) groups.push(display.renderGroup);
  if (!drawn && at >= 0) groups.splice(at, 1);
}

function fillsStage(node: GameNode) {
  for (let at: Container | null = node.display; at; at = at.parent)
    if (at.alpha < 1 || at.effects?.length) return false;
  const { x, y, width, height } = node.area;
  const view = stage.rectIn(node);
  return (
    view.x > x - ROUNDING &&
    view.y > y - ROUNDING &&
    view.x + view.width < x + width + ROUNDING &&
    view.y + view.height < y + height + ROUNDING
  );
}
