/*
 * Lays out the egg dialog: a dark shade, a light that turns, the title, an empty box for the
 * figures and the button, which `EggHatchDialog` hides at first.
 */
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, picture, SCREEN, shade } from '../../kit/panels';
import { title } from '../../kit/text';
import { turning } from '../../kit/turning';

/**
 * Marks the picture and tells `turning` which node to move, so both must use it.
 */
const LIGHT = 1;

const scene = box(
  SCREEN,
  shade('#1a1040', 0.82),
  picture('img/main/light.png', {
    compId: LIGHT,
    x: 650,
    y: 350,
    anchorX: 0.5,
    anchorY: 0.5,
    scaleX: 1.5,
    scaleY: 1.5,
  }),
  // Toasts lie above the title: a new level often brings one.
  title({ var: 'titleTxt', x: 650, y: 164, size: 46 }),
  box({ var: 'petBox', x: 650, y: 480, scaleX: 1.5, scaleY: 1.5 }),
  pillButton({ var: 'sureBtn', text: '确定', x: 650, y: 610, width: 220, height: 72, size: 34 }),
);

export class EggHatchDialogUI extends layout({ ...scene, animations: [turning(LIGHT, 6)] }) {}
