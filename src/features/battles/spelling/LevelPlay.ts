/*
 * Plays a level against the server: words starts it, answer sends each word, and end asks for the
 * result once the words are done. The server may also announce the end in its reply to an answer.
 * Both routes go through levelEnd, whose callback lets the screen finish a correction before
 * showResult runs.
 */
import { patiently } from '../../../app/patiently';
import { GameData } from '../../../core/GameData';
import { ModuleFactory } from '../../../core/ModuleFactory';
import { DEEP_SEA } from '../../../core/rules/islandProgress';
import type { SpelledWord } from '../../../core/rules/spelling/SpelledWord';
import { WordMode } from '../../../core/rules/wordMode';
import type { WordSource } from '../../../core/rules/wordPlay/sources';
import { studyWords } from '../../../core/rules/wordPlay/wordSet';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { WordAnswer } from '../../../service/wordAnswers';
import { reportSpelling } from '../letterCells/reportSpelling';
import { LevelEnd } from '../stage/LevelEnd';
import { tellAnswer } from '../stage/tellAnswer';
import { endBattle } from './endBattle';
import type { Play } from './ReviewPlay';
import type { WordGameView } from './WordGameView';

/** A whole level, which the server leads: it takes each answer, and tells how the level ended. */
export class LevelPlay implements Play {
  private readonly level;
  private passCount = 0;
  private readonly levelEnd;

  constructor(
    private readonly screen: WordGameView,
    private readonly source: WordSource,
  ) {
    this.level = { BigId: source.code, SmallId: source.level };
    this.levelEnd = new LevelEnd(screen, () => screen.stop(() => this.showResult()));
    // Not awaited: until the reply comes, or if it brings no number, passCount stays 0.
    this.countPasses();
  }

  private async countPasses() {
    const { gameService } = PbServiceManager;
    const info = await gameService.gamePassInfo(this.screen, { ...this.level, GameMode: WordMode.Dictation });
    this.passCount = info?.Data?.MyPassedNum ?? 0;
  }

  async words() {
    const game = { ...this.level, GameMode: String(WordMode.Dictation) };
    const started = await patiently(this.screen, PbServiceManager.gameService.startRequest, game);
    // Each start clears the known ending, so that a replayed level can end again.
    this.levelEnd.isKnown = false;
    // Undefined makes the screen close; an empty list makes it leave as an empty level.
    return started?.Data && studyWords(started.Data);
  }

  async answer(answer: WordAnswer, spelled: SpelledWord) {
    // The statistics file the words of the book after the islands under composing.
    const mode = this.source.code >= DEEP_SEA ? WordMode.Compose : answer.mode;
    // The changed mode goes only into this report; tellAnswer below still sends the original
    // answer.
    reportSpelling(this.source, { ...answer, mode }, spelled);
    const reply = await tellAnswer(this.screen, answer);
    if (reply?.PassFlag && !this.levelEnd.isKnown) {
      // Stored before tell, since showResult reads pass from here. Of the flags that end a level
      // only 1 is a win: 1 gives Pass 1, 2 gives Pass 0.
      GameData.wordGameResultModule = ModuleFactory.getWordGameResult({
        ...reply.Data,
        Pass: Number(reply.PassFlag === 1),
      });
      this.levelEnd.tell();
    }
    // Without a reply this is false, and the screen shows the same word again.
    return !!reply;
  }

  end() {
    this.levelEnd.ask();
  }

  private showResult() {
    // The count was fetched before this win, so 2 earlier passes become 3 here.
    if (GameData.wordGameResultModule?.pass) this.passCount++;
    endBattle(this.screen, this.source, this.passCount);
  }
}
