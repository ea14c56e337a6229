// Workers begin without TypeScript: this one learns it first.
import { register } from 'tsx/esm/api';

register();
await import('./maker.ts');
