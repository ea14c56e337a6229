const NAMES = 'key|keycode|\\w*(?:token|pwd|password|mobile|idcard|realname)\\w*|\\w*phone(?:number)?';
const SECRET = new RegExp(`^(?:${NAMES})$`, 'i');

/** A secret in a text: in a message, even one that is cut off or within another, or in an address. */
const FIELD = new RegExp(`\\b(${NAMES})(\\\\*"\\s*:\\s*)(?:\\\\*"[^"]*"?|[^\\s,}\\]"]+)`, 'gi');
const PARAMETER = new RegExp(`([?&](?:${NAMES})=)[^&#\\s]+`, 'gi');
const PHONE_NUMBER = /(^|\D)1[3-9]\d{9}(?!\d)/g;
const PACKED = /^[A-Za-z0-9+/]{64,}=*$/;

/** JSON for a report or a log. Keys, tokens, passwords and phone numbers are taken out, also from texts within. */
export const redactedJson = (value: unknown) =>
  JSON.stringify(value, (name, field: unknown) => {
    if (SECRET.test(name)) return '***';
    if (field instanceof Error) return redact(String(field));
    return typeof field === 'string' ? redact(field) : field;
  });

/** `redact` for a text. */
export function redact(text: string): string {
  if (PACKED.test(text)) return `[${text.length} packed characters]`;
  if (/^\s*[{[]/.test(text)) {
    try {
      return redactedJson(JSON.parse(text));
    } catch {
      // JSON that is cut off or damaged is read as any other text.
    }
  }
  return text.replace(FIELD, '$1$2"***"').replace(PARAMETER, '$1***').replace(PHONE_NUMBER, '$1***');
}
