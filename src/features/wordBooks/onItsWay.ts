import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import { FONT } from '../../kit/style';
import { label } from '../../kit/text';

/** The line in the place of a list that is on its way. */
export const comingLine = <const V extends string>(name: V, x: number, y: number) =>
  label({
    var: name,
    text: '马上就来~',
    x,
    y,
    anchorX: 0.5,
    anchorY: 0.5,
    size: 30,
    font: FONT.title,
    visible: false,
  });

/** A quick answer needs no such line, which would only flash. */
const A_MOMENT = 600;

const appear = (line: GameNode) => {
  line.visible = true;
};

/** The line comes when a list lets the player wait. Meanwhile everything can be tapped. */
export const onItsWay = {
  begin(line: GameNode) {
    if (!line.visible) clock.after(A_MOMENT, appear, line, line);
  },
  end(line: GameNode) {
    clock.cancel(appear, line);
    line.visible = false;
  },
};
