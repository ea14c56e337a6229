/*
 * Lists the levels of one word book and lets the player practise meanings or spelling in the
 * chosen one. The statuses from the server are turned into items by levelItems, and these fill the
 * cells, the box with the two modes and the target of the hand. A tap on an open level opens the
 * box, and a mode button fetches the words and starts the unit. Afterwards the statuses are
 * fetched again and everything is drawn from them, so the stars are not counted here.
 */
import { fitScreen } from '../../../app/fit';
import { hasStamina } from '../../../app/hasStamina';
import { oneOver } from '../../../app/oneOver';
import { patiently } from '../../../app/patiently';
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { progress } from '../../../core/progress';
import { WordMode } from '../../../core/rules/wordMode';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { ImgUtil } from '../../../figures/ImgUtil';
import { MovingHand } from '../../../figures/MovingHand';
import { setTone } from '../../../kit/buttons';
import { fitText } from '../../../kit/runTime/fitText';
import { COLOR } from '../../../kit/style';
import { MessageManager } from '../../../net/MessageManager';
import type { LevelStatus } from '../../../net/protocol/adventure';
import { TestDis } from '../../../net/TestDis';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { openUnit } from '../../../widgets/playing/openUnit';
import { playModes } from '../../../widgets/playing/playModes';
import { ALONE, CAPTION, type LevelCell, LevelSelectViewUI } from './LevelSelectViewUI';
import { type LevelItem, levelItems } from './levelItems';

/** Levels of the deep sea have one unit. */
const UNIT = 1;
/**
 * Room left free above the list for the bar at the top.
 */
const HEADER = 88;
/** The result of a level may still be on its way into the game's data. */
const SETTLED = 200;

const starOf = (isWon: boolean) => `img/newWordGame/星星${isWon ? '亮' : '灰'}.png`;

/** The levels of a word book in the deep sea, each to be played in two modes. */
export class LevelSelectView extends LevelSelectViewUI {
  /** Where the player goes on. */
  private newest?: number;
  /**
   * Stays set when the box is closed, so that a pass can still be credited to its level. Whether
   * the box is open is told by modeBox.visible alone.
   */
  private chosen?: LevelItem;
  private readonly openOne = oneOver(this);
  /** A hand leads to the newest level, and there through its modes. */
  private readonly hand = new MovingHand(() => {
    // With the box open the hand points to the mode to play next, or to the closing button when
    // none is left. Otherwise it looks for the flag among the shown cells, and has no target when
    // the newest level is scrolled out of sight.
    const { chosen, levelList } = this;
    if (chosen && this.modeBox.visible) return this.nextButton(chosen) ?? this.closeBoxBtn;
    return levelList.shownCells.find(({ flagImg }) => flagImg.visible);
  });

  /**
   * The book number also serves as the island number in requests and in the player's progress.
   */
  constructor(
    private readonly book: number,
    private levels: LevelStatus[],
  ) {
    super();
    this.name = 'LevelSelectView';
    this.addEvents();
    this.onResize();
    if (this.levelList.scrollBar) this.levelList.scrollBar.barVisible = false;
    this.showLevels();
    this.goToNewest();
  }

  private addEvents() {
    stage.on('resize', this.onResize, this);
    this.closeBtn.on('click', this.close, this);
    this.closeBoxBtn.on('click', this.leaveLevel, this);
    this.levelList.on('scroll', this.hand.callOn, this);
    for (const button of [this.meaningBtn, this.spellingBtn]) button.on('click', this.start, this, button);
    TestDis.AddNotice('updateSeven', this, this.notePass);
    MessageManager.addMessage('GAME_REPORT_RESPONSE_MSG', this, () =>
      clock.after(SETTLED, this.showLevels, this),
    );
  }

  private onResize() {
    fitScreen(this);
    const { bg, cover, levelList } = this;
    assign(cover, { width: bg.width, height: bg.height });
    // The edges of the stage are converted to this view's own units, so the list reaches from
    // below the header to the bottom whatever scale the fitting has set. That is why fitScreen
    // runs first.
    const top = this.fromStage(0, 0).y + HEADER;
    assign(levelList, { y: top, height: this.fromStage(0, stage.height).y - top });
  }

  // ---- the levels

  private showLevels() {
    const items = levelItems(this.book, this.levels);
    // Undefined if no level is open; then no cell carries the flag.
    this.newest = items.findLast(({ isOpen }) => isOpen)?.level;
    this.levelList.show(items, (cell, item) => this.showLevel(cell, item));
    this.levelList.onCellTap = (index) =>
      items[index].isOpen ? this.choose(items[index]) : Tool.alert('请先通关前置关卡');
    // The chosen level is looked up by number among the new items, so that an open box shows the
    // new stars too. Choosing it again also calls the hand, which is why the hand is called
    // separately only in the other case.
    const chosen = items.find(({ level }) => level === this.chosen?.level);
    if (chosen && this.modeBox.visible) this.choose(chosen);
    else this.hand.callOn();
  }

  /** Mistakes are better spelled again. Their meanings can be played all the same. */
  private nextButton({ knowsMeanings, asksMistakes, spells }: LevelItem) {
    // A fresh level starts with meanings, while a level of mistakes goes straight to spelling.
    // Undefined means that nothing is left to do.
    if (!knowsMeanings && !asksMistakes) return this.meaningBtn;
    return spells ? undefined : this.spellingBtn;
  }

