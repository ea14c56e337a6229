/*
 * Lets the player choose a letter, watch its film and say it. `choose` and `turnTo` change the
 * shared state, the current letter and the tab, and then `showLetter` brings panel, tabs and film
 * in line with it. A spoken letter comes back from the speaking panel to `judge`, which marks it
 * as passed, redraws the list and calls the hand again. The hand reads the same state to find its
 * next target.
 */
import { keepFit } from '../../../app/fit';
import { GOOD_ENOUGH } from '../../../core/rules/spokenWell';
import { MovingHand } from '../../../figures/MovingHand';
import { markTab } from '../../../kit/tabs';
import type { LetterBoard, PhonicsLetter, SpokenSound } from '../../../net/protocol/phonics';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { showMoney } from '../../../widgets/showMoney';
import { ears } from '../../../widgets/speaking/ears';
import { CustomVideo } from '../../../widgets/video/CustomVideo';
import { bestOf, SpeakingPanel } from '../SpeakingPanel';
import { isPassed, nextOpen } from './nextOpen';
import { SpellLeveViewUI } from './SpellLeveViewUI';

const ALL = 100;
/** The edges of letters that were said well, and of others. */
const EDGE = { passed: '#0f5423', open: '#175bb0' };

/**
 * The letters of the alphabet: a film shows how a letter is said, another how it is written, and the player says it.
 */
export class SpellLeveView extends SpellLeveViewUI {
  /**
   * Has to stand before `speaking`, whose options read `this.film` at once. The hand may come
   * later, since it is only used inside callbacks.
   */
  private readonly film = this.videoSp.addChild(new CustomVideo(this.videoSp.width, this.videoSp.height));
  private readonly speaking = new SpeakingPanel<PhonicsLetter, SpokenSound>(this, {
    path: '/audio/phonics/letter',
    text: ({ Upper }) => Upper,
    commit: (found) => PbServiceManager.phonicsKidsService.KidsLetterSoundCommit(this, found),
    film: this.film,
    judged: (letter, score) => this.judge(letter, score),
    goOn: () => this.hand.callOn(),
  });
  private letter: PhonicsLetter;
  /**
   * Only counts for players who can't be heard: they can't pass a letter, so having looked at it
   * must do.
   */
  private readonly seen = new Set<PhonicsLetter>();
  private isWriting = false;
  /** Beside a letter that was said well, or can only be looked at, a hand calls to the next one, and at last back. */
  private readonly hand = new MovingHand(() => {
    const { letter, letterList, data } = this;
    const isDone = (each: PhonicsLetter) => isPassed(each) || (ears.areDeaf && this.seen.has(each));
    // While the current letter isn't done the hand gets no target, so it doesn't lure the player
    // away.
    if (!isDone(letter)) return;
    const next = nextOpen(data.List, letter, isDone);
    return next ? letterList.cellOf(next) : this.closeBtn;
  });

  constructor(private readonly data: LetterBoard) {
    super();
    this.name = 'SpellLeveView';
    keepFit(this);
    showMoney(this);
    this.closeBtn.on('click', this.close, this);
    this.letterTab.on('click', this.turnTo, this, false);
    this.writeTab.on('click', this.turnTo, this, true);
    this.letterList.onCellTap = (index) => this.choose(data.List[index]);
    // Needs at least one letter; SpellStudyView opens this screen only with a list that isn't
    // empty.
    [this.letter] = data.List;
    this.showProgress(data.FRate);
    this.choose(this.letter);
  }

  private choose(letter: PhonicsLetter) {
    this.letter = letter;
    // Before the hand is called below, whose target may depend on what was seen.
    this.seen.add(letter);
    this.letterList.show(this.data.List, (cell, each) => {
      const key = isPassed(each) ? 'mastered' : '音标键';
      // Being chosen wins over being passed here; the edge of the text still tells a passed letter
      // while it is chosen.
      cell.itembg.skin = `img/newSpell/${each === letter ? '音标键选中' : key}.png`;
      cell.itemTxt.text = `${each.Upper} ${each.Low} ${each.Symbol}`;
      cell.itemTxt.strokeColor = EDGE[isPassed(each) ? 'passed' : 'open'];
    });
    this.hand.callOn();
    this.showLetter();
  }

  private turnTo(writing: boolean) {
    // A tap on the open tab would otherwise set up the panel and the film anew.
    if (writing === this.isWriting) return;
    this.isWriting = writing;
    this.showLetter();
  }

  private showLetter() {
    const { isWriting, letter } = this;
    // Done for the writing tab too, where the panel is merely hidden, so it holds the right letter
    // when the player turns back.
    this.speaking.show(letter);
    markTab(this.letterTab, !isWriting);
    markTab(this.writeTab, isWriting);
    this.readSp.visible = !isWriting;
    this.writeTxt.visible = isWriting;
    this.writeTxt.text = `${letter.Upper} ${letter.Low}`;
    this.film.setUrl(isWriting ? letter.SpellVideo : letter.VideoUrl);
  }

  private showProgress(rate: number) {
    this.yRateTxt.text = `进度：${rate}%`;
  }

  private judge(letter: PhonicsLetter, { FRate }: SpokenSound) {
    // The best score counts, and the flag is never taken back here. It is set on the letter
    // itself, before the list is redrawn and the hand called.
    if (bestOf(letter) >= GOOD_ENOUGH) letter.PassFlag = 1;
    this.letterList.refresh();
    this.hand.callOn();
    // A missing rate, or 0, leaves the shown progress alone. A rate of 40 only changes the text,
    // while 100 also reports the level as passed.
    if (!FRate) return;
    this.showProgress(FRate);
    // The levels below this screen show the new rate.
    if (FRate === ALL) PbServiceManager.phonicsKidsService.phonicsKidsPassed(this);
  }
}
