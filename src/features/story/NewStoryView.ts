import { keepFit } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { ResConfig } from '../../app/ResConfig';
import { Tool } from '../../app/Tool';
import { FADE } from '../../engine/screen';
import { clock } from '../../engine/time/clock';
import { SkeletonBox } from '../../figures/SkeletonBox';
import { SoundUtil } from '../../sound/SoundUtil';
import { RoleView } from '../role/RoleView';
import { NewStoryViewUI } from './NewStoryViewUI';

const FILMS = 'newspine/unlimit/story/';
const ACTS = {
  1: { film: `${FILMS}Diyimu.sk`, ani: 'animation', scale: 0.7 },
  2: { film: `${FILMS}Dierdisanmu.sk`, ani: 'duanluo1', scale: 3.1 },
  3: { film: `${FILMS}Dierdisanmu.sk`, ani: 'duanluo2', scale: 3.1 },
};
type Act = keyof typeof ACTS;

const PAUSE = 500;

/**
 * The opening story in three acts. A new player chooses a role between the second and the third, and comes home after
 * it; a player who watches the story again, whole or a single act, is back where it was opened.
 */
export class NewStoryView extends NewStoryViewUI {
  /** The act that plays. A new player's third one begins with the role. */
  step: Act = 1;
  storyAni?: SkeletonBox;
  roleView?: RoleView;
  /** Runs after a single act that was watched to its end. */
  completCall: (() => void) | null = null;
  private readonly single: boolean;
  private rolesLoaded = false;
  private choosing = false;
  private goingHome = false;

  /** `aniId` is the number of a single act. */
  constructor(
    readonly isReplay = false,
    aniId: number | string = -1,
  ) {
    super();
    this.name = 'NewStoryView';
    this.popupEffect = null;
    this.closeEffect = FADE;
    keepFit(this);
    this.backBtn.on('click', this.skip, this);
    SoundUtil.stopMusic();
    this.single = Number(aniId) in ACTS;
    if (!isReplay) Tool.loadWithProgress(ResConfig.getResByName('role'), () => this.rolesCame());
    this.playAct(this.single ? (Number(aniId) as Act) : 1);
  }

  /** The story of a new player is a place of its own, with nothing beneath. */
  override popup() {
    if (this.isReplay) super.popup();
    else this.show();
  }

  private playAct(act: Act) {
    const { film, ani, scale } = ACTS[act];
    const goesOn = ACTS[this.step].film === film;
    this.step = act;
    // Two acts of one film follow each other without a dark moment.
    if (goesOn && this.storyAni && !this.storyAni.destroyed)
      return this.storyAni.changeAni(ani, false, this.ended);
    this.storyAni?.destroy();
    this.storyAni = new SkeletonBox(film, ani, scale, false, this.ended, true, false, true);
    this.storyAniBox.addChild(this.storyAni);
  }

  private ended = () => {
    if (this.single) this.finishSingle();
    else if (this.step === 1) clock.after(PAUSE, this.playAct, this, 2);
    else if (this.step === 3) this.leaveStory();
    else if (this.isReplay) this.playAct(3);
    else this.chooseRole();
  };

  private finishSingle() {
    const { completCall } = this;
    this.close();
    completCall?.();
  }

  private skip() {
    if (this.isReplay) return this.close();
    if (this.step === 3) return this.leaveStory();
    clock.cancel(this.playAct, this);
    this.storyAni?.destroy();
    this.chooseRole();
  }

  /** The roles are loaded while the story plays; only a player who skips it at once has to wait for them. */
  private rolesCame() {
    this.rolesLoaded = true;
    if (!this.choosing) return;
    Tool.hiedLoading();
    this.showRoles();
  }

  private chooseRole() {
    if (this.choosing) return;
    this.choosing = true;
    if (this.rolesLoaded) this.showRoles();
    else Tool.showLoading();
  }

  private showRoles() {
    this.roleView = new RoleView();
    this.roleView.closeHandler = () => this.playAct(3);
    this.roleView.show();
  }

  /** A new player comes home once, whether the last act ended or was skipped. */
  private leaveStory() {
    if (this.isReplay) return this.close();
    if (this.goingHome) return;
    this.goingHome = true;
    this.storyAni?.paused();
    openScreen('NewMainScene').then(() => this.close());
  }

  override close() {
    if (this.isClose) return;
    this.storyAni?.paused();
    super.close();
    if (!this.isReplay) ResConfig.clearResGroup('role');
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
