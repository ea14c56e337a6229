import { list, node } from '../../engine/layout/description';
import { showAvatar } from '../../figures/avatar';
import { avatar } from '../../kit/avatar';
import { box } from '../../kit/panels';
import { title } from '../../kit/text';
import type { KnownPlayer } from './knownPlayers';
import type { LoginViewUI } from './LoginViewUI';

const CELL = { width: 120, height: 170 };
/** A long name takes two lines. */
const NAME = { width: CELL.width, align: 'center', wordWrap: true, anchorY: 0 } as const;
const [FACE, LAST_FACE] = [0.92, 1.16];

/** In place of the friends on the island, when several children share this device. */
export const playerFaces = () =>
  list(
    { var: 'playerList', x: 345, y: 236, anchorX: 0.5, repeatY: 1, visible: false },
    box(
      { ...CELL, mouseEnabled: true },
      box(
        { var: 'faceBox', x: CELL.width / 2, y: 66 },
        node('Circle', { var: 'light', radius: 59, fillColor: '#fff3a6', alpha: 0.9 }),
        ...avatar({ x: 0, y: 0, size: 86 }),
      ),
      title({ var: 'nameTxt', x: CELL.width / 2, y: 134, size: 22, edge: '#2f7d19', ...NAME }),
    ),
  );

/** The one who was here last stands in the middle, above the large button. */
export const inRow = ([last, ...others]: KnownPlayer[]) =>
  others.toSpliced(Math.floor(others.length / 2), 0, last);

/** One player alone leaves the island to the friends. */
export function showFaces({ playerList, roleImg }: LoginViewUI, players: KnownPlayer[]) {
  playerList.visible = players.length > 1;
  roleImg.visible = !playerList.visible;
  if (!playerList.visible) return;
  playerList.show(inRow(players), ({ faceBox, light, faceImg, headBox, nameTxt }, player) => {
    light.visible = player === players[0];
    faceBox.scale = light.visible ? LAST_FACE : FACE;
    showAvatar(faceImg, headBox, { HeadPortrait: player.face });
    nameTxt.text = player.nickName || player.name;
  });
}
