import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import { miniGames } from '../../src/core/tables/miniGames';
import { monsterNames } from '../tables/monsters';
import { tryOutWords, words } from '../words';
import { partSymbols } from '../words/sounds';
import { filmLines } from './films';
import { guide } from './guide';
import { questionLines } from './questionLines';

export interface Spoken {
  text: string;
  language: 'zh' | 'en';
  /** How a part of a word sounds, in phonetic symbols: its letters alone would be read wrongly. */
  symbols?: string;
}

const greetings = {
  w0: '主人你好，今后我将与您并肩作战共同成长~现在的我还只是颗蛋，我们的目标是击败单词怪物!',
  w11: '主人，随着您背单词越来越多，我会变得更强大哦!',
};

/** Lines that the screens say by themselves to players who read little. */
const welcome = {
  start: '第一次来吗？点一点橙色的大按钮，出发！',
  back: '欢迎回来！先在小方框里打个勾，再点绿色的按钮，我们接着去冒险！',
  comeBack: '欢迎回来！点一点橙色的大按钮，我们接着去冒险！新朋友，请点蓝色的按钮！',
  whoPlays: '今天谁来冒险呀？找到你的颜色和名字，点一点自己的头像！新朋友，请点蓝色的按钮！',
  comeIn: '欢迎回来！跟着小手指走，就能接着去冒险啦！',
  password: '这里认不出你了，输入密码试试！进不来？请大人帮帮忙！点一点橙色的按钮，再跟着小手指走吧！',
  phone: '这次要用手机登录，请大人来帮帮忙！点一点橙色的按钮，再跟着小手指走吧！',
  register: '名字和密码都帮你准备好啦！点一点橙色的按钮吧。',
  registered: '注册成功啦！请大人帮你记下密码。然后点一点绿色的按钮，故事就开始啦！',
  chooseRole: '你想和谁一起去冒险？点一点就能换人。选好了，就点橙色的按钮！',
  sureOfRole: '就选他们吗？喜欢就点绿色的按钮。还想看看别人，就点蓝色的按钮。',
  egg: '你好呀！我还在蛋里呢。陪我一起学单词，我就会出来啦！',
  eggCracks: '咔嚓，咔嚓！我就要出来啦！再陪我学几个单词吧！',
  hatched: '你好呀！我终于出来啦！以后我们一起去打怪物！',
  keepFriends: '这是你的小勇士和精灵！想和他们一起冒险，就点绿色的大按钮。',
  ways: '这里可以打怪学单词，也可以学课本单词，还有拼读和游戏。点一下，开始吧！',
  review: '有单词等你复习啦！点一点橙色的按钮，还能得到抽奖券哦！',
  locked: '这里还没有开门呢！点一点开始学习，多学单词，长大了就能进去玩啦！',
  letters: '先来学字母吧！点一点蓝色的大牌子。',
  filmFirst: '先看小课，再玩游戏，把三颗星星都拿到手！',
  lost: '没关系！再来一次，这次一定能打败怪物！',
  almostWon: '差一点就打败怪物啦！下次多一个单词一次答对，你一定行！',
  gift: '今天的礼物到啦！点一点，把它带回家吧！',
  nearly: '失败乃成功之母，还差一点了！继续加油！',
  findKey: '找一找，哪个键在跳动？用发亮的手指，按一按它吧！',
  realKeys: '要按真正的键盘哦！没有键盘，就点左上角的箭头，去玩别的吧！',
  keysAgain: '没关系！就差一点点，我们马上再来一次！',
  typeWords: '怪物来啦！照着它头上的单词打字，就能打败它！',
  buy: '想把它买下来吗？想买，就点绿色的按钮！',
  save: '还差一点点呢！继续学单词，很快就能攒够啦！',
  rest: '休息一会儿，体力就会回来啦！现在点一点橙色的按钮吧！',
  tick: '先在小方框里打个勾，再点一次按钮吧！',
};

