import { op, reply, text, unused } from './schema';

const file = { ObjKey: text };

/** Stored files are reached through signed addresses that run out. */
export const video = {
  Account_GetOssUrl: op('Account.GetOssUrl', file, reply<{ Data: { ObjUri: string } }>()),
  Account_GetOssCdnUrl: op('Account.GetOssCdnUrl', file, reply<{ Data: { ObjUri: string } }>()),
  VideoBook_List: unused('VideoBook.List'),
  VideoGrade_List: unused('VideoGrade.List'),
  VideoSub_List: unused('VideoSub.List'),
};
