/*
 * Lays out the sky, where empty boxes wait for the bubbles and the player that ParachuteGame adds.
 * The floor has no y, as the game sets it just before the landing.
 */
import { pillButton } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { askedWord } from '../frame/askedWord';
import { gameLayout, heartsBelow } from '../frame/gameLayout';

const FOLDER = 'img/smallgmae/parachute';

/**
 * The size is also the pace, since the game multiplies its speed by scaleX: at 2.4 a step, size
 * 0.6 drifts 1.44.
 */
const cloud = (name: string, x: number, y: number, size: number) =>
  picture(`${FOLDER}/cloud.png`, { name, x, y, scaleX: size, scaleY: size, ...MIDDLE });

/** Down through the clouds, to the meadow that waits below. */
export class ParachuteGameUI extends gameLayout(
  heartsBelow(),
  backdrop(`${FOLDER}/bg.jpg`),
  box(
    { var: 'cloudBox' },
    cloud('cloud1', 220, 120, 1),
    cloud('cloud2', 1080, 300, 0.8),
    cloud('cloud3', 480, 480, 0.6),
    cloud('cloud4', 900, 660, 1.1),
  ),
  picture(`${FOLDER}/ground.png`, { var: 'floor', x: 650, visible: false, ...MIDDLE }),
  box({ var: 'waterBox' }),
  box({ var: 'roleBox' }),
  askedWord({ x: 24, y: 96 }),
  pillButton({
    var: 'sureBtn',
    text: '确定',
    x: 1200,
    y: 640,
    width: 180,
    height: 78,
    playSound: false,
    handFrom: 'above',
  }),
) {}
