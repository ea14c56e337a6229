// Settings are written alike everywhere: "npm start PORT=8701" in every shell, "PORT=8701 npm start" where the shell knows
// that, and "PORT=8701" as a line of the file for those that last. The first of these holds. All code reads them from the
// environment.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root, stop } from './setup.mjs';

const buildSettings = readFileSync(join(root, 'src/core/buildSettings.ts'), 'utf8');
/** What a page is made with. */
export const OF_PAGE = buildSettings.match(/VITE_[A-Z_]+/g);
export const OF_SERVER = ['PORT', 'CIYU_DATA', 'CIYU_SITES', 'CIYU_PASSWORD'];
const ALL = [...OF_SERVER, ...OF_PAGE, 'BROWSER_PATH'];

/** The editor of Windows adds an ending, which Windows doesn't show. */
const FILES = ['.env', '.env.txt'];

/** With or without quotes, and with a note behind it. */
const SETTING = /^\s*([A-Z_]+)\s*=\s*(?:(["'])(.*)\2|(.*?))\s*(?:\s#.*)?$/;
const NOTE = /^\s*(#.*)?$/;

function read(text) {
  const [, name, , quoted, plain] = SETTING.exec(text) ?? [];
  return name && [name, quoted ?? plain];
}

/** Windows writes Chinese, and what its shells put into files, in ways of its own. */
function textOf(file) {
  const bytes = readFileSync(file);
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return new TextDecoder(bytes[0] === 0xff ? 'utf-16le' : 'gb18030').decode(bytes);
  }
}

function check(name, known, place) {
  if (!known.includes(name))
    stop(`${place}：没有叫“${name}”的设置，全部设置见 README.zh-CN.md
${place}: there is no setting "${name}"; README.md has them all`);
}

/** Node's own reader would end a password at its "#", and take the "\n" of "D:\new" for the end of a line. */
function fromFile(folder) {
  const file = FILES.find((name) => existsSync(join(folder, name)));
  if (!file) return [];
  return textOf(join(folder, file))
    .split(/\r?\n/)
    .flatMap((line, i) => {
      if (NOTE.test(line)) return [];
      const setting = read(line);
      // The line may hold a password, so it isn't shown.
      if (!setting)
        stop(`${file} 第 ${i + 1} 行写法不对，应该像这样：PORT=8701
Line ${i + 1} of ${file} has to be written like this: PORT=8701`);
      check(setting[0], ALL, file);
      return [setting];
    });
}

/**
 * Brings the settings that a command `knows` into the environment, and leaves it its other arguments, of which it takes so
 * many. What is wrong ends it: children would look in vain for what they have won in a folder that a slip has named.
 */
export function takeSettings(knows, most = Number.POSITIVE_INFINITY, folder = root) {
  const command = `npm run ${process.env.npm_lifecycle_event}`;
  const others = process.argv.splice(2).filter((word) => {
    const [name, value] = read(word) ?? [];
    if (!name) return true;
    check(name, knows, command);
    process.env[name] = value;
    return false;
  });
  if (others.length > most)
    stop(`“${others[most]}”看不懂。设置要这样写：PORT=8701；中间有空格的，请加上引号
"${others[most]}" says nothing here. Settings are written like PORT=8701, and names with blanks in quotes`);
  process.argv.push(...others);

  for (const name of Object.keys(process.env)) if (name.startsWith('CIYU_')) check(name, ALL, command);
  for (const [name, value] of fromFile(folder)) if (knows.includes(name)) process.env[name] ??= value;
}
