/*
 * Lays out the sound page as three rows of one pattern, each with an icon, a text and a control at
 * its right. The switches have no picture of their own here; SoundTab sets it from the stored
 * settings.
 */
import { type Description, node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { box, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { PAGE } from './NewSettingDialogUI';

/**
 * Rows are centred on the page, at (1172 - 860) / 2 = 156, and follow each other at y 40, 196 and
 * 352.
 */
const ROW = { width: 860, height: 128 };

const row = <const C extends readonly Description[]>(
  { at, icon, text, fill }: { at: number; icon: string; text: string; fill: string },
  ...control: C
) =>
  box(
    { x: (PAGE.width - ROW.width) / 2, y: 40 + at * (ROW.height + 28), ...ROW },
    node('Rect', { ...ROW, radius: 32, fillColor: fill }),
    picture(`img/setting/${icon}.png`, { x: 30, y: 22, width: 84, height: 84 }),
    label({ text, x: 146, y: 42, size: 36, font: FONT.title }),
    ...control,
  );

/**
 * The switch ends at 690 + 128 = 818, as the voice switch does with 558 + 260, so all controls
 * line up at the right. With y 28 and a height of 72 it is centred in the row of 128.
 */
const toggle = <const V extends string>(name: V) =>
  picture('', { var: name, switches: true, x: 690, y: 28, width: 128, height: 72, mouseEnabled: true });

export class SoundTabUI extends viewLayout(
  box(
    {},
    row({ at: 0, icon: 'music', text: '背景音乐', fill: '#ffe3ee' }, toggle('bgmSwitch')),
    row({ at: 1, icon: 'sound', text: '动作音效', fill: '#dff4ff' }, toggle('soundSwitch')),
    row(
      { at: 2, icon: 'voice', text: '切换英美音', fill: '#e2f8d0' },
      box(
        { var: 'usukSwitch', switches: true, x: 558, y: 26, width: 260, height: 76, mouseEnabled: true },
        // Each half hears for itself: who taps one and then the other means both.
        picture('', { var: 'usBtn', width: 130, height: 76, mouseEnabled: true }),
        picture('', { var: 'ukBtn', x: 130, width: 130, height: 76, mouseEnabled: true }),
        title({ text: '美', size: 34, x: 66, y: 35, edge: '#5d7a35' }),
        title({ text: '英', size: 34, x: 192, y: 35, edge: '#5d7a35' }),
      ),
    ),
  ),
) {}
