import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';

/** A picture that goes on in itself, of this width. */
export interface PassingLayer {
  skin: string;
  width: number;
  y: number;
  /** The part of the speed at which the layer passes: the farther away, the less. */
  pace: number;
}

/** The world that a player rushes through, from right to left. Its layers fill the stage, whatever its shape. */
export class PassingWorld {
  private readonly ways: number[];
  private readonly strips: GameNode[];
  private left = 0;

  constructor(
    private readonly ground: GameNode,
    private readonly layers: readonly PassingLayer[],
  ) {
    this.ways = layers.map(() => 0);
    this.strips = layers.map(({ y }) => ground.addChild(assign(new GameNode(), { y })));
    this.fill();
    stage.on('fitted', () => this.fill(), ground);
  }

  move(speed: number) {
    for (const [i, { width, pace }] of this.layers.entries()) {
      this.ways[i] = (this.ways[i] + speed * pace) % width;
      this.strips[i].x = this.left - this.ways[i];
    }
  }

  private fill() {
    this.left = this.ground.fromStage(0, 0).x;
    const right = this.ground.fromStage(stage.width, 0).x;
    for (const [i, { skin, width }] of this.layers.entries()) {
      const strip = this.strips[i];
      // The strip has one picture more than there is room for: the first one leaves.
      while ((strip.children.length - 1) * width < right - this.left)
        strip.addChild(assign(new Image(), { skin, x: strip.children.length * width }));
    }
    this.move(0);
  }
}