/** Short lines of the pet. Several lines under one name are numbered from 0, and the game draws one of them. */
const asides: Record<string, string | string[]> = {
  'ciyi/right': [
    '答对啦！',
    '真棒！',
    '就是它！',
    '你记住了！',
    '好眼力！',
    '完全正确！',
    '太聪明了！',
    '又对了一个！',
    '厉害厉害！',
    '漂亮！',
    '一下就认出来了！',
    '我也学会了！',
    '继续加油！',
    '给你鼓鼓掌！',
  ],
  'ciyi/wrong': [
    '没关系，再看一眼。',
    '差一点点！',
    '别着急，慢慢来。',
    '记住它，下次就会了。',
    '我刚才也猜错了。',
    '它等一会儿还会来的。',
    '再听一听它的声音。',
    '错一次，记得更牢。',
    '深呼吸，我们继续！',
  ],
  'zuhe/right': [
    '拼对啦！',
    '一块都不差！',
    '拼得真快！',
    '正好拼上！',
    '你是拼图高手！',
    '完美！',
    '就是这个顺序！',
    '太好了！',
    '单词拼好了！',
    '真有你的！',
    '怪物吓了一跳！',
    '我的力气变大了！',
    '再来一个！',
    '棒极了！',
  ],
  'zuhe/wrong': [
    '顺序好像不对。',
    '再试试别的小块。',
    '小声读一读，再拼。',
    '差一块就对了。',
    '没事，重新来。',
    '看看图片，想一想。',
    '先找第一个声音。',
    '别灰心，你可以的！',
    '这个有点难，我们一起想。',
  ],
  'zuhe/fail': [
    '没关系，我们再来一次！',
    '怪物也累了，趁现在！',
    '你已经记住不少了。',
    '休息一下，喝口水吧。',
    '这次比上次更好了。',
    '失败一次，离胜利更近一步。',
    '先去抄写两遍，再来打它！',
    '我还有力气，你呢？',
    '英雄也会摔跤的。',
    '拍拍灰，站起来！',
    '错过的单词，我们都记下来了。',
    '我相信你！',
  ],
  'zuhe/getcard': [
    '哇，一张新卡片！',
    '怪物住进魔法书啦！',
    '快翻开看看是谁！',
    '你的收藏又多了一张！',
    '这张卡片闪闪发光！',
    '它现在是我们的朋友了！',
  ],
  'zuhe/again': '太棒了，又获得金币奖励了！熟能生巧，再次挑战还可以获取金币哦~',
  'zuhe/des': '根据中文意思，按顺序点出单词的小块，把单词拼起来吧！',
  'zuhe/unlock': `不错嘛，很有进步哦！是时候去挑战一下${wordModes[WordMode.Dictation].name}了~`,
  'quanpin/fail': [
    '就差一点点，再来！',
    '长单词可以一块一块地记。',
    '多抄一遍，就会拼了。',
    '手指有点累？甩一甩。',
    '没关系，我陪你再练。',
    '你拼对了好多呢！',
    '怪物跑不掉的，别急。',
    '先读出来，再写下来。',
    '下一次一定行！',
    '每个高手都从这里开始。',
    '睡一觉，明天会记得更牢。',
    '抱一抱，继续加油！',
  ],
  'quanpin/speed': ['破纪录了！', '快得像火箭！', '你的手指会飞！', '新的纪录诞生啦！'],
  'quanpin/win': ['太厉害了！让我们去挑战更多关卡吧！', '大获全胜！下一关在等我们！'],
  'quanpin/again': '太棒了，又获得金币奖励了！熟能生巧，再次挑战还可以获取金币哦~',
  'quanpin/lookanswer': '想不起来的话，可以看一看答案，再自己拼一遍。',
  'quanpin/followkeyboard': '跟着键盘上亮起来的字母，一个一个地打。',
  'quanpin/case': '拼对啦，只差大小写！跟着小手指，把字母改一改吧！',
  'tingxie/listen': '听一听，再把它写下来吧！',
  'tingxie/copy': '没关系，照着它写一遍。',
  'tingxie/capital': '拼对啦，只差大写字母！照着它写一遍。',
  'tingxie/recall': '真棒！现在不看，自己再写一遍。',
  'langdu/start': '听到了吗？点一点麦克风，大声读出来吧！',
  'langdu/again': ['没关系，再读一次！', '别着急，慢慢读。', '再听一听，跟着它读。'],
  'langdu/louder': '没有听到哦。点一下，马上大声读吧！',
  'langdu/next': '先学下一个吧！',
  'langdu/flower': '再像一点，就能多一朵花！',
  'langdu/beep': '先听一听。滴的一声之后，跟着大声读出来吧！',
  'langdu/passed': '太棒了，这一组学完啦！',
  'langdu/seen': '这一组学完啦！等有了麦克风，再来大声读一读吧！',
  'langdu/failed': '就差一点点！听一听，再来读一次吧！',
  'langdu/microphone': '麦克风还没有打开哦。请爸爸妈妈照着图，帮你打开它吧！',
  'langdu/dubbing': '给小伙伴配音吧！先听一听，再大声说出来。说得好，单词就会变绿！',
  'langdu/address': '在这里，麦克风打不开哦。想朗读的话，请爸爸妈妈在装了游戏的电脑上打开吧！',
  'langdu/plug': '这里没有麦克风哦。接上耳机，或者换手机、平板来读吧！',
  'langdu/allow': '想朗读的话，点一点屏幕上方的“允许”，麦克风就打开啦！',
  'langdu/tapOn': '没有麦克风也没关系！点一点它，就能学下一个词啦。',
  'langdu/look': '没有麦克风也没关系！先看一看，听一听吧。',
  'letters/go': '字母都排好队啦！点一点大按钮，看看会发生什么！',
  'letters/fallen': '不好，字母乱掉了，请你把它们都放回原位吧。',
  'books/first': '还没有词书呢，点这里选一本吧！',
  'books/choose': '你上几年级啦？找到你的那一本书，点一点绿色的加号！',
  'games/menu': '想玩哪个游戏？点一点它的图片吧！',
  'games/letters': '找出有它的单词！',
  'games/vowelOf': '找和它元音一样的词！',
  'games/silent': '哪个词里，它不发音？',
  'games/vowels': '找出元音字母！',
  'games/consonants': '找出辅音字母！',
  'games/listen': '听一听，找单词！',
  'games/cave': '点一点，换条路！躲开障碍，跑进对的门！',
  'games/allStars': '太棒了，三颗星星都拿到啦！',
  'games/noFuel': '哎呀，没油啦！',
  'games/capital': '找出它的大写字母！',
  'games/small': '找出它的小写字母！',
  'games/matchCases': '大写和小写，谁是好朋友？',
  'games/matchSounds': '找到声音一样的好朋友！',
  'games/matchWords': '帮字母找到它的单词！',
  'games/hear': '仔细听，找到它！',
  'games/sound': '点小喇叭听一听，哪个是它的读音？',
  'games/zoo': '翻开干草，找到声音一样的！',
  'cardWar/discard': '发给你五张牌。点两张不要的，再点橙色按钮！',
  'cardWar/monsters': '点一张怪物牌，再点出牌，考一考对手！',
  'cardWar/magic': '魔法时间到！点一张魔法牌，看看会发生什么！',
  'cardWar/answer': '对手出牌啦！答对了，就不会受伤！',
  'review/review': [
    '老朋友们在等你！',
    '有单词想你啦，去看看它们吧！',
    '来复习吧，看看你还记得谁！',
    '走，我们一起去找老朋友！',
    '学过的单词在捉迷藏，快把它们找出来！',
    '复习一会儿，单词就不会跑掉啦！',
  ],
  'review/tickets': '抽奖券还不够呢！复习单词，就能得到抽奖券哦！',
};

