/*
 * Gives its subclasses a plain page that is fitted and shown during construction, and `put`, which
 * places a child and returns it for use in field initializers.
 */
import { keepFit } from '../app/fit';
import { viewLayout } from '../engine/layout/layout';
import type { GameNode } from '../engine/node';
import { box, SCREEN, shade } from '../kit/panels';

/** An empty page to look at single things on. */
export class SamplePage extends viewLayout(box(SCREEN, shade('#fffaf0'))) {
  constructor() {
    super();
    keepFit(this);
    this.show();
  }

  put<N extends GameNode>(child: N, x: number, y: number): N {
    child.x = x;
    child.y = y;
    return this.addChild(child);
  }
}
