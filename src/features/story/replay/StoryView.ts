/*
 * Plays the story page by page, after a greeting and a question if it isn't a replay. showStory
 * fills the view with one page; then either its line is typed and a tap leads on through goOn, or
 * turnByItself leads on after a while. Both ways come back to showStory with the next id, until no
 * page is found and the view closes. isGuide and currentData tell goOn what a tap means.
 */
import { coverStage, fitScreen } from '../../../app/fit';
import { GameData } from '../../../core/GameData';
import type { StoryPage } from '../../../core/state/LoadedTables';
import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import { sounds } from '../../../engine/sound/sounds';
import { stage } from '../../../engine/stage';
import { clock } from '../../../engine/time/clock';
import { tween } from '../../../engine/time/tween';
import { EffectUtil } from '../../../figures/EffectUtil';
import { DebugManager } from '../../../net/DebugManager';
import { MessageManager } from '../../../net/MessageManager';
import { PbSocket } from '../../../net/PbSocket';
import { alertAndReload } from '../../../net/shell';
import { SoundUtil } from '../../../sound/SoundUtil';
import { showPanels } from './panels';
import { LINE_FOOT, StoryViewUI } from './StoryViewUI';
import { roleNumber, SCENES } from './scenes';
import { TypedLine } from './TypedLine';
import { WaitStoryDialog } from './WaitStoryDialog';

const VOICES = '/assets/sounds/story/';
const FREY = '村长frey';
/** Names that stand for the player's role, as the speaker and as the portrait. */
const [SPEAKER, PORTRAIT] = ['rolename', 'role'];

/** Where the pet stands, just above the words. */
const PET_GROUND = 496;

const FADE = 2000;
/** All turns white, and comes back in another light. */
const [TO_WHITE, FROM_WHITE] = [17, 18];

const GREETING = {
  dialog: '天呐召唤师，一千年了，终于等到你，还好我没放弃！',
  en: "My summoner, after a millennium, I finally found you. I'm glad I never gave up!",
};

/** The story of the isles as a picture book. Each tap leads on; pages without a line turn by themselves. */
export class StoryView extends StoryViewUI {
  currentData: StoryPage | null = null;
  private isGuide = false;
  private waitStoryDialog?: WaitStoryDialog;
  private readonly line = new TypedLine(this.dialogueTxt, () => this.showNextPoint(true));

  /** A player who hasn't read the story yet is greeted by the old chief first. */
  constructor(readonly isReplay = false) {
    super();
    this.name = 'StoryView';
    this.onResize();
    stage.on('resize', this.onResize, this);
    this.clickArea.on('click', this.goOn, this);
    this.backBtn.on('click', this.close, this);
    MessageManager.addMessage('SOCKET_CLOSE_MSG', this, () => this.connect('socket重连彻底失败'));
    this.connect('socket连接失败');
    EffectUtil.loopAttribute(this.nextPoint, {
      props: 'y',
      min: 130,
      max: 142,
      step: 1,
      flag: true,
      repeatCount: -1,
    });
    if (isReplay) this.showStory(1);
    else this.showGuide();
  }

  private onResize() {
    fitScreen(this);
    coverStage(this.bg);
    const { width, height } = stage;
    const scale = this.scaleX;
    // Sizes in here are scaled when drawn, so the stage's size is divided by the scale: at 0.8, a
    // stage 1600 wide needs a mask of 2000.
    assign(this.colorMask, { width: width / scale, height: height / scale });
    this.frontImg.width = width / scale;
    // The layout's foot at 700 goes to the stage's foot: if that is at 760 in here, the words move
    // down by 60. The pet isn't inside bottomSp and has to be moved as well, to 556.
    this.bottomSp.y = this.fromStage(0, height).y - 700;
    this.selectPet.y = this.bottomSp.y + PET_GROUND;
  }

  private connect(failure: string) {
    PbSocket.ensureConnected(
      () => {},
      (error) => {
        if (this.isClose) return;
        DebugManager.reportError(`${failure}: ${error.message}`, '网络异常');
        alertAndReload('连接断开，请检查当前网络环境是否稳定，点击确定重新连接！');
      },
    );
  }

