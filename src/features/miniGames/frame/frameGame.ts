import { keepCovered, keepFit } from '../../../app/fit';
import { showHelp } from '../../../app/showHelp';
import type { Description, MembersOf } from '../../../engine/layout/description';
import type { GameNode } from '../../../engine/node';
import type { Dialog } from '../../../engine/screen';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { gameBar } from './gameLayout';

export type Framed = Dialog & { bg: GameNode } & MembersOf<ReturnType<typeof gameBar<Description>>>;

/** All that a mini game has without any lesson: its fit, the way back, a help text, and no music while it is played. */
export function frameGame(view: Framed, help: string, leave = () => view.close()) {
  keepFit(view);
  keepCovered(view.bg);
  view.closeBtn.on('click', leave, view);
  view.explainBtn.on('click', () => showHelp(help), view);
  SoundUtil.stopMusic();
  view.once('removed', () => SoundUtil.playMusic(SoundUtil.MusicEnum.Spell), view);
}
