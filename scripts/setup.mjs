// What must be there before anything else runs. Plain JavaScript on Node alone: nothing may be installed yet.
import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Ends the command with one line that says what to do. */
export function stop(line) {
  console.error(line);
  process.exit(1);
}

/** Ends a command whose code can't be read: a slip is told in one line. */
export async function stopAtSlip(error) {
  const { slipTold } = await import('../content/slips.ts');
  stop(slipTold(error) ?? error);
}

const { node } = process.versions;
const [major, minor] = node.split('.').map(Number);
// The build tool runs on no version between the two.
const runs = major === 20 ? minor >= 19 : major > 22 || (major === 22 && minor >= 12);
if (!runs)
  stop(`词屿需要 Node.js 20.19，或 22.12 以上；这里是 ${node}。请从 https://nodejs.org 下载
词屿 needs Node.js 20.19, or 22.12 and newer; this is ${node}. Get it from https://nodejs.org`);

/**
 * Runs Node with these arguments in this terminal. No shell stands between, which would take names with blanks apart, and
 * which each system has another of.
 */
export function run(args, env = {}) {
  return spawnSync(process.execPath, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } });
}

/** What npm says that it has installed. */
export const npmList = join(root, 'node_modules', '.package-lock.json');
/** Is there while packages are added to others. */
export const unfinished = join(root, 'node_modules', '.unfinished');

function packagesIn(list) {
  try {
    return JSON.parse(readFileSync(list, 'utf8')).packages;
  } catch {
    return {};
  }
}

export function isInstalled() {
  const there = packagesIn(npmList);
  // Those for other systems are optional. The project itself has no path. The list may know more than the folder has.
  const isThere = ([path, { version, optional }]) =>
    !path || (there[path] ? there[path].version === version && existsSync(join(root, path)) : optional);
  return (
    !existsSync(unfinished) && Object.entries(packagesIn(join(root, 'package-lock.json'))).every(isThere)
  );
}

/** Installs the packages that are missing, or others than the lock file names. */
export function installPackages() {
  if (isInstalled()) return;
  const { status } = run(['scripts/install.mjs']);
  if (status !== 0) process.exit(1);
}

/** What a start writes to, beside the accounts. */
const WRITTEN = ['node_modules/.vite', 'node_modules/.vite-temp', '.cache', 'public'];

/**
 * Ends the command where packages or content belong to another user, as after `sudo npm ci`: no page would open. Windows
 * has nothing like it, and says itself what it refuses.
 */
export function checkFolders() {
  const there = (folder) => (existsSync(folder) ? folder : there(dirname(folder)));
  for (const folder of WRITTEN.map((name) => there(join(root, name))))
    try {
      accessSync(folder, constants.W_OK);
    } catch {
      stop(`当前用户不能写入 ${folder}。让整个词屿归自己所有：sudo chown -R "$USER" "${root}"
This user may not write in ${folder}. To own all of 词屿: sudo chown -R "$USER" "${root}"`);
    }
}

/** Ends the command, too, unless the packer ended well. */
export function endUnlessPacked(code) {
  // It has said why.
  if (code === 1) process.exit(1);
  if (code !== 0)
    stop(`制作提前结束了。再启动一次，会接着做
Packing was ended before its time. Start again: it goes on from there`);
}

/**
 * Makes everything that the game shows and says, where it changed. What is broken is named and left out: the game can
 * be tried without it. Where the content has to be 'whole', that ends the command.
 */
export function packContent(...how) {
  const { status } = run(['--import', 'tsx', 'content/pack.ts', ...how]);
  endUnlessPacked(status);
}
