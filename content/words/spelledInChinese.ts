/** Behind a number that counts, and not 2月, 2号, 2比1. */
const COUNTED = '(?= ?\\p{Script=Han})(?! ?(?:[月日号班楼路比是和加减乘除到等的]|年级))';

/** Numbers as people say them. */
const FIGURES: [RegExp, string][] = [
  [/(\d+(?:\.\d+)?)[%％]/g, '百分之$1'],
  [/[¥￥] ?(\d+(?:\.\d+)?)/g, '$1元'],
  [/(\d):00/g, '$1点'],
  [/(\d):(\d\d)/g, '$1点$2分'],
  [/(\d) ?- ?(?=\d+ ?=)/g, '$1减'],
  [/(\d) ?[-~～] ?(?=\d)/g, '$1到'],
  [new RegExp(`(?<![\\d.第])1${COUNTED}`, 'gu'), '一'],
  [new RegExp(`(?<![\\d.第])2${COUNTED}`, 'gu'), '两'],
  // Phones, years and rooms: digit by digit.
  [/(?<=(?<!\d)(?=\d{7}|\d{4}年|\d{3,4}(?:室|房间))\d*)\d/g, '$& '],
];

/**
 * What the synthesiser reads as something else, and how it has to stand there: in pinyin, with 5 for a light tone, or cut
 * from the next word by a dot.
 */
const WORDS = `
  + 加  = 等于  & 和  ℃ 度  打110 打幺幺零  打119 打幺幺九  打120 打幺二零
  便宜 pian2yi5  宝宝 bao3bao5  角色 jue2se4  曲奇 qu3qi2  相册 xiang4ce4  框 kuang4  八爪 ba1zhua3  几点 ji3dian3
  长长的 chang2chang2de5  长音 chang2yin1  长裙 chang2qun2  长高 zhang3gao1  调大 tiao2da4  调小 tiao2xiao3
  雪地 xue3di4  扫地 sao3di4  泥地 ni2di4  数数 shu3shu4  数到 shu3dao4  咔嚓 ka1cha1  咕咚 gu1dong1  呱 gua1  呐 na5
  大姐姐 大·姐姐  小妹妹 小·妹妹  了手 了·手  说中文 说·中文  程中 程中·  这次 这次·
`
  .trim()
  .split(/\s{2,}/)
  .map((pair) => pair.split(' '));

/** What depends on the words around it. */
const SPELLINGS: [RegExp, string][] = [
  // All other signs would be read in English: "成长 tilde".
  [/[\p{S}\p{No}@#%*/\\[\]{}]+/gu, '，'],
  // For these it knows no pinyin.
  [/[兄凶胸汹匈]/g, "[[S;j'ong55]]"],
  [/[熊雄]/g, "[[S;j'ong35]]"],
  [/[穷琼穹]/g, "[[tS;hj'ong35]]"],
  [/[窘炯迥]/g, "[[tS;j'ong214]]"],
  // 花儿, 一会儿; but 女儿, 有个儿子
  [/(?=儿[子童女])/g, '·'],
  [/(?<=\p{Script=Han})(?<![女婴幼孤男少健])儿(?![子童女科歌])/gu, '[[r]]'],

  // 听一听; but 一步一步, and it knows 数一数 and 量一量
  [/(?<![一两几])(?![数量])(\p{Script=Han})一(?=\1)/gu, '$1yi5'],
  // Before the next word the tone of "one" changes, if it doesn't number it: 下一关, but 第一关, 一年级.
  [/一(?=年级|[班号楼])/g, 'yi1'],
  [/(?<![第十百期周])一(?=[课站袋地觉大侧页队夜试碰看唱做笑叫望见进跃蹦睡])/g, 'yi2'],
  [/(?<![第十百期周])一(?=[关组盒滴分篮锅章期英桶箱圆秒筐开想闪飞跑转抬推拉伸眨招])/g, 'yi4'],
  [/(?<!第)一场(?!大?[雨雪梦病])/g, 'yi4chang3'],
  // 三只鸟, 有只猫; but 只有, 这只是
  [/(?<=[二两三四五六七八九十百千几少半每这那有像只\d] ?)只(?![是有能要需好差剩])/g, 'zhi1'],

  [/(?<=睡.{1,3})觉(?!得)/g, 'jiao4'],
  [/转(?=.{1,3}圈)/g, 'zhuan4'],
  [/(?<![出时])差(?=[一二两三四五几\d])/g, 'cha4'],
  // 拉着手, 穿着; but 睡着, 着急
  [/(?<=\p{Script=Han})(?<![睡不得沉执])着(?![急火凉迷])/gu, 'zhe5'],
  [/(?<![请宗])教(?![室师学育练材授堂训程科])/g, 'jiao1'],
  [/(?<![子炸导炮飞])弹(?![弓珠丸药])/g, 'tan2'],
  [/(?<![心肝内])脏/g, 'zang1'],

  // What is called out, or heard. As questions the first two rise.
  [/哦(?![?？])/g, 'o5'],
  [/嗯(?![?？])/g, 'ng4'],
  [/(?<!\p{Script=Han})哇/gu, 'wa1'],
];

const ENGLISH = /([A-Za-z]+(?:[ '’-][A-Za-z]+)*)/;

/**
 * A Chinese text as its voice has to see it to say what is meant. English words in it are said in English, spelled as
 * `inEnglish` has them: without being told so the voice slurs them. Only the story, the guide, films and games speak Chinese: nobody hears
 * what players write in it, nor the meanings of words.
 */
export const spelledInChinese = (text: string, inEnglish: (words: string) => string) =>
  text
    .split(ENGLISH)
    .map((part, i) =>
      i % 2
        ? `<voice xml:lang="en-us">${inEnglish(part)}</voice>`
        : [...FIGURES, ...WORDS, ...SPELLINGS].reduce((each, [from, to]) => each.replaceAll(from, to), part),
    )
    .join('');
