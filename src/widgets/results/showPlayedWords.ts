import type { MembersOf } from '../../engine/layout/description';
import { writeMessage } from '../../kit/message';
import { COLOR } from '../../kit/style';
import type { PlayedWord } from '../../service/SetOutcome';
import type { playedWords } from './resultParts';
import type { Summary } from './summary';

type WordPanel = Pick<Summary, 'expBox'> & MembersOf<ReturnType<typeof playedWords>>;

/** Where a pass pays nothing, as in a unit of a textbook that was won before, the player takes along the words. */
export function showPlayedWords(view: WordPanel, words: readonly PlayedWord[]) {
  const missed = words.filter(({ isRight }) => !isRight).length;
  view.wordsBox.visible = true;
  view.expBox.y = 298;
  view.studiedTxt.text = `学习单词：${words.length}${missed ? `　　错误单词：${missed}` : ''}`;
  view.playedList.show(words, (cell, { word, isRight }) => {
    cell.markImg.skin = `img/wordGame/img_${isRight ? 'right' : 'wrong'}.png`;
    cell.playedTxt.color = isRight ? COLOR.right : COLOR.wrong;
    writeMessage(cell.playedTxt, word, 28);
  });
}
