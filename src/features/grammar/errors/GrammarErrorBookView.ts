import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { patiently } from '../../../app/patiently';
import { showTopics } from '../../../app/showHelp';
import { list } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { backdrop, box, MIDDLE, SCREEN } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { helpCorner, wayBack } from '../../../kit/topBar';
import type { GrammarErrors } from '../../../net/protocol/grammar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { SECTIONS } from '../catalogue';
import { fillRow, rowOf, sheet } from '../parts';
import { GrammarErrorDetailView } from './GrammarErrorDetailView';

const { grammarTrainService } = PbServiceManager;

const cell = () =>
  box(
    { width: 290, height: 66 },
    rowOf(290),
    label({ var: 'countTxt', x: 252, y: 30, size: 30, font: FONT.title, ...MIDDLE }),
  );

const block = <const V extends string>(place: V, index: number) =>
  box(
    { x: 66, y: 116 + 184 * index },
    title({ text: SECTIONS[index].name, size: 30, anchorX: 0, y: 20 }),
    list({ var: place, y: 50, repeatX: 4, repeatY: 2, spaceX: 4, spaceY: 2 }, cell()),
  );

class GrammarErrorBookViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/Background.png'),
    sheet(40, 1220),
    block('wordsList', 0),
    block('sentencesList', 1),
    block('tensesList', 2),
    box({ var: 'topsp' }, wayBack('语法错题本'), helpCorner('helpBtn')),
  ),
) {}

/** How many questions of each chapter were answered wrong, and not right since. */
export class GrammarErrorBookView extends GrammarErrorBookViewUI {
  private readonly openOne = oneOver(this);

  constructor(errors: GrammarErrors[]) {
    super();
    this.name = 'GrammarErrorBookView';
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showTopics('语法训练错题'), this);
    keepFit(this);
    this.fill(errors);
  }

  private fill(errors: GrammarErrors[]) {
    const lists = [this.wordsList, this.sentencesList, this.tensesList];
    for (const [i, chapters] of lists.entries()) {
      const ofSection = errors.filter(({ PId }) => PId === SECTIONS[i].id);
      chapters.show(ofSection, (each, { Name, ErrorNum }) => {
        fillRow(each, { name: Name });
        each.countTxt.text = `${ErrorNum}`;
        each.countTxt.color = ErrorNum ? COLOR.wrong : COLOR.soft;
        each.alpha = ErrorNum ? 1 : 0.7;
      });
      chapters.onCellTap = (index) => this.openOne(() => this.mend(ofSection[index]));
    }
  }

  private async mend(chapter: GrammarErrors) {
    if (!chapter.ErrorNum) return;
    const answer = await patiently(this, grammarTrainService.getRecordErrSubs, { PId: chapter.Id });
    if (!answer?.Data?.length) return;
    const view = new GrammarErrorDetailView(chapter, answer);
    view.closeHandler = () => this.renew();
    view.show();
    return view;
  }

  private async renew() {
    const answer = await grammarTrainService.getCurriculumRecordErrs(this);
    if (answer?.Data) this.fill(answer.Data);
  }
}
