import { viewLayout } from '../../../engine/layout/layout';
import { tween } from '../../../engine/time/tween';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { fitText } from '../../../kit/runTime/fitText';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { FOLDER } from './RunningGameViewUI';

const WIDEST = 168;

class OpeningUI extends viewLayout(
  box(
    { width: 200, height: 206 },
    picture(`${FOLDER}/leaf.png`, { var: 'leaf', x: 174, y: 206, anchorX: 1, anchorY: 1 }),
    picture(`${FOLDER}/frame.png`),
    box(
      { var: 'board', x: 100, y: 116 },
      picture('', { var: 'circle', ...MIDDLE }),
      label({
        var: 'doorTxt',
        y: -3,
        size: 52,
        font: FONT.word,
        bold: true,
        color: '#ffffff',
        stroke: 7,
        strokeColor: '#7a3a06',
        ...MIDDLE,
      }),
    ),
  ),
) {}

/** One of the three ways through a door, closed by a leaf that says where it leads. */
export class Opening extends OpeningUI {
  constructor(word: string) {
    super();
    this.circle.skin = `${FOLDER}/AnswerArea.png`;
    const { doorTxt } = this;
    doorTxt.text = word;
    fitText(doorTxt, WIDEST);
  }

  /** The leaf swings aside. For a player who comes through, the word goes up and gives way. */
  open(forPlayer = true) {
    const { leaf, board } = this;
    this.circle.skin = `${FOLDER}/AnswerArea_eccort.png`;
    this.doorTxt.strokeColor = '#2f7d19';
    tween(leaf, { scaleX: 0.12 }, 200, { ease: 'quadOut' });
    if (forPlayer) tween(board, { y: 30 }, 200, { ease: 'quadOut' });
    const back = () => tween(board, { scaleX: 1, scaleY: 1 }, 200);
    tween(board, { scaleX: 1.2, scaleY: 1.2 }, 200, { done: back });
  }
}
