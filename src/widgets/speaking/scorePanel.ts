import { assign } from '../../engine/assign';
import type { Description, MembersOf } from '../../engine/layout/description';
import { Circle, Line, Polygon } from '../../engine/shapes';
import { tween } from '../../engine/time/tween';
import { box, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import type { Pronunciation, SpeechScore } from '../../net/protocol/speech';
import { comfortFor, isReadWell, isUnderstood, pointsOf, soundOf } from './task';

type PhoneScore = Pronunciation['PhoneScore'];
type Place = { x: number; y: number; scaleX?: number; scaleY?: number };

/** The square around the radar, and how far a full mark lies from its middle. */
const SIZE = 192;
const REACH = 72;
const NUMBER = { font: FONT.word, bold: true } as const;

/** One of the four marks, beside its corner of the radar. */
function mark<const M extends keyof PhoneScore>(name: M, text: string, way: -1 | 1, y: number) {
  const x = SIZE / 2 + way * (SIZE / 2 + 36);
  const words = { x: x + way * 34, anchorX: way < 0 ? 1 : 0, anchorY: 0.5 };
  return box(
    { y },
    picture(`img/pronounce/${name}.png`, { x, anchorX: 0.5, anchorY: 0.5 }),
    label({ ...NUMBER, ...words, var: `${name}Txt` as const, text: '0', size: 34, y: -13 }),
    label({ ...words, text, size: 22, color: COLOR.soft, y: 18 }),
  );
}

/** The score alone, where there is no room for its marks, over `beneath`. Its place is the corner of the disc. */
export const scoreDisc = <const C extends readonly Description[]>(place: Place, ...beneath: C) =>
  box(
    place,
    picture('img/pronounce/radar.png', { var: 'radarImg' }),
    ...beneath,
    title({ ...NUMBER, var: 'scoreTxt', text: '0', size: 56, x: SIZE / 2, y: SIZE / 2 + 8 }),
    title({
      var: 'comfortTxt',
      size: 28,
      x: SIZE / 2,
      y: SIZE / 2 + 8,
      width: 150,
      wordWrap: true,
      align: 'center',
      visible: false,
    }),
  );

/** How something was read aloud: the score in the middle of its four marks. */
export const scorePanel = (place: Place & { visible?: boolean }) =>
  box(
    { var: 'plScore', ...place },
    scoreDisc({ x: 0, y: 0 }, box({ var: 'ployBox', x: SIZE / 2, y: SIZE / 2, alpha: 0.3 })),
    box(
      { var: 'marksBox' },
      mark('Accuracy', '准确度', -1, 46),
      mark('Fluency', '流利度', -1, 146),
      mark('Stress', '重音', 1, 46),
      mark('Completion', '完整度', 1, 146),
    ),
  );

type Disc = MembersOf<ReturnType<typeof scoreDisc<[]>>>;
type Panel = MembersOf<ReturnType<typeof scorePanel>>;

/** Clockwise from the lower right corner. */
const AXES = ['Completion', 'Fluency', 'Accuracy', 'Stress'] as const;

const LOOKS = {
  unread: { skin: 'img/pronounce/radar.png', edge: '#1b4fa0' },
  well: { skin: 'img/pronounce/radar-well.png', edge: '#2f7d19' },
  again: { skin: 'img/pronounce/radar-again.png', edge: '#b5600a' },
};

const sharesOf = (marks?: PhoneScore) =>
  AXES.map((axis) => (marks?.[axis] ?? 0) / (axis === 'Accuracy' ? 100 : 1));

const marksOf = (score?: SpeechScore) =>
  score && isUnderstood(score) ? soundOf(score)?.PhoneScore : undefined;

/** Who wasn't understood reads a friendly line instead of the score. */
export function showDisc({ scoreTxt, comfortTxt, radarImg }: Disc, score?: SpeechScore) {
  const { skin, edge } = score ? LOOKS[isReadWell(score) ? 'well' : 'again'] : LOOKS.unread;
  radarImg.skin = skin;
  scoreTxt.strokeColor = comfortTxt.strokeColor = edge;
  scoreTxt.text = `${score ? Math.round(pointsOf(score)) : 0}`;
  comfortTxt.visible = !!score && !isUnderstood(score);
  scoreTxt.visible = !comfortTxt.visible;
  if (score) comfortTxt.text = comfortFor(score);
}

/** Without marks, as before a reading, the radar is empty. */
export function showScore(panel: Panel, score?: SpeechScore) {
  const marks = marksOf(score);
  showDisc(panel, score);
  panel.marksBox.visible = !!marks;
  panel.ployBox.destroyChildren();
  if (marks) drawPoly(panel.ployBox, sharesOf(marks));
  for (const [i, share] of sharesOf(marks).entries())
    panel[`${AXES[i]}Txt`].text = `${Math.round(100 * share)}`;
}

function drawPoly(radar: Panel['ployBox'], shares: number[]) {
  const ends = shares.map((_, i) => {
    const angle = Math.PI * (0.25 + i / 2);
    return { toX: REACH * Math.cos(angle), toY: REACH * Math.sin(angle) };
  });
  const corners = shares.map((share, i) => ({ x: share * ends[i].toX, y: share * ends[i].toY }));
  const look = { fillColor: '#FFFFFF', lineColor: '#FFFFFF', lineWidth: 2 };
  for (const corner of corners) radar.addChild(assign(new Circle(), { ...look, radius: 5, ...corner }));
  // Without its axes, four good marks would be but a square.
  for (const end of ends) radar.addChild(assign(new Line(), { lineColor: '#FFFFFF', lineWidth: 3, ...end }));
  const points = corners.flatMap(({ x, y }) => [x, y]);
  radar.addChild(assign(new Polygon(), { ...look, lineColor: '#ccc2c2', points }));
  radar.scale = 0;
  tween(radar, { scaleX: 1, scaleY: 1 }, 500, { ease: 'backOut' });
}
