/*
 * Checks the guide's speech bubbles: where they lie beside a node, how they lift that node out of
 * its parent, and how everything returns on closing. Tests build a row of buttons or a single
 * node, pop up a GuideDialog or TalkBox for it and compare stage positions and parents.
 * GuideDialog takes its text from the tutorial table by GameData.startPoint and step id, whereas
 * TalkBox is given its message. startPoint is set before a GuideDialog is made, since making one
 * already reports the step.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { guide } from '../../content/texts/guide';
import { GameData } from '../../src/core/GameData';
import { HBox } from '../../src/engine/list/boxes';
import { GameNode } from '../../src/engine/node';
import { View } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import { stage } from '../../src/engine/stage';
import { playersPet } from '../../src/figures/playersPet';
import { besideNode } from '../../src/widgets/guide/besideNode';
import { GuideDialog } from '../../src/widgets/guide/GuideDialog';
import { TalkBox } from '../../src/widgets/guide/TalkBox';
import { openLine } from '../service/line';
import { hearSounds, step, useFiles } from '../support/engine';
import { tap } from '../support/player';

const line = openLine();

/** A screen at half scale with three buttons in a row. */
function screenWithButtons() {
  const view = Object.assign(new View(), { name: 'view', scale: 0.5 });
  // The row starts at 400, 600 in the view, which is 200, 300 on the stage; a 200 by 80 button
  // appears as 100 by 40.
  const row = view.addChild(Object.assign(new HBox(), { x: 400, y: 600, space: 20 }));
  const tapped = vi.fn();
  const buttons = ['a', 'b', 'c'].map((name) => {
    const button = row.addChild(Object.assign(new GameNode(), { name, width: 200, height: 80 }));
    button.on('click', tapped, button, name);
    return button;
  });
  view.show();
  return { view, row, buttons, tapped };
}

const places = (nodes: GameNode[]) =>
  nodes.map((node) => Object.values(node.rectIn()).map((value) => Math.round(value)));

beforeEach(() => {
  for (const screen of screens.screens) screen.destroy();
  useFiles({ 'json/tutorial.json': guide() });
  stage.resize(1300, 700);
  GameData.userInfoModule = { roleId: 102 } as never;
  GameData.startPoint = 'wordwar';
  // Clearing guideData keeps a table left by an earlier test out of the next one.
  GameData.guideData = undefined;
  line.forget();
});

it('lifts a live button out of its row and puts it back', async () => {
  const { row, buttons, tapped } = screenWithButtons();
  const before = places(buttons);
  const dialog = new GuideDialog(buttons[1], 1, 1);
  dialog.popup();
  await step(400);
  expect([buttons[1].parent === row, screens.maskVisible]).toEqual([false, false]);
  // The lifted button has left its row, yet the stage positions of all three stay the same, so the
  // row does not close up.
  expect(places(buttons)).toEqual(before);

  // Only the button that the finger shows can be tapped, also by its hand, which lies on the next one.
  for (const button of buttons) tap(button);
  expect(tapped.mock.calls.map(([name]) => name)).toEqual(['b', 'b']);

  dialog.close();
  // The button returns to its old index; appended at the end it would break this order.
  expect([row.children, places(buttons), screens.maskVisible]).toEqual([buttons, before, true]);
  for (const button of buttons) tap(button);
  expect(tapped.mock.calls.map(([name]) => name)).toEqual(['b', 'b', 'a', 'b', 'c']);
});

it('follows the node when the stage changes', async () => {
  const { view, buttons } = screenWithButtons();
  // The view grows to full scale on resize, so the first button must go from 200, 300 to 400, 600
  // and double in size while the bubble is open.
  stage.on('resize', () => Object.assign(view, { scale: 1 }), view);
  const dialog = new TalkBox(buttons[0], 1, { msg: '你好' });
  dialog.popup();
  stage.resize(2400, 1080);
  expect(places([buttons[0], dialog.bg])).toEqual([
    [400, 600, 200, 80],
    [0, 0, 2400, 1080],
  ]);
});

it('goes with the screen that the node lies in', async () => {
  const { view, buttons } = screenWithButtons();
  const dialog = new GuideDialog(buttons[0], 1, 1);
  const next = vi.fn();
  dialog.closeHandler = next;
  dialog.popup();
  await step(400);
  view.close();
  await step(100);
  // closeHandler is not called, so a guide that loses its screen does not count as finished.
  expect([screens.screens, buttons[0].destroyed, next.mock.calls]).toEqual([[], true, []]);
});

