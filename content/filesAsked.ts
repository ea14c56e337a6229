import { statSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { rootFolder } from './pack/paths';

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile();

/** Windows shows "my-words.txt.txt" as "my-words.txt", and the editor of a Mac saves "my-words.rtf". */
const ENDINGS = ['.txt', '.txt.txt', '', '.rtf', '.txt.rtf'];

/** The files that a command names: from where it is typed, or within this folder of the content. */
export const filesAsked = (folder: string): string[] =>
  process.argv.slice(2).map((name) => {
    const start = name.replace(/\.txt$/, '');
    const places = [resolve(start), join(rootFolder, 'content', folder, start)];
    const file = ENDINGS.flatMap((ending) => places.map((place) => place + ending)).find(isFile);
    if (file?.endsWith('.txt')) return file;
    console.error(
      file
        ? `${basename(file)} 不是 .txt 文件。请打开它，另存为“纯文本（.txt）”
${basename(file)} is no .txt file: open it, and save it as plain text`
        : `找不到文件 ${name}，这里和 content/${folder}/ 里都没有。名字里有空格的，请加上引号
There is no file ${name}, here or in content/${folder}/. Names with blanks stand in quotes`,
    );
    return process.exit(1);
  });
