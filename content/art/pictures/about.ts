/*
 * Makes the pages that introduce the game, each a picture with a scene on the left and a ribbon, a
 * title and lines of text on the right. PAGES holds what differs between them, and page lays all
 * of them out in the same way. A scene paints only its own things; sky, sea, sun and cloud are put
 * behind it by page.
 */
import { pet } from '../creatures';
import { type Drawing, drawing, group, type Pictures, tag } from '../drawing';
import { emoji } from '../emoji';
import { panel, rect, ribbon } from '../frames';
import { KIDS, kid } from '../kids';
import { letters } from '../lettering';
import { TONES, type Tone } from '../look';
import { cloud, island, skyAndSea, sun } from '../scenery';

/**
 * The scene is a function, so it is drawn only when its page is. It uses the coordinates of VIEW,
 * not those of the whole picture. Each string in lines becomes one row.
 */
interface Page {
  title: string;
  tone: Tone;
  lines: string[];
  scene: () => string;
}

const WIDTH = 1215;
const HEIGHT = 580;
const VIEW = { width: 560, height: 480 };

/**
 * Here x and y are the middle of an emoji, and later entries cover earlier ones.
 */
const things = (...each: [name: string, x: number, y: number, size: number][]) =>
  each.map(([name, x, y, size]) => emoji(name, x, y, size)).join('');

/**
 * Here x is the middle and y the lower edge, so pets of different sizes can stand on the same
 * ground. A body 200 wide and high at scale 1.3, placed at 380 385, gets its corner at 250 125.
 */
const creature = (model: string, stage: number, x: number, y: number, scale: number) => {
  const { width, height, body } = pet(model, stage);
  return group({ x: x - (width * scale) / 2, y: y - height * scale, scale }, body);
};

/** What the game is, page by page, for children and for those who look over their shoulder. */
const PAGES: Page[] = [
  {
    title: '欢迎来到词屿',
    tone: 'orange',
    lines: ['一片由单词变成的群岛，', '等着小小冒险家来探险。', '每认识一个新单词，', '你和精灵就更强一点！'],
    scene: () => island(280, 380, 440) + kid(KIDS['101'], 190, 372, 210) + creature('102', 2, 380, 385, 1.3),
  },
  {
    title: '一座岛，一段冒险',
    tone: 'green',
    lines: [
      '六座大岛，由浅入深。',
      '每一关都有一只单词怪物，',
      '用学会的单词打败它，',
      '下一座岛就会亮起来。',
    ],
    // To stand an emoji on an island, count half its size from its middle: the castle at 225 with
    // size 130 ends at 290, close to the island's 300.
    scene: () =>
      island(170, 400, 260) +
      island(410, 300, 240, 'sand') +
      things(['castle', 410, 225, 130], ['palm-tree', 170, 320, 130], ['crossed-swords', 290, 130, 110]),
  },
  {
    title: '六步记住一个单词',
    tone: 'blue',
    lines: [
      '导学：先见个面，听一听。',
      '词译：给它找到意思。',
      '抄写、拼写：动手写一写。',
      '朗读、听写：大声读，自己写。',
    ],
    scene: () =>
      things(
        ['open-book', 280, 330, 230],
        ['headphone', 120, 170, 120],
        ['pencil', 440, 170, 120],
        ['studio-microphone', 280, 120, 120],
      ),
  },
  {
    title: '精灵陪你长大',
    tone: 'purple',
    lines: [
      '选一只喜欢的精灵做伙伴。',
      '你学得越多，它长得越快，',
      '一共有六种样子。',
      '别忘了常去小屋看看它。',
    ],
    scene: () =>
      island(280, 400, 480) +
      creature('101', 1, 120, 392, 1.2) +
      creature('102', 3, 280, 400, 1.5) +
      creature('103', 2, 440, 392, 1.3),
  },
  {
    title: '看到就会读',
    tone: 'orange',
    lines: [
      '自然拼读：字母和声音交朋友。',
      '先看几分钟的小课，',
      '再玩十四种小游戏。',
      '还有语法和打字练习。',
    ],
    scene: () =>
      things(
        ['input-latin-letters', 280, 280, 230],
        ['musical-notes', 130, 140, 110],
        ['video-game', 440, 400, 130],
      ),
  },
  {
    title: '快忘记时，正好复习',
    tone: 'green',
    lines: ['学过的单词会慢慢忘记。', '我们算好了日子，', '快要忘记时它就会出现。', '每天十分钟，记得更牢。'],
    scene: () =>
      things(['spiral-calendar', 200, 250, 220], ['brain', 400, 180, 150], ['alarm-clock', 390, 380, 150]),
  },
  {
    title: '给爸爸妈妈',
    tone: 'blue',
    lines: [
      '金币和钻石都来自学习。',
      '学习记录让您看到每一步。',
      '隔一段时间会提醒休息眼睛。',
      '谢谢您陪孩子一起冒险！',
    ],
    // The order is the depth: the parents cover the lower corners of the house, and the child
    // comes last, in front of them all.
    scene: () =>
      island(280, 400, 480) +
      things(['house-with-garden', 280, 240, 190], ['red-heart', 430, 120, 80]) +
      things(['man', 170, 330, 130], ['woman', 390, 330, 130]) +
      kid(KIDS['102'], 280, 400, 130),
  },
];

/**
 * Rows are 74 apart, so four lines sit at 222, 296, 370 and 444; a fifth would come at 518. The
 * title's x of 904 is the middle of the ribbon, 664 + 480 / 2.
 */
function page({ title, tone, lines, scene }: Page): Drawing {
  const [, , edge] = TONES[tone];
  const head = ribbon(tone, 480, 84);
  // The viewBox has the same size as the svg, so nothing is scaled; the nested svg is there to
  // clip what sticks out of the scene. The white frame is painted afterwards, and its stroke of 16
  // overlaps the clipped edge.
  const view = tag(
    'svg',
    { x: 48, y: 46, width: VIEW.width, height: VIEW.height, viewBox: `0 0 ${VIEW.width} ${VIEW.height}` },
    skyAndSea(VIEW.width, VIEW.height, 300),
    sun(470, 80, 34),
    cloud(110, 100, 130),
    scene(),
  );
  // These settings follow the spread so that they win over the same keys from drawing.
  return {
    ...drawing(
      WIDTH,
      HEIGHT,
      panel(WIDTH, HEIGHT).body,
      view,
      rect([44, 42, VIEW.width + 8, VIEW.height + 8], 28, 'none', '#fff', 16),
      group({ x: 664, y: 60 }, head.body),
      letters(title, 904, 112, 44, { edge, line: 9 }),
      ...lines.map((line, at) =>
        letters(line, 672, 222 + at * 74, 34, { fill: '#6b3d12', font: 'text', left: true }),
      ),
    ),
    scale: 1,
    quality: 88,
    alone: true,
  };
}

/**
 * The file name comes from the place in PAGES, starting with img1.jpg. Moving or inserting a page
 * renames those after it.
 */
export const about: Pictures = Object.fromEntries(
  PAGES.map((each, at) => [`img${at + 1}.jpg`, () => page(each)]),
);
