import type { Answers } from '../socket/handlers';

/**
 * Films lie open on this server, so their addresses carry no signature; they are the client's own way here. A key may
 * be a whole address already.
 */
const addressOf = (key: string) => {
  const path = key.replace(/^https?:\/\/[^/]+/i, '').replace(/^\/*/, '/');
  // Half a character has no place in an address.
  return { Data: { ObjUri: encodeURI(path.replace(/\p{Surrogate}/gu, '')) } };
};

export const video = {
  'Account.GetOssUrl': (_session, { ObjKey }) => addressOf(ObjKey),
  'Account.GetOssCdnUrl': (_session, { ObjKey }) => addressOf(ObjKey),
} satisfies Answers<'video'>;
