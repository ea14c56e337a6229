/*
 * Checks which files the set of a screen names, that freeing one set spares files another still
 * uses, and how the main view gives way to others. Before each test a few files are set up and the
 * version list is loaded, which has to be finished before sets are asked for. Loaded files and the
 * stack of screens are shared state, so the steps within a test build on each other.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { ResConfig } from '../../src/app/ResConfig';
import { ViewManager } from '../../src/app/ViewManager';
import { has, load, loadVersions } from '../../src/engine/load/load';
import { View } from '../../src/engine/screen';
import { screens } from '../../src/engine/stack';
import { step, useFiles } from '../support/engine';

const ATLAS = 'res/atlas/img/newWordGame.atlas';

beforeEach(async () => {
  // The sets name more files than are set up here, so warnings are muted.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  useFiles({
    'version.json': { 'img/review/bg.jpg': 'img/review/bg.1.jpg', 'img/review/deep/bg.jpg': 'deep.jpg' },
    [ATLAS]: { pages: [], frames: {} },
  });
  loadVersions(() => {});
  // Loading takes time; without this step the version list would not be there yet.
  await step(100);
});

it('finds what a screen draws, and nothing for an unknown name', () => {
  // The image comes from the version list under its plain name. The one in the subfolder `deep` is
  // not part of the set.
  expect(ResConfig.getResByName('review')).toEqual([
    { url: ['res/atlas/img/review.atlas', ATLAS], type: 'atlas' },
    { url: ['img/review/bg.jpg'], type: 'image' },
    { url: expect.arrayContaining(['spine/niudan.sk', 'spine/niudan.png']) },
  ]);
  expect(ResConfig.getResByName('login')[4].url).toContain('json/dress_up.json');
  expect(ResConfig.getResByName('roleView')).toBeUndefined();
});

it('frees a set without taking files from another one', async () => {
  for (const name of ['review', 'worldBoss'] as const) load(ResConfig.getResByName(name));
  await step(100);
  // Both sets use `ATLAS`. It has to outlast the first freeing and go with the second.
  ResConfig.clearResGroup('review');
  // A name without a set is passed over without an error.
  ResConfig.clearResGroup('roleView');
  expect(has(ATLAS)).toBe(true);
  ResConfig.clearResGroup('worldBoss');
  expect(has(ATLAS)).toBe(false);
  // Freeing a set twice must do no harm either.
  ResConfig.clearResGroup('worldBoss');
});

it('hides the hub under a view and shows it again', () => {
  class Plain extends View {}
  const [hub, view, inner] = [new Plain(), new Plain(), new Plain()];
  // The manager has to know the hub before views are added, since it is this one that it hides.
  ViewManager.mainview = hub;
  hub.show();
  ViewManager.addView(view);
  ViewManager.addView(inner);
  expect([hub.visible, screens.screens]).toEqual([false, [hub, view, inner]]);
  ViewManager.removeView(inner);
  // The hub is visible again although `view` is still on the stack.
  expect([hub.visible, screens.screens]).toEqual([true, [hub, view]]);

  ViewManager.addView(inner);
  // A view that closes itself must bring the hub back just as `removeView` does.
  inner.close();
  expect(hub.visible).toBe(true);
});
