import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import type { GameNode } from '../../engine/node';
import { page } from '../../engine/page';
import { button } from '../../kit/buttons';

export const fullScreenKey = (x: number, y: number) =>
  button('img/wordAdvanture/f11.png', { var: 'f11', x, y, visible: false });

/** In a browser the game can have the whole screen: the key comes and goes with the keyboard. */
export function offerFullScreen(key: GameNode) {
  key.on('click', () => assign(page, { fullScreen: !page.fullScreen }), key);
  return (withKeys: boolean) => {
    key.visible = withKeys && GameData.environment === 'web';
  };
}
