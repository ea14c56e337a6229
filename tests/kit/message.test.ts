/*
 * Writes messages and lists of meanings into labels of a fixed size and checks what remains of the
 * text and how large it is. Messages are kept whole and shrink if they must; meanings lose some of
 * their parts instead, so that the size stays at 40 or more. Where other meanings are given, what
 * they share is dropped first.
 */
import { expect, it } from 'vitest';
import { assign } from '../../src/engine/assign';
import { Label } from '../../src/engine/text/label';
import { writeMeanings, writeMessage } from '../../src/kit/message';

const room = (width: number, height: number) => assign(new Label(), { wordWrap: true, width, height });

it('writes a long text on more lines, and smaller only when these have no room', () => {
  const text = room(400, 130);
  writeMessage(text, '重击；猛打', 30);
  expect(text.fontSize).toBe(60);
  writeMessage(text, '重击；猛打；敲打；拍打；痛打', 30);
  // Nothing to scroll means that every line has found room in the height.
  expect(text.maxScrollY).toBe(0);
  expect(text.fontSize).toBeLessThan(60);
  // One line of it would be half as high.
  expect(text.fontSize).toBeGreaterThan(400 / 14);
});

it('parts no English word', () => {
  const text = room(300, 200);
  writeMessage(text, 'misunderstanding', 30);
  expect(text.textHeight).toBeLessThan(2 * text.fontSize);
});

it('tells the first meanings where not all could be read', () => {
  const text = room(344, 164);
  for (const [meanings, first] of [
    ['猫', '猫'],
    ['重击；猛打；敲打；拍打；痛打；打败；击败；用力放下；砍掉；削减；分享；尝试', /^重击；猛打；.*击败$/],
    ['地下交通部门（负责全市地铁、隧道和地下通道的日常运行与维护）', '地下交通部门'],
  ] as const) {
    writeMeanings(text, meanings, 30);
    expect(text.text).toMatch(first);
    expect(text.fontSize).toBeGreaterThanOrEqual(40);
  }
});

it('tells what differs where long meanings lie side by side', () => {
  const long = '重击；猛打；敲打；拍打；痛打；打败；击败；用力放下；砍掉；削减；分享';
  const text = room(344, 164);
  for (const [one, other, own] of [
    [`${long}；尝试`, `${long}；努力`, /^重击；.*；尝试$/],
    ['地下交通部门（负责全市地铁、隧道和地下通道的日常运行与维护）', '地下交通部门', /^（负责/],
  ] as const) {
    writeMeanings(text, one, 30, [other]);
    expect(text.text).toMatch(own);
  }
});

it('keeps meanings apart when a note between them is left out', () => {
  const text = room(344, 164);
  writeMeanings(text, '重击；猛打；敲打；（尤指用力）抽打；打；削减；击败；重创；份额', 30, [
    '敲；（尤指用力）打击',
  ]);
  // The note that both share goes, but the mark between the two meanings has to stay, or they
  // would read as one.
  expect(text.text).toMatch(/敲打；抽打/);
});

it('leaves out a meaning with its notes', () => {
  const text = room(344, 164);
  writeMeanings(text, '重击；猛打；敲打（尤指用力）；削减；击败；（使）惊讶；重创；份额；跳动；拍子', 30, [
    '敲打；惊讶',
  ]);
  // Both dropped meanings carry a note, one behind and one in front; neither may be left standing
  // alone.
  expect(text.text).not.toMatch(/尤指|使/);
  expect(text.text).toMatch(/猛打；削减；击败/);
});
