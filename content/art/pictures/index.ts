import type { Pictures } from '../drawing';
import { dialog } from './dialog';

/** Every folder under "img/" and its pictures. */
export const pictures: Record<string, Pictures> = {
  dialog,
};
