import type { GameNode } from '../../engine/node';
import type { Label } from '../../engine/text/label';
import { button } from '../../kit/buttons';
import { title } from '../../kit/text';

/** In the row of a goal: leads there, or pays for it once it is reached. */
export const goalButton = (x: number, y: number, width: number) =>
  button(
    'img/dialog/bluebtn.png',
    { var: 'btn', x, y, width, height: 62, mouseEnabled: true, sizeGrid: '30,36,36,36', handFrom: 'left' },
    title({ var: 'btnLabel', text: '前往', x: width / 2, y: 28, size: 26, edge: '#7a4a22' }),
  );

export function showGoalButton(
  { btn, btnLabel }: { btn: GameNode & { skin: string }; btnLabel: Label },
  text: '前往' | '领取' | '已领取',
) {
  btn.skin = text === '前往' ? 'img/dialog/bluebtn.png' : 'img/dialog/yellowBtn.png';
  btnLabel.text = text;
}
