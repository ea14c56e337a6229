/*
 * Fills and empties the part of the bag dialog that describes one thing, working only on the nodes
 * of the given `BagDialogUI`. `show` leaves the description and the buttons as they were; the
 * buttons are set through `offer`, while `clear` resets all of it.
 */
import { assign } from '../engine/assign';
import { ImgUtil } from '../figures/ImgUtil';
import { frameOf } from '../widgets/rewards/rewardCells';
import type { BagDialogUI } from './BagDialogUI';
import type { Thing } from './PropGrid';
import { CARD } from './places';

/** By the quality of a thing. */
const COLORS = ['#745d44', '#113ea1', '#5a1672', '#b94e17', '#b5330e'];

/** What the bag tells of the chosen thing. */
export class Card {
  constructor(private readonly ui: BagDialogUI) {}

  show({ propId, propName = '', level }: Thing) {
    const { ui } = this;
    // A level that is missing, zero or no number counts as quality 1. Level 3 takes `COLORS[2]`.
    const quality = Number(level) || 1;
    ui.selectIconImg.skin = ImgUtil.getPropImgUrl(propId);
    ui.selectIconImg.visible = true;
    ui.selectBg.skin = frameOf(quality);
    ui.propNameTxt.text = propName;
    assign(ui.qualityTxt, { text: `${quality}级物品`, color: COLORS[quality - 1] });
    ui.hintTxt.visible = false;
  }

  clear() {
    const { ui } = this;
    ui.selectIconImg.visible = false;
    ui.selectBg.skin = frameOf();
    for (const text of [ui.propNameTxt, ui.qualityTxt, ui.propDesTxt]) text.text = '';
    this.offer();
    ui.hintTxt.visible = true;
  }

  /** The ways on: one button stands in the middle, two beside each other. */
  offer({ action = '', hasSources = false } = {}) {
    const { useBtn, useBtnTxt, getBtn } = this.ui;
    const { left, middle, right } = CARD.buttons;
    if (action) useBtnTxt.text = action;
    // With an action and sources, `getBtn` goes left and `useBtn` right; one alone takes the
    // middle, and without arguments both hide.
    assign(useBtn, { visible: !!action, x: hasSources ? right : middle });
    assign(getBtn, { visible: hasSources, x: action ? left : middle });
  }
}
