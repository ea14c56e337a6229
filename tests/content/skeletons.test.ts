/*
 * Checks that the generated figures and frame animations contain what the game will ask of them,
 * and that the names inside them lead somewhere. `PLAYED` has patterns for figure paths as keys
 * and the animations to play, parted by spaces, as values. The figures are made once before the
 * tests and only read after that; other checks compare them with the tables for monsters and
 * clothes.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { files as animations } from '../../content/animations';
import { pictures } from '../../content/art/pictures';
import { files } from '../../content/skeletons';
import { garments } from '../../content/tables/dress';
import { monsterNames } from '../../content/tables/monsters';
import { dressData } from '../../src/core/tables/dressData';
import type { FrameAnimationFile, SkeletonFile } from '../../src/engine/formats';

/** What the game plays of each figure. */
const PLAYED: Record<string, string> = {
  'spine/dianji': 'animation',
  'newspine/unlimit/chuansongmen': 'animation',
  'newspine/unlimit/kuangche': 'animation',
  'newspine/unlimit/xuanze': 'animation',
  'newspine/main/hedao': 'animation',
  'newspine/unlimit/jinyufeiting': 'idle run',
  'newspine/unlimit/huoshan': '1 2 3 4 5 6',
  'img/house/JiaoSui': 'jiaoshui',
  'newspine/unlimit/ShuRen0[1-5]': '1 2',
  'newspine/unlimit/skin/(nanhai01|nanhai02|nvhai01)': 'Idle Run Read',
  'newspine/skin/chibang': '01idle 02idle 03idle 04idle 05idle 06idle 07idle 08idle 09idle 10idle 11idle',
  'newspine/unlimit/pet/(leidian|huli|long)0[1-6]': 'idle skill attack run action',
  'spine/(shandianXT|yinghuaXT|shuiXT)0[12]': 'idle',
  'spine/dress/RWQB0[123]': 'idle book',
  'newspine/unlimit/gezi': '0 1 2 4 5',
  'newspine/unlimit/(Shuren|Jiqiren|Shouren|Shuangtouren|Bawanglong|Zhangyu)': 'idle skill',
  'newspine/unlimit/story/Diyimu': 'animation',
  'newspine/unlimit/story/Dierdisanmu': 'duanluo1 duanluo2',
  'newspine/mybook/(10006|10009|10018|10024|10053|10093|10121)': 'idle atk1 hit',
  'newspine/unlimit/huatong': 'animation animation2',
  'spine/(icon|niudan)': 'animation',
  'spine/(huoCheTou|huoCheXiang)': 'animation drive',
  'spine/shoufu': 'throw',
  'spine/UI_Box_randomSeed': 'ani_idle_3 ani_open_1',
  'spine/smallpet/spine_(118_01|111_01|133_01|110_01|112_01|141_01|152_01|108_01|136_01|109_01)': 'idle',
  'spine/smallpet/spine_(110_02|112_02|141_02|152_02|108_02|136_02|109_02|141_03|152_03|136_03)': 'idle',
  'spine/(leidian01|huli01|long01)': 'idle skill',
  'img/house/(KaiKuang|LuoPan)': 'animation',
  'spine/biankuang': 'xiao da',
  'newspine/unlimit/(jinhua_c3|story/Diwumu)': 'animation',
  'newspine/unlimit/jinhua_c1': 'animation animation2 animation3',
  'spine/podan00[12]': 'dan01 dan02 dan03',
  'spine/chest_(tutor|uncommon|rare|epic|legend|divine)': 'idle idle_jump idle_open',
  'newspine/unlimit/guangxiao_1': 'huangse',
  'newspine/unlimit/zmd': '02',
  'newspine/unlimit/worldBoss/boss_(ztfs|wg)': 'idle attack hit die lie run',
  'newspine/unlimit/worldBoss/boss_(dx|my|hyl|xc|bsz|sn|stg)': 'idle attack hit die lie escape',
  'spine/VS': 'Animation1 Animation2 Animation3',
  'spine/renwu_00[1-3]': 'idle run jump ctrl fall',
  'spine/smallgame/jumpgrid/jingyu': 'appear_one appear_two idle_one idle_two eat_two',
  'spine/smallgame/jumpgrid/shengzhi': 'jump_two',
  'spine/smallgame/airship/Bike[1-3]': 'Idle Revive',
  'spine/smallgame/zoo/cleaner': 'Idle',
  'spine/smallgame/biggun/rw0[1-3]': 'idle attack',
  'spine/smallgame/fishing/ren0[1-3]': 'idle',
  'spine/smallgame/racegame/ren0[1-3]': 'Idle Speed',
  'spine/smallgame/parachute/ren01': 'idol luo2',
  'spine/smallgame/parachute/ren0[2-3]': 'idoi luo',
  'spine/smallgame/dragonEgg/nan': 'daiji 1',
  'spine/smallgame/dragonEgg/(nvhai|xiaohai)': 'daiji jump',
  'spine/smallgame/dragonEgg/guaiA10e': 'std',
  'spine/smallgame/dragonEgg/guaiD2a': 'walk',
  'newspine/unlimit/uieffect_7': 'animation_1 animation_2 animation_3 animation_4',
  'newspine/unlimit/uieffect_tubiao':
    'sta sta_idle sta2 sta2_idle sta3 sta3_idle def def_idle up up_idle vic',
};

