/*
 * Lays figures, texts and effects out on sample pages, so that variants can be compared side by
 * side. Each page is built by one function that makes its nodes in loops and puts them at computed
 * places. The figures also depend on the shared egg state, which is why it is set right before
 * they are made.
 */
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { buildNode } from '../../engine/layout/build';
import { Rect } from '../../engine/shapes';
import { Label } from '../../engine/text/label';
import { RichText } from '../../engine/text/richText';
import { EffectUtil } from '../../figures/EffectUtil';
import { ImgUtil } from '../../figures/ImgUtil';
import { Pet } from '../../figures/Pet';
import { PetSkeleton } from '../../figures/PetSkeleton';
import { pillButton } from '../../kit/buttons';
import { CustomRichLabel } from '../../kit/CustomRichLabel';
import { COLOR, FONT } from '../../kit/style';
import { RichTextMaker } from '../../text/RichTextMaker';
import { SamplePage } from '../SamplePage';

const PETS = [101, 102, 103];
const STAGES = [1, 2, 3, 4, 5, 6];

/** From the egg to the last stage, one friend a row. */
function pets() {
  const page = new SamplePage();
  PETS.forEach((model, row) => {
    // Rows stand 222 apart, at 215, 437 and 659.
    const y = 215 + row * 222;
    for (const egg of [0, 1]) {
      // Both figures get the same arguments; only the shared egg state differs between them. It
      // has to be set before the constructor runs.
      GameData.eggState = egg;
      page.put(new PetSkeleton(model, 1, 1), 90 + egg * 140, y);
    }
    // Leaves the egg states behind before the stages are drawn. The next row sets 0 and 1 again,
    // and after the last row -1 remains in the game data.
    GameData.eggState = -1;
    // Stage 1 stands at 380 and stage 6 at 1205, to the right of the two eggs at 90 and 230.
    for (const stage of STAGES) page.put(new PetSkeleton(model, stage, 0.8, 1, false), 215 + stage * 165, y);
  });
}

/** One friend in each of its moves. */
function petMoves() {
  const page = new SamplePage();
  PETS.forEach((model, row) => {
    // Functions rather than calls, because a move can start only when the figure it belongs to has
    // been loaded.
    const moves: ((pet: PetSkeleton) => void)[] = [
      (pet) => pet.attack(),
      (pet) => pet.underAttack(),
      (pet) => pet.run(),
      (pet) => pet.playAction(),
    ];
    moves.forEach((move, column) => {
      // The stage grows with the row: 2, 3 and 4. Columns start at 180 and stand 310 apart.
      const pet = page.put(new PetSkeleton(model, 2 + row, 1, 1, false), 180 + column * 310, 215 + row * 222);
      // The move waits for parseComplete. The listener is attached right after the figure is made,
      // before the event can have passed.
      pet.figure.on('parseComplete', () => move(pet), pet);
    });
  });
}

/**
 * Runs are separated by two bars and their fields by &: F is the font, S the size, C the colour
 * and T the text. Spaces belong to the text, so the later runs begin with one.
 */
const sentence = (size: number) =>
  RichTextMaker.parseToHTML(
    `F:SimHei&S:${size}&C:#404040&T:The dog||F:SimHei&S:${size}&C:#ff0000&T: teaches||F:SimHei&S:${size}&C:#404040&T: her friends a funny game.`,
  );

function richTexts() {
  const page = new SamplePage();
  // Props are spread last and so win over the common font, size and colour. Width, leading and
  // align are the ones a caller may give.
  const rich = (
    innerHTML: string,
    x: number,
    y: number,
    props: Pick<Partial<RichText>, 'width' | 'leading' | 'align'> = {},
  ) =>
    page.put(
      assign(new RichText(), { font: FONT.text, fontSize: 26, color: COLOR.dark, innerHTML, ...props }),
      x,
      y,
    );

  rich(
    `${sentence(30)}<br><span style="color:#a8743c;font-size:22">小狗教它的朋友们玩一个有趣的游戏。</span>`,
    60,
    50,
    { width: 520, leading: 5 },
  );
  rich(RichTextMaker.parseToHTML('C:#e5483b&S:40&W:bold&T:3||C:#6b3d12&S:26&T:/5'), 660, 50);
  rich(
    RichTextMaker.parseToHTML(
      'S:60&F:Arial&W:bold&C:#ff0000&T:sh||S:60&F:Arial&W:bold&C:#ffc000&T:ee||S:60&F:Arial&W:bold&T:p',
    ),
    800,
    30,
  );
  rich(
    RichTextMaker.parseToHTML('S:20&T:小||S:30&T:中||S:44&T:大||S:64&F:Arial&T:gap||S:20&U:1&T:下划线 gy'),
    660,
    130,
  );
  rich(
    '左右居中的两行文字，<span style="color:#3f9c24;font-size:34">绿色</span>的字大一些，标点不会排在行首。',
    60,
    230,
    { width: 420, align: 'center' },
  );
  // The same runs are shown twice below, at size 25 and at size 60 with a scale of 0.5, to compare
  // both ways of drawing small text.
  const runs = [
    { str: '[词根] ', color: '#000000', bold: false },
    { str: 'port', color: '#d38e5d', bold: true },
    { str: ' 搬运', color: '#3f9c24', bold: false },
  ];
  page.put(new CustomRichLabel(runs, 'SimHei', 25), 660, 260);
  page.put(new CustomRichLabel(runs, 'SimHei', 60, 8, 0.5), 660, 310);
  // The entries give the index along with the alignment, and the index sets the column: 60, 460
  // and 860.
  for (const [at, align] of (['left', 'center', 'right'] as const).entries()) {
    // The box is 760 by 200 before scaling. At 0.5 it takes 380 by 100 on the page, which leaves
    // 20 between neighbours that stand 400 apart.
    const framed = assign(new Label(), {
      text: '你好 yes\n小小冒险家',
      font: FONT.title,
      fontSize: 56,
      scale: 0.5,
      color: '#ffffff',
      stroke: 10,
      strokeColor: '#b5600a',
      align,
      width: 760,
      height: 200,
      valign: 'middle',
      borderColor: '#c57d33',
    });
    page.put(framed, 60 + at * 400, 430);
  }
  // Letters that reach far up or down, with a thick stroke and hidden overflow: anything cut off
  // at the edges shows here.
  page.put(
    assign(new Label(), {
      text: 'jumping gypsy ÀÉÑ 鑫',
      font: FONT.word,
      fontSize: 60,
      color: '#ffffff',
      stroke: 12,
      strokeColor: '#175bb0',
      overflow: 'hidden',
    }),
    60,
    570,
  );
}

