/*
 * Shows the lessons of a chapter as pages in a frame, with a list to choose from and a button that
 * leads on. `select` opens a page, and `goOn` moves to the next page or, where there are
 * questions, starts them. When questions were handed in, `renew` fetches the chapter again,
 * redraws the lamps and points the hand to what comes next. The list, the lamps and the hand all
 * read from `chapter` and `selected`, so these two have to be brought up to date first.
 */
import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { patiently } from '../../../app/patiently';
import { showTopics } from '../../../app/showHelp';
import type { GrammarChapter, GrammarLesson } from '../../../core/grammarRecords';
import { nextStep } from '../../../core/rules/grammar';
import { assign } from '../../../engine/assign';
import { list } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { PageFrame } from '../../../engine/pageFrame';
import { MovingHand } from '../../../figures/MovingHand';
import { pillButton, setTone } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { helpCorner, wayBack } from '../../../kit/topBar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { lampOfLesson, lampOfScore, lampSkin, placeSkin, sectionName } from '../catalogue';
import { fillRow, rowOf, sheet } from '../parts';
import { GrammarTitleView } from '../questions/GrammarTitleView';
import { entriesOf, nextChapter, nextOf } from '../sections/entries';
import { lessonAddress } from './lessonAddress';

/**
 * The box and the frame in it share this size, and the sheet behind sticks out by 14 on both
 * sides: x 316, width 964.
 */
const PAGE = { x: 330, y: 104, width: 936, height: 564 };

class GrammarLearnViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/Background.png'),
    sheet(PAGE.x - 14, PAGE.width + 28),
    box({ var: 'pageSp', ...PAGE }),
    picture('', { var: 'lampImg', x: 164, y: 166, width: 120, height: 120, ...MIDDLE }),
    list({ var: 'lessonList', x: 33, y: 250, repeatX: 1, repeatY: 6, spaceY: 8 }, rowOf()),
    pillButton({
      var: 'startBtn',
      textVar: 'startTxt',
      text: '开始闯关',
      x: 164,
      y: 634,
      width: 240,
      height: 76,
    }),
    box({ var: 'topsp' }, wayBack('语法训练', 'titleTxt', 700), helpCorner('helpBtn')),
  ),
) {}

/**
 * The lesson's fields are optional, so that the preview, which is made from the chapter, can be a
 * page too.
 */
type Page = Pick<GrammarChapter, 'Id' | 'Name' | 'SubFlag' | 'VideoUrl'> & Partial<GrammarLesson>;

/** What the lessons of a chapter teach, one page each, and the way to their questions. */
export class GrammarLearnView extends GrammarLearnViewUI {
  /**
   * Fields are set after `super()` has built the layout, so `pageSp` is there to take the frame.
   */
  private readonly frame = this.pageSp.addChild(new PageFrame());
  private readonly openOne = oneOver(this);
  /**
   * The constructor fills this through `select`, before anything reads it.
   */
  private selected!: Page;
  private readonly hand = new MovingHand();

  constructor(
    private readonly chapter: GrammarChapter,
    private selectId: number,
  ) {
    super();
    this.name = 'GrammarLearnView';
    this.titleTxt.text = chapter.Name;
    this.bg.skin = placeSkin(chapter.PId);
    assign(this.frame, { width: PAGE.width, height: PAGE.height });
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', this.showHelp, this);
    this.startBtn.on('click', this.goOn, this);
    this.lessonList.onCellTap = (index) => this.select(this.pages[index].Id);
    keepFit(this);
    // The last step, as it loads the page into the frame and fills the list, lamp and button.
    this.select(selectId);
  }

  /** The preview first; it has no questions. */
  private get pages(): Page[] {
    // The array and its preview are made anew at each read, so pages have to be compared by `Id`
    // and not as objects. The preview carries the chapter's own `Id`.
    const { Id, Name, VideoUrl, ChildNodes } = this.chapter;
    return [{ Id, Name: `${Name}的预览`, VideoUrl, SubFlag: 1 }, ...ChildNodes];
  }

