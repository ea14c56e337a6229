/*
 * Turns the passages of grammar chapters and lessons into HTML pages. Chapters and lessons share
 * one table by id, so one lookup serves both. Each passage becomes a paragraph or a button, the
 * pictures go into the page itself, and the finished bytes stay in memory. Voices are fetched only
 * when a button is tapped. The frame is apart from this: it is the same for all lessons, and its
 * script finds film and page in the query once it runs in the browser.
 */
import { type Drawing, drawing, svgOf } from '../../content/art/drawing';
import { soundButton } from '../../content/art/signs';
import { thing } from '../../content/art/things';
import { chapters } from '../../content/grammar';
import type { Example, Passage } from '../../content/grammar/read';
import { asText, htmlPage } from './htmlPage';
import { sentenceName } from './voices';

/**
 * Pictures are drawn in a square of this size around its middle, 42, 42. The style shows them at
 * 72 px, which costs no sharpness, as they are vectors.
 */
const SIZE = 84;

/** What each lesson tells, and each chapter before its lessons; by id. */
const pages = new Map(
  chapters.flatMap(({ id, name, page, lessons }) => [
    [id, { name, page }] as const,
    ...lessons.map((lesson) => [lesson.id, lesson] as const),
  ]),
);

/** English words within Chinese text stand out. */
const withWords = (text: string) =>
  asText(text).replace(/[A-Za-z][\w' ,.?!-]*[\w.?!]|[A-Za-z]/g, '<b>$&</b>');

/**
 * Base64 has no quotes or angle brackets, so the drawing can stand in the attribute as it is.
 */
const image = (draw: () => Drawing) =>
  `<img alt="" src="data:image/svg+xml;base64,${Buffer.from(svgOf(draw).svg).toString('base64')}">`;

const picture = (name: string) => image(() => drawing(SIZE, SIZE, thing(name, SIZE / 2, SIZE / 2, SIZE)));

/**
 * The script finds the address of the voice in `data-voice`; the name between "sounds/" and ".wav"
 * is what `itemAt` hands to `voiceAt`.
 */
const example = ({ en, cn, pictures }: Example) => `
<button data-voice="/assets/sounds/sentence/us/${sentenceName(en)}.wav">
  <span class="pictures">${pictures.map(picture).join('')}</span>
  <span class="said"><strong>${asText(en)}</strong><span>${asText(cn)}</span></span>
  <span class="ear">${image(() => soundButton('blue', 60))}</span>
</button>`;

/**
 * Any other kind becomes the class of its paragraph: "rule" and "beware" get their coloured boxes
 * from the style, and a kind without an entry there looks like plain text.
 */
const passage = (each: Passage) =>
  each.kind === 'example' ? example(each) : `<p class="${each.kind}">${withWords(each.text)}</p>`;

const STYLE = `
  :root { color: #6b3d12; background: #fffaf0; font: 24px/1.6 SimHei, "Noto Sans SC", "Microsoft YaHei", sans-serif; }
  body { margin: 0; padding: 14px 28px 40px; }
  h1 { margin: 0 0 8px; font: 400 38px YouSheBiaoTiHei, SimHei, sans-serif; color: #e8731c; }
  p { margin: 10px 0; }
  b, strong { font-family: Arial, sans-serif; color: #1f6fc4; }
  strong { font-size: 30px; }
  .rule { padding: 12px 20px; border-radius: 20px; background: #e4f7cf; border-left: 8px solid #6cc04a; }
  .beware { padding: 12px 20px; border-radius: 20px; background: #ffe6dc; border-left: 8px solid #ff8a5c; }
  button { display: flex; align-items: center; width: 100%; margin: 10px 0; padding: 5px 20px; font: inherit;
    color: inherit; text-align: left; line-height: 1.35; background: #fff; border: 3px solid #f0cf94; border-radius: 24px; }
  button:active { background: #fff3d6; }
  .pictures { display: flex; } .pictures img { width: 72px; height: 72px; margin-right: 4px; }
  .said { display: flex; flex-wrap: wrap; align-items: baseline; margin-left: 20px; } .said > * { margin-right: 20px; }
  .ear { flex: none; margin-left: auto; }
`;

/** A tap on an example says it. */
const SCRIPT = `
  let voice;
  addEventListener('click', ({ target }) => {
    const path = target.closest('button')?.dataset.voice;
    if (!path) return;
    voice?.pause();
    voice = new Audio(path);
    voice.play();
  });
`;

/** Pages that somebody has asked for: all their pictures take some ms to draw. */
const made = new Map<number, Buffer>();

/**
 * Gives undefined for an id that no chapter or lesson has.
 */
export function lessonPage(id: number) {
  const found = pages.get(id);
  // An unknown id never gets into `made`, so this one line answers both cases: undefined, or the
  // bytes from the first time. Nothing removes a page, so changed content shows only after a
  // restart.
  if (!found || made.has(id)) return made.get(id);
  const body = `<h1>${asText(found.name)}</h1>${found.page.map(passage).join('')}<script>${SCRIPT}</script>`;
  const page = Buffer.from(htmlPage(found.name, STYLE, body));
  made.set(id, page);
  return page;
}

/**
 * Shows a lesson's page, and its film above it where there is one: "?content=ADDRESS&video=ADDRESS". Only what lies on
 * this server is shown, whatever the addresses say.
 */
export const lessonFrame = () =>
  htmlPage(
    '语法小课',
    'body, iframe { margin: 0; border: 0; width: 100%; height: 100vh; } body { display: flex; flex-flow: column } video { max-height: 60vh }',
    `<script>
  const own = (name, folder) => {
    const href = new URLSearchParams(location.search).get(name);
    if (!href) return;
    const { pathname } = Object.assign(document.createElement('a'), { href });
    return pathname.startsWith(folder) ? pathname : undefined;
  };
  const add = (tag, src) => src && document.body.append(Object.assign(document.createElement(tag), { src, controls: true }));
  add('video', own('video', '/assets/videos/'));
  add('iframe', own('content', '/assets/html/'));
</script>`,
  );
