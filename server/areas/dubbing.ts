/*
 * Lets players dub films: it lists the scenes of a grade, hands out a scene's sentences, judges
 * each recording and pays once when the scene is done. A recording runs through spokenSentence,
 * whose result keep stores. Scores go into player.dubbed by scene name and sentence text, while
 * the addresses of recordings stay in memory by sentence id. Speech.End reads those scores to
 * decide on the reward.
 */
import { grades } from '../../content/films/dubbing';
import type { SentenceScore } from '../../src/net/protocol/dubbing';
import type { Account } from '../Accounts';
import { type Sentence, sentencesIn, sentenceWithId } from '../content/filmSentences';
import { pay } from '../player/gains';
import { isDubbed, scenes } from '../rules/dubbing';
import type { Answers } from '../socket/handlers';
import type { Session } from '../socket/Session';
import { hearSent } from '../speech/hearSent';
import { judgeSentence } from '../speech/judges';
import type { SentenceReading } from '../speech/scoreSentence';
import type { Upload } from '../speech/Upload';
import { refuse } from './refuse';

const COINS = 200;

const filmOf = ({ name }: { name: string }) => `/assets/videos/dubbing/${name}.mp4`;

const sceneAt = (id: number) => scenes.find((each) => each.id === id) ?? refuse('没有这部短片');
const sentenceAt = async (id: number) => (await sentenceWithId(id)) ?? refuse('没有这个句子');

/** Where players hear themselves again, by sentence. A restart takes the recordings, and this with them. */
const recordings = new WeakMap<Account, Record<number, string>>();

/** The last reading counts, unless nothing was said. */
function keep(
  { account, player }: Session,
  { Id, Word, scene }: Sentence,
  reading: SentenceReading,
  AudioUrl = '',
): { Data: SentenceScore } {
  // Every judged reading counts here, even one in which no word was heard.
  player.timesRead++;
  if (reading.Words.length) {
    // The scene's other fields, such as isPaid, are carried over, and only this sentence's reading
    // is replaced. Scores are keyed by text, so sentences with the same words in one scene share a
    // reading.
    const { said, ...rest } = player.dubbed[scene] ?? {};
    player.dubbed[scene] = { ...rest, said: { ...said, [Word]: reading } };
    recordings.set(account, { ...recordings.get(account), [Id]: AudioUrl });
  }
  return { Data: { SId: Id, ...reading, AudioUrl } };
}

export const spokenSentence: Upload<
  { sentence: Sentence; reading: SentenceReading; voice: Uint8Array },
  { Data: SentenceScore }
> = {
  isSentence: true,
  async hear(file, field, reader) {
    // The sentence is looked up before judging because its text is what the voice is compared
    // with. It travels on in the result, so count needn't read the fields again.
    const sentence = await sentenceAt(Number(field('SId')));
    const heard = await judgeSentence(file, sentence.Word, reader);
    // When the judge returns nothing, that is passed on as it is, not wrapped with the sentence
    // into something that looks like a result.
    return heard && { sentence, ...heard };
  },
  keep: ({ voice }) => voice,
  count: (session, _field, { sentence, reading }, SoundFile) => keep(session, sentence, reading, SoundFile),
};

/** Little films that players dub sentence by sentence. */
export const dubbing = {
  'SpeechGrade.List': () => ({ Data: grades.map((Name, i) => ({ Id: i + 1, Name })) }),

  'SpeechBook.List'({ player }, { SgId }, { films }) {
    const listed = scenes.filter(({ grade }) => grade === SgId);
    // The first scene not yet paid is taken as the next one, and its film is announced as soon
    // needed. When all are paid, undefined is passed.
    const next = listed.find(({ name }) => !player.dubbed[name]?.isPaid);
    films.soonNeeded(next && filmOf(next));
    // Who asks for it hears what is wrong.
    if (next) sentencesIn(next).catch(() => {});
    return {
      Data: listed.map(({ id, name, scene }) => ({
        Id: id,
        Name: scene.title,
        SgId,
        ImgUrl: `/assets/imgs/dubbing/${name}.png`,
        IsDone: !!player.dubbed[name]?.isPaid,
      })),
    };
  },

  async 'SpeechSub.List'(_session, { SbId }) {
    const scene = sceneAt(SbId);
    return {
      Data: { SoundFile: filmOf(scene), List: await sentencesIn(scene) },
    };
  },

  async 'Speech.Status'({ account, player }, { SbId }) {
    const scene = sceneAt(SbId);
    const said = player.dubbed[scene.name]?.said ?? {};
    // Sentences without a reading are left out. A score whose recording is gone still appears,
    // with an empty AudioUrl.
    const SubStatus = (await sentencesIn(scene)).flatMap(({ Id, Word }) =>
      said[Word] ? [{ SId: Id, ...said[Word], AudioUrl: recordings.get(account)?.[Id] ?? '' }] : [],
    );
    return { Data: { SubStatus } };
  },

  'Speech.SoundCommit': hearSent(spokenSentence),

  async 'Speech.End'(session, { SbId }) {
    const scene = sceneAt(SbId);
    const sentences = await sentencesIn(scene);
    // The record is read after the wait for the sentences. From here to isPaid nothing waits, so
    // two requests at once can't both be paid.
    const dubbed = session.player.dubbed[scene.name];
    // A scene never dubbed, already paid or not complete gets an empty answer and no error.
    if (!dubbed || dubbed.isPaid || !isDubbed(sentences, dubbed)) return {};
    dubbed.isPaid = true;
    pay(session, { Coin: COINS });
    return { Awards: `${COINS}` };
  },
} satisfies Answers<'dubbing'>;
