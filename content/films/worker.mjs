// Once TypeScript is learnt, every large package takes seconds more to load: those that films need come first.
import '@echogarden/espeak-ng-emscripten';
import '@mediabunny/aac-encoder';
import 'h264-mp4-encoder';
import '../pack/worker.mjs';
