import { video } from '../net/protocol/video';
import { type Done, type Failed, Service } from './Service';

/** Signed addresses of stored films. */
export class VideoService extends Service<typeof video> {
  constructor() {
    super('VideoService', video);
  }

  /** The address of the distribution network: for the films of the courses. */
  accountGetOssCdnUrl(ObjKey: string, done: Done<'Account_GetOssCdnUrl'>, failed?: Failed) {
    this.call('Account_GetOssCdnUrl', { ObjKey }, done, failed);
  }

  accountGetOssUrl(ObjKey: string, done: Done<'Account_GetOssUrl'>, failed?: Failed) {
    this.call('Account_GetOssUrl', { ObjKey }, done, failed);
  }
}
