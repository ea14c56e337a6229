/*
 * Plays one film at a time, with its own controls, inside a rectangle or over the whole stage.
 * `setUrl` drops the old film and asks for an address, `load` creates the video, and the video's
 * events then drive the rest: "metadata" brings length and size, "ready" the controls and perhaps
 * the start. `isPlaying` mirrors the video for the buttons, and `showTime` redraws the time bar
 * from the video's position. In full screen the player itself moves to the top layer and later
 * returns to its old place.
 */
import { encodeAddress } from '../../engine/load/names';
import { page } from '../../engine/page';
import { type PointerEvent, startDrag } from '../../engine/pointer';
import { screens } from '../../engine/stack';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { Video } from '../../engine/video';
import { CustomVideoUI } from '../../ui/common/CustomVideoUI';
import { designScale } from '../fit';
import { hasNativeShell } from '../native/bridge';
import { TimeFormat } from '../TimeFormat';
import { Tool } from '../Tool';
import { WebVideoDialog } from '../WebVideoDialog';
import { askForFilm } from './signedAddress';
import { fitFilm, layOutPlayer } from './videoLayout';

const FAILED = '视频加载错误，请重试';
const MARKER_Y = 11;

interface Closable {
  close(): void;
}

const minutes = (seconds: number) => TimeFormat.format(TimeFormat.TimeEnum.mmss, seconds);

/**
 * The video player that screens place into a rectangle of their own. They give it a stored film with `setUrl`, and end
 * it with `destroy`. Emits "playEnd", and "full-set" with its new state when it enters or leaves the full screen.
 */
export class CustomVideo extends CustomVideoUI {
  isPlaying = false;
  /** In seconds; 0 while nobody knows. */
  totalTime = 0;
  isfullscreen = false;
  isDestroy = false;
  /**
   * While it is set, `showTime` leaves the marker to the finger.
   */
  isDraging = false;
  /** What the back button closes when the player always fills the screen. */
  container?: Closable;
  /** Closed when the film goes on in a web page. */
  parentDialog?: Closable;
  url?: string;

