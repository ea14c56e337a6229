/*
 * Keeps the texts about privacy, terms and the game, and builds a page from them by name. The
 * pattern for the addresses is made from the keys of the same table, so a new entry there gets its
 * address too. A page is put together anew for each call. Its link to the licences starts hidden,
 * and a script in the browser shows it only if the file answers as plain text.
 */
import { htmlPage } from './htmlPage';

/**
 * Parts appear in the order of the list. Intro, headings and texts go into the page as HTML, so a
 * "<" or "&" in them would count as markup.
 */
interface Page {
  title: string;
  intro: string;
  parts: [heading: string, text: string][];
}

/** What this server really does with what it is given. */
const PAGES: Record<string, Page> = {
  隐私政策: {
    title: '隐私政策',
    intro: '词屿是给孩子学英语的游戏。这里用简单的话告诉你和爸爸妈妈：我们记下什么，放在哪里，怎么删掉。',
    parts: [
      [
        '我们记下什么',
        '账号名、你自己填写的手机号，以及学习进度：学过的单词、关卡、金币、精灵和复习日期。密码只保存加密后的结果，没有人能看到原来的密码。',
      ],
      [
        '放在哪里',
        '所有记录都保存在运行游戏服务器的这台电脑上，不会发给别人。浏览器里只记着登录状态、声音等设置，方便下次登录的账号和加密后的密码（在游戏里退出登录，就只剩下账号），以及一个随机编号：别人乱猜你的密码时，你在自己的设备上照样能登录。',
      ],
      [
        '录音',
        '跟读单词时，游戏会先请你允许使用麦克风。录音只用来打分和回放，最近的几段暂时留在服务器的内存里，服务器一关闭就没有了。不录音也可以继续玩。',
      ],
      ['没有广告，也不买卖信息', '游戏里没有广告，不跟踪你去了哪些网站，也不把任何信息卖给或交给其他公司。'],
      [
        '服务器日志',
        '游戏出错时，会把错误的说明写进服务器日志，方便修好它。说明里不含密码和登录凭证。在“意见反馈”里写的话、报告的单词错误和注销账号的原因，会和账号的编号一起写进去；要验证码的时候，手机号和验证码也会写进去。',
      ],
      [
        '给爸爸妈妈',
        '未满十四岁的孩子请在家长同意后使用。孩子学了什么，在游戏的“设置”里随时能看到。想删掉孩子的记录，请在“设置”的“账户设置”里点“账号管理”，再点“注销账号”，填好账号、密码和原因：这个孩子的记录就从服务器上删除了，其他人的都还在。忘了密码，请找开设这个游戏服务器的人要一个新的；他们备份过的记录和服务器日志不会跟着删除，也请他们删掉。',
      ],
    ],
  },
  用户服务协议: {
    title: '用户协议',
    intro: '欢迎来到词屿！出发之前，请和爸爸妈妈一起读一读这几条约定。',
    parts: [
      [
        '一起学英语',
        '词屿用小岛冒险的方式帮助你认识和记住英语单词。它是学习的好帮手，但不能代替老师和课本。',
      ],
      ['你的账号', '请记好自己的账号和密码，不要告诉别人。登录了新的设备，旧设备上的游戏会停下来。'],
      [
        '金币和钻石',
        '金币、钻石、体力和道具只能在游戏里用，靠学习和闯关得到。它们不是钱，不能换成钱，也不需要花钱买。',
      ],
      ['友好相处', '给自己和精灵起一个友好的名字，尊重其他小伙伴，不用别的程序代替自己答题。'],
      ['爱护眼睛', '每学习二十分钟，就看看远处，站起来动一动。什么时候玩、玩多久，请听爸爸妈妈的。'],
      [
        '我们的责任',
        '我们努力让单词、发音和例句都正确，如果你发现错误，可以在游戏里告诉我们。游戏有时需要停下来维护，学习记录会尽力保存好。',
      ],
    ],
  },
  关于我们: {
    title: '关于我们',
    intro: '词屿是给六到十二岁孩子的英语单词游戏。每一座小岛都有新的单词，每一次答对，都让精灵更有力量。',
    parts: [
      ['在小岛上学单词', '听一听、拼一拼、写一写、读一读，和精灵一起打败单词怪物，一座岛一座岛往前走。'],
      ['记得住', '答错的单词会再次出现，学过的单词会按日子提醒复习。'],
      ['给爸爸妈妈', '没有广告，不需要花钱买任何东西。学习用时和学会的单词，随时可以在游戏里看到。'],
    ],
  },
};

/**
 * No `display` may be set for `#licences`: it would overrule the `hidden` attribute, and the link
 * would show even without the file.
 */
const STYLE = `
  :root { color: #6b3d12; background: #fffaf0; font: 22px/1.7 SimHei, "Noto Sans SC", "Microsoft YaHei", sans-serif; }
  main { max-width: 1040px; margin: auto; padding: 16px 24px 40px; }
  h1, h2 { font-family: YouSheBiaoTiHei, SimHei, sans-serif; font-weight: 400; }
  h1 { margin: 0 0 12px; text-align: center; font-size: 38px; color: #e8731c; }
  h2 { margin: 26px 0 2px; font-size: 28px; color: #b5600a; }
  p { margin: 0; }
  #licences { margin-top: 26px; font-size: 18px; }
`;

/** Only a built site has this file. */
const LICENCES = `
<p id="licences" hidden><a href="/licences.txt">游戏里用到的其他作品，以及它们的许可</a></p>
<script>
  fetch('/licences.txt', { method: 'HEAD' }).then(({ ok, headers }) => {
    licences.hidden = !ok || !headers.get('Content-Type')?.startsWith('text/plain');
  });
</script>`;

/** The addresses of these pages, at the root of the site. */
export const LEGAL_PAGES = new RegExp(`^/(${Object.keys(PAGES).join('|')})\\.htm$`);

/**
 * The name has to be a key of `PAGES`, as the first group of `LEGAL_PAGES` yields it; for any
 * other, taking the entry apart throws. The keys are Chinese characters, so the pattern fits a
 * path only after its percent signs are decoded.
 */
export function legalPage(name: string) {
  const { title, intro, parts } = PAGES[name];
  const text = parts.map(([heading, words]) => `<h2>${heading}</h2><p>${words}</p>`).join('\n');
  // The paragraph of the licences keeps its id, since the script reaches it as the global
  // `licences`. If the request fails, it just stays hidden.
  return htmlPage(title, STYLE, `<main><h1>${title}</h1><p>${intro}</p>\n${text}${LICENCES}</main>`);
}
