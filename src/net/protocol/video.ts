import { quiet, read, text } from './schema';

const file = { ObjKey: text };

/** Stored files are reached through signed addresses that run out. */
export const video = {
  accountGetOssUrl: read('Account.GetOssUrl', file, quiet<{ Data: { ObjUri: string } }>()),
  /** The address of the distribution network: for the films of the courses. */
  accountGetOssCdnUrl: read('Account.GetOssCdnUrl', file, quiet<{ Data: { ObjUri: string } }>()),
};
