import { unused } from './schema';

export const video = {
  Account_GetOssUrl: unused('Account.GetOssUrl'),
  Account_GetOssCdnUrl: unused('Account.GetOssCdnUrl'),
  VideoBook_List: unused('VideoBook.List'),
  VideoGrade_List: unused('VideoGrade.List'),
  VideoSub_List: unused('VideoSub.List'),
};
