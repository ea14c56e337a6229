/*
 * Runs the box that opens over a list when a set is tapped, from the tap to the questions for a
 * game. A call of offer remembers the set, fetches its best times and shows the box; a tap on a
 * mode hides it, fetches the questions and hands them to the start callback. The field chosen ties
 * these steps together: it is set before the first request, compared after it, and cleared on
 * hiding. The entrance picks the requests from TRAININGS, so the same code serves units and
 * classes.
 */
import { designScale } from '../../../app/fit';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import type { WordEntrance } from '../../../core/PbConst';
import type { TextBookWordGameDataModule } from '../../../core/records/wordBook';
import { TrainingMode } from '../../../core/rules/trainingMode';
import type { Curriculum } from '../../../core/textbookRecords';
import { assign } from '../../../engine/assign';
import type { MembersOf } from '../../../engine/layout/description';
import type { GameNode } from '../../../engine/node';
import type { Dialog } from '../../../engine/screen';
import { stage } from '../../../engine/stage';
import { MovingHand } from '../../../figures/MovingHand';
import { fitText } from '../../../kit/runTime/fitText';
import { SoundUtil } from '../../../sound/SoundUtil';
import { DataUtil } from '../../../text/DataUtil';
import { UNTIMED } from '../../../widgets/ranking/drawRank';
import { TRAININGS } from '../training';
import type { chooseBox } from './listParts';

type View = Dialog & MembersOf<ReturnType<typeof chooseBox>>;

function timeText(best = 0) {
  // Zero and a missing time both mean not passed. UNTIMED stands for a pass without a time, and a
  // best of 12500 is handed on as 12.5.
  if (!best) return '未通关';
  return best === UNTIMED ? '已通过' : DataUtil.getTimingTime(best / 1000);
}

/** Asks how a unit or a class is to be trained, and brings its words. */
export class ModeChoice {
  private chosen?: Curriculum;
  /** At the first game that wasn't won yet. */
  private readonly hand = new MovingHand();

  constructor(
    private readonly view: View,
    private readonly entrance: WordEntrance,
    private readonly start: (questions: TextBookWordGameDataModule, chosen: Curriculum) => void,
  ) {
    view.commonBox.on('click', () => this.choose(TrainingMode.Common), view);
    view.passBox.on('click', () => this.choose(TrainingMode.Pass), view);
    view.meanModeBox.on('click', () => this.choose(TrainingMode.Meaning), view);
    view.historyBox.on('click', () => this.openRecords(), view);
    view.closeTipSp.on('click', () => this.hide(), view);
    stage.on('resize', this.fit, view);
    this.fit();
  }

  /** Of several units that were tapped, the last one counts. */
  async offer(set: Curriculum) {
    const { view, entrance } = this;
    SoundUtil.playLocalSound('sound/click.wav');
    this.chosen = set;
    const best = await TRAININGS[entrance].bestTimes(view, set.Id);
    // If A and then B are tapped, the answer for A finds B in chosen and is dropped. Hiding the
    // box leaves undefined there, which drops the answer too.
    if (!best || this.chosen !== set) return;
    view.chosenTxt.text = set.Name.trim();
    fitText(view.chosenTxt, 640);
    // Games of meanings have no best time.
    view.meanTime.text = timeText(set.PassFlag7 ? UNTIMED : 0);
    view.commonTime.text = timeText(best.Min1);
    view.passTime.text = timeText(best.Min2);
    view.chooseBox.visible = true;
    const games: [GameNode, unknown][] = [
      [view.meanModeBox, set.PassFlag7],
      [view.commonBox, best.Min1],
      [view.passBox, best.Min2],
    ];
    // A hidden mode is skipped, so the hand can't point at the meanings in a textbook. With
    // PassFlag7 set and no Min1, it goes to commonBox.
    const next = games.find(([box, passed]) => box.visible && !passed);
    this.hand.callTo(next?.[0] ?? view.closeTipSp);
  }

  private async choose(mode: TrainingMode) {
    const { view, entrance, chosen } = this;
    if (!chosen) return;
    // Hiding clears this.chosen, but the local chosen still holds the set for the request. A
    // second tap meanwhile finds nothing chosen and returns.
    this.hide();
    const questions = await patiently(view, TRAININGS[entrance].questions, chosen.Id, mode);
    if (questions) this.start(questions, chosen);
  }

  private openRecords() {
    if (this.chosen) openScreen('WordRecordDialog', this.entrance, this.chosen.Id);
  }

  /** An answer that comes later doesn't bring the choice back. */
  private hide() {
    this.chosen = undefined;
    this.view.chooseBox.visible = false;
  }

  /**
   * An arrow function keeps this on the ModeChoice, though the view is passed along with the
   * listener. Dividing undoes the scale: a stage 1200 wide at 0.5 needs a backdrop of 2400.
   */
  private readonly fit = () => {
    const scale = designScale();
    assign(this.view.boxbg, { width: stage.width / scale, height: stage.height / scale });
  };
}
