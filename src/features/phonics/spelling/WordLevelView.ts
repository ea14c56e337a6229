/*
 * Runs the board of one level: a grid of letter groups on one side, and the film and cards of the
 * chosen group on the other. `group` is the state that the parts share: the board marks it, the
 * film and cards belong to it, and `read` opens its words. When the reading screen reports a pass,
 * the group is marked in the level's own data, and closing that screen then leads on to the next
 * group still open.
 */
import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { patiently } from '../../../app/patiently';
import { GameData } from '../../../core/GameData';
import { mutipleWord, symbolData } from '../../../core/tables/letterBoards';
import { assign } from '../../../engine/assign';
import { MovingHand } from '../../../figures/MovingHand';
import { fitText } from '../../../kit/runTime/fitText';
import type { GroupBoard, PhonicsGroup } from '../../../net/protocol/phonics';
import { shell } from '../../../net/shell';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { say } from '../../../sound/say';
import { quietMusic } from '../../../sound/soundSettings';
import { showMoney } from '../../../widgets/showMoney';
import { CustomVideo } from '../../../widgets/video/CustomVideo';
import { isPassed, nextOpen } from './nextOpen';
import { ALONE, BOARD, FILM, GAP, KEY, KEYS, WordLevelViewUI } from './WordLevelViewUI';

/**
 * A key's picture is 88 wide (98 less 10), so letters of at most 78 keep 5 free on either side.
 */
const WIDEST_LETTERS = 78;

/** Where all rows are in sight, they share the board: some labels have more lines than a key is high. */
const gapOf = (rows: number) =>
  Math.max(GAP, Math.min(KEY.height / 2, Math.floor(BOARD.height / rows) - KEY.height));

/** The letter groups of a level: each has a film and cards, and words to read aloud. */
export class WordLevelView extends WordLevelViewUI {
  private readonly openOne = oneOver(this);
  private readonly video = new CustomVideo(FILM.width, FILM.height, true, true, '讲解视频');
  /** From a finished board a hand leads back to the levels. */
  private readonly hand = new MovingHand(() => (this.groups.every(isPassed) ? this.closeBtn : undefined));
  private group: PhonicsGroup;
  /** The card that is seen, from 1. */
  private card = 1;

  constructor(
    private readonly data: GroupBoard,
    private readonly boardLevel: string,
  ) {
    super();
    this.name = 'WordLevelView';
    keepFit(this);
    quietMusic(this);
    showMoney(this);
    // Levels count from 1 and the numerals from 0: level '2' picks index 1 and gives 二级. There are
    // numerals for levels 1 to 5.
    this.titleTxt.text = `${'一二三四五'[Number(boardLevel) - 1]}级`;
    this.showRate(data.FRate);
    this.hand.callOn();
    this.videoSp.addChild(this.video);
    this.closeBtn.on('click', this.close, this);
    this.preImg.on('click', () => this.turn(-1), this);
    this.nextImg.on('click', () => this.turn(1), this);
    this.contentImg.on('click', this.sayCard, this);
    this.nextBtn.on('click', () => this.openOne(() => this.read()), this);
    // A group must be set before `showBoard`, whose cells compare themselves with it. The first
    // one also serves as the choice when every group has been passed.
    [this.group] = data.List;
    this.showBoard();
    this.goTo(this.groups.find((group) => !isPassed(group)) ?? this.group);
  }

  private showBoard() {
    const { symbolList, wordList, data, boardLevel } = this;
    const labels = symbolData[boardLevel];
    symbolList.visible = !!labels;
    // Both lists need the same spacing, or labels and keys would drift apart. With 5 labels the
    // gap is 109 - 66 = 43, cut to half a key, 33; with 6 it is 91 - 66 = 25; with 18 it would be
    // negative, so GAP holds and the board scrolls.
    symbolList.spaceY = wordList.spaceY = labels ? gapOf(labels.length) : GAP;
    if (!labels) assign(wordList, ALONE);
    symbolList.show(labels ?? [], (cell, text) => {
      cell.symbolTxt.text = text;
    });
    if (symbolList.scrollBar) symbolList.scrollBar.barVisible = false;
    // The link runs one way: the keys move the labels along, and scrolling the labels doesn't move
    // the keys.
    wordList.on(
      'scroll',
      () => {
        symbolList.scrollValue = wordList.scrollValue;
      },
      this,
    );
    wordList.show(data.List, (cell, group) => {
      // An entry without letters keeps its place in the grid but stays invisible, so the groups
      // after it remain in their columns and rows.
      cell.visible = !!group.Letters;
      cell.chosenBg.visible = group === this.group;
      cell.itembg.skin = `img/dialog/${isPassed(group) ? 'greenbtn' : 'bluebtn'}.png`;
      cell.itemTxt.strokeColor = isPassed(group) ? '#2f7d19' : '#175bb0';
      cell.itemTxt.text = group.Letters;
      fitText(cell.itemTxt, WIDEST_LETTERS);
    });
    // The index counts the blank entries too, so it is looked up in the full list and not in
    // `groups`.
    wordList.onCellTap = (index) => this.choose(data.List[index]);
  }

