import { PropTypeEnum } from '../../src/core/PbConst';
import type { PropText } from '../../src/core/state/LoadedTables';
import { goods } from './goods';

const { Wings, House, Headbox, Skin, MoChong, Dress } = PropTypeEnum;

/** What the bag tells of things to wear and to live with: their names and pictures already say how they look. */
const INFO: Record<number, string> = {
  [Wings]: '穿上它，你的背上就会有一对翅膀',
  [House]: '使用后，小屋就会变成这个样子',
  [Headbox]: '换头像时，可以给头像戴上它',
  [Skin]: '一穿上，从头到脚都是新造型',
  [MoChong]: '使用后住进小屋，带上派遣卡就能去寻宝',
  [Dress]: '换上它，你就有了新样子，好朋友也看得到',
};

export const looks = (): PropText[] =>
  Object.values(goods).flatMap(({ PropId, Name, ModuleId }) => {
    const Info = INFO[ModuleId];
    return Info ? [{ Id: String(PropId), Name, Info, Remark: '', MoudleId: '' }] : [];
  });
