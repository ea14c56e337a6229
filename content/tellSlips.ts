// Run on its own by `scripts/server.mjs`.
import { tellSlips } from './allSlips';

tellSlips();
