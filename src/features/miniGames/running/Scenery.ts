import { stage } from '../../../engine/stage';
import { type PassingLayer, PassingWorld } from '../frame/PassingWorld';
import { ABOVE, FOLDER, GROUND, ROCK, type RunningGameViewUI } from './RunningGameViewUI';
import { LANES } from './Track';

/** The mouth of the cave: where its picture and its near side begin. */
const MOUTH = { back: -190, front: 270 };
/** After this way nothing of the mouth can be seen. */
const MOUTH_GONE = 1500;
const FAR = 5000;

const layer = (name: string, width: number, y: number, pace = 1): PassingLayer => ({
  skin: `${FOLDER}/${name}.png`,
  width,
  y,
  pace,
});

const LAYERS = [
  layer('far', 700, ABOVE, 0.2),
  layer('wall', 900, ABOVE, 0.5),
  ...LANES.map(({ top }, lane) => layer(lane < 2 ? 'floor' : 'ground', 520, top + GROUND)),
  layer('ceiling', 520, ABOVE),
];

/** How far the edge of the rock reaches into the hall. */
const BRINK = 60;

const CLOSED = { from: Number.POSITIVE_INFINITY, to: Number.POSITIVE_INFINITY };

/** The picture of the cave as it passes by. Farther layers pass more slowly. */
export class Scenery {
  /** Between these two places the three lanes are open. Elsewhere rock leaves only the middle one. */
  private hall = CLOSED;
  private way = 0;
  private readonly worlds: PassingWorld[];

  constructor(private readonly view: RunningGameViewUI) {
    const { worldBox, nearBox } = view;
    this.worlds = [
      new PassingWorld(worldBox, LAYERS),
      new PassingWorld(nearBox, [layer('near', 1100, -46, 1.5)]),
    ];
    this.keepNear();
    stage.on('resize', this.keepNear, this.view);
  }

  /** All is rock again, and the sun shines in. */
  reset() {
    this.hall = CLOSED;
    this.way = 0;
    this.show(0);
  }

  /** The rock ends as soon as nobody sees it happen, and begins again at the end of the course. */
  openHall(seenTo: number, to: number) {
    this.hall = { from: Math.ceil(seenTo / ROCK) * ROCK, to };
  }

  /** Whether a player at this place of the screen can change lanes. */
  isOpenAt(x: number) {
    const { from, to } = this.hall;
    return this.way + x > from + BRINK && this.way + x < to;
  }

  show(way: number) {
    const { startPoint, startOverly, endHallWay, hallwayBox } = this.view;
    for (const world of this.worlds) world.move(way - this.way);
    this.way = way;
    hallwayBox.x = -(way % (2 * ROCK));
    const { from, to } = this.hall;
    for (const rock of hallwayBox.children) {
      // Rounded, since the sum of these places may miss the edge by a hair.
      const x = Math.round(way + hallwayBox.x + rock.x);
      const isRock = x < from || x >= to;
      if (rock.visible !== isRock) rock.visible = isRock;
    }
    endHallWay.x = Math.min(from - way, FAR);
    startPoint.visible = startOverly.visible = way < MOUTH_GONE;
    startPoint.x = MOUTH.back - way;
    startOverly.x = MOUTH.front - way;
  }

  /** Plants close to the eye lie at the real edge. */
  private readonly keepNear = () => {
    this.view.nearBox.y = this.view.fromStage(0, stage.height).y;
  };
}
