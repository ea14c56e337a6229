import { music } from '../../engine/sound/sounds';
import { onIos } from '../device';
import { SoundUtil } from '../SoundUtil';

const films = new Set<object>();
let volume = 0;

/** The music is silent while a film is shown. The last one to end brings it back as it was. */
export function silenceMusic(film: object) {
  if (!films.size) {
    volume = music.volume;
    music.volume = 0;
    if (onIos()) SoundUtil.currSoundChannel?.pause();
  }
  films.add(film);
}

export function bringMusicBack(film: object) {
  if (!films.delete(film) || films.size) return;
  music.volume = volume;
  if (onIos()) SoundUtil.resumeMusic();
}
