/*
 * Slides a sheet of six pages about one word up over its host screen, with tabs, voices, a nodding
 * pet and a star for collecting. Data comes in through setData, which fills the pages by
 * fillPages; changeTab then asks the filled lists which pages have anything to show. show and hide
 * move the sheet and leave the record alone, so a host can fill it long before it opens. Voices
 * asked for by the pages come back through say, which remembers the last path to stop it.
 */
import { keepCovered } from '../../../app/fit';
import { GameData } from '../../../core/GameData';
import { needTable } from '../../../core/packedTables';
import type { WordDetail } from '../../../core/wordRecords';
import type { Image } from '../../../engine/image';
import { stage } from '../../../engine/stage';
import type { Label } from '../../../engine/text/label';
import { stopTweens, tween } from '../../../engine/time/tween';
import { playersPet } from '../../../figures/playersPet';
import { writeInRow } from '../../../kit/message';
import { SoundUtil } from '../../../sound/SoundUtil';
import { wordVoice } from '../../../sound/voicePaths';
import { collect, followCollection, isCollected } from '../../../widgets/collection';
import { WordPicture } from '../../../widgets/playing/WordPicture';
import { fillPages } from './fillPages';
import { WORD_Y, WordDetailPanelUI } from './WordDetailPanelUI';

const SHOWN = 128;
/** From this level on, a pet would reach into the word above it. */
const TALL = 4;
/** Room for the word beside its sound. */
const WIDEST = 290;
/**
 * Beyond the foot: the panel is 700 high, so at 1300 the sheet starts 600 below it.
 */
const HIDDEN = 1300;
const SLIDE = 200;

const CHOSEN = { skin: 'img/newWordGame/tabBtn_s.png', color: '#452114' };
const OTHER = { skin: 'img/newWordGame/tabBtn.png', color: '#ffffff' };

/** A sheet that slides up over the screen of a word and tells more of it. */
export class WordDetailPanel extends WordDetailPanelUI {
  private record?: WordDetail;
  /**
   * Counted from 1 like the tabs, and kept when a new record comes in.
   */
  private chosen = 1;
  private spoken = '';
  /**
   * The place in this array is the page number less one, whatever the order of the tabs on screen.
   * isEmpty is a function because the lists are filled later and again for each record.
   */
  private readonly pages = [
    { tab: this.tab1, box: this.box1, isEmpty: () => !this.sentenceList.length },
    { tab: this.tab2, box: this.box2, isEmpty: () => !this.speechList.length },
    { tab: this.tab3, box: this.box3, isEmpty: () => !this.similarList.length },
    { tab: this.tab4, box: this.box4, isEmpty: () => !this.prefixTxt.runs.length },
    { tab: this.tab5, box: this.box5, isEmpty: () => !this.rootList.length },
    { tab: this.tab6, box: this.box6, isEmpty: () => !this.oppositeList.length },
  ];
  private readonly picture = new WordPicture(this.wordImg);

  constructor() {
    super();
    this.name = 'WordDetailPanel';
    this.pages.forEach(({ tab }, i) => {
      tab.on('click', this.turnTo, this, i + 1);
    });
    this.hideBtn.on('click', this.hide, this);
    this.wordBox.on('click', () => this.say(wordVoice(this.word, GameData.useUS)), this);
    this.petBox.on('click', this.nod, this);
    this.collectBtn.on('click', () => collect(this.word), this);
    this.petBox.addChild(playersPet()).scale = GameData.getPetModule().petLevel < TALL ? 0.95 : 0.7;
    followCollection(this, this.showStar);
    keepCovered(this.bg);
    stage.on('fonts', this.write, this);
  }

  /**
   * The record has to be set first, since the word is read from it. write comes before changeTab,
   * which judges pages by what is in them; the other way round, tabs would follow the previous
   * word.
   */
  setData(record: WordDetail) {
    this.record = record;
    this.imgFrame.visible = this.picture.show(this.word);
    this.saidBox.y = this.imgFrame.visible ? WORD_Y.below : WORD_Y.alone;
    this.showStar();
    this.write();
    this.changeTab(this.chosen);
  }

  /** How large the texts are depends on the fonts that are there. */
  private write() {
    // Fonts may arrive before the first record does.
    if (!this.record) return;
    writeInRow(this.wordTxt, this.word, WIDEST, 40);
    fillPages(this, this.record, (path) => this.say(path));
  }

  private get word() {
    return this.record?.Word ?? '';
  }

  /** A new voice cuts the last one short. */
  private say(path: string) {
    SoundUtil.stopSound(this.spoken);
    this.spoken = path;
    SoundUtil.playSound(path);
    this.nod();
  }

  private nod() {
    const { petBox } = this;
    // Quick taps would otherwise leave two nods pulling at the same scale.
    stopTweens(petBox);
    const done = () => tween(petBox, { scaleY: 1 }, 400, { ease: 'backOut' });
    tween(petBox, { scaleY: 0.88 }, 100, { done });
  }

  // ---- the sheet

  /** Opens the sheet on this page, counted from 1. */
  override show(tab = 1) {
    SoundUtil.playLocalSound('sound/moreShow.wav');
    this.changeTab(tab);
    // By it, parts of the word know whether they have a voice.
    needTable('SplitColorData');
    this.visible = true;
    this.detailBox.y = HIDDEN;
    tween(this.detailBox, { y: SHOWN }, SLIDE, { ease: 'quadOut' });
  }

  hide() {
    SoundUtil.playLocalSound('sound/moreShow.wav');
    // Hidden only after the slide, or the way down would not be seen.
    const done = () => {
      this.visible = false;
    };
    tween(this.detailBox, { y: HIDDEN }, SLIDE, { ease: 'quadIn', done });
  }

  private turnTo(tab: number) {
    SoundUtil.playLocalSound('sound/studyTab.wav');
    this.changeTab(tab);
  }

  /**
   * Takes 1 to 6; another number finds no page and throws. An empty page that is chosen keeps its
   * tab and shows emptyTxt in place of its box, while other empty pages lose their tabs.
   */
  private changeTab(chosen: number) {
    this.chosen = chosen;
    this.emptyTxt.visible = this.pages[chosen - 1].isEmpty();
    this.pages.forEach(({ tab, box, isEmpty }, i) => {
      const isChosen = i + 1 === chosen;
      const { skin, color } = isChosen ? CHOSEN : OTHER;
      (tab.child('bg') as Image).skin = skin;
      (tab.child('tabTxt') as Label).color = color;
      tab.visible = isChosen || !isEmpty();
      box.visible = isChosen && !isEmpty();
    });
  }

  private showStar() {
    this.collectBtn.skin = `img/myword/${isCollected(this.word) ? 'star_wrong' : 'common icon_star_red'}.png`;
  }
}
