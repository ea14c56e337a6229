import { nodeAt } from '../../../src/engine/pointer';
import { screens } from '../../../src/engine/stack';
import { stage } from '../../../src/engine/stage';
import { onStep } from '../../../src/engine/time/clock';
import { PbServiceManager } from '../../../src/service/PbServiceManager';

// Beside the game: lets a test look at its screens, and ask its server.
Object.assign(globalThis, { nodeAt, screens, services: PbServiceManager, lastPlace: undefined, pictures: 0 });
stage.on('down', ({ target }) => Object.assign(globalThis, { touched: target }), globalThis);
onStep('draw', () => {
  globalThis.pictures++;
});
