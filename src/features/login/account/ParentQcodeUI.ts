/*
 * Describes the panel behind ParentQcode: a code picture on the left, two rewards stacked on the
 * right, and a confirm button below. Texts, pictures and amounts are fixed here; the subclass adds
 * the behaviour.
 */
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { codeCard } from '../../../kit/codeCard';
import { box, dialogPanel, picture } from '../../../kit/panels';
import { label, title } from '../../../kit/text';

/** What following the public account brings. */
const gift = (icon: string, count: string, y: number) =>
  box(
    { x: 452, y },
    picture('img/common/itemBg1.png', { width: 116, height: 116 }),
    picture(icon, { x: 58, y: 48, width: 70, height: 70, anchorX: 0.5, anchorY: 0.5 }),
    title({ text: count, x: 58, y: 96, size: 26, edge: '#8a4f1d' }),
  );

/**
 * `closes: false` goes together with `sureBtn`, the button that ParentQcode connects to `close`.
 */
export class ParentQcodeUI extends layout(
  dialogPanel(
    { title: '绑定微信', titleVar: 'nameTxt', width: 680, height: 557, closes: false },
    label({ text: '扫描二维码后关注“词屿Ai”公众号', x: 340, y: 88, anchorX: 0.5, size: 26 }),
    codeCard({ skin: 'img/common/二维码.png' }, { x: 112, y: 138, size: 240 }),
    gift('img/common/金币.png', 'x2000', 142),
    gift('img/common/钻石.png', 'x200', 278),
    pillButton({ var: 'sureBtn', text: '确定', x: 340, y: 494 }),
  ),
) {}
