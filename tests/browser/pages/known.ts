/*
 * Loaded into a running page by `knowScreens`, it puts the engine's own objects on `globalThis`
 * and keeps a record of the last touch and of the pictures drawn.
 */
import type { GameNode } from '../../../src/engine/node';
import { nodeAt, rests } from '../../../src/engine/pointer';
import { screens } from '../../../src/engine/stack';
import { stage } from '../../../src/engine/stage';
import { clock, onStep } from '../../../src/engine/time/clock';
import { PbServiceManager } from '../../../src/service/PbServiceManager';

// Beside the game: lets a test look at its screens, and ask its server.
const known = { clock, nodeAt, rests, screens, services: PbServiceManager };
Object.assign(globalThis, known, { lastPlace: undefined, touchedAt: 0, pictures: 0 });
const note = ({ target }: { target: GameNode }) =>
  Object.assign(globalThis, { touched: target, touchedAt: clock.now() });
stage.on('down', note, globalThis);
// `placeOf` compares this count with the one it stored, so it measures a node once per picture at
// most.
onStep('draw', () => {
  globalThis.pictures++;
});
