import { GameData } from '../core/GameData';
import { needTable } from '../core/packedTables';
import { FunctionShowDialog } from './dialogs/FunctionShowDialog';
import { Tool } from './Tool';

/** Shows one of the help texts by its name. */
export async function showHelp(name: string) {
  // Without a line at the start, and still without one, there is nothing to show.
  if (!GameData.helpData) await needTable('helpData');
  if (!GameData.helpData) return;
  const help = GameData.helpData[name];
  if (typeof help !== 'string') throw new Error(`There is no help text "${name}"`);
  new FunctionShowDialog(help, name).popup();
}

/** Shows the help texts by topics. `more` adds topics or words them otherwise; an empty one is left out. */
export function showTopics(name: string, more: Record<string, string> = {}) {
  const topics = { ...(GameData.helpData?.[name] as Record<string, string>), ...more };
  const rows = Object.entries(topics).map(([typename, explain]) => ({ typename, explain }));
  Tool.state(rows.filter(({ explain }) => explain));
}
