/*
 * Checks how Chinese text, once respelled by spelledFor, is read by the synthesiser. The first two
 * tests look at transcriptions, for a change to English and for the stress of English words. The
 * last one drives the synthesiser directly and compares each line with pinyin that spells out the
 * reading wanted.
 */
import { expect, it } from 'vitest';
import { transcribe } from '../../content/sounds/reading';
import { spelledFor } from '../../content/words/spelledFor';

const spelled = (text: string) => spelledFor(text, 'cmn');

it('says Chinese lines in Chinese, whatever signs stand in them', async () => {
  // Spread by code points below, so that the emoji at the end stays whole. Each sign is tried
  // between two characters and between two digits, as a sign may be read differently beside
  // numbers.
  const signs = '!"#$%&\'()*+,-./:;<=>?@[\\]^_`{|}~～＠＃％＆＊＋＝／｜￥·—…±÷℃½→★♥✓😀';
  const lines = [
    ...[...signs].map((sign) => `你${sign}好，3${sign}5`),
    ...['兄弟', '熊猫', '贫穷', '窘迫', '花儿开了', '休息一会儿', '有个儿子'],
  ];
  const wrong: string[] = [];
  // The synthesiser tells when it changes to English by itself.
  for (const line of lines) if (/\ben_/.test(await transcribe(spelled(line), 'cmn'))) wrong.push(line);
  expect(wrong).toEqual([]);
});

it('stresses the English words in them', async () => {
  expect(await transcribe(spelled('这是 tree，大树！'), 'cmn')).toContain('t_r_ˈiː');
});

it('gives characters the sound and tone that they have in their word', async () => {
  // @ts-expect-error The package brings no types.
  const { default: load } = await import('@echogarden/espeak-ng-emscripten');
  const synthesizer = await load();
  const speaker = new synthesizer.eSpeakNGWorker();
  speaker.set_voice('cmn');
  /** The phonemes with their tones, without the marks between words. */
  const heard = (text: string) => {
    // The call gives an address in the memory of the synthesiser, where the text runs up to the
    // first zero byte. The slice copies it out, so later calls can't change what was read.
    const { ptr } = speaker.convert_to_phonemes(text, false);
    const bytes: Uint8Array = synthesizer.HEAPU8.slice(ptr, synthesizer.HEAPU8.indexOf(0, ptr));
    return new TextDecoder().decode(bytes).replace(/[ _|',]/g, '');
  };
  // The tones are those heard in the line, with 5 for the light tone: 一 is yi1 in 第一关, yi2 before
  // 步 and yi4 before 天. Numbers depend on their use as well, so 2 is liang3 before 个 but er4 in
  // 2号.
  const lines = {
    差一点就赢了: 'cha4 yi4 dian3 jiu4 ying2 le5',
    出差一天: 'chu1 chai1 yi4 tian1',
    这三只小鸟只有一只会飞: 'zhe4 san1 zhi1 xiao3 niao3 zhi3 you3 yi4 zhi1 hui4 fei1',
    变成了一只只怪物: 'bian4 cheng2 le5 yi4 zhi1 zhi1 guai4 wu5',
    点一点下一关: 'dian3 yi5 dian3 xia4 yi4 guan1',
    第一关: 'di4 yi1 guan1',
    一步一步走: 'yi2 bu4 yi2 bu4 zou3',
    老师教我手拉着手: 'lao3 shi1 jiao1 wo3 shou3 la1 zhe5 shou3',
    她看着手机教小狗数到十: 'ta1 kan4 zhe5 shou3 ji1 jiao1 xiao3 gou3 shu3 dao4 shi2',
    一年级: 'yi1 nian2 ji2',
    校长长得高: 'xiao4 zhang3 zhang3 de5 gao1',
    睡一觉: 'shui4 yi2 jiao4',
    转了三个圈: 'zhuan4 le5 san1 ge5 quan1',
    短音变成长音: 'duan3 yin1 bian4 cheng2 chang2 yin1',
    长颈鹿有长长的脖子: 'chang2 jing3 lu4 you3 chang2 chang2 de5 bo2 zi5',
    脏手捂着心脏: 'zang1 shou3 wu3 zhe5 xin1 zang4',
    宝宝和大姐姐: 'bao3 bao5 he2 da4 jie3 jie5',
    '咔嚓！天呐，好哦！': 'ka1 cha1 tian1 na5 hao3 o5',
    '哇，咕咚！呱呱！': 'wa1 gu1 dong1 gua1 gua1',
    '5%': 'bai3 fen1 zhi1 wu3',
    '2个人花了¥20': 'liang3 ge5 ren2 hua1 le5 er4 shi2 yuan2',
    '2026年，7:05': 'er4 ling2 er4 liu4 nian2 qi1 dian3 ling2 wu3 fen1',
    '2岁，2号，打110': 'liang3 sui4 er4 hao4 da3 yao1 yao1 ling2',
    '302室': 'san1 ling2 er4 shi4',
    '学3~5天': 'xue2 san1 dao4 wu3 tian1',
  };
  // Both sides go through the same voice, so no phonemes have to be written down here; the pinyin
  // skips spelledFor, as it is the measure.
  for (const [line, pinyin] of Object.entries(lines)) expect(heard(spelled(line)), line).toBe(heard(pinyin));
});
