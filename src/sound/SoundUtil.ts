import { GameData } from '../core/GameData';
import { storage } from '../core/storage';
import { onIos } from '../engine/device';
import { guarded } from '../engine/errors';
import { encodeAddress } from '../engine/load/names';
import type { Channel } from '../engine/sound/channel';
import { freeSound, music, sounds } from '../engine/sound/sounds';
import { MusicEnum, PrologueEnum, SoundEnum } from './musicPaths';

/**
 * Folders that `playSound` leaves alone. The switch in the settings also sets `soundSet` to 0, which silences them too:
 * what must be heard even then is said with `say`.
 */
const SPOKEN = ['aside', 'guide', 'mapsound', 'smallgame/lettergame'];

const onServer = (path: string) => GameData.ASSETS_URL + path.replaceAll('?', '%3F');

function isHeard(path: string) {
  const { playSound, playAside, soundSet, ASSETS_URL } = GameData;
  if (soundSet === 0 || (!playAside && path.includes('aside'))) return false;
  return playSound || [...SPOKEN, ASSETS_URL].some((part) => path.includes(part));
}

/** Every sound of the game, under the player's switches. */
export const SoundUtil = {
  MusicEnum,
  SoundEnum,
  PrologueEnum,

  /** The music started last. */
  currSoundChannel: undefined as Channel | undefined,

  /** Plays a sound of the content server, whatever the switches say. */
  playSound(path: string | undefined, done?: () => void) {
    if (!path || (!GameData.playSound && path.includes('点击按钮.wav'))) return;
    sounds.play(onServer(path), { volume: 1, done });
  },

  /** Plays a packaged sound. All are mixed to fit each other, so the volume that callers pass has no effect. */
  playLocalSound(path?: string, _volume?: number, done?: () => void) {
    if (path && isHeard(path)) sounds.play(path, { done });
    else done?.();
  },

  stopSound(path: string) {
    sounds.stop(path);
    sounds.stop(onServer(path));
  },

  /** 0 loops for music without end. */
  playMusic(path?: string, loops = 0) {
    if (!path) return;
    const off = storage.getItem('bgmOn') === '0';
    if (off) music.volume = 0;
    if (!off || !onIos()) this.currSoundChannel = music.play(path, { loops });
  },

  playLocalMusic(path?: string, _loops?: number) {
    this.playMusic(path, 100);
  },

  resumeMusic() {
    if (storage.getItem('bgmOn') !== '0') this.currSoundChannel?.resume();
  },

  stopMusic(_path?: string) {
    music.stop();
  },

  destroyMusic(path?: string) {
    music.stop();
    if (path) freeSound(path);
  },

  /** Tells whether the content server has a file. */
  checkRemoteResource(path: string, answer: (there: boolean) => void) {
    const address = GameData.ASSETS_URL + path.replace(GameData.ASSETS_URL, '');
    fetch(encodeAddress(address), { method: 'HEAD' })
      .then(({ status }) => status === 200)
      .catch(() => false)
      .then((there) => guarded(() => answer(there)));
  },
};
