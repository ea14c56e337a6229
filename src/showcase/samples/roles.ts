import { GameData } from '../../core/GameData';
import { WingIdToAni } from '../../core/tables/WingIdToAni';
import { RoleSkeleton } from '../../util/RoleSkeleton';
import { Wings } from '../../util/Wings';
import { SamplePage } from '../SamplePage';

const ROLES = [101, 102, 103];
const FIRST_PIECES: Record<number, number[]> = {
  101: [9180, 9210, 9240, 9270],
  102: [9190, 9220, 9250, 9280],
  103: [9200, 9230, 9260, 9290],
};
const FIRST_FACES: Record<number, number> = { 101: 9500, 102: 9550, 103: 9600 };

/** Every suit of every role, each with another face. */
function roles() {
  const page = new SamplePage();
  ROLES.forEach((role, row) => {
    FIRST_PIECES[role].forEach((first, column) => {
      const pieces = Array.from({ length: 7 }, (_, piece) => [String(piece), first + piece]);
      const outfit = { ...Object.fromEntries(pieces), Face: FIRST_FACES[role] + column };
      page.put(new RoleSkeleton(role, outfit, 0.6), 120 + column * 260 + row * 80, 225 + row * 225);
    });
    page.put(new RoleSkeleton(role, {}, 0.6), 1230, 225 + row * 225);
  });
}

function wings() {
  const page = new SamplePage();
  const { roleId } = GameData.userInfoModule ?? { roleId: 102 };
  const ids = [...Object.keys(WingIdToAni).map(Number), ...[1, 2, 3, 4, 5, 6].map((nr) => nr + 1000)];
  ids.forEach((id, at) => {
    const [x, y] = [110 + (at % 6) * 215, 190 + Math.floor(at / 6) * 220];
    page.put(new Wings(id, 0.2), x, y);
    page.put(new RoleSkeleton(roleId, { Face: 9550 }, 0.4), x, y + 60);
  });
}

export const samples = { roles, wings };
