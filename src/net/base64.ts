/** A plain loop over the built-in decoder: many times faster than `Uint8Array.from`. Fails for other characters. */
export function base64Bytes(text: string) {
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let at = 0; at < binary.length; at++) bytes[at] = binary.charCodeAt(at);
  return bytes;
}
