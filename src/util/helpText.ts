import type { Run } from '../engine/text/richText';
import { COLOR } from '../ui/kit/style';

/** "操作说明:..." or "1. ...": what a line is about, and what it says. */
const HEAD = /^(\d+\.|[^，。、！？：:]{1,12}[：:])(.+)$/;

/** The names of the pictures in "图示:a-b"; nothing for a help text that is to be read. */
export function helpPictures(help: string): string[] | undefined {
  if (!help.includes('图示')) return undefined;
  return (help.split(':')[1] ?? '').split('-').map((name) => `img/functionShow/${name}.png`);
}

/** The text as it is, with the beginnings of its lines set off, so that children find what they look for. */
export const helpRuns = (help: string): Run[] =>
  help.split('\n').flatMap((line, at) => {
    const [, head = '', rest = line] = HEAD.exec(line) ?? [];
    const set = head && { text: head, color: COLOR.edge, bold: true };
    return [...(at ? [{ text: '\n' }] : []), ...(set ? [set] : []), { text: rest }];
  });
