import { CanvasTextMetrics } from 'pixi.js';
import type { GameNode } from '../node';
import { stage } from '../stage';
import { forgetStyles } from './drawing';
import { Label } from './label';
import { forgetWidths } from './measure';
import { RichText } from './richText';

/** A part of a font arrived: texts that were measured and drawn without it are made again, then `fonts` is told. */
export function fontsChanged() {
  forgetWidths();
  forgetStyles();
  CanvasTextMetrics.clearMetrics();
  remeasure(stage);
  stage.emit('fonts');
}

function remeasure(node: GameNode) {
  if (node instanceof Label || node instanceof RichText) node.remeasure();
  for (const child of node.children) remeasure(child);
}
