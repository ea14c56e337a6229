// What films need besides speech comes before TypeScript, too.
import '@mediabunny/aac-encoder';
import 'h264-mp4-encoder';
import '../pack/worker.mjs';
