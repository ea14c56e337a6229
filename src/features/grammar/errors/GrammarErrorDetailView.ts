/*
 * Lets the player answer the wrong questions of a chapter again, for the whole chapter or for one
 * lesson picked from the list on the left. `select` fetches the questions and `fill` puts them on
 * the sheet. The submit button first hands the answers in, and after that fetches the questions of
 * the same choice again. `lesson` holds the choice and is changed only when an answer has come, so
 * list and sheet stay together.
 */
import { keepFit } from '../../../app/fit';
import { lockWhile } from '../../../app/lockWhile';
import { patiently } from '../../../app/patiently';
import { showTopics } from '../../../app/showHelp';
import { list } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, column, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { heading } from '../../../kit/text';
import { helpCorner, wayBack } from '../../../kit/topBar';
import { AGAIN } from '../../../kit/wording';
import type { GrammarErrors, GrammarQuestion } from '../../../net/protocol/grammar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { fillRow, rowOf } from '../parts';
import { GrammarResultUpDialog } from '../questions/GrammarResultUpDialog';
import { QuestionSheet } from '../questions/QuestionSheet';
import { questionPanel } from '../questions/questionPanel';

const { grammarTrainService } = PbServiceManager;
/**
 * The question panel, the sheet and the message for an empty chapter share this width; from x 326
 * it reaches to 1256.
 */
const NARROW = 930;

class GrammarErrorDetailViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/Background.png'),
    list({ var: 'grammarList', x: 33, y: 110, repeatX: 1, repeatY: 7, spaceY: 8 }, rowOf()),
    questionPanel(326, NARROW),
    box(
      { var: 'emptyBox', x: 326, visible: false },
      column({ x: 0, width: NARROW }),
      picture('img/review/reviewTip.png', { x: NARROW / 2, y: 298, ...MIDDLE }),
      heading({ text: '全部答对啦，真棒！', x: NARROW / 2, y: 484, size: 36 }),
      pillButton({
        var: 'backBtn',
        text: '回错题本',
        x: NARROW / 2,
        y: 584,
        width: 270,
        height: 80,
        size: 38,
      }),
    ),
    box({ var: 'topsp' }, wayBack('语法错题本', 'titleTxt', 700), helpCorner('helpBtn')),
  ),
) {}

/**
 * Chapters and lessons have the same shape here, without a count of errors.
 */
type Lesson = Omit<GrammarErrors, 'ErrorNum'>;

/** The questions of a chapter that were wrong, to be answered again: all of them, or those of one lesson. */
export class GrammarErrorDetailView extends GrammarErrorDetailViewUI {
  private readonly sheet = new QuestionSheet(this, NARROW);
  /** Without a lesson, the whole chapter. */
  private lesson?: Lesson;

  constructor(
    private readonly chapter: Lesson,
    { Data, CurriumList }: { Data: GrammarQuestion[]; CurriumList: Lesson[] },
  ) {
    super();
    this.name = 'GrammarErrorDetailView';
    this.titleTxt.text = `语法错题本-${chapter.Name}`;
    for (const button of [this.closeBtn, this.backBtn]) button.on('click', this.close, this);
    this.helpBtn.on('click', () => showTopics('语法训练错题练习'), this);
    this.submitBtn.on('click', this.submit, this);
    // The leading `undefined` is the row for the whole chapter, so a row's index is also the index
    // of its choice. Lesson 0 of `CurriumList` is row 1.
    const choices = [undefined, ...CurriumList];
    this.grammarList.show(choices, (row, lesson) =>
      fillRow(row, { name: lesson?.Name ?? '全部错题', isSelected: lesson === this.lesson }),
    );
    this.grammarList.onCellTap = (index) => this.select(choices[index]);
    keepFit(this);
    this.fill(Data);
  }

  /**
   * With no questions the button goes and the message with the way back takes the place of the
   * sheet.
   */
  private fill(questions: GrammarQuestion[] = []) {
    this.sheet.show(questions);
    this.submitTxt.text = '提交';
    this.submitBtn.visible = questions.length > 0;
    this.emptyBox.visible = !questions.length;
    this.titlePanel.scrollTo(0, 0);
  }

  private async select(lesson?: Lesson) {
    // While the answer is on its way no other row can be tapped, so a late answer can't replace
    // the questions of a later choice.
    this.grammarList.mouseEnabled = false;
    const fields = { PId: this.chapter.Id, CId: lesson?.Id };
    const answer = await patiently(this, grammarTrainService.getRecordErrSubs, fields);
    this.grammarList.mouseEnabled = true;
    // Without an answer the old choice and its questions stay.
    if (!answer) return;
    // The choice must be set before the refresh, because the rows compare themselves with it to
    // show which one is selected.
    this.lesson = lesson;
    this.grammarList.refresh();
    this.fill(answer.Data);
  }

  /** The player looks at the wrong answers, and then tries again. */
  private submit() {
    // One button does two things, and the sheet tells which: before handing in it sends the
    // answers, afterwards it loads the questions afresh.
    if (this.sheet.isHandedIn) this.select(this.lesson);
    else this.sheet.submit(() => this.handIn());
  }

  private async handIn() {
    const { lesson, chapter } = this;
    const place = lesson ? { PId: lesson.Id, CId: chapter.Id } : { PId: chapter.Id, CId: null };
    const answers = { ...place, CostTime: 0, ...this.sheet.handIn() };
    // The choice must not change while its answers are sent; the button is locked for the same
    // time.
    this.grammarList.mouseEnabled = false;
    const answer = await lockWhile(this.submitBtn, grammarTrainService.errRecordCommit(this, answers));
    this.grammarList.mouseEnabled = true;
    this.titlePanel.scrollTo(0, 0);
    // This happens even without an answer, since the sheet has been handed in by then and the next
    // tap fetches the questions again.
    this.submitTxt.text = AGAIN;
    if (!answer?.Prize) return;
    const dialog = new GrammarResultUpDialog(answer.Prize, true);
    // After a full score there are no mistakes to look at, so the questions are fetched again at
    // once. With less, the sheet stays as it is until the player taps the button.
    dialog.closeHandler = () => answer.Prize.Accuracy === 100 && this.select(lesson);
    dialog.popup();
  }
}
