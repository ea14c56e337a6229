/*
 * Lays a text panel over the page and rewrites it each second. Draw steps raise a shared counter,
 * which the timer shows and clears; with `details` it also lists open screens and used files.
 */
import { assign } from '../assign';
import { usedFiles } from '../load/cache';
import { screens } from '../stack';
import { onStep, wallClock } from '../time/clock';

/** Text over the game for developers: frames a second and, when asked for, what is open and who uses which file. */
export function openDebugPanel({ details }: { details: boolean }) {
  const panel = document.createElement('pre');
  const place = { position: 'fixed', left: '0', top: '0', margin: '0', padding: '6px', maxHeight: '100%' };
  const look = { background: '#000a', color: '#8f8', font: '12px monospace', overflow: 'auto', zIndex: '9' };
  assign(panel.style, { ...place, ...look });
  document.body.append(panel);
  let frames = 0;
  onStep('draw', () => frames++);
  // The count is a rate only because the interval is 1000 ms: at 500 it would show half.
  wallClock.every(
    1000,
    () => {
      panel.textContent = [`${frames} frames/s`, ...(details ? [...openScreens(), '', ...files()] : [])].join(
        '\n',
      );
      frames = 0;
    },
    panel,
  );
}

const openScreens = () => screens.screens.map(({ name, modal }) => `${modal ? 'dialog' : 'view'} ${name}`);

const files = () =>
  usedFiles().map(({ path, loads, viewers }) => `${loads} loads, ${viewers} nodes: ${path}`);
