/*
 * Dresses a role and its wings and lists what can be seen. The skeleton made here has a slot for
 * the head and for every piece of a shirt and a pair of trousers, taken from the real garments, so
 * clothes that should be hidden would show up in the list.
 */
import { beforeEach, expect, it } from 'vitest';
import { garments } from '../../content/tables/dress';
import { GameData } from '../../src/core/GameData';
import { stage } from '../../src/engine/stage';
import { RoleSkeleton } from '../../src/figures/RoleSkeleton';
import { Wings } from '../../src/figures/Wings';
import { png, step, useFiles } from '../support/engine';

const SHIRT = 9191;
const TROUSERS = 9192;
const wardrobe = garments();
const slotsOf = (prop: number) => wardrobe[prop].Ass.split(',');

const slots = ['head', ...slotsOf(SHIRT), ...slotsOf(TROUSERS)];
const girl = {
  parts: { cloth: [0, 0, 4, 4] },
  bones: [{ name: 'root' }],
  slots: slots.map((name) => ({ name, bone: 'root', part: 'cloth' })),
  animations: { Idle: { duration: 300 } },
};
const file = 'newspine/unlimit/skin/nvhai01';

beforeEach(() => {
  useFiles({ [`${file}.sk`]: girl, [`${file}.png`]: png(4, 4), 'json/dress_up.json': wardrobe });
  // Without a table in memory, the garments have to come from the JSON file given above.
  Object.assign(GameData, { DressConfig: undefined });
});

/**
 * Gives false while the whole skeleton is hidden, otherwise the names of the visible slots in the
 * order of the list above.
 */
const shown = ({ skeleton }: RoleSkeleton) =>
  skeleton.visible && slots.filter((name) => skeleton.getSlotByName(name)?.sprite.visible);

it('shows a role in what it wears, never in all its clothes at once', async () => {
  const role = stage.addChild(new RoleSkeleton(102, { Clothes: SHIRT, Trousers: 0 }));
  // Before the figure is dressed it stays hidden, or all its clothes would be seen at once.
  expect(shown(role)).toBe(false);
  await step(100);
  expect(shown(role)).toEqual(['head', ...slotsOf(SHIRT)]);
  role.wear({ Clothes: 0, Trousers: TROUSERS });
  await step(100);
  expect(shown(role)).toEqual(['head', ...slotsOf(TROUSERS)]);
});

it('changes wings, and takes them off', () => {
  const wings = new Wings();
  const seen = (wingId?: number | string) => {
    wings.wear(wingId);
    return wings.children.filter((child) => child.visible).map((child) => child.constructor.name);
  };
  // One object goes through all the values in turn, so each change must also clear away the wings
  // before it; 4010 and empty values leave nothing visible.
  expect([4011, 1005, '4002', 4010, 2002, '', undefined].map(seen)).toEqual([
    ['SkeletonBox'],
    ['Animation'],
    ['SkeletonBox'],
    [],
    ['Animation'],
    [],
    [],
  ]);
  // Seven changes leave one child of each kind: they are reused, not added again.
  expect(wings.children).toHaveLength(2);
});
