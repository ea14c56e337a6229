import { GameData } from '../core/GameData';
import { needTable } from '../core/packedTables';
import { FunctionShowDialog } from './dialogs/FunctionShowDialog';
import { Tool } from './Tool';

/** Without a line at the start, and still without one, there is nothing to show. */
async function helpTexts() {
  if (!GameData.helpData) await needTable('helpData');
  return GameData.helpData;
}

/** Shows one of the help texts by its name. */
export async function showHelp(name: string) {
  const texts = await helpTexts();
  if (!texts) return;
  const help = texts[name];
  if (typeof help !== 'string') throw new Error(`There is no help text "${name}"`);
  new FunctionShowDialog(help, name).popup();
}

/** Shows the help texts by topics. `more` adds topics or words them otherwise; an empty one is left out. */
export async function showTopics(name: string, more: Record<string, string> = {}) {
  const texts = await helpTexts();
  if (!texts) return;
  const topics = { ...(texts[name] as Record<string, string>), ...more };
  const rows = Object.entries(topics).map(([typename, explain]) => ({ typename, explain }));
  Tool.state(rows.filter(({ explain }) => explain));
}
