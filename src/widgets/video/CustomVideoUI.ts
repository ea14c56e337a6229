/*
 * Builds the still tree of the film player: a backdrop, places for the film and for waiting, a
 * retry button, a control bar, a top strip and a large play sign. It holds no behaviour. Each
 * `var` names a member through which `layOutPlayer`, `drawTime` and `letWind` reach the part
 * later. The sizes suit a player of 1300 by 700, and `layOutPlayer` overwrites many of them for
 * other sizes.
 */
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { backButton, button, pillButton } from '../../kit/buttons';
import { box, picture } from '../../kit/panels';
import { label, title } from '../../kit/text';

/**
 * Spread into the backgrounds of both strips and not set on their boxes, so the buttons and texts
 * in front keep their full strength.
 */
const SHADE = { fillColor: '#0a2540', alpha: 0.6 };

/** A finger needs more room than the thin bar and its marker take. */
const barArea = { x: -10, y: -14, width: 1292, height: 44 };
/**
 * Adds 16 on each side of the 44 wide star: 16 + 44 + 16 = 76.
 */
const markerArea = { x: -16, y: -16, width: 76, height: 76 };

/**
 * Some numbers here are repeated elsewhere and must change together. The star's y of 11 is the
 * middle of the line (5 + 12 / 2) and equals `MARKER_Y`, which holds the star at that height
 * during a drag. The 1272 of 1300 is the share `TIME_BAR`, and `layOutBar` repeats the margins of
 * `barArea`.
 */
export class CustomVideoUI extends viewLayout(
  box(
    { width: 1300, height: 700 },
    node('Rect', { var: 'videoBg', width: 1300, height: 700, fillColor: '#0a2540' }),
    box({ var: 'videoBox' }),
    box({ var: 'waitingBox' }),
    title({ var: 'loadingTxt', text: '视频加载中...', size: 40, edge: '#0a2540' }),
    box(
      { var: 'againBox', visible: false },
      pillButton({ var: 'againBtn', text: '重试', x: 0, y: 0, width: 200 }),
    ),
    box(
      { var: 'controlBox', name: 'controlBox', y: 708, width: 1300, height: 103, anchorY: 1 },
      node('Rect', { var: 'controlbg', y: 9, width: 1300, height: 94, ...SHADE }),
      box(
        { var: 'timebarBg', name: 'timebarBg', x: 14, y: 14, width: 1272, height: 20, hitArea: barArea },
        node('Rect', {
          var: 'timebarLine',
          y: 5,
          width: 1272,
          height: 12,
          radius: 6,
          fillColor: '#ffffff',
          alpha: 0.35,
        }),
        node('Rect', { var: 'timeBar', y: 5, width: 1, height: 12, radius: 6, fillColor: '#ffa51f' }),
        picture('img/common/star.png', {
          var: 'posflag',
          name: 'posflag',
          y: 11,
          width: 44,
          height: 44,
          anchorX: 0.5,
          anchorY: 0.5,
          hitArea: markerArea,
        }),
      ),
      button('img/common/playicon.png', {
        var: 'playBtn',
        name: 'playBtn',
        switches: true,
        y: 69,
        width: 60,
        height: 60,
      }),
      label({ var: 'timeTxt', text: '00:00 / 00:00', y: 50, size: 29, color: '#ffffff' }),
      button('img/common/full.png', {
        var: 'fullscreenBtn',
        name: 'fullscreenBtn',
        y: 69,
        width: 52,
        height: 52,
      }),
    ),
    box(
      { var: 'topSp', visible: false, width: 1300, height: 80 },
      node('Rect', { var: 'topbg', width: 1300, height: 80, ...SHADE }),
      backButton({ var: 'backBtn', name: 'backBtn', x: 52, y: 40, width: 64, height: 64 }),
      title({ var: 'titleTxt', x: 100, y: 38, width: 800, size: 30, anchorX: 0, overflow: 'hidden' }),
      label({
        var: 'tryOther',
        name: 'tryOther',
        text: '播放遇到问题？\n点击使用网页播放',
        y: 12,
        size: 22,
        leading: 4,
        anchorX: 1,
        color: '#ffffff',
        underline: true,
        align: 'right',
        mouseEnabled: true,
      }),
    ),
    box(
      {
        var: 'playBox',
        name: 'playBox',
        visible: false,
        width: 130,
        height: 130,
        anchorX: 0.5,
        anchorY: 0.5,
      },
      node('Circle', { x: 65, y: 65, radius: 65, fillColor: '#0a2540', alpha: 0.55 }),
      picture('img/common/playicon.png', {
        var: 'playSign',
        x: 65,
        y: 65,
        width: 96,
        height: 96,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
    ),
  ),
) {}
