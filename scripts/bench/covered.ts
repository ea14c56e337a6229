import type { WebGLRenderer } from 'pixi.js';
import { fitScreen } from '../../src/app/fit';
import { GameData } from '../../src/core/GameData';
import { PetModule } from '../../src/core/records/pet';
import { renderer } from '../../src/engine/browser/surface';
import type { Screen } from '../../src/engine/screen';
import { prepareToDraw } from '../../src/engine/sight';
import { stage } from '../../src/engine/stage';
import { clock } from '../../src/engine/time/clock';
import { StudyEntryDialogUI } from '../../src/features/hub/study/StudyEntryDialogUI';
import { wordMode } from '../../src/features/wordModes/frame/wordMode';
import { ListenAndPickUI } from '../../src/features/wordModes/meaning/ListenAndPickUI';
import { openHub } from './hub';
import { draw, passed } from './measure';

const FRAME = 1000 / 60;
const [ROUNDS, RUNS, FRAMES] = [4, 20, 20];
/** So many milliseconds until a new hub has all its pictures, and until nothing is left of a closed one. */
const [LOADED, CLOSED] = [1500, 500];

function openView() {
  const view = new StudyEntryDialogUI();
  fitScreen(view);
  view.show();
  return view;
}

class Mode extends wordMode(ListenAndPickUI) {}

function openWordMode() {
  GameData.petModuleList = [new PetModule({ PetModelId: 102, PetLevel: 1 })];
  const mode = new Mode({ name: 'mode', title: '词译模式' });
  mode._baseView.initData(1, 2);
  mode._baseView.showPet();
  mode._baseView.showMonster(104);
  mode.popup();
  return mode;
}

function frames() {
  for (let frame = 0; frame < FRAMES; frame++) {
    clock.advance(FRAME);
    prepareToDraw();
    renderer.render(stage.display);
  }
}

/** Calls to the graphics library, and the corners of all triangles that it shall draw. */
function countDrawing(work: () => void) {
  const gl = (renderer as WebGLRenderer).gl as unknown as Record<string, unknown>;
  let count = 0;
  for (const name in gl) {
    const call = gl[name];
    if (typeof call !== 'function') continue;
    gl[name] = (...given: number[]) => {
      count += name === 'drawElements' ? given[1] : 1;
      return call.apply(gl, given);
    };
  }
  work();
  // The functions themselves belong to the prototype.
  for (const name of Object.keys(gl)) delete gl[name];
  return count;
}

/** Milliseconds a frame without the drawing. The fastest run counts: other programs only make them slower. */
function ownTime() {
  const runs = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    frames();
    const time = performance.now() - start;
    // The next run shall not wait for the drawing of this one.
    draw(stage.display);
    return time / FRAMES;
  });
  return Math.min(...runs);
}

/** What a hub adds to a screen that covers it: drawing, and milliseconds of each frame. */
async function compare(open: () => Screen) {
  const screen = open();
  const [over, alone]: [number[], number[]] = [[], []];
  const drawn: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const { hub, close } = openHub();
    hub.zOrder = -1;
    await passed(LOADED);
    over.push(ownTime());
    const count = countDrawing(frames);
    close();
    await passed(CLOSED);
    alone.push(ownTime());
    drawn.push(Math.abs(count - countDrawing(frames)));
  }
  screen.close();
  // In the first rounds some pictures may still come.
  return [Math.min(...drawn), Math.min(...over) - Math.min(...alone)];
}

export const covered = {
  view: () => compare(openView),
  mode: () => compare(openWordMode),
};
