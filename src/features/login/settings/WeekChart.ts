/*
 * Draws the week's learning time into nodes that ProfileTabUI has laid out, and shows a tip for
 * the day that is tapped. The constructor fills the fixed scale; show brings in the days, and
 * depthOf gives both the dots and the line their heights, so that they meet.
 */
import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import type { PointerEvent } from '../../../engine/pointer';
import type { Profile } from '../../../net/protocol/profile';
import { CHART, type ProfileTabUI } from './ProfileTabUI';

type Day = Profile['WeekDayTimeReport'][number];

/**
 * Must match the top number of the scale. With a height of 360 a minute is 3 deep: 30 minutes lie
 * at 360 - 90 = 270.
 */
const MOST = 120;
/** The tip stays inside of the chart. */
const TIP = { left: 130, right: 1042 };
/** From a picture's corner to the dot in its middle. */
const DOT = { x: 15, y: 10 };

/** How deep a day lies below the top line; more than two hours stay on it. */
export const depthOf = ({ TotalTime }: Day) => Math.max(CHART.height - (TotalTime / MOST) * CHART.height, 0);

/** The minutes of each day of this week, as a line from dot to dot. */
export class WeekChart {
  constructor(private readonly ui: ProfileTabUI) {
    ui.countList.show([120, 100, 80, 60, 40, 20, 0], ({ countTxt }, minutes) => {
      countTxt.text = String(minutes);
    });
    ui.timeTableBox.on('click', this.onTimeTableClick, this);
  }

  show(days: readonly Day[] | undefined) {
    // Without a report the chart keeps its empty state.
    if (!days) return;
    const { ui } = this;
    ui.totalTimeTxt.text = String(days.reduce((sum, { TotalTime }) => sum + TotalTime, 0));
    ui.dateList.show(days, ({ dayTxt }, { Day }) => {
      dayTxt.text = Day.split('-').slice(1, 3).join('-');
    });
    ui.informationList.show(days, ({ wrongImg: point }, day) => {
      point.y = depthOf(day);
      point.on('click', this.showTip, this, point, day);
    });
    this.drawLine(days.map((day, at) => ({ x: CHART.step * at + DOT.x, y: depthOf(day) + DOT.y })));
  }

  private drawLine(points: { x: number; y: number }[]) {
    const { lineSp } = this.ui;
    // Clears the old line first, or a second call of show would draw over it.
    lineSp.destroyChildren();
    // A piece runs from each day to the next, so the last day starts none, and one day or no day
    // gives no line.
    for (const [at, { x, y }] of points.slice(0, -1).entries()) {
      const [across, down] = [points[at + 1].x - x, points[at + 1].y - y];
      // One picture is stretched and turned around its left end. From 60 to 20 minutes it goes 156
      // across and 120 down, so it is about 196.8 long and turned by 37.6 degrees.
      const line = assign(new Image(), {
        skin: 'img/setting/timeline.png',
        anchorY: 0.5,
        x,
        y,
        width: Math.hypot(across, down),
        height: 8,
        rotation: (Math.atan2(down, across) * 180) / Math.PI,
      });
      lineSp.addChild(line);
    }
  }

  private showTip(point: GameNode, { Day, TotalTime }: Day) {
    const { timeTip, timeTableBox, dateTxt, timeTxt } = this.ui;
    // The dot sits in a list cell and the tip in the chart's box, so the place goes through stage
    // coordinates.
    const at = point.toStage(DOT.x, 0);
    const { x, y } = timeTableBox.fromStage(at.x, at.y);
    // The tip is 240 wide around its x. The first dot, at 119, is therefore moved to 130, and the
    // last, at 1055, to 1042.
    assign(timeTip, { x: Math.min(Math.max(x, TIP.left), TIP.right), y, visible: true });
    dateTxt.text = Day;
    timeTxt.text = `学习时长:${TotalTime}分钟`;
  }

  private onTimeTableClick({ target }: PointerEvent) {
    // A tap on a dot reaches this handler as well; without the check the tip would vanish as soon
    // as it is shown.
    if (target.name !== 'wrongImg') this.ui.timeTip.visible = false;
  }
}
