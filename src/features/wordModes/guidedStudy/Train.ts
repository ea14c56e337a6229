import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { stopTweens, tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { hop } from '../../../kit/runTime/lightUp';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { Piece } from './pieces';
import { BLOCK, PIECE } from './trainUI';
import type { WordStudyDemoUI } from './WordStudyDemoUI';

const MIDDLE = 626;
/** The train stays beside the ladder of modes. */
const LONGEST = 1000;
const [ARRIVAL, DEPARTURE] = [1100, 2000];
const HOP = 34;
/** How often the carriage whose turn it is stirs. */
const INVITATION = 2600;
/** By so much each carriage feels the jerk later than the one before. */
const JERK = 110;
/** Steam from the chimney of the locomotive. */
const CHIMNEY = { x: 64, y: 6 };

/** The train that brings the pieces of a word, one in each carriage. */
export class Train {
  private heard = 0;
  private readonly driver = this.ui.driverBox.addChild(playersPet());

  constructor(
    private readonly ui: WordStudyDemoUI,
    tapped: (index: number) => void,
  ) {
    ui.splitList.onCellTap = tapped;
  }

  /** Drives in with the pieces of the next word. */
  bring(pieces: readonly Piece[]) {
    const { trainBox, splitList, beam } = this.ui;
    splitList.show(pieces, (cell, { text }) => {
      cell.txt.text = text;
      cell.face.fillColor = BLOCK.waiting;
    });
    const texts = splitList.shownCells.map(({ txt }) => txt);
    const widest = Math.max(...texts.map(({ width }) => width));
    for (const text of texts) text.scale = 0.5 * Math.min(1, (2 * PIECE.width) / widest);
    beam.visible = false;
    trainBox.scale = Math.min(1, LONGEST / this.length);
    stopTweens(trainBox);
    clock.cancelAll(trainBox);
    clock.every(INVITATION, this.invite, trainBox);
    trainBox.x = this.ui.fromStage(stage.width, 0).x;
    this.roll('drive');
    tween(trainBox, { x: MIDDLE - (this.length * trainBox.scaleX) / 2 }, ARRIVAL, {
      ease: 'quadOut',
      done: () => this.roll('animation'),
    });
  }

  private get length() {
    const { splitList } = this.ui;
    return splitList.x + splitList.width;
  }

  carriage(index: number) {
    return this.ui.splitList.cellAt(index);
  }

  /** Lamps tell which pieces were heard, and whose turn it is. */
  light(heard: number) {
    const { splitList, beam } = this.ui;
    this.heard = heard;
    splitList.shownCells.forEach(({ lamp }, i) => {
      lamp.skin = `img/newWordGame/lamp${i < heard ? 'On' : i === heard ? 'Next' : 'Off'}.png`;
    });
    beam.visible = heard >= splitList.length;
  }

  private readonly invite = () => {
    const next = this.carriage(this.heard);
    if (next) hop(next.block, HOP / 3);
  };

  /** The piece jumps in its carriage while it is heard. */
  sound(index: number) {
    const cell = this.carriage(index);
    if (!cell) return;
    cell.face.fillColor = BLOCK.heard;
    hop(cell.block, HOP);
  }

  cheer() {
    this.driver.cheer();
  }

  /** One jerk goes through all carriages, then the train is gone. */
  depart(done: () => void) {
    const { trainBox, splitList } = this.ui;
    const end = this.ui.fromStage(0, 0).x - this.length * trainBox.scaleX;
    clock.cancelAll(trainBox);
    SoundUtil.playLocalSound('sound/demo/trainsound.wav');
    this.roll('drive');
    for (const { block, index } of splitList.shownCells)
      clock.after(JERK * (index + 1), hop, block, block, HOP / 2);
    clock.every(90, this.steam, trainBox);
    const gone = () => {
      clock.cancelAll(trainBox);
      done();
    };
    tween(trainBox, { x: end }, DEPARTURE, { ease: 'backIn', done: gone });
  }

  private roll(animation: 'animation' | 'drive') {
    const { locomotive, splitList } = this.ui;
    for (const figure of [locomotive, ...splitList.shownCells.map(({ trainBody }) => trainBody)])
      figure.play(animation, { loop: true });
    if (animation === 'drive') this.driver.run();
    else this.driver.figure.changeAni('idle');
  }

  /** The steam stays behind over the rails and fades. */
  private readonly steam = () => {
    const { trainBox, splitBox } = this.ui;
    const { x, y } = trainBox.pointIn(splitBox, CHIMNEY.x, CHIMNEY.y);
    const cloud = splitBox.addChild(new Image());
    const look = { skin: 'img/newWordGame/puff.png', anchorX: 0.5, anchorY: 0.5, mouseEnabled: false };
    assign(cloud, { ...look, x, y, scale: 0.4, alpha: 0.9 });
    tween(cloud, { y: y - 60, scaleX: 1.5, scaleY: 1.5, alpha: 0 }, 1100, {
      ease: 'quadOut',
      done: () => cloud.destroy(),
    });
  };
}
