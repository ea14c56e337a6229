/*
 * Turns the result of a speech test into table rows, one for each sound of all its words in order;
 * a test without words gives an empty table.
 */
import { GOOD_ENOUGH } from '../../../core/rules/spokenWell';
import { assign } from '../../../engine/assign';
import type { Phoneme, SpeechTest } from '../../../widgets/speaking/task';
import type { WordPronunceGameViewUI } from './WordPronunceGameViewUI';

const RIGHT = '#22aa2e';
const WRONG = '#ce5a5a';

type List = WordPronunceGameViewUI['plScoreSTList'];

/** Shows sound by sound how a word was read. */
export function showSounds(list: List, { result }: SpeechTest) {
  const sounds = result?.words?.flatMap(({ phonemes = [] }) => phonemes) ?? [];
  list.show(sounds, (cell, { phoneme, sound_like, pronunciation = 0 }: Phoneme, index) => {
    // Rounded before it is compared, so the points shown and the judgement agree: with a limit of
    // 60, 59.6 would show as 60 and pass. Missing points count as 0.
    const points = Math.round(pronunciation);
    const isRight = points >= GOOD_ENOUGH;
    const texts = {
      phonemeTxt: `/${phoneme}/`,
      soundTxt: `/${sound_like}/`,
      judgeTxt: isRight ? '一致' : '混淆',
      pointsTxt: `${points}`,
    };
    for (const [name, text] of Object.entries(texts))
      assign(cell[name as keyof typeof texts], { text, color: isRight ? RIGHT : WRONG });
    cell.rowBg.visible = index % 2 === 1;
  });
  list.scrollToIndex(0);
}
