import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { hop } from '../../../kit/runTime/lightUp';

/** Shows a beginner what to tap. */
export class GuideFinger {
  constructor(private readonly place: GameNode) {
    // The hand comes from the side: else it would lie on the next row.
    place.addChild(new SkeletonBox('spine/dianji.sk', 'animation', 0.18)).rotation = -90;
  }

  /** The finger comes once the rows have come in. */
  pointAt(find: () => GameNode | undefined) {
    clock.after(200, this.show, this.place, find);
  }

  /** Something else was tapped. */
  insist() {
    hop(this.place, 40);
  }

  hide() {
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
