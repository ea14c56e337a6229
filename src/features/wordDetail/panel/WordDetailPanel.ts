import { keepCovered } from '../../../app/fit';
import { GameData } from '../../../core/GameData';
import type { WordDetail } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import type { Cell, List } from '../../../engine/list/list';
import { stage } from '../../../engine/stage';
import type { Label } from '../../../engine/text/label';
import { tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { fitText } from '../../../kit/runTime/fitText';
import { MessageManager } from '../../../net/MessageManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { sentenceVoice } from '../../../sound/voicePaths';
import { collect, isCollected } from '../../../widgets/collection';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import { markedSentence } from './markedSentence';
import { PART, ROOM, SENTENCE, WordDetailPanelUI } from './WordDetailPanelUI';
import { partsIn, rootsOf, speechOf } from './wordRecord';

const SHOWN = 128;
/** One sentence is written in the first scale in which it fits its row, several in the last. */
const SCALES = [1.9, 1.7, 1.5];
/** From this level on, a pet would reach into the word above it. */
const TALL = 4;
const HIDDEN = 1300;
const SLIDE = 200;

const CHOSEN = { skin: 'img/newWordGame/tabBtn_s.png', color: '#452114' };
const OTHER = { skin: 'img/newWordGame/tabBtn.png', color: '#ffffff' };

const BADGES: Record<string, string> = {
  词根: 'img/myword/minirect_g.png',
  前缀: 'img/myword/minirect_r.png',
  后缀: 'img/myword/minirect_b.png',
};

/** The parts of a word beside each other. */
const BLOCKS = [
  { fillColor: '#e4f8cd', lineColor: '#55b833' },
  { fillColor: '#dcf0ff', lineColor: '#2f92f2' },
  { fillColor: '#ffe9d6', lineColor: '#ff9a1f' },
];

/** A sheet that slides up over the screen of a word and tells more of it. */
export class WordDetailPanel extends WordDetailPanelUI {
  private word = '';
  private chosen = 1;
  private readonly pages = [
    { tab: this.tab1, box: this.box1, isEmpty: () => !this.sentenceList.length },
    { tab: this.tab2, box: this.box2, isEmpty: () => !this.speechList.length },
    { tab: this.tab3, box: this.box3, isEmpty: () => !this.similarList.length },
    { tab: this.tab4, box: this.box4, isEmpty: () => !this.prefixTxt.text },
    { tab: this.tab5, box: this.box5, isEmpty: () => !this.rootList.length },
  ];
  private readonly picture = new WordPicture(this.wordImg);

  constructor() {
    super();
    this.name = 'WordDetailPanel';
    this.pages.forEach(({ tab }, i) => {
      tab.on('click', this.turnTo, this, i + 1);
    });
    this.hideBtn.on('click', this.hide, this);
    this.collectBtn.on('click', () => collect(this.word), this);
    this.petBox.addChild(playersPet()).scale = GameData.getPetModule().petLevel < TALL ? 0.95 : 0.75;
    MessageManager.addMessage('NewWord_List', this, this.showStar);
    keepCovered(this.bg);
    // Sentences are measured anew.
    stage.on('fonts', this.sentenceList.refresh, this.sentenceList);
  }

  setData(record: WordDetail) {
    const { Word, Sentences, Similars, Ancillary } = record;
    this.word = this.wordTxt.text = Word;
    this.picture.show(Word);
    this.showStar();
    this.showSentences(Sentences ?? []);
    fill(this.speechList, speechOf(record), (cell, { sp, tr }) => {
      cell.speechTxt.text = `${sp} ${tr}`;
    });
    fill(this.similarList, Similars ?? [], (cell, similar) => {
      cell.enTxt.text = similar.Word;
      cell.cnTxt.text = similar.Cn;
    });
    this.prefixTxt.text = Ancillary ?? '';
    this.showRoots(record);
    this.changeTab(this.chosen);
  }

  private showSentences(sentences: NonNullable<WordDetail['Sentences']>) {
    fill(this.sentenceList, sentences, (cell, sentence) => {
      const runs = markedSentence(this.word, sentence, 25, 20);
      for (const scale of sentences.length > 1 ? SCALES.slice(-1) : SCALES) {
        assign(cell.sentenceTxt, { runs, scale, width: SENTENCE / scale });
        if (cell.sentenceTxt.textHeight * scale <= cell.height) break;
      }
    });
    this.sentenceList.onCellTap = (index, part) => {
      const { En } = sentences[index];
      if (part === 'soundImg' && En) SoundUtil.playSound(sentenceVoice(En, GameData.useUS));
    };
  }

  private showRoots(record: WordDetail) {
    fill(this.rootList, rootsOf(record), (cell, { kind, text }) => {
      cell.rootBg.skin = BADGES[kind];
      cell.rootTxt.text = kind;
      const parts = partsIn(text);
      cell.itemTxt.text = parts.length ? '' : text;
      cell.partList.show(parts, (block, { part, meaning }, i) => {
        assign(block.partBg, BLOCKS[i % BLOCKS.length]);
        block.partTxt.text = part;
        fitText(block.partTxt, PART.width - 20);
        block.meaningTxt.text = meaning;
        block.plusTxt.visible = i > 0;
      });
      cell.partList.scale = Math.min(1, ROOM.width / cell.partList.width);
    });
  }

  // ---- the sheet

  /** Opens the sheet on this page, counted from 1. */
  override show(tab = 1) {
    SoundUtil.playLocalSound('sound/moreShow.wav');
    this.changeTab(tab);
    this.visible = true;
    this.detailBox.y = HIDDEN;
    tween(this.detailBox, { y: SHOWN }, SLIDE, { ease: 'quadOut' });
  }

  hide() {
    SoundUtil.playLocalSound('sound/moreShow.wav');
    const done = () => {
      this.visible = false;
    };
    tween(this.detailBox, { y: HIDDEN }, SLIDE, { ease: 'quadIn', done });
  }

  private turnTo(tab: number) {
    SoundUtil.playLocalSound('sound/studyTab.wav');
    this.changeTab(tab);
  }

  private changeTab(chosen: number) {
    this.chosen = chosen;
    this.emptyTxt.visible = this.pages[chosen - 1].isEmpty();
    this.pages.forEach(({ tab, box, isEmpty }, i) => {
      const isChosen = i + 1 === chosen;
      const { skin, color } = isChosen ? CHOSEN : OTHER;
      (tab.child('bg') as Image).skin = skin;
      (tab.child('tabTxt') as Label).color = color;
      tab.gray = !isChosen && isEmpty();
      box.visible = isChosen;
    });
  }

  private showStar() {
    this.collectBtn.skin = `img/myword/${isCollected(this.word) ? 'star_wrong' : 'common icon_star_red'}.png`;
  }
}

/** Rows stand in the middle of the room, and scroll where it is too small. */
function fill<Parts, Item>(rows: List<Parts>, items: Item[], draw: (cell: Cell<Parts>, item: Item) => void) {
  rows.show(items, draw);
  rows.autoSize('height');
  rows.height = Math.min(rows.height, ROOM.height);
}