// 1 lifts and dims, 3 lifts alone, 0 dims alone, 2 leaves the common mask on, and -1 does none of
// these.
it.each([
  // showMask, the node is lifted, its own dimming, the common mask
  [1, true, true, false],
  [2, false, false, true],
  [3, true, false, false],
  [-1, false, false, false],
  [0, false, true, false],
])('mask %i: lifted %s, dimmed %s, common mask %s', (showMask, lifted, dimmed, common) => {
  const { row, buttons } = screenWithButtons();
  const dialog = new TalkBox(buttons[0], 1, { msg: '你好' }, true, showMask);
  dialog.popup();
  expect([buttons[0].parent !== row, dialog.bg.visible, screens.maskVisible]).toEqual([
    lifted,
    dimmed,
    common,
  ]);
  dialog.close();
  expect([row.children, screens.maskVisible]).toEqual([buttons, true]);
});

it('ends a step that the guide table lacks, without showing it', async () => {
  const { row, buttons } = screenWithButtons();
  const read = vi.fn(() => ({ wordwar: {} }));
  // The getter counts how often the file is read; three dialogs may cause at most three reads.
  useFiles({
    get 'json/tutorial.json'() {
      return read();
    },
  });
  // Three ways to have no text: no starting point, one that the table lacks, and one whose table
  // has no step 99.
  for (const startPoint of [undefined, 'spell', 'wordwar'] as const) {
    GameData.startPoint = startPoint;
    const dialog = new GuideDialog(buttons[0], 1, 99);
    const closed = vi.fn();
    dialog.closeHandler = closed;
    dialog.popup();
    await step(500);
    expect([closed.mock.calls.length, dialog.destroyed, row.children]).toEqual([1, true, buttons]);
  }
  expect(read.mock.calls.length).toBeLessThanOrEqual(3);
  // Without a node nothing is put on the stack.
  new GuideDialog(undefined, 1, 1).popup();
  expect(screens.dialogs).toEqual([]);
});

it('reports its step with the way that the guide started on', () => {
  const { buttons } = screenWithButtons();
  GameData.guideStep = -1;
  const steps = (['wordwar', 'spell'] as const).flatMap((start) =>
    [5, '5', 'first'].map((id) => {
      GameData.startPoint = start;
      return new GuideDialog(buttons[0], 1, id);
    }),
  );
  // The thousands tell the start, 2 for wordwar and 1 for spell, and the id is added: 2000 + 5 =
  // 2005. A number given as text counts too, while 'first' reports nothing, so six dialogs send
  // four steps.
  expect(line.sent().map(({ Step }) => Step)).toEqual([2005, 2005, 1005, 1005]);
  expect(GameData.guideStep).toBe(5);
  for (const dialog of steps) dialog.destroy();
});

it('is spoken, and closed by a tap on its bubble when it closes itself', async () => {
  const heard = hearSounds({ untilEnded: true });
  const { buttons } = screenWithButtons();
  const talk = (msg: string, sound?: string) => {
    const dialog = new TalkBox(buttons[0], 1, { msg, sound }, true);
    dialog.popup();
    return dialog;
  };
  const first = talk('你好', 'w1');
  const closed = vi.fn();
  first.closeHandler = closed;
  await step(400);
  tap({ x: 1200, y: 30 });
  expect(closed).not.toHaveBeenCalled();
  tap(first.confirmBox);
  expect([closed.mock.calls.length, heard[0].state]).toEqual([1, 'stopped']);
  talk('再见').close();
  expect(heard.map(({ path, state }) => [path, state])).toEqual([['sound/guide/w1.wav', 'stopped']]);
});

