/*
 * Shows the chapters of all three sections with the number of questions still to mend in each, and
 * opens those questions when a chapter is tapped. `errors` is the one source for the cells, the
 * praise and the hand. `fill` draws all of them from it, and `renew` replaces it and fills again
 * after the detail view closes. Lists and sections are matched by their place, so `lists` must
 * keep the order of `SECTIONS`.
 */
import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { patiently } from '../../../app/patiently';
import { showTopics } from '../../../app/showHelp';
import { SECTIONS } from '../../../core/tables/grammarSections';
import { assign } from '../../../engine/assign';
import { list, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { MovingHand } from '../../../figures/MovingHand';
import { backdrop, box, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { fitText } from '../../../kit/runTime/fitText';
import { COLOR, FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { helpCorner, wayBack } from '../../../kit/topBar';
import type { GrammarErrors } from '../../../net/protocol/grammar';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { isPerfect } from '../catalogue';
import { laterSign, sheet } from '../parts';
import { GrammarErrorDetailView } from './GrammarErrorDetailView';

const { grammarTrainService } = PbServiceManager;

/**
 * A name is fitted into this width, which leaves 16 free on each side of a cell 238 wide.
 */
const NAME_ROOM = 206;
/**
 * A list takes only its height from here, because the later `width: 1008` replaces the width. Four
 * cells of 238 and three gaps of 12 need 988 of it.
 */
const CELL = { width: 238, height: 166 };

/** A chapter with its picture, and how many of its questions are to mend. */
const cell = () =>
  box(
    { ...CELL, mouseEnabled: true },
    picture('img/grammarTrain/chapter.png', { x: 4, y: 8, width: 230, height: 154 }),
    picture('', { var: 'signImg', x: 104, y: 66, width: 170, height: 76, ...MIDDLE }),
    laterSign(44, 28),
    title({ var: 'nameTxt', x: 119, y: 134, size: 25 }),
    picture('', { var: 'countImg', x: 206, y: 34, width: 54, height: 54, ...MIDDLE }),
    title({ var: 'countTxt', x: 206, y: 33, size: 26 }),
  );

/** More chapters than a row holds are scrolled to. */
const block = <const V extends string>(place: V, index: number) =>
  box(
    { x: 62, y: 104 + 190 * index },
    picture(`img/grammarTrain/section${index + 1}.png`, { width: 164, height: 172 }),
    title({ text: SECTIONS[index].name, x: 82, y: 152, size: 23 }),
    list({ var: place, x: 174, y: 4, ...CELL, width: 1008, repeatX: 4, spaceX: 12, ...SCROLLS }, cell()),
  );

/**
 * The praise lies over the top of the screen, and `fill` decides whether it is seen.
 */
class GrammarErrorBookViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/grammarTrain/Background.png'),
    sheet(40, 1220),
    block('wordsList', 0),
    block('sentencesList', 1),
    block('tensesList', 2),
    box({ var: 'topsp' }, wayBack('语法错题本', undefined, 260), helpCorner('helpBtn')),
    box(
      { var: 'noErrorsBox', x: 700, y: 44 },
      node('Rect', {
        x: -250,
        y: -32,
        width: 500,
        height: 64,
        radius: 32,
        fillColor: COLOR.page,
        lineColor: '#55b833',
        lineWidth: 4,
      }),
      label({ text: '真棒，现在一道错题也没有！', x: 24, ...MIDDLE, size: 28, font: FONT.title }),
      picture('img/review/owl.png', { x: -246, y: -4, width: 88, height: 88, ...MIDDLE }),
    ),
  ),
) {}

/** How many questions of each chapter were answered wrong, and not right since. */
export class GrammarErrorBookView extends GrammarErrorBookViewUI {
  private readonly openOne = oneOver(this);
  /**
   * The place in this array is the place of the section in `SECTIONS`; `fill` and the hand both
   * count on it.
   */
  private readonly lists = [this.wordsList, this.sentencesList, this.tensesList];
  /** To the first chapter with something to mend, and back when there is none. */
  private readonly hand = new MovingHand(() => {
    // The fields are read when the target is looked for and not when the hand is made, so errors
    // that were renewed count.
    const { errors, lists } = this;
    const first = errors.find(({ ErrorNum }) => ErrorNum > 0);
    if (!first) return this.closeBtn;
    // The cell is found by counting within the chapter's own section, with the same filter as in
    // `fill`. If the first chapter to mend is the third one of its section, the index is 2,
    // however many chapters of other sections come before it.
    const index = errors.filter(({ PId }) => PId === first.PId).indexOf(first);
    return lists[SECTIONS.findIndex(({ id }) => id === first.PId)].cellAt(index);
  });

  constructor(private errors: GrammarErrors[]) {
    super();
    this.name = 'GrammarErrorBookView';
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', () => showTopics('语法训练错题'), this);
    keepFit(this);
    // This comes last, because it fills the lists and then calls the hand to one of their cells.
    this.fill();
  }

  private fill() {
    const { errors, lists } = this;
    // `every` is true for an empty array, so the praise also shows when no chapters came at all.
    this.noErrorsBox.visible = errors.every(({ ErrorNum }) => !ErrorNum);
    for (const [i, chapters] of lists.entries()) {
      const ofSection = errors.filter(({ PId }) => PId === SECTIONS[i].id);
      chapters.show(ofSection, (each, { Id, Name, ErrorNum }) => {
        each.signImg.skin = `img/grammarTrain/chapter${Id}.png`;
        each.nameTxt.text = Name;
        fitText(each.nameTxt, NAME_ROOM);
        each.laterBox.visible = isPerfect(Name);
        assign(each.countTxt, { text: `${ErrorNum}`, strokeColor: ErrorNum ? '#a8211a' : '#2f7d19' });
        each.countImg.skin = ErrorNum ? 'img/review/badge.png' : 'img/review/today.png';
      });
      // Set anew at each filling, so that a tapped index is looked up in the chapters now shown
      // and not in those from before `renew`.
      chapters.onCellTap = (index) => this.openOne(() => this.mend(ofSection[index]));
    }
    this.hand.callOn();
  }

  private async mend(chapter: GrammarErrors) {
    // A chapter without errors has nothing to open, though its cell still takes the tap.
    if (!chapter.ErrorNum) return;
    // `PId` names the parent of what is asked for: here it is the chapter, while in the records of
    // this view it is the section.
    const answer = await patiently(this, grammarTrainService.getRecordErrSubs, { PId: chapter.Id });
    if (!answer?.Data?.length) return;
    const view = new GrammarErrorDetailView(chapter, answer);
    view.closeHandler = () => this.renew();
    view.show();
    return view;
  }

  private async renew() {
    const answer = await grammarTrainService.getCurriculumRecordErrs(this);
    // Without an answer the old counts stay on the screen.
    if (!answer?.Data) return;
    this.errors = answer.Data;
    this.fill();
  }
}