const loadingGame = ['hat', 'horse', 'cup', 'box', 'pig', 'book'];

/** Every packaged voice, by the path of its file. */
export const voices = (): Record<string, Spoken> => ({
  ...under('guide', { ...guideLines(), ...greetings, ...welcome }),
  ...under('guide/ask', questionLines),
  ...under('aside', numbered(asides)),
  ...under('game', Object.fromEntries(Object.values(miniGames).map(({ pict, des }) => [pict, des]))),
  ...under('film', filmLines),
  ...under('monster', Object.fromEntries(monsterNames().map(({ id, name }) => [id, `${name}！`]))),
  ...Object.fromEntries(
    words
      .filter(({ word }) => loadingGame.includes(word))
      .map(({ word }) => [`sound/loading/${word}.wav`, { text: word, language: 'en' }]),
  ),
  ...tryOutVoices(),
});

const under = (folder: string, lines: Record<string, string>): Record<string, Spoken> =>
  Object.fromEntries(
    Object.entries(lines).map(([name, text]) => [`sound/${folder}/${name}.wav`, { text, language: 'zh' }]),
  );

/** The bubbles of the guide that have a voice. */
const guideLines = (): Record<string, string> =>
  Object.fromEntries(
    Object.values(guide())
      .flatMap((steps) => Object.values(steps))
      .filter(({ sound }) => sound)
      .map(({ sound, msg }) => [sound, msg]),
  );

const numbered = (lines: Record<string, string | string[]>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(lines).flatMap(([name, line]) =>
      typeof line === 'string' ? [[name, line]] : line.map((each, index) => [`${name}_${index}`, each]),
    ),
  );

/** The try-out words and their parts. */
const tryOutVoices = (): Record<string, Spoken> =>
  Object.fromEntries(
    tryOutWords.flatMap((word): [string, Spoken][] => [
      [`sound/demo/${word.word.toLowerCase()}.wav`, { text: word.word, language: 'en' }],
      ...word.parts.map((part, index): [string, Spoken] => [
        `sound/demo/${part}.wav`,
        { text: part, language: 'en', symbols: partSymbols(word, index) },
      ]),
    ]),
  );
