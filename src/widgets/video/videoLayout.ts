import { assign } from '../../engine/assign';
import type { Video } from '../../engine/video';
import type { CustomVideoUI } from './CustomVideoUI';

/** The part of the control bar's width that its time bar takes. */
const TIME_BAR = 1272 / 1300;
const BAR_HEIGHT = 100;
/** In place the bar shrinks with the player, but fingers still have to find its buttons. */
const SMALLEST_BAR = 0.75;
const barScale = (width: number, fullScreen: boolean) =>
  fullScreen ? 1 : Math.max(width / 1300, SMALLEST_BAR);

interface Look {
  fullScreen: boolean;
  withControl: boolean;
}

/** Puts the parts of the player where they belong for its size. */
export function layOutPlayer(player: CustomVideoUI, fullScreen: boolean) {
  const { width, height } = player;
  const scale = barScale(width, fullScreen);
  assign(player.videoBg, { width, height });
  layOutBar(player, width / scale);
  assign(player.controlBox, { y: height, scale });
  // The time can be read on the smallest bar, too.
  player.timeTxt.scale = 0.5 / scale;

  player.topSp.width = player.topbg.width = width;
  player.tryOther.x = width - 30;
  assign(player.playBox, { x: width / 2, y: height / 2 });
  // The pet stands over the text, and the button lies below.
  const text = 0.66 * height;
  const size = Math.min(height / 560, 1);
  assign(player.loadingTxt, { x: width / 2, y: text });
  assign(player.waitingBox, { x: width / 2, y: text - 32 - 36 * size, scale: size });
  assign(player.againBox, { x: width / 2, y: text + 32 + 44 * size, scale: Math.max(size, 0.7) });
}

function layOutBar(player: CustomVideoUI, width: number) {
  const { controlBox, controlbg, timebarBg, timebarLine, playBtn, timeTxt, fullscreenBtn } = player;
  controlBox.width = controlbg.width = width;
  const long = width * TIME_BAR;
  const left = (width - long) / 2;
  assign(timebarBg, {
    x: left,
    width: long,
    hitArea: { x: -10, y: -14, width: long + 20, height: 44 },
  });
  timebarLine.width = long;
  playBtn.x = left + playBtn.width / 2;
  timeTxt.x = left + playBtn.width + 40;
  fullscreenBtn.x = left + long - fullscreenBtn.width / 2;
}

/** The whole film is seen: on all of a full screen, in place above the control bar. */
export function fitFilm(video: Video, { width, height }: CustomVideoUI, { fullScreen, withControl }: Look) {
  const { film } = video;
  if (!film.width || !film.height) return;
  const high = fullScreen || !withControl ? height : height - BAR_HEIGHT * barScale(width, fullScreen);
  const scale = Math.min(width / film.width, high / film.height);
  const size = { width: film.width * scale, height: film.height * scale };
  assign(video, { ...size, x: (width - size.width) / 2, y: (high - size.height) / 2 });
}
