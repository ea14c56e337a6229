/** The bosses of the word books. */
export const monsterIdToName: Record<number, string> = {
  10006: '蝎尾飞狮',
  10009: '巨斧地精',
  10018: '缝合怪',
  10024: '巨齿魔象',
  10053: '水晶机器人',
  10093: '冰山恶魔',
  10121: '盗宝地精',
};
