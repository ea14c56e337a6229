// Workers begin without TypeScript: this one learns it first. What speaks comes before: it would take seconds more after.
import '@echogarden/espeak-ng-emscripten';
import { register } from 'tsx/esm/api';

register();
await import('./maker.ts');
