import type { Container } from 'pixi.js';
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

const FRAME = 1000 / 60;
const [ROUNDS, RUNS, FRAMES] = [30, 12, 20];
/** So many milliseconds until a new hub has all its pictures, and until nothing is left of a closed one. */
const [LOADED, CLOSED] = [1500, 500];

const passed = (ms: number) => new Promise((ready) => setTimeout(ready, ms));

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

type Draw = (root: Container) => void;

/** The fastest of several runs: everything else on the machine only makes them slower. */
function fastest(draw: Draw) {
  const runs = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    for (let frame = 0; frame < FRAMES; frame++) {
      clock.advance(FRAME);
      prepareToDraw();
      renderer.render(stage.display);
    }
    // Waits until everything is drawn.
    draw(stage.display);
    return performance.now() - start;
  });
  return Math.min(...runs);
}

/**
 * Whole frames of a screen that covers the hub, next to those of the same screen without a hub. They take turns, often:
 * drawing by software alone varies by a tenth from one moment to the next.
 */
async function compare(open: () => Screen, draw: Draw) {
  const screen = open();
  const [over, alone]: [number[], number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    const { hub, close } = openHub();
    hub.zOrder = -1;
    await passed(LOADED);
    over.push(fastest(draw));
    close();
    await passed(CLOSED);
    alone.push(fastest(draw));
  }
  screen.close();
  return Math.min(...over) / Math.min(...alone);
}

export const covered = (draw: Draw) => ({
  view: () => compare(openView, draw),
  mode: () => compare(openWordMode, draw),
});
