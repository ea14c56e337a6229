/*
 * Plays the trial of copying words key by key, through its voice, its mistakes and its results.
 * `start` hands back the list in which the game notes the mode it goes on with. The waits matter:
 * a word, the fight and the coins each take their time, and taps that come sooner would miss the
 * next word.
 */
import { beforeEach, expect, it } from 'vitest';
import { alphabet } from '../../../content/tables/keys';
import { GameDataController } from '../../../src/core/controller/GameDataController';
import { GameData } from '../../../src/core/GameData';
import { WordMode } from '../../../src/core/rules/wordMode';
import { CopyModeDemo } from '../../../src/features/tryOut/CopyModeDemo';
import { notePlayedLevel } from '../../../src/service/playedLevel';
import { hearSounds, step } from '../../support/engine';
import { tap } from '../../support/player';
import { line, opened, playWordModes, requests, start } from '../wordModes/play';

const ENTRANCE = 1600;
const DONE = 2050;
const COIN = 1600;
const FIGHT = 4000;

let game: CopyModeDemo;
let goesOn: ReturnType<typeof start>;

playWordModes();

beforeEach(async () => {
  GameData.alphabetDataModule = alphabet;
  GameData.environment = 'web';
  notePlayedLevel(1, 1, WordMode.Copy);
  game = new CopyModeDemo(1, 1);
  goesOn = start(game);
  // The trial keeps to its own three words, so 'cat' from the server is never asked for.
  line.answer({ Data: { Words: ['cat'], WordsCn: ['猫'], Symbols: [''] } }, 'Game.Start');
  await step(ENTRANCE);
});

async function copy(...words: string[]) {
  for (const word of words) {
    for (const letter of word) tap(game.keys.child(letter) ?? game);
    await step(DONE);
  }
}
it('spells a word after it was said, if the player likes', async () => {
  async function spoken() {
    const heard = hearSounds();
    game.speak();
    await step(100);
    return heard.map(({ path }) => path.split('/words/')[1]);
  }
  const word = (await spoken())[0];
  // The first round was heard before the spelling came into play; here the spelled word follows
  // the spoken one, until the switch turns it off.
  expect(await spoken()).toEqual([word, 'september.wav']);
  tap(game.spelling.switchBtn);
  expect(await spoken()).toEqual([word]);
});

const asked = () => [game.wordTxtBox.text, game._baseView.processTxt.text];

it('brings a word with a wrong letter back until it was copied without one', async () => {
  // The x in the middle counts as one wrong letter. September returns after the other two, with
  // the progress already at 3/3.
  await copy('sxeptember', 'kindergarten', 'fantastic');
  await step(FIGHT);
  expect([asked(), game._baseView.wrongTxt.text]).toEqual([['September', '3/3'], '1']);
  // A mistake in the repetition makes the word return again. Only the clean copy ends the level,
  // with a single request.
  await copy('xseptember', 'september');
  expect(requests('Game.CopyEnd')).toMatchObject([{ BigId: 1, SmallId: 1 }]);
});

it('counts the passes and the best time, and leads on from a result with a sample of a prize', async () => {
  const words = ['september', 'kindergarten', 'fantastic'];
  await copy(...words);
  line.answer({ Prize: { Pass: 1, Coin: 9 } }, 'Game.CopyEnd');
  await step(FIGHT + COIN);
  // The server's 9 coins aren't shown; the result holds the sample of 1000.
  expect(opened.map(({ args }) => args)).toMatchObject([
    [3, { bigId: 1, prize: { Coin: 1000, Diamond: 50 } }],
  ]);
  expect(GameDataController.checkCopyPass(1, 1)).toBe(true);

  opened[0].dialog.emit('close', 'again');
  opened[0].dialog.close();
  await step(4000);
  await copy(...words);
  line.answer({ Prize: { Pass: 1 } }, 'Game.CopyEnd');
  await step(FIGHT + COIN);
  const { repeatBar, passTxt, bestTimeTxt } = game.board;
  expect([Math.round(repeatBar.width), passTxt.text]).toEqual([63, '练习次数 2']);
  // The first five characters are the label, and `parseFloat` ignores whatever follows the number.
  expect(Number.parseFloat(bestTimeTxt.text.slice(5))).toBeLessThan(8);
  opened[1].dialog.emit('close', WordMode.Compose);
  expect(goesOn).toEqual([WordMode.Compose]);
});
