/*
 * Hangs the diamonds of a tree as floating bubbles and lets the player pick them by a quiz. `show`
 * lays one bubble for each record by index; a tap fetches words, the quiz asks them, and `claim`
 * sends the answers and shows the award. `shown` holds the space on view and can change while a
 * request is under way, so `claim` looks its bubble up again.
 */
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { isSpent } from '../../core/rules/isSpent';
import type { Bubble } from '../../core/serverRecords';
import { assign } from '../../engine/assign';
import type { MembersOf } from '../../engine/layout/description';
import type { GameNode } from '../../engine/node';
import type { Label } from '../../engine/text/label';
import { EffectUtil } from '../../figures/EffectUtil';
import { MessageManager } from '../../net/MessageManager';
import { PbServiceManager } from '../../service/PbServiceManager';
import { RewardDialog } from '../rewards/RewardDialog';
import type { bubbleBox } from './bubbleBox';
import { DiamondQuiz } from './DiamondQuiz';
import type { Quiz } from './quiz';
import type { QuizScreen } from './quizCover';
import type { Shown } from './Shown';

const REST = [18, 82, 82, 119, 119, 54, 54];
const FLOAT = { props: 'y', step: 0.2, flag: true, repeatCount: -1 } as const;
/**
 * Dim is more than a look: `ripe` passes over bubbles that are no brighter than this.
 */
const ALPHA = { full: 0.8, dim: 0.4 };

/** The diamonds of the tree, each for a few words. */
export class Bubbles {
  private readonly quiz: DiamondQuiz;
  private floats: number[] = [];
  private shown?: Shown;
  /**
   * True while words or an award are being fetched; taps are dropped meanwhile.
   */
  private waiting = false;
  /** In the order of the records, also while a hand has brought one to the front. */
  private readonly all: readonly GameNode[];
  /**
   * Taken for granted until the server answers a tap with an empty list; a later answer with words
   * sets it back.
   */
  private hasWords = true;

  /**
   * `heights`: how high the bubbles hang over the crown, by the level of the tree. `wordless` hears that the player has
   * no words yet with which to pick diamonds.
   */
  constructor(
    private readonly ui: QuizScreen & MembersOf<ReturnType<typeof bubbleBox>>,
    private readonly heights: readonly number[],
    private readonly wordless = () => {},
  ) {
    this.all = [...ui.bubbleBox.children];
    this.quiz = new DiamondQuiz(ui);
    MessageManager.addMessage('MySpace_Picked', ui, (left) => this.picked(left));
  }

  fit() {
    this.quiz.fit();
  }

  /** The one at the right edge, if there are diamonds to pick. */
  get ripe() {
    // `filter` makes a new array, so the sorting leaves `all` in the order on which the indices
    // rely.
    const ripe = this.all.filter(({ visible, alpha }) => visible && alpha > ALPHA.dim);
    return this.hasWords ? ripe.sort((one, other) => other.x - one.x)[0] : undefined;
  }

  /**
   * `shown` is set first because `lay` reads it. The old floats are removed before new ones start,
   * and `splice(0)` empties their list in the same step.
   */
  show(shown: Shown) {
    this.shown = shown;
    const { bubbleBox } = this.ui;
    for (const id of this.floats.splice(0)) EffectUtil.removeSpFromId(id);
    bubbleBox.y = this.heights[shown.space.Tree.Level - 1];
    bubbleBox.visible = true;
    const records = shown.house.StealInfo ?? [];
    for (const [i, bubble] of this.all.entries()) this.lay(bubble, REST[i], i, records[i]);
  }

  /** A friend was at the player's tree. */
  private picked({ Day, LastDiamond }: Bubble) {
    // The message concerns the player's own tree, so it changes nothing while a friend's is on
    // view.
    if (!this.shown?.isSelf) return;
    const records = this.shown.house.StealInfo ?? [];
    for (const [i, bubble] of this.all.entries()) if (records[i]?.Day === Day) remain(bubble, LastDiamond);
  }

  /** The tree has grown. */
  rise() {
    if (this.shown) this.ui.bubbleBox.y = this.heights[this.shown.space.Tree.Level - 1];
  }

  /**
   * A bubble without a record, or with no diamonds left, is hidden and gets neither handler nor
   * float.
   */
  private lay(bubble: GameNode, y: number, i: number, record?: Bubble) {
    // `show` can run again on the same bubbles; an old handler would still carry its old record.
    bubble.offAll('click');
    assign(bubble, { y, visible: !!record && record.LastDiamond > 0 });
    if (!record || !bubble.visible || !this.shown) return;
    remain(bubble, record.LastDiamond);
    const spent = isSpent(record, this.shown.isSelf, GameData.userInfoModule.accountId);
    bubble.alpha = spent ? ALPHA.dim : ALPHA.full;
    bubble.on('click', this.tapped, this, record, spent);
    const up = i % 2;
    // Neighbours float to opposite sides of their rest: bubble 0 between 18 and 24, bubble 1
    // between 76 and 82.
    this.floats.push(EffectUtil.loopAttribute(bubble, { ...FLOAT, min: y - 6 * up, max: y + 6 * (1 - up) }));
  }

  private async tapped(record: Bubble, spent: boolean) {
    if (this.waiting || this.quiz.isOpen) return;
    if (spent) return Tool.tip('你来晚了，一个泡泡最多只能被偷4次哦~');
    this.waiting = true;
    const FriendId = record.AccountId;
    const words = (await PbServiceManager.houseService.GetStealWords(this.ui, { FriendId }))?.Data;
    this.waiting = false;
    // Without an answer nothing is concluded about the player's words, and the bubble can be
    // tapped again.
    if (!words) return;
    this.hasWords = words.length > 0;
    if (!this.hasWords) {
      this.wordless();
      return Tool.tip('先去学几个单词，就能摘下钻石啦~');
    }
    this.quiz.start(words, (quiz) => this.claim(record, quiz));
  }

  private async claim({ AccountId, Day }: Bubble, quiz: Quiz) {
    const { errorWords: ErrorWords, rightWords: RightWords } = quiz;
    const answers = { FriendId: AccountId, Day, ErrorWords, RightWords };
    this.waiting = true;
    const picked = await PbServiceManager.houseService.RecStealAward(this.ui, answers);
    this.waiting = false;
    if (!picked) return;
    const { Awards, Steal } = picked.Data;
    new RewardDialog(Awards).popup();
    // Meanwhile another space may be shown, or the same one on a new day.
    const records = this.shown?.house.StealInfo ?? [];
    // If the record is gone, `findIndex` gives -1 and there is no bubble to change; the award has
    // been shown all the same.
    const bubble = this.all[records.findIndex((each) => each.AccountId === AccountId && each.Day === Day)];
    if (!bubble) return;
    // One's own bubble is used up by a pick. A friend's stays with what is left, dimmed and deaf
    // to taps, so that the player cannot pick it twice.
    if (this.shown?.isSelf) bubble.visible = false;
    else {
      remain(bubble, Steal.LastDiamond);
      bubble.offAll('click');
      bubble.alpha = ALPHA.dim;
    }
  }
}

function remain(bubble: GameNode, diamonds: number) {
  const label = bubble.child<Label>('remainTxt');
  if (label) label.text = String(diamonds);
}
