// Once TypeScript is learnt, every large package takes seconds more to load: the voice comes first.
import '@echogarden/espeak-ng-emscripten';
import { register } from 'tsx/esm/api';

register();
await import('./judge.ts');
