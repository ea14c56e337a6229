import { showHelp } from '../../app/showHelp';
import { Tool } from '../../app/Tool';
import type { WordDetail } from '../../core/wordRecords';
import { assign } from '../../engine/assign';
import { free, load } from '../../engine/load/load';
import { sounds } from '../../engine/sound/sounds';
import { clock } from '../../engine/time/clock';
import { tween } from '../../engine/time/tween';
import { ImgUtil } from '../../figures/ImgUtil';
import { playersPet } from '../../figures/playersPet';
import type { DictionaryEntry } from '../../net/protocol/dictionary';
import { PbServiceManager } from '../../service/PbServiceManager';
import { SoundUtil } from '../../sound/SoundUtil';
import { collect, followCollection, isCollected } from '../../widgets/collection';
import { ContentColumn } from './column/ContentColumn';
import { SortPanel } from './column/SortPanel';
import { DetailGuide } from './DetailGuide';
import { SpellingArea, Tab } from './spelling/SpellingArea';
import { SpellingVoice } from './spelling/SpellingVoice';
import { WordDetailViewUI } from './WordDetailViewUI';

declare module '../../engine/events' {
  interface NodeEvents {
    /** The player wants another word. */
    next: [];
    previous: [];
  }
}

const PLACEHOLDER = 'img/wordGame/img_placeholder.png';
/** The next and previous buttons work once in this time. */
const CLICK_LOCK = 1000;
const MORE = 'img/wordDetail/more.png';
const LESS = 'img/wordDetail/hidePanel.png';
/** Never above the word, where it would look like the word's picture. Sounds and buttons leave it only a corner. */
const PET_AT = { meadow: { x: 426, y: 610, scale: 1.5 }, corner: { x: 172, y: 616, scale: 0.8 } };

/**
 * Everything about one word. It stands in a dialog of its own, or in guided study, which shows one word after the
 * other in the same page.
 */
export class WordDetailView extends WordDetailViewUI {
  word = '';
  private readonly guide = new DetailGuide(this, () => this.spelling.otherTabs);
  private readonly column = new ContentColumn(this, () => this.guide.begin());
  private readonly sorting = new SortPanel(this, this.column.order);
  private readonly spelling = new SpellingArea(
    this,
    () => this.voice.playWordSound(),
    () => this.voice.stopChain(),
  );
  private readonly voice = new SpellingVoice(this.spelling);
  private readonly pet = this.petBox.addChild(playersPet());
  private clickLock = false;
  private isShowMore = true;

  constructor(wordData: WordDetail) {
    super();
    this.name = 'WordDetailView';
    this.detailPanel.scroller.barVisible = false;
    this.pet.scale = 0.6;
    this.addEvents();
    this.placeFigures();
    this.setWordData(wordData);
  }

  private addEvents() {
    for (const [index, tab] of this.spelling.tabs.entries()) tab.on('click', this.onSpellChange, this, index);
    this.helpBtn.on('click', this.onHelp, this);
    this.sortBtn.on('click', this.sorting.show, this.sorting);
    this.saveBtn.on('click', this.onSave, this);
    this.collectBtn.on('click', () => collect(this.word), this);
    this.nextBtn.on('click', this.onNext, this);
    this.preBtn.on('click', this.onPrevious, this);
    followCollection(this, this.showStar);
  }

  /** False until all boxes of the word are there. */
  get isRenderComplete() {
    return this.column.isComplete;
  }

  get isInGuide() {
    return this.guide.isInGuide;
  }

  // ---- the word

  async setWordData(wordData: WordDetail) {
    const { Word } = wordData;
    this.word = Word;
    this.voice.stop();
    this.column.clear();
    this.showPicture();
    this.showStar();
    this.guide.showFinger();
    const entry = await PbServiceManager.mywordService.getWordThirdLibInfo(this, { word: Word });
    if (this.word === Word) this.fill(wordData, entry?.Data);
  }

  /** Fields that the dictionary doesn't know are left out. */
  private fill(wordData: WordDetail, entry?: DictionaryEntry) {
    this.spelling.show(wordData, entry);
    this.column.show(wordData, entry ?? {});
    this.voice.soon();
  }

