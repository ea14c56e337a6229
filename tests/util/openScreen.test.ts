/*
 * Checks what openScreen does when a screen cannot be shown. Each test registers an entry with
 * setScreens, opens it by name, and looks at the channel that reports the failure: onUncaught for
 * an error in a constructor, the shell's alert for code that does not load, Tool.tip for an entry
 * with no loader.
 */
import { expect, it, vi } from 'vitest';
import { onUncaught } from '../../src/engine/errors';
import { View } from '../../src/engine/screen';
import { setShell } from '../../src/net/shell';
import { openScreen, setScreens } from '../../src/util/openScreen';
import { Tool } from '../../src/util/Tool';
import { step, useFiles } from '../support/engine';

it('tells of a screen that fails while it is made', async () => {
  class Broken extends View {
    constructor() {
      super();
      throw new Error('no words');
    }
  }
  useFiles({});
  setScreens({ AboutUsDialog: { load: async () => Broken } });
  const heard: unknown[] = [];
  onUncaught((error) => heard.push(error));
  openScreen('AboutUsDialog');
  await step(100);
  expect(heard).toEqual([new Error('no words')]);
});

it.each([
  ['breaks off', () => Promise.reject(new Error('no connection'))],
  ['never comes', () => new Promise<never>(() => {})],
])('tells the player when the code of a screen %s', async (_, load) => {
  const alert = vi.fn();
  setShell({ alert });
  setScreens({ AboutUsDialog: { load } });
  openScreen('AboutUsDialog');
  // The promise that never settles needs a time limit to run out; the rejected one must still give
  // just one alert.
  await step(31_000);
  expect(alert.mock.calls.map(([text]) => text)).toEqual([
    '连接断开，请检查当前网络环境是否稳定，点击确定重新连接！',
  ]);
});

it('says so when a screen is not built yet', async () => {
  const tip = vi.spyOn(Tool, 'tip').mockImplementation(() => {});
  setScreens({ ShopDialog: { set: 'shop' } });
  expect(await openScreen('ShopDialog')).toBeUndefined();
  expect(tip).toHaveBeenCalledWith('这里还在建设中，敬请期待！');
});
