import { setFilms } from '../film';
import { setPage } from '../page';
import { setPageFrames } from '../pageFrame';
import { playAloud } from '../sound/session';
import { setSpeaker } from '../sound/speaker';
import { WebSpeaker } from '../sound/webSpeaker';
import { fontsChanged } from '../text/fonts';
import { setPageFields } from '../text/textInput';
import { clock } from '../time/clock';
import { startLoop } from '../time/loop';
import { stayAwake } from './awake';
import { openPageField } from './field';
import { openWebFilm } from './film';
import { openFrame } from './frame';
import { listenToPlayer } from './input';
import { BrowserPage } from './page';
import { openSurface } from './surface';

/** Brings the engine up in a web page: from now on it draws, hears the player, and its clocks run. */
export async function startEngine() {
  setPage(new BrowserPage());
  setPageFields(openPageField);
  setPageFrames(openFrame);
  setFilms(openWebFilm);
  playAloud();
  // Few browsers have no audio, and games don't wait for what nobody hears.
  if ('AudioContext' in window) setSpeaker(new WebSpeaker());
  await openSurface();
  listenToPlayer();
  stayAwake();
  // Drawing a text asks the browser for the part of the font that it needs. Safari before 26.2 tells only of each by itself.
  const drawAgain = () => clock.afterFrames(1, fontsChanged, document.fonts);
  for (const { loaded } of document.fonts) loaded.then(drawAgain, () => {});
  startLoop();
}
