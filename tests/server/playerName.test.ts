/*
 * Runs lists of names through playerNameFault, which gives a message for a name it refuses. The
 * first test wants no message at all; the others gather the answers in a set and compare it with a
 * set of one message, so every name listed there must be refused, and for the same reason.
 */
import { expect, test } from 'vitest';
import { playerNameFault } from '../../server/rules/playerName';

/**
 * The lists run over several lines, so each name is trimmed; spaces inside a name stay, as they
 * are part of the test.
 */
const names = (text: string) => text.split('|').map((name) => name.trim());

test('honest names pass, also those that hold what looks like an insult or a number', () => {
  const honest = names(`
    小明|王一一|尼玛次仁|曹操|体操小将|石头|Shitou|Wei Xin|Fu Yang|Anna B. 2016|🦊小狐狸~|生日你好|妈妈的宝贝|你妈妈喊你|淘气鬼子涵|
    酸奶子轩|小牛baby|西装boy|小笨蛋|我是猪猪侠|滚滚蛋糕|翻滚开心|有几把刷子|路口交警小王|天性爱自由|废物利用小能手|小明5B|QQ糖|
    三三两两|九九八十一|007小特工|二〇一六|Essex|Dickens|Assassin|Peacock|Classmate|屁屁侦探|打电话的小熊|逼真恐龙|五星红旗|加油鸭|图书管理员小明|
    太阳系统帅|词屿小勇士|Badminton小子|GM小美|加威小将|小運動員|Маша|
    尼玛拉姆|沙比尔|薇薇❤|小薇Amy|微微一笑|猫咪老师|小老师|老师夸我棒|六一快乐|上班的小熊|节约吗|Wxming|Kobe Wu|
    我是小学霸|实验小学生|我上小学啦|明日你好|打字快手7`);
  // The filter keeps the refused names, so a failure shows which they are.
  expect(honest.filter(playerNameFault)).toEqual([]);
});

test('no name insults those who read it, however it is written', () => {
  const rude = names(`
    傻逼|大傻逼Tom|Tom傻逼|傻 * 逼|你是SB|s. b.|ｆｕｃｋ|fuuuck|f u c k|Fuck2|phuck|sh1t|小明是笨蛋|你是猪|王·八·蛋|白痴|去死吧|cnm|sexy小美|他媽的|小明是豬頭|你是豬|ѕhit|去尼玛|尼玛|尼 玛|习近平|習近平2|沙比|5b|小姐姐约吗|日你`);
  expect(new Set(rude.map(playerNameFault))).toEqual(new Set(['这个名称会让别人不舒服，换一个吧~']));
});

test('no name is a way to reach the player elsewhere', () => {
  const ways = names(`
    加我微信abcd|一三八零零一三八|壹叁捌-零零|138OO138OOO|①③⑧⓪⓪|QQ 12345|vx:abc|加 V abc|ＶＸabc|q群见|薇 信 tom|wx abcdef|扣扣找小美|dy搜小美|discord Amy|a@b|x.cn|加威信|聯繫我|掃碼|vх abc|微❤abc|w x abcd|dy:abc|DY：小美|快手123`);
  expect(new Set(ways.map(playerNameFault))).toEqual(new Set(['为了安全，名称里不能有电话、账号或网址哦~']));
});

test('no name tells strangers the school or class of a child', () => {
  const classes = names('王小明三年二班|3年2班小明|五（3）班李雷|六年级一班|五班小明|小明3班|实验小学小明');
  expect(new Set(classes.map(playerNameFault))).toEqual(new Set(['为了安全，名称里不要写学校和班级哦~']));
});

test('nobody takes a player for somebody who speaks for the game', () => {
  // The line is fine: "小李老师" is refused here, while "小老师" and "猫咪老师" pass above.
  const officials = names(
    '客服|官方客服01|词屿·官方|系统管理员|工 作 人 员|管理員|系統|系统01|词屿|运营|版主|Admin|小美admin|Adm1n|Аdmin|GM|G.M. 01|老师|王老师|英語老師|小李老师|班主任|王主任|我是校长',
  );
  expect(new Set(officials.map(playerNameFault))).toEqual(
    new Set(['这个名称会让别人以为你是工作人员，换一个吧~']),
  );
});
