import { designScale } from '../../app/fit';
import { Tool } from '../../app/Tool';
import { assign } from '../../engine/assign';
import { encodeAddress } from '../../engine/load/names';
import { page } from '../../engine/page';
import { type PointerEvent, tappedOnce } from '../../engine/pointer';
import { screens } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { Video } from '../../engine/video';
import { hasNativeShell } from '../../phone/bridge';
import { CustomVideoUI } from './CustomVideoUI';
import { filmAddress } from './signedAddress';
import { drawTime, letWind } from './timeBar';
import { fitFilm, layOutPlayer } from './videoLayout';
import { WebVideoDialog } from './WebVideoDialog';
import { onStage, waitingPet } from './waitingPet';

declare module '../../engine/events' {
  interface NodeEvents {
    playEnd: [];
    /** Entered or left the full screen. */
    'full-set': [isFullScreen: boolean];
  }
}

const FAILED = '视频加载错误，请重试';
/** Most films start sooner. */
const SHORT_WAIT = 800;
/** So long the bars lie over a film that fills the screen, when nobody touches it. */
const BARS_SEEN = 3000;

interface Closable {
  close(): void;
}

/**
 * The video player that screens place into a rectangle of their own. They give it a stored film with `setUrl`, and end
 * it with `destroy`. Emits "playEnd", and "full-set" with its new state when it enters or leaves the full screen.
 */
export class CustomVideo extends CustomVideoUI {
  isPlaying = false;
  /** In seconds; 0 while nobody knows. */
  totalTime = 0;
  isfullscreen = false;
  isDraging = false;
  /** What the back button closes when the player always fills the screen. */
  container?: Closable;
  /** Closed when the film goes on in a web page. */
  parentDialog?: Closable;

  private readonly video = this.videoBox.addChild(new Video());
  private key = '';
  /** The last second that was seen. */
  private reached = 0;
  private controlsShown = false;
  /** Paused, maybe before it could play. */
  private isHeld = false;
  private restorePlace?: () => void;

  constructor(
    width: number,
    height: number,
    readonly withControl = true,
    public autoPlay = true,
    private readonly title = '',
    readonly isForce = false,
  ) {
    super();
    this.name = 'CustomVideo';
    this.width = width;
    this.height = height;
    this.titleTxt.text = title;
    this.fullscreenBtn.visible = !isForce;
    this.on('click', this.tapped, this);
    this.playBtn.on('click', this.playOrPause, this);
    this.playBox.on('click', this.play, this);
    this.fullscreenBtn.on('click', this.onFullScreen, this);
    this.backBtn.on('click', this.onExitFullScreen, this);
    this.againBtn.on('click', this.tryAgain, this);
    this.tryOther.on('click', this.tryOtherPlay, this);
    letWind(this);
    stage.on('resize', this.fillStage, this);
    this.video.on('metadata', this.measured, this);
    this.video.on('ready', this.ready, this);
    this.video.on('held', this.held, this);
    this.video.on('ended', this.ended, this);
    this.video.on('failed', this.failed, this);
    this.resetSize();
    this.showControls(false);
  }

  /** Shows another film: an object key of the content server, or a whole address there. */
  async setUrl(key: string) {
    this.key = key;
    this.reached = 0;
    this.isHeld = this.playBox.visible = false;
    this.open('');
    this.tell('视频加载中...');
    clock.after(SHORT_WAIT, this.keepCompany, this);
    const address = await filmAddress(this, key);
    if (this.key !== key) return;
    if (address) return this.open(address);
    this.failed();
    Tool.tip(FAILED);
  }

  play() {
    this.isHeld = false;
    this.video.play();
    this.showPlaying(this.video.playing);
  }

  pause() {
    this.isHeld = true;
    this.video.pause();
    this.showPlaying(false);
  }

  playOrPause() {
    if (!this.isPlaying) return this.play();
    this.pause();
    this.playBox.visible = true;
  }

  /** Where the film stands, in seconds. */
  get currentTime() {
    return this.video.position;
  }
  set currentTime(seconds: number) {
    this.video.position = seconds;
    this.showTime();
  }

  /** From 0 to 1. */
  set volume(volume: number) {
    this.video.volume = volume;
  }

  /** Where the film can be played from; empty while nobody knows. */
  get url() {
    return this.video.url;
  }

  // ---- the film

  private open(address: string) {
    // A place that was asked for while the address was on its way.
    const start = address ? this.currentTime : 0;
    this.video.url = address;
    this.video.position = start;
    this.totalTime = 0;
    clock.cancel(this.showTime, this);
    this.showPlaying(false);
    this.showTime();
    if (address && this.isForce) this.onFullScreen();
  }

  private measured() {
    this.totalTime = this.video.film.duration;
    this.resetSize();
    clock.every(1000, this.showTime, this);
  }

