/*
 * Describes a small dialog as data, turns it into a class with `layout`, and checks what an
 * instance has once it is built: named members, attached scripts, timelines and embedded layouts.
 * Scripts and layouts are found through names given to `REG`, so a name has to be registered
 * before something that uses it is built.
 */
import { expect, it, vi } from 'vitest';
import { node } from '../../src/engine/layout/description';
import { layout } from '../../src/engine/layout/layout';
import { REG } from '../../src/engine/layout/registry';
import { Script } from '../../src/engine/layout/script';
import type { GameNode } from '../../src/engine/node';
import { Dialog } from '../../src/engine/screen';
import type { Label } from '../../src/engine/text/label';
import { step } from '../support/engine';

class Follower extends Script {
  target?: GameNode = undefined;
  built = '';
  /**
   * Writes down the name of `target` at the moment of the call, which shows that the reference was
   * already resolved by then.
   */
  override onBuilt() {
    this.built = `${this.owner.name} follows ${this.target?.name}`;
  }
}
REG('test/Follower', Follower);

const view = node(
  'Box',
  { width: 1300, height: 700 },
  node('Label', { var: 'titleTxt', text: 'placeholder', fontSize: 30 }),
  node(
    'HBox',
    { var: 'row', name: 'row', space: 10 },
    { type: 'Script', props: { runtime: 'test/Follower', target: '@node:7' } },
  ),
  node('Rect', { var: 'last', name: 'last', compId: 7, width: 10, height: 10 }),
);

/**
 * Ten frames at a `frameRate` of 10 last one second. `x` runs evenly between its two keys, while
 * `visible` holds its value until the next key.
 */
class TestDialogUI extends layout({
  ...view,
  animations: [
    {
      name: 'ani1',
      id: 1,
      frameRate: 10,
      action: 0 as const,
      nodes: [
        {
          target: 7,
          keyframes: {
            x: [
              { index: 0, value: 0, tween: true },
              { index: 10, value: 100 },
            ],
            visible: [
              { index: 0, value: true, tween: false },
              { index: 10, value: false },
            ],
          },
        },
      ],
    },
  ],
}) {
  /**
   * `declare` gives a type and no field. A real field could be set to undefined after the base
   * constructor had filled it.
   */
  declare ani1: import('../../src/engine/layout/timeline').Timeline;
}

class TestDialog extends TestDialogUI {
  /**
   * Field initialisers run right after `super()`, so reading the label here already needs the base
   * constructor to have built it.
   */
  seen = this.titleTxt.text;
  constructor() {
    super();
    this.titleTxt.text = `${this.seen} replaced`;
  }
}

it('gives a screen its members before its own constructor runs', () => {
  const dialog = new TestDialog();
  const title: Label = dialog.titleTxt;
  expect(title.text).toBe('placeholder replaced');
  expect([dialog.width, dialog.children.length]).toEqual([1300, 3]);
  // @ts-expect-error: a member that the layout doesn't name
  dialog.titelTxt;
});

it('attaches scripts and finds nodes that come later', () => {
  expect(new TestDialog().row.script(Follower)?.built).toBe('row follows last');
});

it('moves nodes by a timeline, tells its end once, and stays where it was stopped', async () => {
  const { ani1, last } = new TestDialog();
  const ended = vi.fn();
  ani1.play(0, false, ended);
  // Half of the second has passed: frame 5 of 10, so `x` is about 50.
  await step(500);
  expect(last.x).toBeCloseTo(50, 0);
  expect(last.visible).toBe(true);
  await step(1000);
  expect([last.x, last.visible, ended.mock.calls.length]).toEqual([100, false, 1]);
  // Started at frame 5 and stopped before time passes, the node still has to take that frame's
  // place: 5 / 10 * 100 = 50.
  ani1.play(5, true);
  ani1.stop();
  await step(300);
  expect(last.x).toBe(50);
});

it('embeds other layouts, and goes on without what it does not know', () => {
  REG('test/TestDialogUI', TestDialogUI);
  const log = vi.spyOn(console, 'warn').mockImplementation(() => {});
  class Outer extends Dialog {
    declare embedded: TestDialogUI;
    declare odd: GameNode;
    static override uiView = {
      type: 'Dialog',
      props: {},
      child: [
        { type: 'Box', props: { var: 'embedded', runtime: 'test/TestDialogUI', x: 5 } },
        { type: 'Hologram', props: { var: 'odd', glow: 3 } },
      ],
    };
  }
  const outer = new Outer();
  expect([outer.embedded.titleTxt.text, outer.embedded.x]).toEqual(['placeholder', 5]);
  // An unknown type becomes a plain node and its unknown property is still written, each with a
  // warning.
  expect((outer.odd as unknown as { glow: number }).glow).toBe(3);
  expect(log).toHaveBeenCalledWith(expect.stringContaining('"Hologram"'));
  expect(log).toHaveBeenCalledWith('Layout of Outer: GameNode has no "glow"');
  log.mockRestore();
});
