import { assign } from '../../engine/assign';
import type { Image } from '../../engine/image';
import { list, node } from '../../engine/layout/description';
import type { Circle } from '../../engine/shapes';
import { faceFile } from '../../figures/avatar';
import { box, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { title } from '../../kit/text';
import { type KnownPlayer, shownName } from '../../service/knownPlayers';
import type { LoginViewUI } from './LoginViewUI';

const CELL = { width: 124, height: 160 };
const COLUMNS = 5;
/** From the logo down to the button for new players. */
const ROOM = 345;
const RADIUS = 50;

/** Children who share a device have faces and names alike. Each remembers a colour: that of the own place. */
const COLORS = [
  ...['#f23b3b', '#1f74f2', '#ffc400', '#12a53c', '#8e44ec'],
  ...['#ff7b14', '#10c3c8', '#ff6db8', '#8c4f22', '#2c3444'],
];

/** A face with a ring around it, about its middle. */
export const ringedFace = <const Ring extends string, const Face extends string>(ring: Ring, face: Face) =>
  [
    node('Circle', { var: ring, radius: RADIUS, lineColor: '#ffffff', lineWidth: 4 }),
    picture('', { var: face, width: 80, height: 80, ...MIDDLE }),
  ] as const;

export function showFace(ring: Circle, face: Image, player: KnownPlayer) {
  ring.fillColor = COLORS[player.place % COLORS.length];
  face.skin = faceFile({ HeadPortrait: player.face });
}

/** In place of the friends on the island, when several children share this device. */
export const playerFaces = () =>
  list(
    { var: 'playerList', x: 345, anchorX: 0.5, anchorY: 0.5, visible: false, ...SCROLLS },
    box(
      { ...CELL, mouseEnabled: true },
      box({ x: CELL.width / 2, y: 56 }, ...ringedFace('ring', 'faceImg')),
      title({
        var: 'nameTxt',
        x: CELL.width / 2,
        y: 110,
        anchorY: 0,
        size: 24,
        edge: '#1c4a86',
        // A long name takes two lines.
        width: CELL.width,
        align: 'center',
        wordWrap: true,
        leading: -6,
      }),
    ),
  );

/** All stay where they are, whoever was here last. */
export const inRow = (players: KnownPlayer[]) => players.toSorted((a, b) => a.place - b.place);

/** One player alone leaves the island to the friends. */
export function showFaces({ playerList, roleImg, pets }: LoginViewUI, players: KnownPlayer[]) {
  const rows = Math.ceil(players.length / COLUMNS);
  playerList.visible = players.length > 1;
  roleImg.visible = !playerList.visible;
  pets.visible = rows < 2;
  if (!playerList.visible) return;
  const repeatX = Math.min(players.length, COLUMNS);
  const [width, height] = [repeatX * CELL.width, Math.min(rows * CELL.height, ROOM)];
  const scale = Math.min(COLUMNS / repeatX, 1.3);
  assign(playerList, { repeatX, width, height, scale, y: pets.visible ? 300 : 345 });
  playerList.show(inRow(players), ({ ring, faceImg, nameTxt }, player) => {
    showFace(ring, faceImg, player);
    nameTxt.text = shownName(player);
  });
}
