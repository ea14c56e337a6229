import { readFileSync } from 'node:fs';

/** A text as any editor saves it: those of Windows end lines in their own way, and old Chinese ones know no UTF-8. */
export function readText(file: string): string {
  const bytes = readFileSync(file);
  const isModern = Buffer.from(bytes.toString()).equals(bytes);
  return new TextDecoder(isModern ? 'utf-8' : 'gb18030').decode(bytes).replaceAll('\r\n', '\n');
}
