/*
 * Shows films in the dialogs and in a player of its own, wound to a moment with something to see.
 * Opening and winding are two steps: the dialog pops up, then the code waits until its player runs
 * and jumps to the wanted second. Samples that click or pause do so after the winding.
 */
import { designScale } from '../../app/fit';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { PointerEvent } from '../../engine/pointer';
import { stage } from '../../engine/stage';
import { clock } from '../../engine/time/clock';
import { CustomVideo } from '../../widgets/video/CustomVideo';
import { VideoDialog } from '../../widgets/video/VideoDialog';
import { WebVideoDialog } from '../../widgets/video/WebVideoDialog';
import { ShowcaseView } from '../ShowcaseView';

const FILM = 'assets/videos/course/3.mp4';

async function wind(player: CustomVideo, seconds: number) {
  // Looks again after each frame until the film plays and its length is known, since a position
  // set earlier has no film to refer to. A film that never starts would keep this waiting for
  // good.
  while (!player.isPlaying || !player.totalTime)
    await new Promise<void>((next) => clock.afterFrames(1, () => next(), player));
  player.currentTime = seconds;
}

/** Opens a dialog and winds its film to where there is something to see. */
async function openAt(seconds: number, ...args: ConstructorParameters<typeof VideoDialog>) {
  const dialog = new VideoDialog(...args);
  dialog.popup();
  await wind(dialog.videoElement, seconds);
  // Returned once the film is at its place, so that callers can act on a running player.
  return dialog;
}

export const samples = {
  video: () => openAt(4, FILM, null, '字母歌曲'),
  videoFull: async () => {
    const { videoElement } = await openAt(11, FILM, false, '字母歌曲', true);
    videoElement.emit('click', new PointerEvent(videoElement, 0, 0, 0));
  },
  videoBare: () => openAt(6, FILM, false, '字母歌曲', true),
  // The film is playing when openAt returns, so one toggle pauses it.
  videoPaused: async () => (await openAt(8, FILM)).videoElement.playOrPause(),
  videoAsk: async () => {
    const dialog = await openAt(5, FILM, { Coin: 100 }, '字母歌曲');
    dialog.closeBtn.emit('click');
  },
  /** As courses show it: in a part of the screen. */
  videoSmall: async () => {
    new ShowcaseView().show();
    const player = new CustomVideo(620, 400);
    // The player goes straight onto the stage, outside any dialog, so it gets the design scale
    // here.
    assign(player, { x: 40, y: 60, scale: designScale() });
    stage.addChild(player);
    // The address must be set before winding, which waits for the film to play.
    player.setUrl(FILM);
    await wind(player, 5);
  },
  // Doesn't go through openAt, whose wait would never end without a film.
  videoMissing: () => {
    new VideoDialog('assets/films/missing.mp4').popup();
  },
  webVideo: () => new WebVideoDialog(`${GameData.ASSETS_URL}/${FILM}`, '关于词屿').popup(),
  agreement: () => Tool.showAgreement(),
};
