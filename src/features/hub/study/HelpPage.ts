import type { GameNode } from '../../../engine/node';
import { clock } from '../../../engine/time/clock';
import { tapHere } from '../../../figures/tapHere';
import { liftNode } from '../../../widgets/guide/liftNode';
import type { StudyEntryDialogUI } from './StudyEntryDialogUI';

/** When the voice comes to each tab, and at last to the button. */
const TOLD_AT = [0, 3100, 5900, 8400];
/** Of the tabs that aren't spoken of. */
const QUIET = 0.4;
const PAGES = { beside: 624, alone: 324 };

/**
 * What lies behind the tabs, one after the other: the tab stands out of the dark, and a picture beside the button that
 * leads on, which works already.
 */
export class HelpPage {
  private putBack: (() => void)[] = [];
  private stop?: () => void;

  constructor(private readonly ui: StudyEntryDialogUI) {}

  /** The button that leads on from the open tab. */
  private leading?: GameNode;

  private get tabs() {
    return [this.ui.tab0, this.ui.tab1, this.ui.tab2];
  }

  /** The pictures stand in their place. */
  private get covered() {
    return [this.ui.dmxBeside, this.ui.jcBeside, this.ui.otherBox];
  }

  show(tabIdx: number) {
    this.end();
    const { ui } = this;
    ui.guideBox.visible = true;
    this.putBack = [ui.tabBox.moveInto(ui.guideTabBox)];
    this.leading = [ui.dmxBtn, ui.jcBtn].at(tabIdx);
    if (this.leading) this.putBack.push(liftNode(this.leading, ui.guideBox));
    for (const panels of this.covered) panels.alpha = 0;
    // Where no button leads on, the picture stands in the middle.
    ui.helpPages.x = this.leading ? PAGES.beside : PAGES.alone;
    this.tell(0);
  }

  private tell(told: number) {
    const { dmxImg, jcImg, otherImg, tapImg } = this.ui;
    for (const [at, image] of [dmxImg, jcImg, otherImg, tapImg].entries()) image.visible = at === told;
    for (const [at, tab] of this.tabs.entries()) tab.alpha = at === told ? 1 : QUIET;
    const next = told + 1;
    if (next === TOLD_AT.length) return this.callOn();
    this.stop = clock.after(TOLD_AT[next] - TOLD_AT[told], () => this.tell(next), this.ui.guideBox);
  }

  private callOn() {
    if (!this.leading) return;
    const hand = tapHere(this.leading);
    this.putBack.push(() => hand.destroy());
  }

  hide() {
    this.end();
    this.ui.guideBox.visible = false;
  }

  private end() {
    this.stop?.();
    for (const back of this.putBack.splice(0)) back();
    for (const quiet of [...this.tabs, ...this.covered]) quiet.alpha = 1;
  }
}