/**
 * Filled by `beforeAll`, which runs after the `describe` bodies, so only code inside a test can
 * use these.
 */
let all: Record<string, unknown>;
let figures: [path: string, file: SkeletonFile][];
beforeAll(() => {
  all = files();
  // Keeps the skeletons alone and cuts `.sk` off, so their paths fit the keys of `PLAYED`; `all`
  // keeps the full names, pictures included.
  figures = Object.entries(all).flatMap(([path, file]) =>
    path.endsWith('.sk') ? [[path.slice(0, -3), file as SkeletonFile]] : [],
  );
});

describe('figures', () => {
  it.each(Object.entries(PLAYED))('%s can play %s', (pattern, names) => {
    const found = figures.filter(([path]) => new RegExp(`^${pattern}$`).test(path));
    // Works out how many figures a pattern stands for, so that one missing figure isn't hidden by
    // the others that match. `(leidian|huli|long)0[1-6]` gives 3 × 6 = 18, and a pattern without
    // choices gives 1. `[123]` is counted from its first and last digit, so digits in brackets
    // have to follow each other without a gap.
    const count = [...pattern.matchAll(/\(([^)]+)\)|\[(\d)-?\d*(\d)\]/g)].reduce(
      (product, [, words, from, to]) =>
        product * (words ? words.split('|').length : Number(to) - Number(from) + 1),
      1,
    );
    expect(found).toHaveLength(count);
    // An animation that isn't there has an undefined duration and fails like one that lasts no
    // time.
    for (const [, { animations }] of found)
      for (const name of names.split(' ')) expect(animations[name]?.duration).toBeGreaterThan(0);
  });

  it('hold together: every part, bone and slot that something names is there', () => {
    // Faults are gathered and compared at the end, so one run names them all.
    const loose: string[] = [];
    for (const [path, { parts, bones, slots, animations }] of figures) {
      if (!all[`${path}.png`]) loose.push(`${path}: no picture`);
      const known = new Set<string>();
      for (const { name, parent } of bones) {
        // `known` holds just the bones read so far, so a parent has to stand before its children
        // in the list, not merely somewhere in it.
        if (parent && !known.has(parent)) loose.push(`${path}: ${name} hangs on ${parent}`);
        if (known.has(name)) loose.push(`${path}: two bones ${name}`);
        known.add(name);
      }
      // A slot must hang on a bone but may begin without a part.
      for (const { name, bone, part } of slots)
        if (!known.has(bone) || (part && !parts[part])) loose.push(`${path}: slot ${name}`);
      // Animations find a slot by its name, so two of the same name couldn't be told apart.
      if (new Set(slots.map(({ name }) => name)).size < slots.length)
        loose.push(`${path}: two slots of a name`);
      // Parts are also swapped while an animation plays. Each of these keys may name a part, which
      // must exist, or none.
      for (const [animation, { slots: moves = {} }] of Object.entries(animations))
        for (const [slot, { part = [] }] of Object.entries(moves))
          for (const [, shown] of part)
            if (shown && !parts[shown]) loose.push(`${path} ${animation}: ${slot} ${shown}`);
    }
    expect(loose).toEqual([]);
  });

  it.each(['qingtong', 'baiyin', 'huangjin', 'bojin', 'zhuanshi', 'wangzhe', 'quesheng'])(
    'win and lose the badge "%s"',
    (rank) => {
      // For `baiyin` and `huangjin` the file name begins with `shengli`, yet the animation inside
      // is called `shengji` as for the other ranks. So `shengli_baiyin.sk` has to hold
      // `shengji_baiyin`.
      const won = ['baiyin', 'huangjin'].includes(rank) ? 'shengli' : 'shengji';
      const played = {
        [`daiji_${rank}`]: `daiji_${rank}`,
        [`${won}_${rank}`]: `shengji_${rank}`,
        [`jiangji_${rank}`]: `jiangji_${rank}`,
      };
      for (const [file, name] of Object.entries(played))
        expect((all[`spine/cardwar/${file}.sk`] as SkeletonFile).animations).toHaveProperty(name);
    },
  );

  it('are there for every monster that is said to have one', () => {
    // Monsters without an `ani` have no figure to look for. For the others a missing file makes
    // the next line throw, which fails the test.
    for (const { ani } of monsterNames().filter(({ ani }) => ani)) {
      const { animations } = all[`newspine/unlimit/monster/${ani}.sk`] as SkeletonFile;
      // The order of the names is compared too, and a further animation would fail as well.
      expect(Object.keys(animations)).toEqual(['idle', 'attack', 'injury']);
    }
  });

  it('have a slot for each piece of clothing that can be worn', () => {
    for (const [skeleton, groups] of Object.entries(dressData)) {
      const file = all[`newspine/unlimit/skin/${skeleton}.sk`] as SkeletonFile;
      const slots = new Set(file.slots.map(({ name }) => name));
      // Lists the slots that the dress table names and this skeleton lacks, so a failure shows
      // them by name.
      expect(
        Object.values(groups)
          .flat()
          .filter((slot) => !slots.has(slot)),
      ).toEqual([]);
    }
    // These two sets must agree both ways: a slot that only the table or only a garment names
    // fails. `Ass` may hold several slots with commas between them.
    const emptied = new Set(Object.values(dressData).flatMap((groups) => Object.values(groups).flat()));
    const shown = Object.values(garments()).flatMap(({ Ass }) => Ass.split(','));
    expect(new Set(shown)).toEqual(emptied);
  });
});

