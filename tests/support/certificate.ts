/*
 * Builds a self-signed X.509 certificate by hand, as nested elements of tag, length and content,
 * and returns it with its private key as PEM text. The same name stands as issuer and as subject,
 * which makes it vouch for itself.
 */
import { generateKeyPairSync, sign } from 'node:crypto';

/** One element of the format that certificates are written in. */
function element(tag: number, ...parts: (Buffer | number[])[]) {
  const content = Buffer.concat(parts.map((part) => Buffer.from(part)));
  const { length } = content;
  // Below 128 the length is its own single byte; above, a first byte tells how many follow: 200
  // gives 0x81, 200 and 300 gives 0x82, 1, 44. Content must stay below 65536 bytes.
  const size = length < 128 ? [length] : length < 256 ? [0x81, length] : [0x82, length >> 8, length & 255];
  return Buffer.concat([Buffer.from([tag, ...size]), content]);
}

const list = (...parts: Buffer[]) => element(0x30, ...parts);
const number = (value: number) => element(2, [value]);
const text = (tag: number, value: string) => element(tag, Buffer.from(value));
const ECDSA_WITH_SHA256 = [0x2a, 0x86, 0x48, 0xce, 0x3d, 4, 3, 2];
const COMMON_NAME = [0x55, 4, 3];

/** A key and a certificate that nobody but itself vouches for. */
export function selfSigned(host: string) {
  const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
  const algorithm = list(element(6, ECDSA_WITH_SHA256));
  const name = list(element(0x31, list(element(6, COMMON_NAME), text(12, host))));
  const content = list(
    element(0xa0, number(2)),
    number(1),
    algorithm,
    name,
    list(text(0x17, '200101000000Z'), text(0x17, '491231235959Z')),
    name,
    publicKey.export({ type: 'spki', format: 'der' }),
  );
  // Signs the exact bytes that go into the certificate. The leading 0 says that no bits of the
  // last byte are unused.
  const signature = element(3, [0], sign('sha256', content, privateKey));
  const lines = list(content, algorithm, signature)
    .toString('base64')
    .match(/.{1,64}/g);
  return {
    key: privateKey.export({ type: 'pkcs8', format: 'pem' }),
    cert: `-----BEGIN CERTIFICATE-----\n${lines?.join('\n')}\n-----END CERTIFICATE-----\n`,
  };
}