  private video?: Video;
  /**
   * The film asked for last, by which late addresses of earlier ones are recognised.
   */
  private key = '';
  private controlsShown = false;
  /**
   * Set on entering the full screen; puts the player back with its former size.
   */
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
    Object.assign(this, { width, height });
    this.titleTxt.text = title;
    this.fullscreenBtn.visible = !isForce;
    this.on('click', this.tapped, this);
    this.playBtn.on('click', this.playOrPause, this);
    this.playBox.on('click', this.play, this);
    this.timebarBg.on('click', this.tapTimeBar, this);
    this.posflag.on('down', this.startDragging, this);
    this.fullscreenBtn.on('click', this.onFullScreen, this);
    this.backBtn.on('click', this.onExitFullScreen, this);
    this.tryOther.on('click', this.tryOtherPlay, this);
    stage.on('resize', this.fillStage, this);
    this.resetSize();
    // After `resetSize`, which shows the controls; they stay hidden until the film is ready.
    this.showControls(false);
  }

  /** Shows another film: an object key of the content server, or a whole address there. */
  setUrl(key: string) {
    this.dropVideo();
    this.key = key;
    askForFilm(key, (address) => {
      // The player may be gone or may have been given another film before the address arrives.
      if (this.isDestroy || this.key !== key) return;
      if (address) this.load(address);
      else Tool.tip(FAILED);
    });
  }

  play() {
    if (!this.video) return;
    this.video.play();
    this.showPlaying(true);
  }

  pause() {
    if (!this.video) return;
    this.video.pause();
    this.showPlaying(false);
  }

  playOrPause() {
    if (!this.isPlaying) return this.play();
    this.pause();
    // `pause` alone doesn't bring up the big play button, so dragging the marker doesn't make it
    // flash.
    this.playBox.visible = true;
  }

  /** Where the film stands, in seconds. */
  get currentTime() {
    return this.video?.position ?? 0;
  }
  set currentTime(seconds: number) {
    if (this.video) this.video.position = seconds;
    this.showTime();
  }

  // ---- the film

  private load(address: string) {
    this.url = address;
    const video = new Video();
    this.video = this.videoBox.addChild(video);
    video.on('metadata', this.measured, this);
    video.on('ready', this.ready, this);
    video.on('held', this.held, this);
    video.on('ended', this.ended, this);
    video.on('failed', this.failed, this);
    video.url = address;
    this.loadingTxt.text = '视频加载中...';
    this.loadingTxt.visible = true;
    // After `this.video` is set, because `onFullScreen` does nothing without a video. It also
    // starts the film, whatever `autoPlay` says.
    if (this.isForce) this.onFullScreen();
  }

  private dropVideo() {
    this.video?.destroy();
    this.video = undefined;
    this.totalTime = 0;
    // `measured` starts this timer anew for the next film.
    clock.cancel(this.showTime, this);
    this.showPlaying(false);
    this.showTime();
  }

  private measured() {
    this.totalTime = this.video?.film.duration ?? 0;
    // The size of the film is known from here on, so it can be fitted into the rectangle.
    this.resetSize();
    clock.every(1000, this.showTime, this);
  }

  private ready() {
    this.loadingTxt.visible = false;
    this.showControls(true);
    if (this.autoPlay) this.play();
  }

  private held() {
    this.showPlaying(false);
    this.playBox.visible = true;
  }

  private ended() {
    this.showPlaying(false);
    this.showTime();
    this.emit('playEnd');
  }

  private failed() {
    this.showPlaying(false);
    this.loadingTxt.text = FAILED;
    this.loadingTxt.visible = true;
  }

  // ---- controls

  private showPlaying(playing: boolean) {
    this.isPlaying = playing;
    this.playBtn.skin = playing ? 'img/common/pauseIcon.png' : 'img/common/playicon.png';
    if (playing) this.playBox.visible = false;
  }

  /** Only taps beside the buttons mean the picture. */
  private tapped({ target }: PointerEvent) {
    // A tap on a button has that button as its target and must not hide the controls as well.
    if (target === this) this.showControls(!this.controlsShown);
  }

  /**
   * `controlsShown` is kept even when `withControl` is false: the control box then stays hidden,
   * but in full screen the top bar still follows the taps.
   */
  private showControls(shown: boolean) {
    this.controlsShown = shown;
    this.controlBox.visible = shown && this.withControl;
    this.topSp.visible = shown && this.isfullscreen;
  }

  private showTime() {
    if (this.isDraging) return;
    this.timeTxt.text = `${minutes(this.currentTime)} / ${minutes(this.totalTime)}`;
    // At 30 of 120 seconds the part is 0.25, which puts the marker at 100 on a bar 400 wide. With
    // an unknown length it stays at 0 instead of dividing by zero.
    const part = this.totalTime ? Math.min(this.currentTime / this.totalTime, 1) : 0;
    this.posflag.x = this.timebarBg.width * part;
    this.timeBar.width = Math.max(this.posflag.x, 1);
  }

  private tapTimeBar({ target, x, y }: PointerEvent) {
    if (target === this.timebarBg) this.seek(this.timebarBg.fromStage(x, y).x);
  }

  /** To a place of the time bar. */
  private seek(x: number) {
    // A place at 300 on a bar 400 wide means 90 of 120 seconds; places beyond the ends count as
    // the ends.
    this.currentTime = this.totalTime * Math.min(Math.max(x / this.timebarBg.width, 0), 1);
  }

  private startDragging() {
    this.isDraging = true;
    this.pause();
    // A height of 0 lets the marker move sideways only.
    startDrag(this.posflag, { x: 0, y: MARKER_Y, width: this.timebarBg.width, height: 0 });
    // On the stage, since the finger may be lifted anywhere, not just over the marker.
    stage.on('up', this.stopDragging, this);
  }

  private stopDragging() {
    stage.off('up', this.stopDragging, this);
    // Before `seek`, as `showTime` draws nothing during a drag. The film then plays on, even if it
    // was paused before the drag.
    this.isDraging = false;
    this.seek(this.posflag.x);
    this.play();
  }

  // ---- full screen

  onFullScreen() {
    if (!this.video) return;
    if (!this.isPlaying) this.play();
    // A forced player never leaves the full screen this way, so a second film given to it stays
    // there.
    if (!this.isfullscreen) this.enterFullScreen();
    else if (!this.isForce) this.exitFullScreen();
  }

  onExitFullScreen() {
    if (!this.isfullscreen) return;
    // There is no smaller place to return to, so the back button closes what holds the player.
    if (this.isForce && this.container) return this.container.close();
    this.play();
    this.exitFullScreen();
  }

  private enterFullScreen() {
    // Read before `fillStage` overwrites them; `restorePlace` needs the old values.
    const { width, height } = this;
    const putBack = this.moveInto(screens.top, 0);
    this.restorePlace = () => {
      putBack();
      Object.assign(this, { width, height });
    };
    this.setFullScreen(true);
  }

  private exitFullScreen() {
    // Has to come first: `setFullScreen(false)` lays the controls out for the size that was put
    // back.
    this.restorePlace?.();
    this.setFullScreen(false);
  }

  private setFullScreen(on: boolean) {
    // Set before the layout, because `fillStage` returns at once without it and `resetSize`
    // chooses by it.
    this.isfullscreen = on;
    this.fullscreenBtn.skin = on ? 'img/common/nofull.png' : 'img/common/full.png';
    if (on) this.fillStage();
    else this.resetSize();
    this.emit('full-set', on);
  }

  private fillStage() {
    if (!this.isfullscreen) return;
    const scale = designScale();
    // The size is divided by the scale, so that it covers the stage once scaled: 1600 at a scale
    // of 1.25 gives a width of 1280.
    Object.assign(this, {
      x: 0,
      y: 0,
      rotation: 0,
      scale,
      width: stage.width / scale,
      height: stage.height / scale,
    });
    this.resetSize();
  }

  private resetSize() {
    layOutPlayer(this, this.isfullscreen);
    if (this.video)
      fitFilm(this.video, this, { fullScreen: this.isfullscreen, withControl: this.withControl });
    this.showControls(true);
    this.showTime();
  }

  /** The film goes on in a web page, where the browser's own player may do better. */
  private tryOtherPlay() {
    if (!this.url) return;
    this.pause();
    // If the video reports "ready" later, it must not start beside the web page.
    this.autoPlay = false;
    if (hasNativeShell()) new WebVideoDialog(this.url, this.title).popup();
    else page.open(encodeAddress(this.url));
    this.parentDialog?.close();
  }

  override destroy() {
    // Comes first, and makes `setUrl` ignore an address that arrives after the end.
    this.isDestroy = true;
    super.destroy();
  }
}
