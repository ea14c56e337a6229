/*
 * Shows the entrance screen of grammar, from which the player goes to one of three sections or to
 * the wrong answers. Each way in asks the service first and shows the next view only when there is
 * something to put in it. The hand is placed once at the start and again when a section closes,
 * since the scores may have changed by then. Doors and sections are matched by their place in
 * `doors` and `SECTIONS`, so both must keep the same order.
 */
import { keepFit } from '../../app/fit';
import { oneOver } from '../../app/oneOver';
import { patiently } from '../../app/patiently';
import { showHelp } from '../../app/showHelp';
import { GameData } from '../../core/GameData';
import { SECTIONS } from '../../core/tables/grammarSections';
import { MovingHand } from '../../figures/MovingHand';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { showMoney } from '../../widgets/showMoney';
import { GrammarErrorBookView } from './errors/GrammarErrorBookView';
import { GrammarTrainMainViewUI } from './GrammarTrainMainViewUI';
import { nextChapter } from './sections/entries';
import { GrammarTrainInnerView } from './sections/GrammarTrainInnerView';

const { grammarTrainService } = PbServiceManager;

/** The entrance to grammar: its three sections, and the questions that were answered wrong. */
export class GrammarTrainMainView extends GrammarTrainMainViewUI {
  /** One screen at a time, whatever is tapped. */
  private readonly openOne = oneOver(this);
  private readonly doors = [this.wordsBtn, this.sentencesBtn, this.tensesBtn];
  private readonly hand = new MovingHand();

  constructor() {
    super();
    this.name = 'GrammarTrainMainView';
    // This flag and the stopped music last as long as the screen; `close` takes back both.
    GameData.isInGrammarTrain = true;
    SoundUtil.stopMusic();
    keepFit(this);
    showMoney(this);
    for (const [i, button] of this.doors.entries())
      button.on('click', () => this.openOne(() => this.enter(SECTIONS[i].id)), this);
    this.errorBtn.on('click', () => this.openOne(() => this.openErrors()), this);
    this.helpBtn.on('click', () => showHelp('语法商店'), this);
    this.closeBtn.on('click', this.close, this);
    this.callOn();
  }

  /** A hand shows the door behind which the player goes on. */
  private async callOn() {
    // All sections are asked at once, and `Promise.all` keeps the order of `SECTIONS` whichever
    // answer comes first. An empty answer adds no chapters.
    const asked = SECTIONS.map(({ id }) => grammarTrainService.getCurriculumScores(this, { PId: id }));
    const chapters = (await Promise.all(asked)).flatMap((answer) => answer?.Data ?? []);
    const next = nextChapter(chapters);
    // The view may have been closed while the answers were on their way.
    if (this.isClose || !chapters.length) return;
    // Without a next chapter `findIndex` gives -1, there is no door at that place, and the hand
    // goes to the close button.
    this.hand.callTo(this.doors[SECTIONS.findIndex(({ id }) => id === next?.PId)] ?? this.closeBtn);
  }

  private async enter(PId: number) {
    const answer = await patiently(this, grammarTrainService.getCurriculumScores, { PId });
    if (!answer?.Data?.length) return;
    const view = new GrammarTrainInnerView(answer.Data);
    view.closeHandler = () => this.callOn();
    view.show();
    return view;
  }

  private async openErrors() {
    const answer = await patiently(this, grammarTrainService.getCurriculumRecordErrs, {});
    if (!answer?.Data) return;
    const view = new GrammarErrorBookView(answer.Data);
    view.show();
    return view;
  }

  override close() {
    // Without this check a second call would start the home music once more.
    if (this.isClose) return;
    super.close();
    GameData.isInGrammarTrain = false;
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
