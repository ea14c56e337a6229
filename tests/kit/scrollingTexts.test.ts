/*
 * Drags long texts with a finger and fills a scrolling row with pieces of text. ScrollText moves
 * its own content, while ScrollLabelScript cuts a text into labels, lays them in a row and scrolls
 * or centres the panel around it. Both have to keep the scrolling within the width of what they
 * show.
 */
import { afterEach, expect, it } from 'vitest';
import { node } from '../../src/engine/layout/description';
import { viewLayout } from '../../src/engine/layout/layout';
import { stage } from '../../src/engine/stage';
import type { Label } from '../../src/engine/text/label';
import { GameConfig } from '../../src/features/start/GameConfig';
import { ScrollLabelScript } from '../../src/kit/runTime/ScrollLabelScript';
import { ScrollText } from '../../src/kit/runTime/ScrollText';
import { lift, move, press } from '../support/player';

GameConfig.init();
afterEach(() => stage.destroyChildren());

class RowPageUI extends viewLayout(
  node(
    'Box',
    { width: 1300, height: 700 },
    node(
      'Panel',
      { var: 'panel', compId: 3, x: 100, y: 50, width: 400, height: 60 },
      node(
        'HBox',
        { var: 'row' },
        { type: 'Script', props: { runtime: 'runTime/ScrollLabelScript', scrollView: '@node:3' } },
      ),
    ),
  ),
) {}

function makeRow() {
  const { panel, row } = new RowPageUI();
  const script = row.script(ScrollLabelScript) as ScrollLabelScript;
  // Read afresh at each call, because setting a text changes the children.
  return { panel, script, labels: () => row.children as Label[] };
}

it.each([
  [4, { taps: 1, scrolled: 4 }],
  [5, { taps: 0, scrolled: 5 }],
])('a finger that moves by %i in a long text', (way, { taps, scrolled }) => {
  const text = Object.assign(new ScrollText(), { text: 'a long text '.repeat(9), fontSize: 30, width: 200 });
  let tapped = 0;
  stage.addChild(text).onClickCall(() => tapped++);
  press({ x: 100, y: 10 });
  move({ x: 100 - way, y: 10 });
  lift({ x: 100 - way, y: 10 });
  // The finger is up, so this move must not scroll any more.
  move({ x: 20, y: 10 });
  expect([tapped, text.scrollX, text.scrollY]).toEqual([taps, scrolled, 0]);
  text.offClickCall();
  expect(text.scrollX).toBe(0);
});

it('turns back at once where the text ends', () => {
  const text = stage.addChild(Object.assign(new ScrollText(), { text: 'abcdef', fontSize: 30, width: 40 }));
  press({ x: 30, y: 10 });
  move({ x: -900, y: 10 });
  // Dragged far beyond the end, the text stops at its edge. The way back counts from there: 10 to
  // the right give 10 less at once, without first making up for the overshoot.
  expect(text.scrollX).toBe(text.textWidth - 40);
  move({ x: -890, y: 10 });
  expect(text.scrollX).toBe(text.textWidth - 50);
});

it.each([
  ['x'.repeat(20), 30, [17, 3]],
  ['海'.repeat(9), 30, [8, 1]],
  ['', 30, []],
  ['wide', 600, [1, 1, 1, 1]],
])('splits "%s" of size %i so that no piece is too large for a picture', (text, size, lengths) => {
  const { script } = makeRow();
  expect(script.splitText(text, size).map(({ length }) => length)).toEqual(lengths);
});

it('centres a short text where its panel was, and lets a long one scroll', () => {
  const { panel, script, labels } = makeRow();
  script.setText('short', { font: 'SimHei' });
  expect(labels()[0]).toMatchObject({ font: 'SimHei', fontSize: 30, color: '#000000' });
  script.fixCenter();
  // The panel began at 100 with a width of 400, so its middle is 300 and must stay there while it
  // narrows.
  expect(panel.x + script.getShowWidth() / 2).toBeCloseTo(300);

  script.setText('a long text that does not fit '.repeat(3));
  script.fixCenter();
  // A text that is too long gets back the full place and width, even after the short one has
  // narrowed them.
  expect([panel.x, script.getShowWidth()]).toEqual([100, 400]);
  expect(labels().length).toBeGreaterThan(1);
  expect(panel.maxScrollX).toBeCloseTo(script.width - 400);

  panel.scrollTo(200);
  script.setText('new');
  script.addText('er', { scale: 0.5 });
  // A new text starts from the beginning again, while an added one becomes a further label behind
  // it.
  expect([panel.scrollX, script.text, labels().length]).toEqual([0, 'newer', 2]);
  // The second label is drawn at half its size, so half its width counts.
  expect(script.width).toBeCloseTo(labels()[0].width + labels()[1].width / 2);
});