  /** The old chief greets the visitor; a tap leads to the question whether it's them who will learn. */
  showGuide() {
    this.isGuide = true;
    this.bg.skin = 'img/story/newbieBg.jpg';
    this.write(GREETING);
    this.showPortrait(this.role1, FREY);
    this.showNextPoint(true);
    SoundUtil.playSound(`${VOICES}storybegin.wav`);
  }

  showStory(id: number) {
    // Ids count from 1 and the list from 0. The id after the last page finds nothing, which is how
    // the story ends.
    const page = GameData.storyData?.[id - 1];
    if (!page) return this.close();
    this.isGuide = false;
    this.currentData = page;
    // Silence comes first, since the steps below start sounds of their own.
    sounds.stopAll();
    this.bg.skin = `img/story/${page.bg}.jpg`;
    this.showPortrait(this.role1, page.person1);
    this.showPortrait(this.role2, page.person2);
    showPanels(this.cartoonSp, page.cartoons);
    // A page that turns by itself takes no taps, or it could be turned twice.
    this.clickArea.visible = !!page.dialog;
    if (page.dialog) this.speak(page);
    else this.turnByItself(id);
    SCENES[id]?.(this);
  }

  private speak({ title, dialog, en, sound }: StoryPage) {
    this.showNextPoint(false);
    // The whole line goes in first to be measured; type then empties the label and begins anew.
    this.write({ dialog, en });
    this.line.type(dialog);
    // The role's own lines have a voice for each role: a sound s7 becomes s7_2.wav for role 2.
    // Other names are used as they are.
    if (sound) SoundUtil.playSound(VOICES + (title === SPEAKER ? `${sound}_${roleNumber()}.wav` : sound));
  }

  /** A line keeps its place while it is typed. */
  private write({ dialog, en }: { dialog: string; en: string }) {
    const { dialogueTxt } = this;
    dialogueTxt.text = dialog;
    // The line grows upwards from its foot: if it is 84 high at scale 1, it begins at 98 - 84 =
    // 14.
    dialogueTxt.y = LINE_FOOT - dialogueTxt.textHeight * dialogueTxt.scaleY;
    this.dialogueTxt_en.text = en;
  }

  private turnByItself(id: number) {
    const next = () => this.showStory(id + 1);
    const { colorMask } = this;
    if (id === TO_WHITE) {
      // The mask must be clear before it is seen, or the page would flash white. It stays white
      // over the change to page 18, which fades it out.
      assign(colorMask, { alpha: 0, visible: true });
      tween(colorMask, { alpha: 1 }, FADE, { done: next });
    } else if (id === FROM_WHITE) {
      SoundUtil.playMusic(GameData.ASSETS_URL + SoundUtil.PrologueEnum.Prologue_48);
      tween(colorMask, { alpha: 0 }, FADE, {
        done() {
          colorMask.visible = false;
          next();
        },
      });
    } else clock.after(FADE, next, this);
  }

  private showPortrait(place: Image, name?: string) {
    place.visible = !!name;
    if (name) place.skin = `img/story/${name === PORTRAIT ? PORTRAIT + roleNumber() : name}.png`;
  }

  private showNextPoint(visible: boolean) {
    this.nextPoint.visible = visible;
  }

  /**
   * The first tap on a line that is being typed only completes it; the next one turns the page.
   */
  private goOn() {
    if (this.isGuide) this.askWhoLearns();
    else if (this.line.isTyping) this.line.finish();
    else if (this.currentData) this.showStory(this.currentData.id + 1);
  }

  private askWhoLearns() {
    this.waitStoryDialog?.close();
    this.waitStoryDialog = new WaitStoryDialog(() => this.showStory(1));
    this.waitStoryDialog.popup();
  }

  override close() {
    if (this.isClose) return;
    // The clock would go on typing into a closed view.
    this.line.stop();
    sounds.stopAll();
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
