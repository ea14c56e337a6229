import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { tapHere } from '../../../figures/tapHere';
import { hop } from '../../../kit/runTime/lightUp';

/** Shows what to tap: to a beginner, and to whoever keeps missing a word. */
export class GuideFinger {
  private hand?: GameNode;

  constructor(private readonly place: GameNode) {}

  /** The finger comes once the rows have come in, and take a tap. */
  pointAt(find: () => GameNode | undefined) {
    this.hand ??= tapHere(this.place);
    clock.after(400, this.show, this.place, find);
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
