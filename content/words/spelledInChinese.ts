const COUNTED = '(?= ?(?:[个只次位天张本句颗岁块条支把]|分钟|小时))';

/** Numbers and signs as people say them. All other signs would be read in English: "成长 tilde". */
const FIGURES: [RegExp, string][] = [
  [/(\d+(?:\.\d+)?)[%％]/g, '百分之$1'],
  [/[¥￥] ?(\d+(?:\.\d+)?)/g, '$1元'],
  [/(?<!\d)(\d)(\d)(\d)(\d)(?=年)/g, '$1 $2 $3 $4'],
  [/(\d):00/g, '$1点'],
  [/(\d):(\d\d)/g, '$1点$2分'],
  [/(\d) ?- ?(?=\d+ ?=)/g, '$1减'],
  [/(\d) ?[-~～] ?(?=\d)/g, '$1到'],
  [new RegExp(`(?<![\\d.第])1${COUNTED}`, 'g'), '一'],
  [new RegExp(`(?<![\\d.第])2${COUNTED}`, 'g'), '两'],
  [/\+/g, '加'],
  [/=/g, '等于'],
  [/&/g, '和'],
  [/℃/g, '度'],
  [/[\p{S}\p{No}@#%*/\\[\]{}]+/gu, '，'],
];

/**
 * Where the synthesiser takes characters for another word, a dot parts them, or pinyin stands there, with 5 for a light
 * tone. What it knows no pinyin for is written as sounds.
 */
const SPELLINGS: [RegExp, string][] = [
  ...FIGURES,
  [/[兄凶胸汹匈]/g, "[[S;j'ong55]]"],
  [/[熊雄]/g, "[[S;j'ong35]]"],
  [/[穷琼穹]/g, "[[tS;hj'ong35]]"],
  [/[窘炯迥]/g, "[[tS;j'ong214]]"],
  // 花儿, 一会儿; but 女儿, 有个儿子
  [/(?=儿[子童女])/g, '·'],
  [/(?<=\p{Script=Han})(?<![女婴幼孤男少健])儿(?![子童女科歌])/gu, '[[r]]'],

  // 听一听; but 一步一步, and 数一数 is one word
  [/(?<![一两几])(?!数)(\p{Script=Han})一(?=\1)/gu, '$1yi5'],
  // Before the next word the tone of "one" changes, if it doesn't number it: 下一关, but 第一关.
  [/(?<![第十百期周])一(?=[课站袋地觉大侧页队夜试碰看唱做笑叫望见进跃蹦睡])/g, 'yi2'],
  [/(?<![第十百期周])一(?=[关组盒滴分篮锅章期行英桶箱圆秒筐开想闪飞跑转抬推拉伸眨招])/g, 'yi4'],
  [/(?<!第)一场(?!大?[雨雪梦病])/g, 'yi4chang3'],
  // 三只鸟, 有只猫; but 只有, 这只是
  [/(?<=[二两三四五六七八九十百千几少半每这那有像只\d] ?)只(?![是有能要需好差剩])/g, 'zhi1'],
  [/几(?=点)/g, 'ji3'],
  [/(?<=[一几两每])行(?![人动])/g, 'hang2'],

  [/(?<=睡.{1,3})觉(?!得)/g, 'jiao4'],
  [/转(?=.{1,3}圈)/g, 'zhuan4'],
  [/(?<!出)差(?=[一二两三四五几\d])/g, 'cha4'],
  [/(?<=[扫雪泥]|拖了?)地/g, 'di4'],
  [/(?<=[穿跟等分拉牵握举挥])着/g, 'zhe5'],
  [/教(?=[你我他她它])/g, 'jiao1'],
  [/(?<![子炸导炮飞])弹(?![弓珠丸药])/g, 'tan2'],
  [/(?<![声音语])调(?=[大小高低])/g, 'tiao2'],
  [/(?<![心肝内])脏/g, 'zang1'],
  [/长(?=长的|[音裙裤])/g, 'chang2'],
  [/重(?=试)/g, 'chong2'],
  [/框/g, 'kuang4'],
  [/便宜/g, 'pian2yi5'],
  [/宝宝/g, '宝bao5'],
  [/角色/g, 'jue2色'],
  [/曲奇/g, 'qu3奇'],
  [/相册/g, 'xiang4册'],
  [/八爪/g, '八zhua3'],
  [/(?<=[大小])(?=姐姐|妹妹)|(?<=了)(?=[手心])|(?<=说)(?=中文)|(?<=[程说]中)|(?<=这次)/g, '·'],

  // What is called out, or heard. As questions the first two rise.
  [/哦(?![?？])/g, 'o5'],
  [/嗯(?![?？])/g, 'ng4'],
  [/(?<!\p{Script=Han})哇/gu, 'wa1'],
  [/(?<=天)呐/g, 'na5'],
  [/咔嚓/g, 'ka1cha1'],
  [/咕咚/g, 'gu1咚'],
  [/呱/g, 'gua1'],
];

const ENGLISH = /([A-Za-z]+(?:[ '’-][A-Za-z]+)*)/;

/**
 * A Chinese text as its voice has to see it to say what is meant. English words in it are said in English, spelled as
 * `inEnglish` has them: without being told so the voice slurs them.
 */
export const spelledInChinese = (text: string, inEnglish: (words: string) => string) =>
  text
    .split(ENGLISH)
    .map((part, i) =>
      i % 2
        ? `<voice xml:lang="en-us">${inEnglish(part)}</voice>`
        : SPELLINGS.reduce((each, [from, to]) => each.replace(from, to), part),
    )
    .join('');
