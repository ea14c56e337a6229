import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { MovingHand } from '../../../figures/MovingHand';
import { liftNode } from '../../../widgets/guide/liftNode';
import type { StudyEntryDialogUI } from './StudyEntryDialogUI';

/** When the voice of the first visit (`ways`) comes to each tab, at last to the button, and to its end. */
const TOLD_AT = [0, 3100, 5900, 8400, 11_400];
const ROUND = TOLD_AT[TOLD_AT.length - 1];
/** How visible the tabs are that the voice doesn't speak of. */
const QUIET = 0.4;
const PAGES = { beside: 624, alone: 324 };

/**
 * What lies behind the tabs, one after the other, again and again: the tab stands out of the dark, and a picture beside
 * the button that leads on.
 */
export class HelpPage {
  private putBack: (() => void)[] = [];
  private stop?: () => void;
  private begun = 0;
  private readonly hand = new MovingHand();
  /** The button that leads on from the open tab. */
  private leading?: GameNode;

  constructor(private readonly ui: StudyEntryDialogUI) {}

  private get tabs() {
    return [this.ui.tab0, this.ui.tab1, this.ui.tab2];
  }

  /** What the pictures of the help take the place of. */
  private get covered() {
    return [this.ui.dmxBeside, this.ui.jcBeside, this.ui.otherBox];
  }

  show(tabIdx: number) {
    this.begun = clock.now();
    this.layOut(tabIdx);
  }

  /** Lays the help out for a window of another shape, while the voice goes on. */
  refit(tabIdx: number, fit: () => void) {
    const isShown = this.ui.guideBox.visible;
    this.hide();
    fit();
    if (isShown) this.layOut(tabIdx);
  }

  hide() {
    this.end();
    this.ui.guideBox.visible = false;
  }

  private layOut(tabIdx: number) {
    this.end();
    const { ui } = this;
    ui.guideBox.visible = true;
    this.putBack = [ui.tabBox.moveInto(ui.guideTabBox)];
    this.leading = [ui.dmxBtn, ui.jcBtn].at(tabIdx);
    for (const panels of this.covered) panels.alpha = 0;
    // Where no button leads on, the picture stands in the middle.
    ui.helpPages.x = this.leading ? PAGES.beside : PAGES.alone;
    this.tell();
  }

  private tell() {
    const { dmxImg, jcImg, otherImg, tapImg } = this.ui;
    const elapsed = clock.now() - this.begun;
    const at = elapsed % ROUND;
    const next = TOLD_AT.findIndex((time) => time > at);
    for (const [i, image] of [dmxImg, jcImg, otherImg, tapImg].entries()) image.visible = i === next - 1;
    for (const [i, tab] of this.tabs.entries()) tab.alpha = i === next - 1 ? 1 : QUIET;
    if (elapsed >= TOLD_AT[3]) this.callOn();
    this.stop = clock.after(TOLD_AT[next] - at, () => this.tell(), this.ui.guideBox);
  }

  /** The button stands out of the dark, too, once the voice comes to it. */
  private callOn() {
    const { leading, hand, ui } = this;
    if (!leading || hand.calls(leading)) return;
    this.putBack.push(liftNode(leading, ui.guideBox));
    hand.callTo(leading);
  }

  private end() {
    this.stop?.();
    this.hand.callTo(undefined);
    for (const back of this.putBack.splice(0)) back();
    for (const quiet of [...this.tabs, ...this.covered]) quiet.alpha = 1;
  }
}
