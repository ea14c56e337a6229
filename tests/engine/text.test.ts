/*
 * Exercises labels, rich text, text input, the markup parser, the line breaker and the row box by
 * setting properties and reading the outcome. Sizes and positions are read right after a value is
 * set, with no frame in between, so the layout has to be up to date whenever a getter is asked.
 * Line breaking is checked apart from fonts, with a measure that counts characters. Where the
 * effect shows in no size, the drawn children are looked at instead.
 */
import { expect, it, vi } from 'vitest';
import { HBox } from '../../src/engine/list/boxes';
import { GameNode } from '../../src/engine/node';
import { Dialog } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import { Label } from '../../src/engine/text/label';
import { parseMarkup } from '../../src/engine/text/markup';
import { RichText } from '../../src/engine/text/richText';
import { TextInput } from '../../src/engine/text/textInput';
import { wrapText } from '../../src/engine/text/wrap';
import { tap } from '../support/player';

const label = (props: Partial<Label>) => Object.assign(new Label(), { fontSize: 20 }, props);

it('measures a text, and shrinks it, in one call', () => {
  // Each of these characters is as wide as the font size, so four need 80 and 60 / 80 gives the
  // scale 0.75. With one left the box is 20 * 0.75 = 15 wide, and the anchor in its middle puts
  // the left edge at 92.5. A width set by hand leaves textWidth at the 20 of the text itself.
  const text = label({ text: '你好' });
  expect(text.width).toBeCloseTo(40, 0);
  text.text = '你好你好';
  text.scale = Math.min(1, 60 / text.width);
  expect(text.scaleX).toBeCloseTo(0.75, 1);
  text.anchorX = 0.5;
  text.x = 100;
  text.text = '你';
  expect(text.box().x).toBeCloseTo(100 - (20 * 0.75) / 2, 0);
  text.width = 300;
  expect([text.width, Math.round(text.textWidth)]).toEqual([300, 20]);
});

it('keeps a pivot that is set together with the text', () => {
  // The left edge belongs to the box and x to the pivot, which lies 10 further in: 5 + 10 = 15.
  const text = label({ text: '你好', pivotX: 10, left: 5 });
  expect([text.box().x, text.x]).toEqual([5, 15]);
});

it('cuts off what is too long for its place, and only that', () => {
  // One label takes all three texts, 40, 80 and 20 wide, so the mask that the second one needs has
  // to be gone again for the third.
  const name = label({ overflow: 'hidden', width: 50 });
  const isCut = ['你好', '你好你好', '你'].map((text) => {
    name.text = text;
    name.settle();
    return name.display.children.some(({ mask }) => mask);
  });
  expect(isCut).toEqual([false, true, false]);
});

// Widths count characters. The space at a break belongs to neither line, and a closing mark pulls
// its character along: 学习 would fit into 2, but then ！ would start a line alone.
it.each([
  ['Chinese between words', '我喜欢这个蛋糕', 4, ['我喜欢', '这个蛋糕']],
  ['English between words', 'I like this cake', 6, ['I like', 'this', 'cake']],
  ['a word longer than a line', 'kindergarten', 5, ['kinde', 'rgart', 'en']],
  ['marks stay with what they close', '你好吗？很好。', 4, ['你好吗？', '很好。']],
  ['opening marks too', '请选《三年级》', 4, ['请选', '《三年', '级》']],
  ['no mark alone', '学习！', 2, ['学', '习！']],
  ['between meanings', '建造者；制造商', 6, ['建造者；', '制造商']],
  ['mixed', '我有an apple', 4, ['我有an', 'appl', 'e']],
  ['one sign wide: downward', '世界', 1, ['世', '界']],
  ['own breaks', 'a\n\nb', 9, ['a', '', 'b']],
])('breaks lines: %s', (_, text, width, lines) => {
  expect(wrapText(text, width, (part) => part.length)).toEqual(lines);
});

it('reads only its little markup: names of players stay text', () => {
  const markup =
    '<span style="color:#ff0000;font-size:30">红<b>B</b></span>&lt;i&gt;<img src=x onerror=alert(1)> 3 < 5<br>end';
  // Styles are inherited inwards, so B keeps the colour and size of its span. Escaped signs turn
  // into plain text, and a tag outside the little set, such as img, is shown as it was typed.
  const runs = parseMarkup(markup);
  expect(runs.slice(0, 2)).toEqual([
    { text: '红', color: '#ff0000', fontSize: 30 },
    { text: 'B', color: '#ff0000', fontSize: 30, bold: true },
  ]);
  expect(runs.map(({ text }) => text).join('')).toBe('红B<i><img src=x onerror=alert(1)> 3 < 5\nend');
  expect(parseMarkup('<span style="color:no-such">x</span>')).toEqual([{ text: 'x' }]);
});

