import { GameData } from '../core/GameData';
import { FIRST_HAIR } from '../core/rules/outfit';
import type { House } from '../core/serverRecords';
import type { Image } from '../engine/image';
import { ImgUtil } from './ImgUtil';

/** A player as the server tells of the face. */
export interface Portrait {
  /** The chosen picture; addresses of other sites are none of ours. "0" is that of a player without a role. */
  HeadPortrait?: string;
  /** The role, or a skin of it. */
  ModelId?: number;
  AvatarBox?: number | string;
  /** Worn hair, where it is known. */
  Hair?: number;
}

const ROLES = [101, 102, 103];

/** A player who has chosen no picture shows the face of their role; skins end in its digits. */
export function faceOf({ HeadPortrait: chosen, ModelId = 0, Hair }: Portrait) {
  if (chosen && chosen !== '0' && !chosen.includes('http')) return chosen;
  const role = ROLES.find((each) => each === Number(ModelId) % 1000) ?? ROLES[0];
  return Hair && Hair !== FIRST_HAIR[role] ? `${role}_${Hair}` : role;
}

export const faceFile = (of: Portrait) => ImgUtil.getAvatarUrl(faceOf(of));

export function showAvatar(face: Image, frame: Image, of: Portrait = ownPortrait()) {
  face.skin = faceFile(of);
  frame.skin = ImgUtil.getPropImgUrl(of.AvatarBox || GameData.defautBox);
}

/** The owner of a house, with the hair that they wear there. */
export const portraitOf = ({ UserInfo: owner, DressUp }: House): Portrait => ({
  ...owner,
  ModelId: owner.RoleId,
  Hair: DressUp?.Hair,
});

export function ownPortrait(): Portrait {
  const { accountInfoModule: profile, userInfoModule: player, DressUp } = GameData;
  const { roleId: ModelId, AvatarBox } = player;
  return { HeadPortrait: profile?.headPortrait, ModelId, AvatarBox, Hair: DressUp?.Hair };
}
