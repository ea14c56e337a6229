import { Shelf, soldOn } from '../../src/core/rules/goods';
import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { PropText } from '../../src/core/state/LoadedTables';
import { soldFor, staminaOf } from '../../src/core/tables/propUses';
import { rows } from './rows';

/** What the use of a prop brings is told after everything else about it. */
function told({ Info, ...prop }: PropText): PropText {
  const stamina = staminaOf[Number(prop.Id)];
  const coins = soldFor[Number(prop.Id)];
  const use = stamina ? `使用后增加${stamina}点体力` : coins && `卖掉能拿到${coins.join('-')}金币`;
  return { ...prop, Info: [Info, use].filter(Boolean).join('，') };
}

const [atFragments, atOthers] = [soldOn[Shelf.Fragments], soldOn[Shelf.Others]];
const composing = wordModes[WordMode.Compose].name;

/** What the bag tells of a prop and where more of it is to be had. Ids ending in "_" are patterns, never shown. */
export const props = rows<PropText>(`
Id   | Name         | MoudleId | Remark                                       | Info
0_   | 金币         | 0        | 单词大冒险获得                               | 买衣服、买房子、升级小屋都用得上
1_   | 钻石         | 10,19    | 每周任务获得、小屋钻石树产出                 | 能换到更稀有的东西
2_   | 魂石         | 26       | 怪物矿洞获得                                 | 精灵进化需要的能量石
3_   | 体力         | 19       | 在小屋休息会慢慢恢复                         | 每次出发冒险都要用一点体力
4_   | XXX碎片一级  | 6        | ${atFragments}                               | 攒够碎片就能合成
5_   | XXX碎片二级  | 6        | ${atFragments}                               | 攒够碎片就能合成
6_   | XXX碎片三级  | 6        | ${atFragments}                               | 攒够碎片就能合成
7_   | XXX卷轴      | 6        | ${atFragments}                               | 合成时用的魔法卷轴
8_   | 魔宠中级     | 6        | ${atFragments}                               | 已经长大一些的魔宠
9_   | 魔宠高级     | 6        | ${atFragments}                               | 完全长大的魔宠
10_  | XXX房屋一级  | 6        | ${atFragments}                               | 一座舒服的小房子
11_  | XXX房屋二级  | 6        | ${atFragments}                               | 一座宽敞的房子
12_  | XXX房屋三级  | -        | 由二级房屋升级                               | 一座漂亮的大房子
13_  | XXX房屋四级  | -        | 由三级房屋升级                               | 岛上最气派的房子
110  | 巧克力       | 6        | 商城购买                                     |
111  | 体力杯面     | 10       | 每周任务获得                                 |
112  | 超级牛奶     | 12       | 复习扭蛋机获得                               |
101  | 放大镜       | 6        | 商城购买                                     | 在单词大冒险里用，能看到一个格子里的正确字母
102  | 魔法药水     | 6        | 商城购买                                     | 在单词大冒险里用，能消除一道错题
20   | 万能碎片     | 6        | ${atFragments}                               | 攒够了，就能合成稀有的翅膀和房屋
21   | 魔宠碎片     | 6        | ${atFragments}                               | 攒够了，就能合成一只魔宠
22   | 套装碎片     | 6        | ${atFragments}                               | 攒够了，就能合成华丽的装扮
10   | 进化戒指     | 12       | 复习扭蛋机获得                               | 精灵进化必备材料之一
41   | 紫晶碎片     | 19,0     | 小屋采矿1级、单词大冒险“${composing}”随机掉落    | 提升精灵等级至+2的必备材料之一
42   | 紫晶碎石     | 19,0     | 小屋采矿2级、单词大冒险“${composing}”随机掉落    | 提升精灵等级至+3的必备材料之一
43   | 紫晶矿石     | 19,0     | 小屋采矿3级、单词大冒险“${composing}”随机掉落    | 提升精灵等级至+4的必备材料之一
44   | 高级紫晶矿   | 19,0     | 小屋采矿4级、单词大冒险“${composing}”随机掉落    | 提升精灵等级至+5的必备材料之一
45   | 魔纹紫晶矿   | 19,0     | 小屋采矿5级、单词大冒险“${composing}”随机掉落    | 提升精灵等级至+6的必备材料之一
104  | 金蛋         | 0        | 单词大冒险随机掉落                           |
105  | 低级藏宝图   | 0        | 单词大冒险随机掉落                           | 画得歪歪扭扭的藏宝图
106  | 中级藏宝图   | 0        | 单词大冒险随机掉落                           | 看得清路线的藏宝图
107  | 高级藏宝图   | 0        | 单词大冒险随机掉落                           | 标着大红叉的藏宝图
108  | 顶级藏宝图   | 0        | 单词大冒险随机掉落                           | 会发光的藏宝图
200  | 藏宝图       | 0        | 单词大冒险随机掉落                           | 海盗爷爷留下的地图，跟着它能找到一件宝物
201  | 怪兽的角     | 0        | 单词大冒险随机掉落                           | 怪兽换角时留下的
202  | 怪兽的毛发   | 0        | 单词大冒险随机掉落                           | 软软的，还有点香
203  | 怪兽的皮     | 0        | 单词大冒险随机掉落                           | 怪兽长大时蜕下来的
204  | 怪兽的头骨   | 0        | 单词大冒险随机掉落                           | 其实是怪兽的面具
205  | 怪兽的牙齿   | 0        | 单词大冒险随机掉落                           | 怪兽换牙了
206  | 怪兽的羽毛   | 0        | 单词大冒险随机掉落                           | 轻轻一吹就飞走
207  | 怪兽的羽翼   | 0        | 单词大冒险随机掉落                           | 摸起来像云朵
2001 | 糯米糍       | 0        | 单词大冒险随机掉落                           | 精灵爱吃的小点心，喂一喂更亲密
2002 | 大甜筒       | 0        | 单词大冒险随机掉落                           | 凉凉甜甜的，喂给精灵能增加亲密度
2003 | 烤肉串       | 0        | 单词大冒险随机掉落                           | 香喷喷的，喂给精灵能增加亲密度
2004 | 猪扒饭       | 0        | 单词大冒险随机掉落                           | 吃得饱饱的，精灵和你更亲密
2005 | 全鸡套餐     | 0        | 单词大冒险随机掉落                           | 精灵的生日大餐，亲密度大大增加
999  | 特权币       | 10       | 每周任务获得                                 | 攒起来，能提升冒险家等级
31   | 锄头         | 10       | 每周任务获得                                 | 去矿山采矿时要用的工具
30   | 浇水桶       | 10       | 每周任务获得                                 | 给钻石树浇水，让它快快长大
32   | 派遣卡       | 6        | ${atOthers}                                  | 魔宠每次寻宝将消耗1个，做好储备哦
`).map(told);
