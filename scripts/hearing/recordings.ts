/*
 * Gives the single words that people read in packages of Debian, each with a function that makes
 * its sound when asked. Listing a speaker unpacks the package into the cache, and the entries of
 * the word lists yield both the file and the word. Only a call of `voice` runs ffmpeg, which turns
 * the file into mono at the rate of the hearing scripts, raised if asked. Both steps go through
 * `madeOnce`, so whatever lies in the cache is used as it is: after a change to how it is made, it
 * must be deleted.
 */
import { execFileSync } from 'node:child_process';
// biome-ignore lint/style/noRestrictedImports: this runs on Debian only.
import { existsSync, mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { readWav, type Sound } from '../../server/speech/wav';
import { stop } from '../setup.mjs';
import { RATE } from './disturb';

/** People who read single words, in packages of Debian: the file of each word, and what is said where its name doesn't tell. */
const ANIMALS = `marsupials/wombat marsupials/koala marsupials/kangaroo insects/grasshopper insects/hornet insects/bee insects/fly
lizards/iguana amphibians/frog mammals/rodents/mouse mammals/rodents/beaver mammals/rodents/marmot mammals/rodents/rabbit
mammals/rodents/rat mammals/camel/camel mammals/camel/dromedary mammals/bears/bear mammals/aquatic/otter mammals/aquatic/orca
mammals/aquatic/dolphin mammals/aquatic/whale mammals/equines/donkey mammals/equines/zebra mammals/equines/horse mammals/pig
mammals/ferret mammals/apes/gorilla mammals/cats/tiger mammals/cats/lion mammals/giraffe mammals/bovines/bison
mammals/bovines/bull mammals/bovines/ram mammals/bovines/goat mammals/bovines/yak mammals/bovines/cow mammals/dogs/dog
mammals/dogs/fox mammals/deer/deer mammals/deer/doe mammals/badger mammals/hippopotamus mammals/elephant birds/duck
birds/pigeon birds/owl birds/tucan=toucan birds/penguin birds/lark birds/crow birds/seagull birds/turkey birds/vulture
birds/cuckoo birds/gander birds/hen birds/blackbird`;

const POTATO_GUY = `ball bow coat ear earring egypt_arch egypt_boy egypt_bridge egypt_camel egypt_cart egypt_column egypt_donkey
egypt_girl egypt_grass egypt_man egypt_oasis egypt_palmtree egypt_pyramid egypt_road egypt_well egypt_woman eye eyebrow flower
hair hat moon_alien moon_astronaut moon_earth moon_hotel moon_monster moon_planet moon_radar moon_rocket moon_satellite
moon_sign moon_star moustache mouth nose pizzeria_anchovy pizzeria_bacon pizzeria_broccolli=broccoli pizzeria_cheese
pizzeria_cucumber pizzeria_mushroom pizzeria_olive pizzeria_onion pizzeria_oregano pizzeria_pepper pizzeria_pepperoni
pizzeria_pineapple pizzeria_salami pizzeria_tomato shoe shorts skirt spectacles stick sunglasses tie tv_bicycle tv_car
tv_cyclist tv_train tv_tree umbrella`;

const LETTERS = 'car dog fix gas gem hot jet key me my no pet saw say sit sky';
const BRITISH = 'arm ball car dog ear fix gas gem hot hut jet key me my no or pet saw say sit sky the well';

/**
 * Capitals matter after the equals sign, since words are looked up as they are written: without
 * it, vm-Family would give Family.
 */
const PHONE = `digits/0=zero digits/1=one digits/2=two digits/3=three digits/4=four digits/5=five digits/6=six digits/7=seven
digits/8=eight digits/9=nine digits/10=ten digits/11=eleven digits/12=twelve digits/13=thirteen digits/14=fourteen
digits/15=fifteen digits/16=sixteen digits/17=seventeen digits/18=eighteen digits/19=nineteen digits/20=twenty
digits/30=thirty digits/40=forty digits/50=fifty digits/60=sixty digits/70=seventy digits/80=eighty digits/90=ninety
digits/hundred digits/thousand digits/million digits/billion digits/day-0=Sunday digits/day-1=Monday digits/day-2=Tuesday
digits/day-3=Wednesday digits/day-4=Thursday digits/day-5=Friday digits/day-6=Saturday digits/mon-0=January
digits/mon-1=February digits/mon-2=March digits/mon-3=April digits/mon-4=May digits/mon-5=June digits/mon-6=July
digits/mon-7=August digits/mon-8=September digits/mon-9=October digits/mon-10=November digits/mon-11=December
digits/h-1=first digits/h-2=second digits/h-3=third digits/h-4=fourth digits/h-5=fifth digits/h-6=sixth digits/h-7=seventh
digits/h-8=eighth digits/h-9=ninth digits/h-10=tenth digits/h-11=eleventh digits/h-12=twelfth digits/h-20=twentieth
digits/dollars digits/minus digits/pound digits/star digits/today digits/tomorrow digits/yesterday digits/at
phonetic/a_p=alpha phonetic/b_p=bravo phonetic/c_p=Charlie phonetic/d_p=delta phonetic/e_p=echo phonetic/f_p=foxtrot
phonetic/g_p=golf phonetic/h_p=hotel phonetic/i_p=India phonetic/j_p=Juliet phonetic/k_p=kilo phonetic/l_p=Lima
phonetic/m_p=Mike phonetic/n_p=November phonetic/o_p=Oscar phonetic/p_p=papa phonetic/r_p=Romeo phonetic/s_p=sierra
phonetic/t_p=tango phonetic/u_p=uniform phonetic/v_p=victor phonetic/w_p=whiskey phonetic/y_p=Yankee phonetic/z_p=Zulu
letters/dash letters/dollar letters/dot letters/equals letters/plus letters/slash letters/space letters/asterisk
activated added cancelled disabled enabled extension for goodbye hello hours invalid location lowercase minute minutes number
removed second seconds sorry time transfer uppercase with your vm-and vm-deleted vm-extension vm-Family=family vm-first
vm-for vm-Friends=friends vm-last vm-message vm-messages vm-no vm-Old=old vm-password vm-press vm-received vm-saved
vm-Urgent=urgent vm-Work=work`;

/**
 * Paths are put together without adding anything: `folder` lies under usr/share and ends with a
 * slash, `ending` brings its dot.
 */
interface Source {
  package: string;
  folder: string;
  ending: string;
  words: string;
}

/**
 * With `satisfies` instead of a declared type, the names stay known, and `Speaker` is made of
 * them.
 */
const SOURCES = {
  tuxpaint: {
    package: 'tuxpaint-stamps-default',
    folder: 'tuxpaint/stamps/animals/',
    ending: '_desc.ogg',
    words: ANIMALS,
  },
  ktuberling: {
    package: 'ktuberling-data',
    folder: 'ktuberling/sounds/en/',
    ending: '.ogg',
    words: POTATO_GUY,
  },
  'klettres US': { package: 'klettres-data', folder: 'klettres/en/syllab/', ending: '.ogg', words: LETTERS },
  'klettres GB': {
    package: 'klettres-data',
    folder: 'klettres/en_GB/syllab/',
    ending: '.ogg',
    words: BRITISH,
  },
  asterisk: {
    package: 'asterisk-core-sounds-en-g722',
    folder: 'asterisk/sounds/en_US_f_Allison/',
    ending: '.g722',
    words: PHONE,
  },
} satisfies Record<string, Source>;

export type Speaker = keyof typeof SOURCES;

/** How much slower than adults children read. */
const SLOWER = 1.15;

/**
 * Must end with a slash, as names are appended to it directly.
 */
const CACHE = fileURLToPath(new URL('../../.cache/recordings/', import.meta.url));

/**
 * Needs `cwd` to exist: Node reports ENOENT for a missing folder too, which would read as a
 * missing program.
 */
function run(program: string, args: string[], cwd = CACHE) {
  try {
    execFileSync(program, args, { cwd, stdio: 'pipe' });
  } catch (error) {
    const { code, stderr } = error as NodeJS.ErrnoException & { stderr: Buffer };
    if (code === 'ENOENT')
      stop(`"${program}" is missing. The recordings need Debian's apt-get and dpkg, and ffmpeg.`);
    stop(`${program} ${args.join(' ')}\n${stderr}`);
  }
}

/** What is made once appears whole: several conditions may be measured at a time. */
function madeOnce(path: string, make: (draft: string) => void) {
  if (existsSync(path)) return path;
  mkdirSync(CACHE, { recursive: true });
  // The draft lies in the cache, so that renaming stays on one file system and happens at once. It
  // keeps the name of the goal, since ffmpeg chooses the format by its ending.
  const draft = join(mkdtempSync(`${CACHE}draft-`), basename(path));
  make(draft);
  // Another process may have made it meanwhile; then its work stays, and this draft goes with its
  // folder.
  if (!existsSync(path)) renameSync(draft, path);
  rmSync(dirname(draft), { recursive: true });
  return path;
}

/** Where the files of a package are. It is only unpacked, not installed. */
function unpacked(name: string) {
  const folder = madeOnce(CACHE + name, (draft) => {
    mkdirSync(draft);
    // Downloads into the folder it runs in, hence the draft as `cwd`.
    run('apt-get', ['download', name], draft);
    // It takes a shell to resolve *.deb; the full name of the downloaded file isn't known here.
    run('sh', ['-c', 'dpkg -x *.deb .'], draft);
  });
  return `${folder}/usr/share/`;
}

export interface Recording {
  word: string;
  /** As it is, or as if from a child: higher by so much, from a smaller throat, and slower. */
  voice: (raised?: number) => Sound;
}

/** Everything that a speaker reads. */
export function recordingsOf(speaker: Speaker): Recording[] {
  const { package: name, folder, ending, words } = SOURCES[speaker];
  const from = unpacked(name) + folder;
  return words.split(/\s+/).map((entry) => {
    // Without an equals sign, everything up to the last slash, underscore or hyphen is cut off:
    // mammals/rodents/mouse gives mouse, vm-first gives first.
    const [file, word = file.replace(/^.*[/_-]/, '')] = entry.split('=');
    // One flat name for each file of a speaker. The pitch is added below, so that each has a copy
    // of its own: tuxpaint-birds-owl-1.45.wav.
    const copy = CACHE + `${speaker} ${file}`.replaceAll(/[ /]/g, '-');
    return { word, voice: (raised = 1) => read(from + file + ending, `${copy}-${raised}.wav`, raised) };
  });
}

function read(source: string, copy: string, raised: number): Sound {
  madeOnce(copy, (draft) => {
    // At 1.45, asetrate plays 16000 samples as 23200 a second, which raises the voice and shortens
    // it. Then aresample restores the rate, and atempo, at about 0.6, stretches the voice without
    // lowering it again, to 1.15 times its first length. As atempo takes no less than 0.5,
    // `raised` must stay below about 1.73.
    const higher = [`asetrate=${RATE * raised}`, `aresample=${RATE}`, `atempo=${1 / raised / SLOWER}`];
    // Brought to RATE first, as asetrate counts from it whatever the rate of the source. `join`
    // puts commas between the steps, which is how ffmpeg parts filters.
    const steps = [`aresample=${RATE}`, ...(raised > 1 ? higher : [])].join();
    run('ffmpeg', ['-i', source, '-af', steps, '-ac', '1', '-fflags', '+bitexact', draft]);
  });
  const sound = readWav(readFileSync(copy));
  if (!sound) throw new Error(`${copy} can't be read`);
  return sound;
}
