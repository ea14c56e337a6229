import { PropTypeEnum } from '../../src/core/PbConst';
import type { PropText } from '../../src/core/state/LoadedTables';
import type { Slip } from '../slips';
import { fileOf } from '../written';
import { goods } from './goods';
import { props } from './props';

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

const looks = (): PropText[] =>
  Object.values(goods).flatMap(({ PropId, Name, ModuleId }) => {
    const Info = INFO[ModuleId];
    return Info ? [{ Id: String(PropId), Name, Info, Remark: '', MoudleId: '' }] : [];
  });

/** What the bag tells of everything that players can hold. */
export const bagTexts = (): PropText[] => [...props, ...looks()];

/** The bag never lists the card that opens boss fights. */
const UNLISTED = 103;

export function bagSlips(): Slip[] {
  const told = new Map(bagTexts().map(({ Id, Info }) => [Id, Info]));
  return Object.values(goods)
    .filter(
      ({ PropId, Name }) => PropId !== UNLISTED && [undefined, '', Name].includes(told.get(`${PropId}`)),
    )
    .map(({ PropId, Name }) => ({
      file: fileOf('tables/props.txt'),
      name: `${PropId} ${Name}`,
      fault: ['背包里没有说它有什么用，请写上', "the bag doesn't tell what it is good for; write it"],
    }));
}