  private ready() {
    this.tell('');
    // A film that always fills the screen begins with its title, where a bar would lie.
    this.showControls(!this.isForce);
    if (this.isHeld) this.playBox.visible = true;
    else if (this.autoPlay) this.play();
  }

  private held() {
    this.showPlaying(false);
    this.playBox.visible = true;
  }

  /**
   * The bars have gone from a full screen by then. Whoever may control the film can see it again; the button for that is
   * quiet, as the way on is another one.
   */
  private ended() {
    this.showPlaying(false);
    this.showTime();
    this.showControls(true);
    this.playBox.visible = this.withControl;
    this.playSign.skin = 'img/common/again.png';
    this.emit('playEnd');
  }

  private failed() {
    this.showPlaying(false);
    this.tell(FAILED);
    this.waitingBox.addChild(onStage());
    this.againBox.visible = true;
    this.showControls(false);
  }

  /** From where the film stood when it broke off. */
  private tryAgain() {
    const { reached } = this;
    this.setUrl(this.key);
    this.currentTime = reached;
  }

  // ---- controls

  /** Shows a text in place of the picture. */
  private tell(text: string) {
    clock.cancel(this.keepCompany, this);
    this.waitingBox.destroyChildren();
    this.againBox.visible = false;
    this.loadingTxt.text = text;
  }

  /** Some films are only made when they are asked for, which takes a while. */
  private keepCompany() {
    this.tell('马上就来…');
    this.waitingBox.addChild(waitingPet());
  }

  private showPlaying(playing: boolean) {
    this.isPlaying = playing;
    this.playBtn.skin = playing ? 'img/common/pauseIcon.png' : 'img/common/playicon.png';
    if (playing) {
      this.playBox.visible = false;
      this.playSign.skin = 'img/common/playicon.png';
    }
    this.clearSoon();
  }

  private showTime() {
    if (this.isPlaying) this.reached = this.currentTime;
    if (!this.isDraging) drawTime(this);
  }

  /** Only taps beside the buttons mean the picture. */
  private tapped({ target }: PointerEvent) {
    if (target !== this) return;
    tappedOnce();
    this.showControls(!this.controlsShown);
  }

  /** The way back from the full screen is always there. */
  private showControls(shown: boolean) {
    this.controlsShown = shown;
    // Without a film there is nothing to control.
    this.controlBox.visible = shown && this.withControl && !this.againBox.visible;
    this.topSp.visible = this.isfullscreen;
    for (const part of [this.topbg, this.titleTxt, this.tryOther]) part.visible = shown;
    this.clearSoon();
  }

  private clearSoon() {
    clock.cancel(this.clear, this);
    if (this.controlsShown && this.isfullscreen) clock.after(BARS_SEEN, this.clear, this);
  }

  private clear() {
    if (this.isDraging) this.clearSoon();
    else if (this.isPlaying) this.showControls(false);
  }

  // ---- full screen

  onFullScreen() {
    if (!this.url) return;
    tappedOnce();
    if (!this.isPlaying) this.play();
    if (!this.isfullscreen) this.enterFullScreen();
    else if (!this.isForce) this.exitFullScreen();
  }

  onExitFullScreen() {
    if (!this.isfullscreen) return;
    if (this.isForce && this.container) return this.container.close();
    this.play();
    this.exitFullScreen();
  }

  private enterFullScreen() {
    const { width, height } = this;
    const putBack = this.moveInto(screens.top, 0);
    this.restorePlace = () => {
      putBack();
      this.width = width;
      this.height = height;
    };
    this.setFullScreen(true);
  }

  private exitFullScreen() {
    this.restorePlace?.();
    this.setFullScreen(false);
  }

  private setFullScreen(on: boolean) {
    this.isfullscreen = on;
    this.fullscreenBtn.skin = on ? 'img/common/nofull.png' : 'img/common/full.png';
    if (on) this.fillStage();
    else this.resetSize();
    this.emit('full-set', on);
  }

  private fillStage() {
    if (!this.isfullscreen) return;
    const scale = designScale();
    const size = { width: stage.width / scale, height: stage.height / scale };
    assign(this as CustomVideo, { x: 0, y: 0, rotation: 0, scale, ...size });
    this.resetSize();
  }

  private resetSize() {
    layOutPlayer(this, this.isfullscreen);
    fitFilm(this.video, this, { fullScreen: this.isfullscreen, withControl: this.withControl });
    this.showControls(true);
    this.showTime();
  }

  /** The film goes on in a web page, where the browser's own player may do better. */
  private tryOtherPlay() {
    if (!this.url) return;
    this.pause();
    this.autoPlay = false;
    if (hasNativeShell()) new WebVideoDialog(this.url, this.title).popup();
    else page.open(encodeAddress(this.url));
    this.parentDialog?.close();
  }
}
