import type { Run } from '../../engine/text/richText';
import { TONE } from '../../kit/style';

/** The names of the pictures in "图示:a-b"; nothing for a help text that is to be read. */
export function helpPictures(help: string): string[] | undefined {
  if (!help.includes('图示')) return undefined;
  return (help.split(':')[1] ?? '').split('-').map((name) => `img/functionShow/${name}.png`);
}

/** "1. ..." */
const NUMBERED = /^(\d+)\.\s*(.+)$/;
/** "操作说明:...": what a line is about, and what it says. */
const HEADED = /^([^，。、！？：:]{1,12}[：:])(.+)$/;

interface Paragraph {
  number?: string;
  /** None in an empty line. */
  runs: Run[];
}

/** The lines of a help text, with their beginnings set off, so that children find what they look for. */
export const paragraphs = (help: string): Paragraph[] =>
  help
    .trimEnd()
    .split('\n')
    .map((line) => {
      const [, number, rest = line] = NUMBERED.exec(line) ?? [];
      const [, head, says = rest] = HEADED.exec(rest) ?? [];
      const set = { text: head ?? '', color: TONE.orange.edge, bold: true };
      return { number, runs: [set, { text: says }].filter(({ text }) => text) };
    });
