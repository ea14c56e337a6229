import { CanvasTextMetrics } from 'pixi.js';
import type { GameNode } from '../node';
import { stage } from '../stage';
import { forgetStyles } from './drawing';
import { LateText } from './lateText';
import { forgetWidths } from './measure';

/** A part of a font arrived: texts that were measured and drawn without it are made again, then `fonts` is told. */
export function fontsChanged() {
  forgetWidths();
  forgetStyles();
  CanvasTextMetrics.clearMetrics();
  remeasure(stage);
  stage.emit('fonts');
}

function remeasure(node: GameNode) {
  if (node instanceof LateText) node.remeasure();
  for (const child of node.children) remeasure(child);
}
