import type { GameNode } from '../../engine/node';
import { ROCK, type RunningGameViewUI } from './RunningGameViewUI';

/** The mouth of the cave: where its picture and its near side begin. */
const MOUTH = { back: -190, front: 270 };
/** After this way nothing of it can be seen. */
const MOUTH_GONE = 1500;

/** The picture of the cave as it passes by. What is farther away passes more slowly. */
export class Scenery {
  /** Between these the three lanes are open. Elsewhere rock leaves only the middle one. */
  private hall = { from: Number.POSITIVE_INFINITY, to: Number.POSITIVE_INFINITY };
  private readonly layers: [GameNode, pace: number, width: number][];

  constructor(private readonly view: RunningGameViewUI) {
    this.layers = [
      [view.farBox, 0.2, 700],
      [view.wallBackSp, 0.5, 900],
      [view.floorBox, 1, 520],
      [view.hallwayBox, 1, 2 * ROCK],
      [view.nearBox, 1.5, 1100],
    ];
  }

  /** All is rock again. */
  reset() {
    this.hall = { from: Number.POSITIVE_INFINITY, to: Number.POSITIVE_INFINITY };
  }

  /** The rock ends as soon as nobody sees it happen, and begins again behind the end of the course. */
  openHall(seenTo: number, to: number) {
    this.hall = { from: Math.ceil(seenTo / ROCK) * ROCK, to };
  }

  show(way: number) {
    const { startPoint, startOverly, endHallWay, hallwayBox } = this.view;
    for (const [node, pace, width] of this.layers) node.x = -((way * pace) % width);
    const { from, to } = this.hall;
    for (const rock of hallwayBox.children) {
      // Rounded, since what is added up here may miss the edge by a hair.
      const x = Math.round(way + hallwayBox.x + rock.x);
      const isRock = x < from || x >= to;
      if (rock.visible !== isRock) rock.visible = isRock;
    }
    endHallWay.x = Math.min(from - way, 5000);
    startPoint.visible = startOverly.visible = way < MOUTH_GONE;
    startPoint.x = MOUTH.back - way;
    startOverly.x = MOUTH.front - way;
  }
}
