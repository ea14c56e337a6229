import { KeyConfig } from '../../core/KeyConfig';
import { storage } from '../../core/storage';
import { assign } from '../../engine/assign';
import { setTone } from '../../kit/buttons';
import { knownPlayers } from './knownPlayers';
import type { LoginViewUI } from './LoginViewUI';
import { showFaces } from './playerFaces';

const MIDDLE = { x: 345, y: 598 };
const ASIDE = { x: 910, y: 640 };

/**
 * The largest button is for who comes next: the one who played here last goes on with a tap, and a new player begins. One
 * who has played here before should not open another account by mistake.
 */
export function showMainWayIn(view: LoginViewUI) {
  const { knownBox, knownTxt, newPlayerBox, newPlayerTxt, finger, registerBtn, registerLabel } = view;
  const players = knownPlayers();
  const [known] = players;
  const isNew = !storage.getItem(KeyConfig.ACCOUNT) && !storage.getItem(KeyConfig.PHONE_NUMBER);
  showFaces(view, players);
  knownBox.visible = !!known;
  if (known) knownTxt.text = `欢迎回来，${known.nickName || known.name}！`;
  newPlayerTxt.visible = finger.visible = isNew;
  assign(newPlayerBox, { ...(known ? ASIDE : MIDDLE), scale: isNew ? 1 : 0.65 });
  setTone(registerBtn, registerLabel, known ? 'blue' : 'orange');
  return isNew;
}
