import { GameData } from '../core/GameData';
import { FunctionShowDialog } from './dialogs/FunctionShowDialog';

/** Shows one of the help texts by its name. */
export function showHelp(name: string) {
  const help = GameData.helpData?.[name];
  if (typeof help === 'string') new FunctionShowDialog(help, name).popup();
}