  private showRate(rate: number) {
    this.rateTxt.text = `进度：${rate}%`;
  }

  // ---- the chosen group

  private choose(group: PhonicsGroup) {
    // Set before the refresh, because the cells find the chosen one by comparing with
    // `this.group`.
    this.group = group;
    this.wordList.refresh();
    // Back to the first card, as the new group may have fewer cards than the last one.
    this.card = 1;
    this.showCard();
    this.video.setUrl(group.VideoUrl);
  }

  /**
   * Letters that aren't in the table have a single card.
   */
  private get cards() {
    return mutipleWord[this.group.Letters] ?? 1;
  }

  private turn(way: 1 | -1) {
    const { cards } = this;
    // Turns in a circle, with `cards` added so that the remainder can't be negative. Of 3 cards, 3
    // forward gives (2 + 1 + 3) % 3 + 1 = 1, and 1 back gives (0 - 1 + 3) % 3 + 1 = 3.
    this.card = ((this.card - 1 + way + cards) % cards) + 1;
    this.showCard();
  }

  /**
   * Picture and sound are both found by this name. The number is added only where there are
   * several cards: the second of several for `a` is `a2`, a single one is plain `a`.
   */
  private get cardName() {
    return `${this.group.Letters}${this.cards > 1 ? this.card : ''}`;
  }

  private showCard() {
    this.preImg.visible = this.nextImg.visible = this.cards > 1;
    this.contentImg.skin = `${GameData.ASSETS_URL}/assets/spell/${this.cardName}.png`;
  }

  /** The film would talk into the card's word. */
  private sayCard() {
    this.video.pause();
    say(`${GameData.ASSETS_URL}/assets/sounds/spell/${this.cardName}.wav`, this);
  }

  // ---- its words

  private async read() {
    // Taken before the waiting starts, so the request and the screen opened later speak of the
    // same group even if another is tapped meanwhile.
    const { Id } = this.group;
    const { phonicsKidsService } = PbServiceManager;
    const answer = await patiently(this, phonicsKidsService.phonicsKidsGroupWord, { Id });
    if (!answer) return;
    if (!answer.Data?.SubJson) return void shell.alert('暂无数据');
    this.video.pause();
    const reading = await openScreen('SpellWordReadView', answer.Data, Id);
    // The close handler is set only once a pass is reported: a player who leaves the reading
    // without one stays at the same group.
    const passed = (id: number) => {
      this.pass(id);
      if (reading) reading.closeHandler = () => this.goOn();
    };
    reading?.on('pass', passed, this);
    return reading;
  }

  /**
   * Blank entries are left out, so they count neither towards the progress nor as the next group.
   */
  private get groups() {
    return this.data.List.filter(({ Letters }) => Letters);
  }

  /** The next group comes by itself. */
  private goOn() {
    // The search begins behind the current group and wraps round to those before it. Nothing is
    // found once all are passed, and a board that has been closed meanwhile doesn't move on.
    const next = nextOpen(this.groups, this.group);
    if (next && !this.isClose) this.goTo(next);
  }

  /** Its row comes into sight. */
  private goTo(group: PhonicsGroup) {
    const { wordList } = this;
    const place = this.data.List.indexOf(group);
    // The last row in sight may be cut off.
    const isSeen = wordList.cellAt(place) && wordList.cellAt(place + KEYS);
    // Scrolls to the entry one row above, so the group doesn't stick to the upper edge: place 14
    // scrolls to 8, and places in the first row to 0.
    if (!isSeen) wordList.scrollToIndex(Math.max(place - KEYS, 0));
    this.choose(group);
  }

  private pass(id: number) {
    const { groups } = this;
    // Changes the level's own data, from which the keys, the progress and the hand all read. The
    // flag is text here, which `isPassed` turns into a number before comparing.
    for (const group of groups) if (group.Id === id) group.PassFlag = '1';
    this.wordList.refresh();
    // The first figure came with the data; from here on it is counted on the spot, for example 7
    // of 12 groups give 58.
    this.showRate(Math.round((100 * groups.filter(isPassed).length) / groups.length));
    this.hand.callOn();
  }
}