  private select(id: number) {
    this.selectId = id;
    // An id that belongs to no page opens the preview.
    this.selected = this.pages.find(({ Id }) => Id === id) ?? this.pages[0];
    this.startTxt.text = this.selected.SubFlag ? '下一课' : '开始闯关';
    this.frame.url = lessonAddress(this.selected);
    // The open page is its own target here, which turns the button orange and takes the hand away.
    this.leadTo(this.selected.Id);
    this.showLamps();
  }

  /** After a page without questions comes the next one. */
  private goOn() {
    const { pages, selected } = this;
    if (!selected.SubFlag) return this.openOne(() => this.start());
    // After the last page it goes round to the preview: with three lessons the last one is at 3,
    // and there is no `pages[4]`.
    const at = pages.findIndex(({ Id }) => Id === selected.Id);
    this.select((pages[at + 1] ?? pages[0]).Id);
  }

  private showLamps() {
    const { Score, Name, SubFlag } = this.chapter;
    // The big lamp is for the whole chapter and follows its score, so 60 gives lamp 3 and 90 gives
    // lamp 4. The lamps in the rows follow the step reached in each lesson.
    this.lampImg.visible = !SubFlag;
    this.lampImg.skin = lampSkin(lampOfScore(Score), 'b');
    this.lessonList.show(this.pages, (row, page) =>
      fillRow(row, {
        name: page.Name,
        lamp: lampOfLesson(page),
        isSelected: page.Id === this.selectId,
        chapter: Name,
      }),
    );
  }

  private async start() {
    const { Id, Name, Difficulty } = this.selected;
    const { grammarTrainService } = PbServiceManager;
    // The questions are of the step after the one already reached, while `known` below passes on
    // the reached step itself, or 0 for a new lesson.
    const fields = { CId: Id, Difficulty: nextStep(Difficulty) };
    const answer = await patiently(this, grammarTrainService.getCurriculumSubs, fields);
    if (!answer) return;
    const name = `${this.chapter.Name}-${Name}`;
    const view = new GrammarTitleView(answer.Data, {
      id: Id,
      name,
      known: Difficulty ?? 0,
      section: this.chapter.PId,
    });
    // If nothing was handed in, the scores can't have changed here and nothing is asked.
    view.closeHandler = () => view.isHandedIn && this.renew();
    view.show();
    return view;
  }

  /** A lamp may have been won. */
  private async renew() {
    const { PId, Id } = this.chapter;
    const answer = await PbServiceManager.grammarTrainService.getCurriculumScores(this, { PId });
    const chapters = answer?.Data ?? [];
    const chapter = chapters.find((each) => each.Id === Id);
    if (!chapter) return;
    // The new values go into the same object, so `pages` gives the new lessons from here on.
    assign(this.chapter, chapter);
    // The page is looked up again, because the old one still holds the old step and `start` would
    // choose its questions by that.
    this.selected = this.pages.find((page) => page.Id === this.selectId) ?? this.selected;
    this.showLamps();
    // Only when this chapter is still the one to go on with is its next entry looked for. If
    // another chapter is next, or the entry is no lesson, the hand goes to the close button.
    const next = nextChapter(chapters)?.Id === Id ? nextOf(entriesOf(this.chapter)) : undefined;
    this.leadTo(next?.kind === 'lesson' ? next.id : undefined);
  }

  /** To the questions of the open page, to another page, or back when what comes next isn't here. */
  private leadTo(lesson?: number) {
    const { hand, pages, selected, startBtn, startTxt } = this;
    // Orange marks the button as the way on. For another lesson, or for none, it is blue and the
    // hand points elsewhere.
    setTone(startBtn, startTxt, lesson === selected.Id ? 'orange' : 'blue');
    if (lesson === selected.Id) hand.callTo(undefined);
    else
      hand.callTo(
        lesson ? this.lessonList.cellAt(pages.findIndex(({ Id }) => Id === lesson)) : this.closeBtn,
      );
  }

  private showHelp() {
    // The text about the way back names the section of this chapter, so it is put together here.
    showTopics('语法训练学习', { 返回: `点击返回键将会回到${sectionName(this.chapter.PId)}界面。` });
  }
}
