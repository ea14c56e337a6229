import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { patiently } from '../../../app/patiently';
import { showTopics } from '../../../app/showHelp';
import type { GrammarChapter } from '../../../core/grammarRecords';
import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { tapHere } from '../../../figures/tapHere';
import { backdrop, box, SCREEN, SCROLLS } from '../../../kit/panels';
import { helpCorner, wayBack } from '../../../kit/topBar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { isPerfect, leastKnown, sectionName } from '../catalogue';
import { GrammarLearnView } from '../lesson/GrammarLearnView';
import { ROW, sheet } from '../parts';
import { GrammarTitleView } from '../questions/GrammarTitleView';
import { ChapterBox, type Entry } from './ChapterBox';

const { grammarTrainService } = PbServiceManager;
const PANEL = { x: 66, y: 112, width: 1176, height: 552 };
const COLUMNS = 4;
const APART = { x: (PANEL.width - ROW.width) / (COLUMNS - 1), y: PANEL.height };

class GrammarTrainInnerViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/Background.png'),
    sheet(40, 1220),
    node('Panel', { var: 'gridPanel', ...PANEL, ...SCROLLS }),
    box({ var: 'topsp' }, wayBack('语法训练', 'titleTxt', 500), helpCorner('helpBtn')),
  ),
) {}

/** The chapters of a section with their lessons. */
export class GrammarTrainInnerView extends GrammarTrainInnerViewUI {
  private readonly openOne = oneOver(this);

  constructor(private chapters: GrammarChapter[]) {
    super();
    this.name = 'GrammarTrainInnerView';
    this.titleTxt.text = sectionName(chapters[0].PId);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', this.showHelp, this);
    keepFit(this);
    this.build();
  }

  private build() {
    this.gridPanel.destroyChildren();
    const boxes = this.chapters.map((chapter, i) => {
      const made = new ChapterBox(chapter, (entry) => this.openOne(() => this.enter(chapter, entry)));
      made.x = (i % COLUMNS) * APART.x;
      made.y = Math.floor(i / COLUMNS) * APART.y;
      return this.gridPanel.addChild(made);
    });
    // A player who comes in sees at once where to go on.
    const chapter = leastKnown(boxes, ({ lamp }) => lamp);
    if (!chapter?.next) return;
    // The next chapter begins close by, and the hand doesn't mean that one.
    tapHere(chapter.next).x -= 36;
    chapter.toTop();
  }

  private async enter(chapter: GrammarChapter, entry: Entry) {
    if (entry.kind === 'practice') return this.practise(chapter);
    const view = new GrammarLearnView(chapter, entry.kind === 'lesson' ? entry.lesson.Id : chapter.Id);
    view.closeHandler = () => this.renew();
    view.show();
    return view;
  }

  private async practise({ Id, Name }: GrammarChapter) {
    const answer = await patiently(this, grammarTrainService.getCompSubs, { CId: Id });
    if (!answer?.Data?.length) return;
    const view = new GrammarTitleView(answer.Data, { id: Id, name: `${Name}-综合练习` });
    view.closeHandler = () => this.renew();
    view.show();
    return view;
  }

  /** Lamps may have been won. */
  private async renew() {
    const answer = await grammarTrainService.getCurriculumScores(this, { PId: this.chapters[0].PId });
    if (!answer?.Data?.length) return;
    this.chapters = answer.Data;
    this.build();
  }

  private showHelp() {
    const hasPerfect = this.chapters.some(({ Name }) => isPerfect(Name));
    showTopics('语法训练章节', hasPerfect ? {} : { 现在完成时: '' });
  }
}
