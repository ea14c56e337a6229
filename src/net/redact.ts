const SECRET = /^key$|keycode|token|pwd|password|phone$|phonenumber|mobile|idcard|realname/i;
const PHONE_NUMBER = /(?<!\d)1[3-9]\d{9}(?!\d)/g;
const ADDRESS_PARAMETER = /([?&](\w+)=)[^&#\s]+/g;
const FIELD = /"(\w+)"\s*:\s*(?:"(?:\\.|[^"\\])*"?|[^\s,}\]"]+)/g;
const PACKED = /^[A-Za-z0-9+/]{64,}=*$/;

/** JSON for a report or a log: keys, tokens, passwords and phone numbers are taken out, also from texts within. */
export const redactedJson = (value: unknown) =>
  JSON.stringify(value, (name, field: unknown) => {
    if (SECRET.test(name)) return '***';
    if (field instanceof Error) return redact(String(field));
    return typeof field === 'string' ? redact(field) : field;
  });

/** The same for a text, which may be a message of the server, whole, broken, or still packed. */
export function redact(text: string): string {
  if (PACKED.test(text)) return `[${text.length} packed characters]`;
  if (/^\s*[{[]/.test(text)) {
    try {
      return redactedJson(JSON.parse(text));
    } catch {
      text = text.replace(FIELD, (field, name) => (SECRET.test(name) ? `"${name}":"***"` : field));
    }
  }
  return text
    .replace(ADDRESS_PARAMETER, (parameter, start, name) => (SECRET.test(name) ? `${start}***` : parameter))
    .replace(PHONE_NUMBER, '***');
}
