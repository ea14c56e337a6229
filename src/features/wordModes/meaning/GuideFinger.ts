import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { hop } from '../../../kit/runTime/lightUp';

/** Shows what to tap: to a beginner, and to whoever keeps missing a word. */
export class GuideFinger {
  private hand?: SkeletonBox;

  constructor(private readonly place: GameNode) {}

  /** The finger comes once the rows have come in. */
  pointAt(find: () => GameNode | undefined) {
    this.hand ??= this.place.addChild(new SkeletonBox('spine/dianji.sk', 'animation', 0.18));
    // It comes from the side: else it would lie on the next row.
    this.hand.rotation = -90;
    clock.after(200, this.show, this.place, find);
  }

  /** Something else was tapped. */
  insist() {
    hop(this.place, 40);
  }

  hide() {
    clock.cancel(this.show, this.place);
    this.place.visible = false;
  }

  private readonly show = (find: () => GameNode | undefined) => {
    const { place } = this;
    const target = find();
    if (!target || !place.parent) return;
    const { x, y } = target.pointIn(place.parent, target.width * 0.7, target.height / 2);
    assign(place, { x, y, visible: true });
  };
}
