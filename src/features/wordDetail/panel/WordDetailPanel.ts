import { GameData } from '../../../core/GameData';
import type { WordDetail } from '../../../core/wordRecords';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import type { Label } from '../../../engine/text/label';
import { tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { MessageManager } from '../../../net/MessageManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import { sentenceVoice } from '../../../sound/voicePaths';
import { collect, isCollected } from '../../../widgets/collection';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import { markedSentence } from './markedSentence';
import { ROOM, SENTENCE, WordDetailPanelUI } from './WordDetailPanelUI';
import { partsIn, rootsOf, speechOf } from './wordRecord';

const SHOWN = 128;
/** Letters of a sentence that would need a third line if it were written large. */
const LONG = 45;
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
  private readonly tabs = [this.tab1, this.tab2, this.tab3, this.tab4, this.tab5];
  private readonly pages = [this.box1, this.box2, this.box3, this.box4, this.box5];
  /** How many rows there are on each page. */
  private filled: number[] = [];
  private readonly picture = new WordPicture(this.wordImg);

  constructor() {
    super();
    this.name = 'WordDetailPanel';
    this.tabs.forEach((tab, i) => {
      tab.on('click', this.turnTo, this, i + 1);
    });
    this.hideBtn.on('click', this.hide, this);
    this.collectBtn.on('click', () => collect(this.word), this);
    this.petBox.addChild(playersPet()).scale = GameData.getPetModule().petLevel < TALL ? 0.95 : 0.75;
    MessageManager.addMessage('NewWord_List', this, this.showStar);
    assign(this.bg, { width: 2 * stage.width, height: 2 * stage.height });
  }

  setData(record: WordDetail) {
    const { Word, Sentences = [], Similars = [], Ancillary = '' } = record;
    const [meanings, roots] = [speechOf(record), rootsOf(record)];
    this.word = this.wordTxt.text = Word;
    this.picture.show(Word);
    this.showStar();
    this.showSentences(Sentences);
    this.speechList.show(meanings, (cell, { sp, tr }) => {
      cell.speechTxt.text = `${sp} ${tr}`;
    });
    this.similarList.show(Similars, (cell, similar) => {
      cell.enTxt.text = similar.Word;
      cell.cnTxt.text = similar.Cn;
    });
    this.prefixTxt.text = Ancillary;
    this.showRoots(roots);
    this.filled = [Sentences, meanings, Similars, Ancillary, roots].map(({ length }) => length);
    for (const rows of [this.sentenceList, this.speechList, this.similarList, this.rootList]) fit(rows);
    this.changeTab(this.chosen);
  }

  private showSentences(sentences: NonNullable<WordDetail['Sentences']>) {
    this.sentenceList.show(sentences, (cell, sentence) => {
      const runs = markedSentence(this.word, sentence, 25, 20);
      const scale = sentence.En.length > LONG ? 1.5 : 1.9;
      assign(cell.sentenceTxt, { runs, scale, width: SENTENCE / scale });
    });
    this.sentenceList.onCellTap = (index, part) => {
      const { En } = sentences[index];
      if (part === 'soundImg' && En) SoundUtil.playSound(sentenceVoice(En, GameData.useUS));
    };
  }

  private showRoots(roots: ReturnType<typeof rootsOf>) {
    this.rootList.show(roots, (cell, { kind, text }) => {
      cell.rootBg.skin = BADGES[kind];
      cell.rootTxt.text = kind;
      const parts = partsIn(text);
      cell.itemTxt.text = parts.length ? '' : text;
      cell.partList.show(parts, (block, { part, meaning }, i) => {
        assign(block.partBg, BLOCKS[i % BLOCKS.length]);
        block.partTxt.text = part;
        block.meaningTxt.text = meaning;
        block.plusTxt.visible = i > 0;
      });
      cell.partList.autoSize();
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
    this.emptyTxt.visible = !this.filled[chosen - 1];
    this.tabs.forEach((tab, i) => {
      const isChosen = i + 1 === chosen;
      const { skin, color } = isChosen ? CHOSEN : OTHER;
      (tab.child('bg') as Image).skin = skin;
      (tab.child('tabTxt') as Label).color = color;
      tab.gray = !isChosen && !this.filled[i];
      this.pages[i].visible = isChosen;
    });
  }

  private showStar() {
    this.collectBtn.skin = `img/myword/${isCollected(this.word) ? 'star_wrong' : 'common icon_star_red'}.png`;
  }
}

/** Rows stand in the middle of the room, and scroll where it is too small. */
function fit(rows: GameNode) {
  rows.autoSize('height');
  rows.height = Math.min(rows.height, ROOM.height);
}
