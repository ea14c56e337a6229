import { type Description, type MembersOf, node } from '../../../engine/layout/description';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { FOLDER } from './pictures';
import type { Run } from './Run';

const dial = <const V extends string, const A extends string, const C extends readonly Description[]>(
  place: V,
  arrow: A,
  name: string,
  x: number,
  ...behind: C
) =>
  box(
    { var: place, x, y: 642, width: 150, height: 92, pivotX: 75, pivotY: 46 },
    ...behind,
    picture(`${FOLDER}/${name}.png`, {}),
    picture(`${FOLDER}/arrow.png`, { var: arrow, x: 75, y: 78, anchorX: 0.5, anchorY: 0.87 }),
  );

const alarm = () =>
  node('Rect', {
    var: 'alarmImg',
    x: -12,
    y: -12,
    width: 174,
    height: 116,
    radius: 58,
    fillColor: '#ff2a2a',
    visible: false,
  });

/** How much fuel there is, how far the car has come, and how fast it is. */
export const dashboard = () =>
  box(
    {},
    picture(`${FOLDER}/panel.png`, { x: 650, y: 652, ...MIDDLE }),
    dial('powerSp', 'powerArrow', 'fuel', 480, alarm()),
    dial('speedSp', 'rpmArrow', 'speed', 820),
    title({ var: 'distanceTxt', x: 650, y: 650, size: 28, edge: '#1d3f8f' }),
  );

const turn = (part: number) => part * 170 - 85;

export function showRun(view: MembersOf<ReturnType<typeof dashboard>>, run: Run) {
  const { metres, pace, fuel, distance, isLow } = run;
  view.distanceTxt.text = `距离：${metres}米`;
  view.rpmArrow.rotation = turn(pace);
  view.powerArrow.rotation = turn(fuel);
  const beat = isLow ? Math.sin(distance / 50) : 0;
  view.powerSp.scale = 1 + 0.16 * Math.max(0, beat);
  view.alarmImg.visible = beat > 0;
}
