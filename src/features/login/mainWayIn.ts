import { assign } from '../../engine/assign';
import { setTone } from '../../kit/buttons';
import { fitText } from '../../kit/runTime/fitText';
import { type KnownPlayer, knowsNobody, shownName } from '../../service/knownPlayers';
import type { LoginViewUI } from './LoginViewUI';
import { showFace, showFaces } from './playerFaces';

const MIDDLE = { x: 345, y: 598 };
/** Where the button for new players lies and how large it is, as many players as are known. */
const NEWCOMER = {
  first: { ...MIDDLE, scale: 1 },
  /** One who has played here before should not open another account by mistake. */
  loggedOut: { ...MIDDLE, scale: 0.65 },
  besideOne: { x: 546, y: 607, scale: 0.62 },
  belowFaces: { ...MIDDLE, scale: 0.8 },
};
/** As much room has a name on the button of its player. */
const NAME = 270;
/** Its text stays as large as it is. */
const TEXT = 56;

/**
 * The largest button is for who comes next: a new player begins, and one who played here before goes on with a tap. Of
 * several, each taps the own face. Returns what a voice says of it, and the button that is called.
 */
export function showMainWayIn(view: LoginViewUI, players: KnownPlayer[]) {
  const { knownBox, knownTxt, knownRing, knownFace, newPlayerBox, newPlayerTxt, comeBackBtn, registerBtn } =
    view;
  const [known, ...others] = players;
  const isNew = knowsNobody();
  const newcomer = others.length ? 'belowFaces' : known ? 'besideOne' : isNew ? 'first' : 'loggedOut';
  showFaces(view, players);
  knownBox.visible = newcomer === 'besideOne';
  if (knownBox.visible) {
    knownTxt.text = `${shownName(known)}，`;
    fitText(knownTxt, NAME);
    showFace(knownRing, knownFace, known);
  }
  assign(newPlayerBox, NEWCOMER[newcomer]);
  newPlayerTxt.text = isNew ? '第一次来？点这里出发！' : '新朋友？点这里！';
  newPlayerTxt.fontSize = TEXT / newPlayerBox.scaleX;
  setTone(registerBtn, view.registerLabel, isNew ? 'orange' : 'blue');
  if (others.length) return { line: 'sound/guide/whoPlays.wav' };
  if (known) return { line: 'sound/guide/comeBack.wav', button: comeBackBtn };
  return isNew ? { line: 'sound/guide/start.wav', button: registerBtn } : {};
}