it('shows every text of the guide beside the node, inside the stage', async () => {
  const points = Object.entries(guide()) as ['spell' | 'wordwar', object][];
  for (const [width, height] of [
    [1000, 700],
    [1300, 700],
    [2400, 1080],
  ]) {
    stage.resize(width, height);
    const view = new View();
    // Places near the top left, the middle and the lower right; the index cycles the texts through
    // them.
    const corners = [0.02, 0.5, 0.85].map((part) =>
      view.addChild(
        Object.assign(new GameNode(), { x: width * part, y: height * part, width: 130, height: 70 }),
      ),
    );
    view.show();
    for (const [start, texts] of points)
      for (const [i, id] of Object.keys(texts).entries()) {
        GameData.startPoint = start;
        GameData.guideData = guide() as never;
        const node = corners[i % 3];
        const dialog = new GuideDialog(node, 1, id);
        dialog.popup();
        // Setting the scale by hand gets ahead of the entry effect, so the full-size bubble is
        // measured.
        dialog.confirmBox.scale = 1;
        const bubble = dialog.confirmBox.rectIn();
        const text = dialog.confirmTxt.rectIn();
        const back = dialog.msgBg.rectIn();
        const inStage =
          bubble.x >= 0 &&
          bubble.y >= 0 &&
          bubble.x + bubble.width <= width &&
          bubble.y + bubble.height <= height;
        // Horizontally the text must lie strictly within the background; of its height only the
        // size is compared.
        const inBubble =
          text.x > back.x && text.x + text.width < back.x + back.width && text.height < back.height;
        expect([start, id, inStage, inBubble, meets(bubble, node.rectIn())]).toEqual([
          start,
          id,
          true,
          true,
          false,
        ]);
        dialog.close();
      }
    view.close();
  }
});

type Box = ReturnType<GameNode['rectIn']>;
/**
 * Two boxes that just touch along an edge do not meet, as the comparisons are strict.
 */
const meets = (a: Box, b: Box) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

it('speaks by the pet that stands on the screen, unless that is dimmed', () => {
  const { view, buttons } = screenWithButtons();
  const pet = view.addChild(Object.assign(playersPet(), { x: 300, y: 1100 }));
  const talk = (mask: number) => {
    const dialog = new TalkBox(buttons[0], 1, { msg: '哇塞，获得了好多奖励' }, false, mask);
    dialog.popup();
    dialog.confirmBox.scale = 1;
    return dialog;
  };
  // With -1 nothing is dimmed, so the pet on the screen speaks and the bubble's own stays hidden;
  // 1 dims the screen and brings the bubble's own one out.
  const spoken = talk(-1);
  const { x, y, width, height } = spoken.confirmBox.rectIn();
  const feet = pet.toStage();
  expect(spoken.pet.visible).toBe(false);
  expect([x < feet.x, x + width > feet.x, y + height < feet.y]).toEqual([true, true, true]);
  spoken.close();
  expect(talk(1).pet.visible).toBe(true);
});

it('finds room on every side, and hides little of a node that leaves none', () => {
  const room = { x: 0, y: 0, width: 1300, height: 700 };
  const bubble = { width: 500, height: 200 };
  const at = (x: number, y: number, width: number, height: number) => {
    const node = { x, y, width, height };
    const place = { ...besideNode(node, bubble, room), ...bubble };
    return [meets(place, node), place.x < x ? 'left' : 'right', place.y < y ? 'above' : 'below'];
  };
  expect(at(100, 300, 100, 100)).toEqual([false, 'right', 'above']);
  expect(at(1100, 300, 100, 100)).toEqual([false, 'left', 'above']);
  // The node spans 300 to 1000, leaving 300 on either side for a bubble 500 wide, and 20 above it;
  // just the 380 below have room for its height of 200.
  expect(at(300, 20, 700, 300)).toEqual([false, 'right', 'below']);
  expect(at(300, 400, 700, 280)).toEqual([false, 'right', 'above']);
  const { x, y } = besideNode(room, bubble, room);
  // The limits keep the bubble inside the room: 1300 - 500 = 800 and 700 - 200 = 500.
  expect([x >= 0, y >= 0, x <= 800, y <= 500]).toEqual([true, true, true, true]);
});

it.each([
  ['in the open', { x: 500, y: 300 }, -90],
  ['at the right edge', { x: 1090, y: 100 }, 0],
  ['in the lower right corner', { x: 1090, y: 620 }, 180],
])('%s a hand leaves the words of a button readable', (_, at, rotation) => {
  const view = new View();
  const button = view.addChild(Object.assign(new GameNode(), { ...at, width: 200, height: 70 }));
  view.show();
  const dialog = new TalkBox(button, 1, { msg: '你好' });
  dialog.popup();
  const { x, y } = dialog.finger.toStage();
  const words = { x: at.x + 50, y: at.y + 20, width: 100, height: 30 };
  // A box of 2 by 2 around the finger's origin must overlap the button but not its middle 100 by
  // 30, where the words would be.
  const tip = { x: x - 1, y: y - 1, width: 2, height: 2 };
  expect([dialog.finger.rotation, meets(tip, button.rectIn()), meets(tip, words)]).toEqual([
    rotation,
    true,
    false,
  ]);
});
