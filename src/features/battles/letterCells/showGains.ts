/*
 * Listens for prop changes as long as the view is given to the message manager as owner, and lets
 * a picture of each gained prop fall, fade and vanish.
 */
import type { PropModule } from '../../../core/records/prop';
import { assign } from '../../../engine/assign';
import { Image } from '../../../engine/image';
import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';
import { ImgUtil } from '../../../figures/ImgUtil';
import { MessageManager } from '../../../net/MessageManager';

/**
 * Taps go through the falling picture to what lies below.
 */
const SIZE = { width: 70, height: 70, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false };

/** What the player wins on the way drops from above onto the ground. */
export function showGains(view: GameNode, ground: () => number) {
  // ground() is asked at each drop, so the height may change during the game.
  const drop = ({ propId }: PropModule) => {
    const prop = view.addChild(assign(new Image(), { ...SIZE, x: 900, y: 120 }));
    prop.skin = ImgUtil.getPropImgUrl(propId);
    const fade = () => tween(prop, { alpha: 0 }, 500, { done: () => prop.destroy() });
    tween(prop, { y: ground() }, 500, { ease: 'bounceOut', done: fade });
  };
  // A change of -1, a prop spent, drops nothing; a change of 2 drops one picture.
  const changed = (props: PropModule[]) => props.filter(({ change }) => change > 0).forEach(drop);
  MessageManager.addMessage('PROP_CHANGE_NOTIFY_MSG', view, changed);
}