  /** Long books open where the player goes on, with the row before it. */
  private goToNewest() {
    const { levelList, book, levels } = this;
    const newest = levelItems(book, levels).findLastIndex(({ isOpen }) => isOpen);
    // With 8 cells in a row and the newest at index 20, the list goes to index 12, one row
    // earlier. In the first row, or with no open level (-1), the result would be negative and is
    // held at 0.
    levelList.scrollToIndex(Math.max(newest - levelList.repeatX, 0));
  }

  /**
   * Sets each part in both directions, shown or hidden, since the cell may have held another level
   * before.
   */
  private showLevel(cell: LevelCell, item: LevelItem) {
    const { level, word, isDrawn, isOpen, asksMistakes, knowsMeanings, spells } = item;
    const { bg, levelTxt, wordImg, wordTxt, lockImg, flagImg, meaningStar, spellingStar } = cell;
    const isNewest = level === this.newest;
    // The first match wins: the newest level keeps its own look even when it asks for mistakes.
    const look = !isOpen ? '未开放' : isNewest ? '当前关' : asksMistakes ? '错题关' : '关卡';
    bg.skin = `img/newWordGame/${look}背景.png`;
    levelTxt.text = `${level}`;
    wordImg.skin = isDrawn ? ImgUtil.getWordDrawingUrl(word) : '';
    const { y, size } = isDrawn ? CAPTION : ALONE;
    assign(wordTxt, { text: word, y, fontSize: 2 * size });
    // Comes after the text and the font size, since both decide how wide the word runs.
    fitText(wordTxt, 88);
    meaningStar.skin = starOf(knowsMeanings);
    spellingStar.skin = starOf(spells);
    for (const part of [levelTxt, meaningStar, spellingStar]) part.visible = isOpen;
    lockImg.visible = !isOpen;
    flagImg.visible = isNewest;
    wordTxt.color = isOpen ? COLOR.dark : COLOR.white;
  }

  private choose(item: LevelItem) {
    this.chosen = item;
    this.chosenTxt.text = `第${item.level}关`;
    this.aboutTxt.text = item.asksMistakes ? `${item.theme} · 错题重练` : item.theme;
    this.meaningBadge.skin = starOf(item.knowsMeanings);
    this.spellingBadge.skin = starOf(item.spells);
    const { meaningBtn, meaningTxt, spellingBtn, spellingTxt } = this;
    const next = this.nextButton(item);
    setTone(meaningBtn, meaningTxt, next === meaningBtn ? 'orange' : 'green');
    setTone(spellingBtn, spellingTxt, next === spellingBtn ? 'orange' : 'green');
    // Grey only advises against it: the click handler stays in place.
    meaningBtn.gray = item.asksMistakes;
    this.modeBox.visible = true;
    this.hand.callOn();
    // The button that is called has come to the top.
    for (const badge of [this.meaningBadge, this.spellingBadge]) badge.toTop();
  }

  private leaveLevel() {
    // The hand must be called again, as its target moves from the box back to the list.
    this.modeBox.visible = false;
    this.hand.callOn();
  }

  // ---- playing

  /** The name of a button is its mode. Who has lost may try it again. */
  private start({ name }: GameNode) {
    const { chosen } = this;
    if (!chosen) return;
    const open = (mode: WordMode) => this.openOne(() => this.openMode(mode, chosen.level));
    // The layout names the buttons after the numbers of their modes, so the name converts straight
    // back. The opening is handed over as a function of the mode, which lets playModes start a
    // mode itself.
    playModes(Number(name), open, () => this.refresh());
  }

  private async openMode(mode: WordMode, level: number) {
    // Checked before the server is asked: without stamina no words are fetched and no screen
    // opens.
    if (!hasStamina()) return;
    const { book: island } = this;
    // The server counts dictation as composing here: that is the mode which closes a level.
    const GameMode = mode === WordMode.Dictation ? WordMode.Compose : mode;
    const asked = { BigId: island, SmallId: level, MicroId: UNIT, GameMode };
    const answer = await patiently(this, PbServiceManager.wordGameService.Words, asked);
    if (!answer) return;
    const place = { island, level, unit: UNIT };
    const name = `${GameDataController.getIslandName(island)} ${level}`;
    // The unit gets the mode that was tapped, not the GameMode of the request, so dictation is
    // still played as dictation.
    return openUnit(mode, { place, words: answer.Data, score: 1 }, name);
  }

  private notePass() {
    // The handler takes nothing from the notice, so the level chosen last is the one recorded as
    // passed.
    if (this.chosen) progress.passed({ island: this.book, level: this.chosen.level });
  }

  /** Shows the stars that were won, also at the buttons that are still there. */
  private async refresh() {
    // The player may have left this view by the time the playing ends.
    if (this.isClose) return;
    const answer = await PbServiceManager.wordGameService.BigStatus(this, { BigId: this.book });
    // Without an answer the stars shown so far remain.
    if (!answer) return;
    // Replaced before drawing, because showLevels builds its items from this field.
    this.levels = answer.Data;
    this.showLevels();
  }
}
