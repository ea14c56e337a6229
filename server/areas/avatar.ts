import { goods } from '../../content/tables/goods';
import { PropTypeEnum } from '../../src/core/PbConst';
import { avatarKeys } from '../../src/core/rules/avatarKeys';
import type { Player } from '../player/Player';
import { placeOf } from '../rules/offered';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

const FIRST_FRAME = 800;

const holds = ({ props }: Player, id: number) => (props[id] ?? 0) > 0;

/** The pictures that the client offers, which counts an island as done when only its reviews are left. */
function mayShow(player: Player, key: string) {
  const [pet] = player.pets;
  const form = pet && { model: pet.PetModelId, level: pet.PetLevel };
  return avatarKeys({ roleId: player.roleId, pet: form, place: placeOf(player) }).includes(key);
}

/** How players show themselves to others: picture, frame and medal. */
export const avatar = {
  'Prop.MyList'({ player }, { ModuleId }) {
    const all = Object.values(goods).filter((good) => good.ModuleId === ModuleId);
    return {
      Data: {
        AllPropList: all.map(({ PropId, Name }) => ({ PropId, PropName: Name })),
        MyPropList: all
          .filter(({ PropId }) => holds(player, PropId))
          .map(({ PropId }) => ({ ModuleId, PropID: PropId })),
      },
    };
  },

  'Account.EditAvatarBox'({ player }, { AvatarBox }) {
    const isFrame = goods[AvatarBox]?.ModuleId === PropTypeEnum.Headbox;
    if (!isFrame || (AvatarBox !== FIRST_FRAME && !holds(player, AvatarBox)))
      throw new Refusal('还未拥有该头像!');
    player.avatarBox = AvatarBox;
    return {};
  },

  'Account.EditHeadPortrait'({ player }, { HeadPortrait }) {
    // The own face is no picture: it follows role and hair.
    const key = `${HeadPortrait}` === `${player.roleId}` ? '' : `${HeadPortrait}`;
    if (key && !mayShow(player, key)) throw new Refusal('还没有解锁这个头像哦');
    player.headPortrait = key;
    return {};
  },
} satisfies Answers<'avatar'>;
