/*
 * Shows the chapters of one grammar section as stalls and, under them, the entries of the chapter
 * that is open. The constructor picks the chapter to go on with, and choose draws both lists from
 * it, as does a tap on another stall. An entry opens a lesson view or fetches the questions of the
 * practice. When such a view closes, renew fetches the chapters with their scores again and goes
 * back through choose. The hand reads the same chapters, chapter and entries, so choose sets them
 * before it calls the hand.
 */
import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { patiently } from '../../../app/patiently';
import { showTopics } from '../../../app/showHelp';
import type { GrammarChapter } from '../../../core/grammarRecords';
import { assign } from '../../../engine/assign';
import { MovingHand } from '../../../figures/MovingHand';
import { COLOR } from '../../../kit/style';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { isPerfect, lampOfScore, lampSkin, placeSkin, sectionName } from '../catalogue';
import { GrammarLearnView } from '../lesson/GrammarLearnView';
import { GrammarTitleView } from '../questions/GrammarTitleView';
import { type Entry, entriesOf, nextChapter, nextOf } from './entries';
import { GrammarTrainInnerViewUI } from './GrammarTrainInnerViewUI';

const { grammarTrainService } = PbServiceManager;

/** The chapters of a section, and the lessons of the one that is open. */
export class GrammarTrainInnerView extends GrammarTrainInnerViewUI {
  private readonly openOne = oneOver(this);
  private chapter: GrammarChapter;
  private entries: Entry[] = [];
  /** To what comes next: in this chapter, in another one, or outside when all of the section is known. */
  private readonly hand = new MovingHand(() => {
    const { chapters, chapter, entries } = this;
    const next = nextChapter(chapters);
    if (!next) return this.closeBtn;
    // The entry list holds only the open chapter, so an entry can be pointed at only there. If
    // another chapter comes next, the hand goes to its stall instead.
    const entry = next.Id === chapter.Id ? nextOf(entries) : undefined;
    return entry ? this.entryList.cellOf(entry) : this.chapterList.cellOf(next);
  });

  constructor(private chapters: GrammarChapter[]) {
    super();
    this.name = 'GrammarTrainInnerView';
    // The section is read from the first chapter, so the array must not be empty: this line would
    // throw.
    const [{ PId }] = chapters;
    this.titleTxt.text = sectionName(PId);
    this.bg.skin = placeSkin(PId);
    this.closeBtn.on('click', this.close, this);
    this.helpBtn.on('click', this.showHelp, this);
    this.chapterList.onCellTap = (index) => this.choose(this.chapters[index]);
    this.entryList.onCellTap = (index) => this.openOne(() => this.enter(this.entries[index]));
    keepFit(this);
    // A player who comes in sees at once where to go on.
    this.chapter = nextChapter(chapters) ?? chapters[0];
    this.choose(this.chapter);
  }

  private choose(open: GrammarChapter) {
    this.chapter = open;
    this.chapterList.show(this.chapters, (stall, { Id, Name, SubFlag, Score }) => {
      stall.stallImg.skin = `img/grammarTrain/${Id === open.Id ? 'stall_open' : 'stall'}.png`;
      stall.signImg.skin = `img/grammarTrain/chapter${Id}.png`;
      stall.wordsImg.skin = `img/grammarTrain/words${Id}.png`;
      stall.titleTxt.text = Name;
      stall.laterBox.visible = isPerfect(Name);
      assign(stall.lampImg, { visible: !SubFlag, skin: lampSkin(lampOfScore(Score), 'b') });
    });
    this.showEntries();
    this.hand.callOn();
  }

  private showEntries() {
    const entries = entriesOf(this.chapter);
    this.entries = entries;
    this.entryList.show(entries, (cell, { kind, name, icon, lamp }) => {
      // entriesOf gives the practice lamp 1 before it is passed and 4 afterwards.
      const isPractice = kind === 'practice';
      // Until the practice is passed, its crown is grey, and coins wait.
      assign(cell.iconImg, { skin: icon, gray: isPractice && lamp === 1 });
      cell.coinImg.visible = isPractice && lamp === 1;
      assign(cell.nameTxt, { text: name, color: isPractice ? COLOR.right : COLOR.dark });
    });
  }

  private async enter({ kind, id }: Entry) {
    if (kind === 'practice') return this.practise(this.chapter);
    // A preview comes here too, and its id is that of the chapter, not of a lesson.
    const view = new GrammarLearnView(this.chapter, id);
    view.closeHandler = () => this.renew();
    view.show();
    return view;
  }

  private async practise({ Id, Name, PId }: GrammarChapter) {
    const answer = await patiently(this, grammarTrainService.getCompSubs, { CId: Id });
    if (!answer?.Data?.length) return;
    const view = new GrammarTitleView(answer.Data, { id: Id, name: `${Name}-综合练习`, section: PId });
    view.closeHandler = () => this.renew();
    view.show();
    return view;
  }

  /** Lamps may have been won. */
  private async renew() {
    const answer = await grammarTrainService.getCurriculumScores(this, { PId: this.chapters[0].PId });
    // Without an answer the old chapters stay, so the array never becomes empty.
    if (!answer?.Data?.length) return;
    this.chapters = answer.Data;
    // The answer brings new records, so the open chapter is found again by its Id; the old object
    // would keep the old lamps. If it is gone, the first one opens.
    this.choose(this.chapters.find(({ Id }) => Id === this.chapter.Id) ?? this.chapters[0]);
  }

  private showHelp() {
    const hasPerfect = this.chapters.some(({ Name }) => isPerfect(Name));
    showTopics('语法训练章节', hasPerfect ? {} : { 现在完成时: '' });
  }
}
