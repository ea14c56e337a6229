import { GameData } from '../core/GameData';
import { FunctionShowDialog } from './dialogs/FunctionShowDialog';
import { Tool } from './Tool';

/** Shows one of the help texts by its name. */
export function showHelp(name: string) {
  const help = GameData.helpData?.[name];
  if (typeof help === 'string') new FunctionShowDialog(help, name).popup();
}

/** Shows the help texts by topics. `more` adds topics or words them otherwise; an empty one is left out. */
export function showTopics(name: string, more: Record<string, string> = {}) {
  const topics = { ...(GameData.helpData?.[name] as Record<string, string>), ...more };
  const rows = Object.entries(topics).map(([typename, explain]) => ({ typename, explain }));
  Tool.state(rows.filter(({ explain }) => explain));
}
