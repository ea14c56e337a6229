/*
 * Builds the layers of the talk bubble, back to front: shade, the empty box into which TalkBox
 * lifts the node, bubble, finger. That order keeps a lifted node bright and the finger on top.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { POINTING } from '../../figures/tapHere';
import { box, picture, SCREEN, shade } from '../../kit/panels';
import { speechBubble } from '../../kit/speech';
import { title } from '../../kit/text';

/**
 * TalkBox places confirmBox by its middle, so both anchors must stay 0.5.
 */
export class TalkBoxUI extends layout(
  box(
    SCREEN,
    shade('#0a2540', 0.6),
    box({ var: 'lifted' }),
    box(
      { var: 'confirmBox', anchorX: 0.5, anchorY: 0.5 },
      speechBubble({ textVar: 'confirmTxt', width: 340, height: 120 }),
      picture('img/dialog/next.png', {
        var: 'sureBtn',
        anchorX: 0.5,
        anchorY: 0.5,
        width: 46,
        height: 46,
        visible: false,
      }),
      title({ var: 'nameTxt', size: 24, visible: false }),
    ),
    node('Skeleton', { ...POINTING, var: 'finger', url: 'spine/dianji.sk', scaleX: 0.18, scaleY: 0.18 }),
  ),
) {}