function effects() {
  const page = new SamplePage();
  // Puts an empty image on the page first and has it filled afterwards. It returns the image, so
  // that a filter or an effect can be applied in the same line; the anchor in the middle makes it
  // turn and shrink around its centre.
  const monster = (id: number, x: number) => {
    const image = page.put(assign(new Image(), { anchorX: 0.5, anchorY: 0.5 }), x, 200);
    ImgUtil.getMonsterImg(image, id, 180, 180);
    return image;
  };
  monster(101, 130);
  monster(101, 340).filters = [EffectUtil.getGrayFilter()];
  monster(101, 550).filters = [EffectUtil.getRedFilter()];
  EffectUtil.shake(monster(102, 760));
  EffectUtil.rotate(monster(103, 970));
  // The bounds and pace of the change; the property it applies to is added at the call, so the
  // same wave could drive another one.
  const wave = { min: 0.8, max: 1.1, step: 0.02, flag: true, repeatCount: -1 };
  EffectUtil.loopAttribute(monster(104, 1180), { ...wave, props: 'scaleX' });
  // Two pets for each model, at 130 and 340 plus 420 a model, which puts all six right under the
  // monsters above. The two differ in the last argument.
  for (const [at, model] of PETS.entries()) {
    page.put(new Pet(model, 3), 130 + at * 420, 620);
    page.put(new Pet(model, 3, 0, 0, true), 340 + at * 420, 620);
  }
}

/** Texts of all fonts against the middle of what they stand in. */
function letters() {
  const page = new SamplePage();
  // Taken from the style itself, so a new font gets a row without a change here. Rows are 110
  // apart from 90 on; a fifth would reach down to 570, where the pills stand at 560.
  const fonts = Object.values(FONT);
  const texts = ['确定', '返回 OK', 'Go on!', '123/456', 'gypsy', '一口田国'];
  fonts.forEach((font, row) => {
    texts.forEach((text, column) => {
      const [x, y] = [120 + column * 212, 90 + row * 110];
      page.put(assign(new Rect(), { width: 200, height: 80, fillColor: '#ff9a2e' }), x - 100, y - 40);
      // The two lines are one pixel thick and set back by half a pixel, so that they cross exactly
      // at the point on which the label is centred.
      page.put(assign(new Rect(), { width: 200, height: 1, fillColor: '#e5483b' }), x - 100, y - 0.5);
      page.put(assign(new Rect(), { width: 1, height: 80, fillColor: '#e5483b' }), x - 0.5, y - 40);
      // Drawn at 80 and scaled by half, the text appears at 40.
      const look = { font, text, fontSize: 80, scale: 0.5, color: '#ffffff', anchorX: 0.5, anchorY: 0.5 };
      // Odd columns get a stroke. For even ones the remainder is 0, and spreading 0 adds nothing.
      page.put(
        assign(new Label(), { ...look, ...(column % 2 && { stroke: 14, strokeColor: '#b5600a' }) }),
        x,
        y,
      );
    });
  });
  for (const [at, tone] of (['orange', 'green', 'blue'] as const).entries()) {
    // The index picks the text that goes with the tone, so both lists must keep the same length
    // and order.
    const pill = buildNode(pillButton({ text: ['确定', '打开弹窗', "Let's go!"][at], tone }));
    page.put(pill, 200 + at * 300, 560);
  }
}

export const samples = { pets, petMoves, richTexts, letters, effects };
