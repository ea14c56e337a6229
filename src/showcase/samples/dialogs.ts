import type { GameData } from '../../core/GameData';
import { cached, load } from '../../engine/load/load';
import { FunctionShowDialog } from '../../util/FunctionShowDialog';

const helpOf = (key: string) =>
  new Promise<string>((found) =>
    load<typeof GameData.helpData>('json/gameHelp.json', {
      done(help = {}) {
        const text = help[key];
        found(
          typeof text === 'string'
            ? text
            : Object.entries(text)
                .map(([topic, explain]) => `${topic}:${explain}\n`)
                .join(''),
        );
      },
    }),
  );

export const samples = {
  helpText: async () => new FunctionShowDialog(await helpOf('冰雪岛'), '冰雪岛').popup(),
  helpShort: async () => new FunctionShowDialog(await helpOf('朗读模式')).popup(),
  helpPictures: async () => new FunctionShowDialog(await helpOf('教材单词'), '教材单词').popup(),
  helpTopics: async () => new FunctionShowDialog(await helpOf('语法训练题目')).popup(),
};
