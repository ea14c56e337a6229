import type { SystemNotice } from '../../core/gameRecords';
import { quiet, read } from './schema';

/** Notices of the hub. */
export const news = {
  SysNoticeList: read('SysNotice.List', {}, quiet<{ Data: SystemNotice[] }>()),
};
