import type { MembersOf } from '../../engine/layout/description';
import { box, MIDDLE, picture } from '../../kit/panels';
import { title } from '../../kit/text';
import { FOLDER } from './pictures';
import type { Run } from './Run';

/** With less fuel than this the dial calls for more. */
const LOW = 0.25;

const dial = <const V extends string, const A extends string>(place: V, arrow: A, name: string, x: number) =>
  box(
    { var: place, x, y: 642, width: 150, height: 92, pivotX: 75, pivotY: 46 },
    picture(`${FOLDER}/${name}.png`, {}),
    picture(`${FOLDER}/arrow.png`, { var: arrow, x: 75, y: 78, anchorX: 0.5, anchorY: 0.87 }),
  );

/** How much fuel there is, how far the car has come, and how fast it is. */
export const dashboard = () =>
  box(
    {},
    picture(`${FOLDER}/panel.png`, { x: 650, y: 652, ...MIDDLE }),
    dial('powerSp', 'powerArrow', 'fuel', 480),
    dial('speedSp', 'rpmArrow', 'speed', 820),
    title({ var: 'distanceTxt', x: 650, y: 650, size: 28, edge: '#1d3f8f' }),
  );

const turn = (part: number) => part * 170 - 85;

export function showRun(view: MembersOf<ReturnType<typeof dashboard>>, run: Run) {
  const { metres, pace, fuel, distance } = run;
  view.distanceTxt.text = `距离：${metres}米`;
  view.rpmArrow.rotation = turn(pace);
  view.powerArrow.rotation = turn(fuel);
  view.powerSp.scale = fuel < LOW ? 1.08 + 0.08 * Math.sin(distance / 50) : 1;
}
