// Run by `installPackages` of setup.mjs: its turn to install ends with this process.
import { spawnSync } from 'node:child_process';
import { existsSync, unlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { waitForTurn } from '../content/pack/turn.mjs';
import { isInstalled, npmList, root, stop, unfinished } from './setup.mjs';

const REASONS = [
  [/ENOSPC/, '磁盘满了 / the disk is full'],
  [/EACCES.*?path (.+?)\n/s, '当前用户不能写入 / this user may not write $1'],
  // Windows says the same of both.
  [
    /(?:EPERM|EBUSY).*?path (.+?)\n/s,
    '不能写入，或者别的程序正在用 / this user may not write, or another program uses $1',
  ],
  [/EAI_AGAIN|ENOTFOUND|ECONN\w+|ETIMEDOUT/, '连不上网络 / npm found no way to its registry'],
];

/** What is wrong, in a few words where the system has refused something. */
function reasonIn(errors) {
  for (const [sign, reason] of REASONS) {
    const found = sign.exec(errors);
    if (found) return reason.replace('$1', found[1]);
  }
  return `\n${errors}`;
}

await waitForTurn(join(root, '.cache/installing'), () =>
  console.log('另一个命令正在安装，请稍等 / Another command installs packages; this one waits for it ...'),
);
if (!isInstalled()) {
  console.log('正在安装需要的软件包 / Installing packages ...');
  // Only "ci" mends what was cut off; "install" leaves all that fits to a server that uses it.
  const command = existsSync(npmList) && !existsSync(unfinished) ? 'install' : 'ci';
  if (command === 'install') writeFileSync(unfinished, '');
  // On Windows, only a shell finds npm.
  const npm = `npm ${command} --no-save --no-fund --no-audit --loglevel=error`;
  const { status, stderr } = spawnSync(npm, { cwd: root, shell: true, encoding: 'utf8' });
  if (existsSync(unfinished)) unlinkSync(unfinished);
  if (status !== 0) stop(`安装没有成功 / The packages could not be installed: ${reasonIn(stderr)}`);
}
