// Run by `installPackages` of setup.mjs: its turn to install ends with this process.
import { existsSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { waitForTurn } from '../content/pack/turn.mjs';
import { isInstalled, npmList, root, run, stop, unfinished } from './setup.mjs';

const REASONS = [
  [/ENOSPC/, 'the disk is full'],
  [/EACCES.*?path (.+?)\n/s, 'this user may not write $1'],
  [/EAI_AGAIN|ENOTFOUND|ECONN\w+|ETIMEDOUT/, 'npm found no way to its registry'],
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
  console.log('Another command installs packages; this one waits for it ...'),
);
if (!isInstalled()) {
  console.log('Installing packages ...');
  // Only "ci" mends what was cut off; "install" leaves all that fits to a server that uses it.
  const command = existsSync(npmList) && !existsSync(unfinished) ? 'install' : 'ci';
  if (command === 'install') writeFileSync(unfinished, '');
  const options = ['--no-save', '--no-fund', '--no-audit', '--loglevel=error'];
  const { status, stderr } = run('npm', [command, ...options], { quiet: true });
  rmSync(unfinished, { force: true });
  if (status !== 0) stop(`The packages could not be installed: ${reasonIn(`${stderr}`)}`);
}