it('wraps runs of different sizes in one text', () => {
  const rich = Object.assign(new RichText(), { fontSize: 20, width: 100 });
  rich.runs = [{ text: '你好' }, { text: '世界', fontSize: 40, color: '#ff0000' }];
  // The runs are 40 and 80 wide, too much for 100 together, so they take two lines of 25 and 50.
  // At a width of 200 they share one line, as high as its largest run.
  expect([rich.textWidth, rich.height]).toEqual([expect.closeTo(80, 0), 75]);
  rich.width = 200;
  expect([rich.textWidth, rich.height]).toEqual([expect.closeTo(120, 0), 50]);
});

it('leaves a full stop with the marked word before it', () => {
  const rich = Object.assign(new RichText(), { fontSize: 20 });
  const runs = [{ text: 'A big ' }, { text: 'banana', color: '#ff0000' }, { text: '.' }];
  const widthOf = (...shown: typeof runs) => Object.assign(rich, { runs: shown }).textWidth;
  // Measured before the width is set below, because the same object is used throughout and a width
  // would already wrap it. One pixel less than the whole then forces exactly one break, which must
  // fall before banana.
  const [all, first, last] = [widthOf(...runs), widthOf(runs[0]), widthOf(runs[1], runs[2])];
  Object.assign(rich, { width: all - 1, runs });
  expect([rich.textWidth, rich.textHeight]).toEqual([expect.closeTo(Math.max(first, last)), 50]);
});

it('closes a row up over hidden children, and follows their sizes', () => {
  const row = Object.assign(new HBox(), { space: 10 });
  const [a, b, c] = ['一', '二二', '三'].map((text) => row.addChild(label({ text })));
  // 20 + 10 + 40 + 10 = 80. A hidden child gives up its gap as well as its width, which leaves 20
  // + 10 = 30.
  expect(c.x).toBeCloseTo(80, 0);
  b.visible = false;
  expect([c.x, row.width]).toEqual([expect.closeTo(30, 0), expect.closeTo(50, 0)]);
  a.text = '一一一';
  expect(c.x).toBeCloseTo(70, 0);
  a.destroy();
  expect(c.x).toBe(0);
});

it('takes what the player types, within its limits, and lets go when a dialog opens above', () => {
  const page = Object.assign(new Dialog(), { width: 1300, height: 700, popupEffect: null });
  const input = page.addChild(
    Object.assign(new TextInput(), { width: 200, height: 40, type: 'number', maxChars: 3 }),
  );
  page.popup();
  const heard = vi.fn();
  input.on('input', heard, page);
  tap(input);
  // The full-width digit becomes a plain one, x is no digit, and the limit of three cuts the rest;
  // write returns what was really kept.
  expect([input.focus, input.write('１x2345'), input.text]).toEqual([true, '123', '123']);
  expect(heard).toHaveBeenCalledTimes(1);
  const above = Object.assign(new Dialog(), { width: 10, height: 10 });
  above.popup();
  expect(input.focus).toBe(false);
  for (const screen of screens.screens) screen.destroy();
});

it.each([
  ['one long line', false, '名'.repeat(5000)],
  ['many lines', true, '好\n'.repeat(5000)],
  ['a wrapped essay', true, '好'.repeat(5000)],
])('draws no more of an input than a graphics card can hold: %s', (_, multiline, text) => {
  // Drawn in full, 5000 characters at size 26 would be 130000 pixels long. The label holds just a
  // part, while the input's own text must stay whole.
  const input = Object.assign(new TextInput(), { width: 600, height: 160, fontSize: 26, multiline, text });
  const [drawn] = input.children as Label[];
  expect(Math.max(drawn.textWidth, drawn.textHeight)).toBeLessThan(3000);
  expect(input.text).toBe(text);
});

it('ignores late writes to a destroyed text', () => {
  const text = new GameNode().addChild(label({ text: 'x' }));
  text.destroy();
  Object.assign(text, { text: 'y', fontSize: 10, width: 5 });
  expect(text.destroyed).toBe(true);
});
