import type { GameNode } from '../engine/node';
import { clock } from '../engine/time/clock';

/** A quick answer needs no word of patience, which would only flash. */
const A_MOMENT = 600;

const appear = (line: GameNode) => {
  line.visible = true;
};

/** While a list is on its way, this line says so, and holds nothing up. */
export const onItsWay = {
  begin(line: GameNode) {
    if (!line.visible) clock.after(A_MOMENT, appear, line, line);
  },
  end(line: GameNode) {
    clock.cancel(appear, line);
    line.visible = false;
  },
};
