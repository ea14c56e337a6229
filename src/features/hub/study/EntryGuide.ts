import { openScreen } from '../../../app/openScreen';
import { Tool } from '../../../app/Tool';
import { GameData } from '../../../core/GameData';
import { GuideStep } from '../../../core/guideStep';
import { openResetWindow, timeToStartOver } from '../../../core/resetWindow';
import { storage } from '../../../core/storage';
import type { GameNode } from '../../../engine/node';
import { TestDis } from '../../../net/TestDis';
import { SoundUtil } from '../../../sound/SoundUtil';
import { say } from '../../../sound/say';
import { showGuide } from '../../../widgets/guide/showGuide';
import type { StudyEntryDialogUI } from './StudyEntryDialogUI';

const HELP_SEEN = 'showEntryGuide';
const WAYS = 'sound/guide/ways.wav';

/** What a new player is shown here: first the tabs and the island; after the first look at the pet the way back. */
export class EntryGuide {
  isInguide = false;

  constructor(
    private readonly ui: StudyEntryDialogUI,
    private readonly showHelp: () => void,
  ) {}

  /** The hub's own pointer to this screen goes. */
  start() {
    Tool.closeGuide();
    const { guideStep } = GameData;
    if (guideStep < GuideStep.StudyTabs) this.point(GuideStep.StudyTabs, this.ui.tabBox);
    else if (guideStep === GuideStep.StudyAgain) this.point(GuideStep.GoOn, this.ui.dmxBtn);
    else if (storage.getItem(HELP_SEEN) !== '1') this.explain();
  }

  /** The player goes on without waiting for the next step. True when there was a guide. */
  stop() {
    const wasInGuide = this.isInguide;
    this.isInguide = false;
    if (wasInGuide) Tool.closeGuide();
    return wasInGuide;
  }

  private point(step: number, node: GameNode) {
    this.isInguide = true;
    const selfClose = step !== GuideStep.Adventure;
    const guide = showGuide(node, step, { selfClose, tapped: this.ui.dmxBtn });
    if (guide && selfClose) guide.closeHandler = () => this.onGuideClose(step);
  }

  private onGuideClose(step: number) {
    Tool.guideDialog = null;
    if (this.ui.isClose) return;
    if (step === GuideStep.StudyTabs) this.point(GuideStep.Adventure, this.ui.dmxGoImg);
    else this.end();
  }

  private end() {
    this.isInguide = false;
    this.explain();
    TestDis.Emit('showStudyTip');
    if (timeToStartOver()) return;
    openResetWindow();
    openScreen('ResetAccountDialog').then((offer) => offer?.once('removed', this.tellAgain, this));
  }

  private explain() {
    storage.setItem(HELP_SEEN, '1');
    this.showHelp();
    say(WAYS, this.ui);
  }

  /** A question above the help has cut its voice short: it begins anew. */
  private tellAgain() {
    if (!this.ui.isClose && this.ui.guideBox.visible) this.explain();
  }

  /** A player who puts the help away has heard enough of it. */
  hush() {
    SoundUtil.stopSound(WAYS);
  }
}
