/*
 * Lays figures out on a sample page: every role in six suits and once without, or each pair of
 * wings with a figure. Places are worked out from the index. The helper for roles returns a
 * function, so a page is made only when its sample is called.
 */
import { GameData } from '../../core/GameData';
import { WingIdToAni } from '../../core/tables/WingIdToAni';
import { RoleSkeleton } from '../../figures/RoleSkeleton';
import { Wings } from '../../figures/Wings';
import { SamplePage } from '../SamplePage';
import { ROLES, suitOf } from '../suits';

/** Every suit of every role, each with another face, in one of its moves. */
const roles = (ani: string) => () => {
  const page = new SamplePage();
  ROLES.forEach((role, row) => {
    // Suits stand 190 apart, and each row is 225 lower and 40 further right: suit 2 in row 1 is at
    // 520, 450.
    [0, 1, 2, 3, 4, 5].forEach((suit) => {
      page.put(
        new RoleSkeleton(role, suitOf(role, suit), 0.6, ani),
        100 + suit * 190 + row * 40,
        225 + row * 225,
      );
    });
    // The figure without a suit stands at 1230 in each row, without the shift of 40.
    page.put(new RoleSkeleton(role, {}, 0.6, ani), 1230, 225 + row * 225);
  });
};

function wings() {
  const page = new SamplePage();
  // Without a user record role 102 is taken.
  const { roleId } = GameData.userInfoModule ?? { roleId: 102 };
  // Keys of an object are text, hence Number; the ids 1001 to 1006 are added to those of the
  // table.
  const ids = [...Object.keys(WingIdToAni).map(Number), ...[1, 2, 3, 4, 5, 6].map((nr) => nr + 1000)];
  ids.forEach((id, at) => {
    // Six to a row: index 7 is column 1 of row 1, at 325, 410.
    const [x, y] = [110 + (at % 6) * 215, 190 + Math.floor(at / 6) * 220];
    page.put(new Wings(id, 0.2), x, y);
    page.put(new RoleSkeleton(roleId, { Face: 9550 }, 0.4), x, y + 60);
  });
}

export const samples = {
  roles: roles('Idle'),
  rolesRun: roles('Run'),
  rolesRead: roles('Read'),
  rolesCheer: roles('Cheer'),
  wings,
};
