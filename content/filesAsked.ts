import { statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { rootFolder } from './pack/paths';

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile();

/** Windows hides the ending of a file: it shows "my-words.txt.txt" as "my-words.txt". */
const ENDINGS = ['', '.txt'];

/** The files that a command names: from where it is typed, or within this folder of the content. */
export const filesAsked = (folder: string): string[] =>
  process.argv.slice(2).map((name) => {
    const places = [resolve(name), join(rootFolder, 'content', folder, name)];
    const file = ENDINGS.flatMap((ending) => places.map((place) => place + ending)).find(isFile);
    if (file?.endsWith('.txt')) return file;
    console.error(
      file
        ? `${name} 不是 .txt 文件。请打开它，另存为“纯文本（.txt）”
${name} is no .txt file: open it, and save it as plain text`
        : `找不到文件 ${name}，这里和 content/${folder}/ 里都没有。名字里有空格的，请加上引号
There is no file ${name}, here or in content/${folder}/. Names with blanks stand in quotes`,
    );
    return process.exit(1);
  });
