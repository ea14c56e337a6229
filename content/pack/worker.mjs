// Workers begin without TypeScript: this one learns it. From then on every large package takes seconds more to load, so
// what speaks comes first.
import '@echogarden/espeak-ng-emscripten';
import { register } from 'tsx/esm/api';

register();
await import('./maker.ts');