  private showPicture() {
    const { word } = this;
    const address = ImgUtil.getWordImgUrl(word);
    this.detailImg.skin = this.wordImg.skin = '';
    this.imgBg.visible = ImgUtil.hasWordImg(word);
    this.placeFigures();
    if (!this.imgBg.visible) return;
    load(address, {
      done: (picture) => {
        if (!this.isClose && this.word === word)
          this.detailImg.skin = this.wordImg.skin = picture ? address : PLACEHOLDER;
        // From here on the pictures themselves keep the file.
        free(address);
      },
    });
  }

  // ---- how it is shown and said

  /** The picture stands beside the word only while the column, which begins with it, is put away. */
  private placeFigures() {
    this.spelling.place(!this.isShowMore && this.imgBg.visible);
    this.pet.visible = this.isShowMore;
    const isWhole = this.spelling.tab === Tab.whole;
    assign(this.petBox, isWhole && !this.btnBox.visible ? PET_AT.meadow : PET_AT.corner);
  }

  private onSpellChange(index: number) {
    if (!this.spelling.choose(index)) return;
    this.placeFigures();
    sounds.stopAll();
    this.voice.stop();
    SoundUtil.playLocalSound('sound/click.wav');
    this.spelling.changeSpellType();
    this.voice.soon();
  }

  private onHelp() {
    if (this.spelling.tab === Tab.split) showHelp('拆分规则');
    else showHelp('拼读规则');
  }

  // ---- boxes and collection

  private onSave() {
    this.sorting.hide();
    this.column.save();
  }

  private showStar() {
    this.collectBtn.gray = !isCollected(this.word);
  }

  // ---- guided study

  /** One word after the other, with the page of boxes put away. */
  setStudyMode() {
    this.closeBtn.visible = false;
    for (const node of [this.moreImg, this.btnBox, this.modeTipTxt]) node.visible = true;
    this.showMorePage(false);
    this.setFirstWordStatus();
  }

  /** While the screen around it moves in, nothing is said. */
  setAppearAniStatus(isMoving: boolean) {
    this.voice.setAppearAniStatus(isMoving);
  }

  setFirstWordStatus() {
    this.preBtn.gray = true;
    this.nextBtn.gray = false;
    this.nextLabel.text = '下一词';
  }

  setMiddleWordStatus() {
    this.preBtn.gray = this.nextBtn.gray = false;
    this.nextLabel.text = '下一词';
  }

  setLastWordStatus() {
    this.preBtn.gray = false;
    this.nextLabel.text = '完成';
  }

  /** Whether the page of boxes is shown now; the host makes room for it. Nothing while the guide leads. */
  shorOrHideMore() {
    if (this.isInGuide) return;
    Tool.closeGuide();
    this.showMorePage(!this.isShowMore);
    this.guide.again();
    return this.isShowMore;
  }

  private showMorePage(shows: boolean) {
    const { morePage, moreImg } = this;
    this.isShowMore = shows;
    moreImg.skin = shows ? LESS : MORE;
    this.placeFigures();
    morePage.mouseEnabled = shows ? undefined : false;
    tween(morePage, { alpha: shows ? 1 : 0 }, 200);
  }

  private onNext() {
    if (!this.lockClicks()) return;
    this.emit('next');
    this.guide.goOn();
  }

  private onPrevious() {
    if (this.lockClicks()) this.emit('previous');
  }

  /** A player who taps before the next word is there means the word that was left. */
  private lockClicks() {
    if (this.clickLock || !this.isRenderComplete) return false;
    this.clickLock = true;
    clock.after(CLICK_LOCK, this.unlockClicks, this);
    return true;
  }

  private unlockClicks() {
    this.clickLock = false;
  }

  /** Says nothing any more, also while the page is still seen leaving. */
  hush() {
    this.voice.stop();
  }

  override destroy() {
    if (this.destroyed) return;
    this.isClose = true;
    this.hush();
    this.column.clear();
    this.sorting.hide();
    super.destroy();
  }
}
