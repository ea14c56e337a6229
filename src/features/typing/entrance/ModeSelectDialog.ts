/*
 * The dialog turns the scores into a list of parts, the stars of the selected part and the ways to
 * start it. Everything is drawn by select, which runs once in the constructor and again when an
 * open part is tapped. A tap on an open start closes the dialog and hands part and practice to the
 * callback. The record times come later from the server.
 */
import { fitDialog } from '../../../app/fit';
import { PASSED, PRACTICES, STAR_SCORES, TYPING_PARTS, type TypingPart } from '../../../core/rules/typing';
import { MovingHand } from '../../../figures/MovingHand';
import { setTone } from '../../../kit/buttons';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { DataUtil } from '../../../text/DataUtil';
import { ModeSelectDialogUI } from './ModeSelectDialogUI';
import { pieceSkin } from './pieceSkin';

/** By part, from 1. */
export type Scores = Record<number, number>;

interface Start {
  text: string;
  practice: number;
  isOpen: boolean;
  hasStar: boolean;
}

const starSkin = (isWon: boolean) => `img/common/star${isWon ? '' : '_g'}.png`;
/**
 * MinTime is in milliseconds and is formatted in seconds: 28500 is passed on as 28.5. Without a
 * record the text says that there is none yet.
 */
const timeText = (best?: { MinTime: number }) =>
  best ? DataUtil.getTimingTime(best.MinTime / 1000) : '暂无';

/** A practice may be short, or longer once the shorter one went well. Battles have one length. */
function startsOf(part: TypingPart, score: number): Start[] {
  const chosen = TYPING_PARTS[part - 1];
  // The one row of a battle is open without a check, since only an open part can be selected.
  if (chosen.kind === 'battle')
    return [{ text: chosen.name, practice: 0, isOpen: true, hasStar: score >= PASSED }];
  return PRACTICES.map(({ letters, from }, practice) => ({
    text: `${chosen.keys}${letters}个字母`,
    practice,
    isOpen: score >= from,
    hasStar: score >= STAR_SCORES[practice],
  }));
}

/** Lets the player choose what to type. A part opens when the one before is passed. */
export class ModeSelectDialog extends ModeSelectDialogUI {
  private selected: TypingPart = 1;
  private readonly hand = new MovingHand();

  constructor(
    private readonly scores: Scores,
    private readonly start: (part: TypingPart, practice: number) => void,
  ) {
    super();
    this.name = 'ModeSelectDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.partList.onCellTap = (index) => this.isOpen(index + 1) && this.select((index + 1) as TypingPart);
    // Selects the first part that isn't passed: index 2 gives part 3. When all are passed
    // findIndex gives -1, the sum is 0, and the dialog shows part 1.
    this.select((this.nextPart + 1 || 1) as TypingPart);
  }

  /** The index of the part where the player goes on. */
  private get nextPart() {
    return TYPING_PARTS.findIndex((_, i) => !this.isPassed(i + 1));
  }

  private readonly isPassed = (part: number) => (this.scores[part] ?? 0) >= PASSED;
  private readonly isOpen = (part: number) => part === 1 || this.isPassed(part - 1);

  private select(part: TypingPart) {
    this.selected = part;
    this.partList.show(TYPING_PARTS, (cell, { name }, i) => {
      const isOpen = this.isOpen(i + 1);
      cell.partBtn.skin = `img/fingerTrainLevel/row${i + 1 === part ? '_s' : ''}.png`;
      cell.kindImg.skin = `img/fingerTrainLevel/kind${i + 1}.png`;
      cell.nameTxt.text = name;
      cell.nameTxt.alpha = isOpen ? 1 : 0.55;
      cell.lockImg.visible = !isOpen;
      cell.passIcon.visible = this.isPassed(i + 1);
    });
    const score = this.scores[part] ?? 0;
    for (const [i, star] of [this.star1, this.star2, this.star3].entries())
      star.skin = starSkin(score >= STAR_SCORES[i]);
    this.partIcon.skin = pieceSkin(part, this.isPassed(part));
    this.foeImg.visible = TYPING_PARTS[part - 1].kind === 'battle';
    if (this.foeImg.visible) this.foeImg.skin = `img/fingerTrainLevel/foe${part}.png`;
    const starts = startsOf(part, score);
    // The first open start without its star, or -1 if there is none. It turns orange and the hand
    // points at it.
    const next = starts.findIndex(({ isOpen, hasStar }) => isOpen && !hasStar);
    this.startList.show(starts, (cell, { text, isOpen, hasStar }, i) => {
      cell.startTxt.text = text;
      cell.startBtn.disabled = !isOpen;
      setTone(cell.startBtn, cell.startTxt, i === next ? 'orange' : 'green');
      cell.starImg.skin = isOpen ? starSkin(hasStar) : 'img/fingerTrainLevel/lock.png';
    });
    // Set anew with each selection, so that a tap uses the part and the starts now on show. The
    // check of isClose keeps a second tap from starting twice while the dialog goes away.
    this.startList.onCellTap = (index) => {
      if (!starts[index].isOpen || this.isClose) return;
      this.close();
      this.start(part, starts[index].practice);
    };
    this.callTo(next);
    this.showTimes(part);
  }

  /** To the next star of this part, to the part that comes next, or out when all are passed. */
  private callTo(start: number) {
    const { hand, startList, partList, nextPart, closeBtn } = this;
    // An index of -1 finds no cell, and so the choice falls through to the next target.
    hand.callTo(startList.cellAt(start)?.startBtn ?? partList.cellAt(nextPart)?.partBtn ?? closeBtn);
  }

  private async showTimes(part: TypingPart) {
    // The times of the part shown before must not stand beside the new one while the request runs.
    this.myRecordTxt.text = this.recordTxt.text = '';
    const answer = await PbServiceManager.fingerService.passSumTime(this, { Difficulty: part });
    // Answers may arrive late: if the player taps part 2 and then part 3, the times of part 2 are
    // dropped.
    if (part !== this.selected || !answer) return;
    this.myRecordTxt.text = `我的最快记录：${timeText(answer.Data?.MyMinTime)}`;
    this.recordTxt.text = `最快记录：${timeText(answer.Data?.MinTime)}`;
  }
}