describe('frame animations', () => {
  // Made while the tests are being collected, without `all`, so it doesn't depend on `beforeAll`.
  const clips = Object.entries(animations()).filter(([path]) => path.endsWith('.ani')) as [
    string,
    FrameAnimationFile,
  ][];

  it('show pictures that are drawn', () => {
    const missing = clips
      .flatMap(([, file]) => Object.values(file.clips).flat())
      .filter((path) => {
        // The folder takes as much as it can: `img/a/b/c.png` gives the folder `a/b` and the name
        // `c.png`. A path of another form gives neither and so counts as missing.
        const [, folder, name] = /^img\/(.+)\/([^/]+)$/.exec(path) ?? [];
        return !pictures[folder]?.[name];
      });
    // Several clips may show the same picture, so each missing path is told once.
    expect([...new Set(missing)]).toEqual([]);
  });

  it('have the clips that the game asks for', () => {
    const names = Object.fromEntries(clips.map(([path, file]) => [path, Object.keys(file.clips)]));
    expect(names['animate/pethalo.ani']).toEqual(['pet101', 'pet102', 'pet103']);
    // Other clips may be there beside these two, whereas the lists for `pethalo` and `FailAni`
    // have to match exactly and in order.
    expect(names['animate/wings1.ani']).toEqual(expect.arrayContaining(['ani1', 'ani3']));
    expect(names['animate/lettersound/letter.ani']).toHaveLength(104);
    expect(names['smallgame/jumpgrid/FailAni.ani']).toEqual(['boom', 'poison', 'wind']);
  });
});
