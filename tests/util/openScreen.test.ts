import { expect, it } from 'vitest';
import { onUncaught } from '../../src/engine/errors';
import { View } from '../../src/engine/screen';
import { openScreen, setScreens } from '../../src/util/openScreen';
import { step, useFiles } from '../support/engine';

it('tells of a screen that fails while it is made', async () => {
  class Broken extends View {
    constructor() {
      super();
      throw new Error('no words');
    }
  }
  useFiles({});
  setScreens({ hub: { load: async () => Broken } });
  const heard: unknown[] = [];
  onUncaught((error) => heard.push(error));
  openScreen('hub');
  await step(100);
  expect(heard).toEqual([new Error('no words')]);
});
