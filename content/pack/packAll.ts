import sharp from 'sharp';
import type { AtlasMap } from '../../src/engine/formats';
import type { Pictures } from '../art/drawing';
import { pictures } from '../art/pictures';
import { fitsAtlas, makeAtlas } from './atlas';
import { MadeBefore } from './cache';
import { Output } from './output';
import { type Rendered, render, webp } from './pictures';

interface Places {
  target: string;
  cache: string;
}

const reason = (error: unknown) => (error instanceof Error ? error.message : String(error)).split('\n')[0];

/** Packs everything. What is broken is named in one line, and the rest goes on. */
export async function packAll({ target, cache }: Places) {
  const output = new Output(target);
  const made = new MadeBefore(cache);
  const atlases: AtlasMap = {};
  const problems: string[] = [];

  const packFolder = async (folder: string, table: Pictures) => {
    const drawn = await Promise.all(
      Object.entries(table).map(([name, picture]) =>
        render(name, picture, made).catch((error) => {
          problems.push(`Picture skipped: img/${folder}/${name}: ${reason(error)}`);
        }),
      ),
    );
    const whole = drawn.filter((picture): picture is Rendered => !!picture);
    const small = whole.filter(fitsAtlas);
    const { atlas, pages } = await makeAtlas(`img/${folder}`, small, made);
    const file = `res/atlas/img/${folder}.atlas`;
    for (const { name } of small) atlases[`img/${folder}/${name}`] = file;
    await output.add(file, JSON.stringify(atlas));
    for (const [path, page] of Object.entries(pages))
      await output.add(path, page, { scale: 2, ending: '.webp' });
    for (const { name, content, scale, quality } of whole.filter((picture) => !fitsAtlas(picture))) {
      const picture = await made.get(['single 1', String(quality), content], () =>
        webp(sharp(content), quality),
      );
      await output.add(`img/${folder}/${name}`, picture, { scale, ending: '.webp' });
    }
  };

  await Promise.all(Object.entries(pictures).map(([folder, table]) => packFolder(folder, table)));
  await output.add('fileconfig.json', JSON.stringify(atlases));
  await output.finish();
  return { problems, summary: `Packed ${output.paths.length} files` };
}
