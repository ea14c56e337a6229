import { grantedAnswer, handled, int, op, read, textOrInt } from './schema';

/** Picture and frame of the player. */
export const avatar = {
  /** The props of one type, one of `PropTypeEnum`. */
  propMyList: read(
    'Prop.MyList',
    { ModuleId: int },
    handled<{
      Data: {
        AllPropList: { PropId: number; PropName: string }[];
        MyPropList: { ModuleId: number; PropID: number }[];
      };
    }>(),
  ),

  editAvatar: op('Account.EditHeadPortrait', { HeadPortrait: textOrInt }, grantedAnswer()),
  editAvatarBox: op('Account.EditAvatarBox', { AvatarBox: int }, grantedAnswer()),
};
