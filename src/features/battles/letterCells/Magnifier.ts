/*
 * Arms a tap on a letter cell and pays for it with a prop. The button switches isPicking;
 * LetterCells.tap() reads it, reveals the tapped letter and calls use(), which ends the picking
 * and sends the request. The button's gray state is both its look and its lock, and showCount()
 * sets it from the bag and from isPaying.
 */
import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { PropEnum } from '../../../core/PbConst';
import type { MembersOf } from '../../../engine/layout/description';
import type { GameNode } from '../../../engine/node';
import { page } from '../../../engine/page';
import { tappedOnce } from '../../../engine/pointer';
import { ImgUtil } from '../../../figures/ImgUtil';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { follow } from '../../../widgets/follow';
import type { sideBox } from './cellParts';

const { Prop101: MAGNIFIER } = PropEnum;

type View = GameNode &
  Pick<MembersOf<ReturnType<typeof sideBox>>, 'propBtn101' | 'prop101Img' | 'prop101Txt'>;

/** The prop that shows the right letter of one cell. The player picks the cell. */
export class Magnifier {
  /** The next cell that is tapped gives its letter away. */
  isPicking = false;
  /** Each letter takes a magnifier. */
  private isPaying = false;

  constructor(
    private readonly view: View,
    private readonly canBeUsed: () => boolean,
  ) {
    view.prop101Img.skin = ImgUtil.getPropImgUrl(MAGNIFIER);
    view.propBtn101.on('click', this.toggle, this);
    // The cursor belongs to the page and would outlive the view, so picking ends with it.
    view.once('removed', this.putAway, this);
    follow(view, ['bag'], () => this.showCount());
  }

  private showCount() {
    // A prop the player doesn't have counts as 0, which shows x0 and locks the button.
    const total = GameDataController.getPropModule(MAGNIFIER)?.total ?? 0;
    this.view.prop101Txt.text = `x${total}`;
    this.view.propBtn101.gray = this.isPaying || total <= 0;
  }

  private toggle() {
    if (this.view.propBtn101.gray) return;
    // LetterCells allows it only while the word is in its Normal state.
    if (!this.canBeUsed()) return Tool.tip('当前不能使用道具！');
    tappedOnce();
    this.pick(!this.isPicking);
    if (this.isPicking) Tool.tip('请点选任意一个单词格子.');
  }

  private pick(on: boolean) {
    this.isPicking = on;
    page.cursor = on ? 'pointer' : '';
  }

  putAway() {
    // Called at many turns of the game, so it leaves the page's cursor alone unless picking is on.
    if (this.isPicking) this.pick(false);
  }

  async use() {
    this.putAway();
    // Locks the button until the reply is there, so that a second payment can't start meanwhile.
    this.isPaying = true;
    this.showCount();
    const used = await PbServiceManager.propService.useRequest(this.view, { PropId: MAGNIFIER });
    this.isPaying = false;
    this.showCount();
    if (used) Tool.tip('道具使用成功');
  }
}
