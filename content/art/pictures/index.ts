import type { Pictures } from '../drawing';
import { common } from './common';
import { dialog } from './dialog';
import { loading } from './loading';
import { login } from './login';
import { main, mainNew } from './main';
import { mainview } from './mainview';
import { role } from './role';

/** Every folder under "img/" and its pictures. */
export const pictures: Record<string, Pictures> = {
  loading,
  login,
  dialog,
  common,
  main,
  mainview,
  role,
  'main/new': mainNew,
};
