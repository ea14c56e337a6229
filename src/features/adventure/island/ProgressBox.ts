import { WordMode } from '../../../core/rules/wordMode';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';
import type { IslandProgress, Progress } from '../../../net/protocol/adventure';
import { PROGRESS_BAR, type WorldIslandUI } from './WorldIslandUI';

const SLIDE = 200;

type Kind = keyof IslandProgress;

/** Slides in from the right: how far the island is studied, and the way to where each kind of study goes on. */
export class ProgressBox {
  processData?: IslandProgress;
  /** The stage's right edge in the units of the scene. */
  private edge = 0;
  private isShown = false;

  constructor(
    private readonly scene: WorldIslandUI,
    private readonly goTo: (place: Progress['Process']) => void,
  ) {
    scene.detailBtn.on('click', this.show, this);
    scene.hideDetailBtn.on('click', this.hide, this);
    for (const { skip } of Object.values(this.rows)) skip.on('click', this.skipToPos, this, skip);
  }

  private get rows() {
    const { totalBar, totalTxt, totalSkip, fuxiBar, fuxiTxt, fuxiSkip } = this.scene;
    const { readBar, readTxt, readSkip, writeBar, writeTxt, writeSkip } = this.scene;
    return {
      100: { bar: totalBar, txt: totalTxt, skip: totalSkip },
      99: { bar: fuxiBar, txt: fuxiTxt, skip: fuxiSkip },
      [WordMode.Reading]: { bar: readBar, txt: readTxt, skip: readSkip },
      [WordMode.Dictation]: { bar: writeBar, txt: writeTxt, skip: writeSkip },
    };
  }

  update(progress: IslandProgress) {
    this.processData = progress;
    for (const [kind, { bar, txt }] of Object.entries(this.rows)) {
      const row = progress[kind as unknown as Kind];
      if (!row) continue;
      txt.text = `${row.PassedNum}/${row.TotalNum}`;
      bar.width = (row.TotalNum ? row.PassedNum / row.TotalNum : 0) * PROGRESS_BAR.full + 0.5;
    }
  }

  /** Nothing happens as long as the progress isn't known. */
  private skipToPos({ name }: GameNode) {
    const row = this.processData?.[name as Kind];
    if (row) this.goTo(row.Process);
  }

  show() {
    this.slide(true);
  }
  hide() {
    this.slide(false);
  }

  private slide(shown: boolean) {
    this.isShown = shown;
    tween(this.scene.detialBox, { x: this.place }, SLIDE, { ease: 'cubicOut' });
  }

  private get place() {
    return this.edge + (this.isShown ? -this.scene.detialBox.width - 12 : 5);
  }

  fit(edge: number, bottom: number) {
    this.edge = edge;
    const { detialBox } = this.scene;
    // The box stands above the signs, as half of them would look out from under it.
    assign(detialBox, { x: this.place, y: bottom - detialBox.height - 4 });
  }
}
