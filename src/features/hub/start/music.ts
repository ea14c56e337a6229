/*
 * Starts the hub's music and mutes it while the page is hidden.
 */
import { page } from '../../../engine/page';
import { music } from '../../../engine/sound/sounds';
import { MusicEnum } from '../../../sound/musicPaths';
import { SoundUtil } from '../../../sound/SoundUtil';
import { applySoundSettings, musicLevel } from '../../../sound/soundSettings';

export function startMusic() {
  applySoundSettings();
  SoundUtil.playMusic(MusicEnum.Big_Home);
}

/** Nobody wants to hear a page that they don't see. */
export function followPage(owner: object) {
  const follow = () => {
    // The level is read at each change of visibility, so coming back uses the setting of that
    // moment.
    music.volume = page.hidden ? 0 : musicLevel();
  };
  page.on('visibility', follow, owner);
}
