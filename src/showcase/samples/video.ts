import { GameData } from '../../core/GameData';
import { stage } from '../../engine/stage';
import { designScale } from '../../util/fit';
import { CustomVideo } from '../../util/video/CustomVideo';
import { VideoDialog } from '../../util/video/VideoDialog';
import { WebDialog } from '../../util/WebDialog';
import { WebVideoDialog } from '../../util/WebVideoDialog';
import { ShowcaseView } from '../ShowcaseView';

const FILM = 'assets/videos/course/3.mp4';

const event = (player: CustomVideo, name: string) =>
  new Promise<void>((heard) => player.on(name, () => heard(), {}));

/** Opens a dialog and winds its film to where there is something to see. */
async function openAt(seconds: number, ...args: ConstructorParameters<typeof VideoDialog>) {
  const dialog = new VideoDialog(...args);
  dialog.popup();
  const player = dialog.videoElement;
  while (!player.isPlaying || !player.totalTime) await new Promise(requestAnimationFrame);
  player.currentTime = seconds;
  return dialog;
}

export const samples = {
  video: () => openAt(4, FILM, null, '字母歌曲'),
  videoFull: () => openAt(11, FILM, false, '字母歌曲', true),
  videoBare: async () => {
    const { videoElement } = await openAt(6, FILM, false, '字母歌曲', true);
    videoElement.emit('click', { target: videoElement });
  },
  videoPaused: async () => (await openAt(8, FILM)).videoElement.playOrPause(),
  videoAsk: async () => {
    const dialog = await openAt(5, FILM, { Coin: 100 }, '字母歌曲');
    dialog.closeBtn.emit('click');
  },
  /** As courses show it: in a part of the screen, under a toast. */
  videoSmall: async () => {
    new ShowcaseView().show();
    const player = new CustomVideo(620, 400);
    Object.assign(player, { x: 40, y: 60, scale: designScale() });
    stage.addChild(player);
    player.setUrl(FILM);
    await event(player, 'playEnd').catch(() => {});
  },
  videoMissing: () => {
    new VideoDialog('assets/films/missing.mp4').popup();
  },
  webVideo: () => new WebVideoDialog(`${GameData.ASSETS_URL}/${FILM}`, '关于词屿').popup(),
  privacy: () => new WebDialog('隐私政策', `${location.origin}/隐私政策.htm`).popup(),
  agreement: () => new WebDialog('用户协议', `${location.origin}/用户服务协议.htm`).popup(),
};
