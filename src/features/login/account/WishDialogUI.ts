/*
 * Lays out the panel of WishDialog in two variants, picked by whether the build settings carry a
 * `serviceCode`. With one, a code card stands left of the text; without, the text has a narrower
 * panel to itself. `wayBox` and `writeBox` overlap, and WishDialog shows one of them according to
 * its topic.
 */
import { buildSettings } from '../../../core/buildSettings';
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { closeButton, pillButton } from '../../../kit/buttons';
import { codeCard } from '../../../kit/codeCard';
import { box, dialogPanel } from '../../../kit/panels';
import { label } from '../../../kit/text';
import { post, writingSheet } from './feedbackParts';

const LINES = { size: 24, leading: 8, wordWrap: true } as const;

/**
 * An empty value also hides `kefuBox`, which WishDialog reads to drop the number before the text.
 */
const { serviceCode } = buildSettings;

/** Where nobody can be reached by a code, the text has a smaller panel to itself, and is larger. */
const { width: WIDTH, ...TEXT } = serviceCode
  ? { width: 960, middle: 658, line: 480, size: 24 }
  : { width: 740, middle: 370, line: 630, size: 28 };

/** One way to reach people, on ground of its own colour. */
const way = (props: { x: number; width: number; fillColor: string }) =>
  ({ y: 78, height: 408, radius: 26, ...props }) as const;

/**
 * Places inside the second box count from its middle. With a code, its ground runs from 658 - 258
 * = 400 to 658 + 258 = 916: that is 16 after the left ground, which ends at 44 + 340 = 384, and 44
 * before the edge at 960.
 */
export class WishDialogUI extends layout(
  dialogPanel(
    { title: '反馈', titleVar: 'titleTxt', width: WIDTH, height: 540, foot: 36, closes: false },
    box(
      { var: 'kefuBox', visible: !!serviceCode },
      node('Rect', way({ x: 44, width: 340, fillColor: '#e2f8d0' })),
      label({ ...LINES, text: '01 添加客服微信，有问题随时联系我们哦', x: 66, y: 98, width: 300 }),
      codeCard({ name: 'kfCode', skin: serviceCode }, { x: 78, y: 184, size: 240 }),
    ),
    box(
      { x: TEXT.middle },
      node('Rect', { var: 'textGround', ...way({ x: -258, width: 516, fillColor: '#dff4ff' }) }),
      label({
        ...LINES,
        var: 'rightDesTxt',
        text: '02 在线征集反馈意见，被采纳后会有专属奖励相送哦',
        x: -TEXT.line / 2,
        y: 98,
        width: TEXT.line,
        size: TEXT.size,
        align: 'center',
      }),
      box(
        { var: 'wayBox' },
        post({ x: 34, y: 306, apart: 184 }),
        pillButton({ var: 'feedbackBtn', text: '立即填写', y: 430, width: 260, height: 76, size: 34 }),
      ),
      box(
        { var: 'writeBox', y: 156 },
        writingSheet('nameTxt', '写下您宝贵的意见', {
          x: -TEXT.line / 2,
          y: 0,
          width: TEXT.line,
          height: 216,
        }),
        pillButton({ var: 'okBtn', text: '完成', y: 280 }),
      ),
    ),
    closeButton({ var: 'returnBtn', x: WIDTH - 8, y: 4 }),
  ),
) {}
