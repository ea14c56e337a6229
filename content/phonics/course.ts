import type { LessonGameName } from '../../src/core/tables/miniGames';
import type { Drawing } from '../art/drawing';
import { bigGun, dragonEgg, race, running, zoo } from '../art/gameScenes/land';
import { bingo, letterGame, letterSound, match } from '../art/gameScenes/toys';
import { airship, fish, fishing, jumpGrid, parachute } from '../art/gameScenes/waterAndSky';
import { ask, type Draft } from './questions/ask';
import { baits } from './questions/baits';
import { build, fill, hear, hearInWord, hearOneOf, inParts, matchGroups, see } from './questions/groups';
import { clear, type Lesson, practised } from './questions/Lesson';
import * as letters from './questions/letters';
import { findWords, hearWord, listen, mixed, neighbours, pictured } from './questions/words';

type OfLetters = (letters: string[]) => Draft[];

/** A game of the course: its picture in the menu, and what it asks in three stages, ever harder. */
type Game = { scene: () => Drawing } & Partial<Asks> & (Pick<Asks, 'ofLetters'> | Pick<Asks, 'ofGroups'>);

interface Asks {
  /** In lessons about letters. */
  ofLetters: [OfLetters, OfLetters, OfLetters];
  /** In lessons about letter groups. Stages count from 0. */
  ofGroups: (lesson: Lesson, stage: number) => Draft[];
}

/** Without a lesson a game would be an empty card in the menu. */
type Played<Name extends string> =
  `${typeof letterLessons}${typeof groupLessons}` extends `${string}| ${Name} ${string}`
    ? Game
    : 'No lesson plays this game';

const { inOrder, hearNames, hearSounds, hearWords } = letters;
const clearLetters = (lesson: Lesson) => clear(practised(lesson)).map(({ letters }) => letters);

export const games: Record<LessonGameName, Game> = {
  // The same letters, but against the clock, or by their sounds.
  字母排序: { scene: letterGame, ofLetters: [inOrder, inOrder, inOrder] },
  听音选字母: { scene: letterSound, ofLetters: [inOrder, inOrder, inOrder] },
  怪物开窗: {
    scene: match,
    ofLetters: [letters.matchCases, letters.matchNames, letters.matchWords],
    ofGroups: matchGroups,
  },
  山洞探险: {
    scene: running,
    ofLetters: [letters.findVowels, letters.findCapitalVowels, letters.findConsonants],
    ofGroups: (lesson, stage) =>
      stage < 2 ? findWords(lesson, stage) : listen('听音选单词', neighbours(lesson), 8),
  },
  跳格子: {
    scene: jumpGrid,
    ofLetters: [letters.otherCase, hearSounds, (all) => hearWords(all, '听音选单词/图片')],
    ofGroups: (lesson, stage) => (stage ? hearWord(lesson, stage, '听音选单词/图片') : hearInWord(lesson)),
  },
  喂鲸鱼: {
    scene: fish,
    // Pictures, then words, then words that rhyme.
    ofGroups: (lesson, stage) => [
      ask(
        stage ? '' : '听音选图片',
        [pictured(lesson), mixed(lesson, 1), neighbours(lesson)][stage].slice(0, 12),
      ),
    ],
  },
  疯狂赛车: { scene: race, ofGroups: findWords },
  海钓王: { scene: fishing, ofGroups: baits },
  动物园: {
    scene: zoo,
    // Letter groups, then words, then words that rhyme.
    ofGroups: (lesson, stage) => [
      ask('', [clearLetters(lesson), mixed(lesson), neighbours(lesson)][stage].slice(0, [4, 5, 7][stage])),
    ],
  },
  飞船探险: { scene: airship, ofGroups: (lesson, stage) => [hear, see, fill][stage](lesson) },
  恐龙蛋: { scene: dragonEgg, ofGroups: (lesson, stage) => [hear, fill, build][stage](lesson) },
  降落伞: {
    scene: parachute,
    ofGroups: (lesson, stage) =>
      stage ? inParts(lesson, stage === 1 ? '听音选词' : '看词听选', stage - 1) : hearOneOf(lesson),
  },
  Bingo: {
    scene: bingo,
    ofGroups: (lesson, stage) => [ask('', mixed(lesson, stage).slice(0, (stage + 3) ** 2))],
  },
  炮击怪兽: {
    scene: bigGun,
    ofLetters: [hearNames, hearSounds, (all) => hearWords(all, '听音选图片/单词')],
    ofGroups: (lesson, stage) => (stage ? hearWord(lesson, stage, '听音选图片/单词') : hearOneOf(lesson)),
  },
} satisfies { [Name in LessonGameName]?: Played<Name> };

/** What a lesson can be about, and how its film tells it. A review has no film. */
export const topics = {
  复习: '',
  字母: '每个字母有自己的名字，也有自己的声音。',
  元音字母: '这五个字母是元音，单词都离不开它们。',
  短元音: '短元音，声音短短的，读一下就停。',
  双写: '两个一样的字母，只读一个声音。',
  辅音组合: '两个字母手拉手，变成一个新的声音。',
  辅音连缀: '两个辅音排排站，一个接一个，快快读。',
  神奇的e: '词尾的 E 不出声，它让前面的元音说出自己的名字。',
  短音和长音: '词尾来了一个 E，短音就变成长音。',
  元音组合: '两个字母手拉手，一起发一个声音。',
  两个声音: '一样的字母，在不同的单词里有两个声音。',
  字母组合: '这几个字母总是在一起，听一听它们的声音。',
  元音加r: '元音后面跟着 R，声音就变了。',
  不发音: '嘘！有的字母在睡觉，它们不出声。',
  软音: '后面跟着 E 或者 I，声音就变软了。',
  词尾: '好多单词都有这样的尾巴。',
};

/** The first lessons, which teach letters. Their numbers are kept as those of the others. */
export const letterLessons = `
#id | info                      | game       | topic    | letters
1   | ABC                       | 怪物开窗   | 字母     | ABC
2   | DEF                       | 跳格子     | 字母     | DEF
3   | GHI                       | 炮击怪兽   | 字母     | GHI
4   | 复习1（A-I）              | 字母排序   | 复习     | ABCDEFGHI
5   | JK                        | 跳格子     | 字母     | JK
6   | LMN                       | 怪物开窗   | 字母     | LMN
7   | OPQ                       | 炮击怪兽   | 字母     | OPQ
8   | 复习2（J-Q）              | 听音选字母 | 复习     | JKLMNOPQ
9   | RST                       | 怪物开窗   | 字母     | RST
10  | UVW                       | 跳格子     | 字母     | UVW
11  | XYZ                       | 炮击怪兽   | 字母     | XYZ
12  | 复习3（R-Z）              | 听音选字母 | 复习     | RSTUVWXYZ
13  | 字母的分类1：元音和辅音   | 山洞探险   | 元音字母 | AEIOU
14  | 总复习（A-Z）             | 字母排序   | 复习     | ABCDEFGHIJKLMNOPQRSTUVWXYZ
`;

/**
 * The phonics course after the letters: number, level, game, topic and title of a lesson, then its letter groups with
 * their sound and words. Short vowels first, then consonant teams, silent e, vowel teams, vowels with r, and last silent
 * letters. Players keep their stars under the number: a lesson takes it along wherever it moves, and a new lesson gets a
 * number that none ever had.
 */
export const groupLessons = `
15 | L2 | 海钓王   | 短元音     | 短元音 a：at an ap | at=æt cat hat bat rat fat; an=æn man fan can pan van plan; ap=æp cap map tap clap trap
16 | L2 | 飞船探险 | 短元音     | 短元音 a：ag am ad | ag=æɡ bag tag flag drag; am=æm ham jam dam exam; ad=æd dad sad mad bad glad
17 | L2 | 跳格子   | 短元音     | 短元音 e：et en ell | et=et pet wet net get set; en=en pen ten hen tent men; ell=el bell tell smell shell spell
18 | L2 | Bingo    | 复习
19 | L2 | 恐龙蛋   | 短元音     | 短元音 i：ig in it | ig=ɪɡ pig big dig; in=ɪn pin win thin chin skin; it=ɪt sit hit fit rabbit
20 | L2 | 山洞探险 | 短元音     | 短元音 i：ip id ix | ip=ɪp lip zip tip ship trip; id=ɪd kid lid hid did; ix=ɪks six mix fix sixty
21 | L2 | 海钓王   | 短元音     | 短元音 o：og ot op | og=ɒɡ dog fog log frog; ot=ɒt hot pot not spot dot; op=ɒp top hop stop shop drop
22 | L2 | 喂鲸鱼   | 复习
23 | L2 | 飞船探险 | 短元音     | 短元音 u：un ug ut | un=ʌn sun run fun sunny; ug=ʌɡ bug hug mug rug; ut=ʌt cut nut hut shut
24 | L2 | 疯狂赛车 | 短元音     | 短元音 u：up ub us | up=ʌp cup up pup puppy upset; ub=ʌb tub rub cub club bathtub; us=ʌs bus plus must dust just
25 | L2 | 降落伞   | 短元音     | 短元音 a、i、u | an=æn fan pan van man; in=ɪn pin win thin chin; un=ʌn run fun sun
26 | L2 | 海钓王   | 双写       | 双写的结尾 ll ss ck | ll=l ball doll hill wall bull; ss=s kiss miss dress boss glass; ck=k duck sock kick clock truck
27 | L2 | 动物园   | 复习

28 | L3 | 怪物开窗 | 辅音组合   | 辅音组合 sh ch th | sh=ʃ ship shop sheep fish wish brush; ch=tʃ chair chin chick lunch beach peach; th=θ thin three thumb bath tooth mouth
29 | L3 | 疯狂赛车 | 辅音组合   | 辅音组合 wh ph ng | wh=w white whale wheel when what; ph=f phone photo dolphin nephew elephant; ng=ŋ sing king ring song swing
30 | L3 | 跳格子   | 辅音连缀   | 辅音连缀 bl cl fl | bl=bl black blue block blanket; cl=kl clock clap clean cloud; fl=fl flag flower fly floor
31 | L3 | 炮击怪兽 | 复习
32 | L3 | 山洞探险 | 辅音连缀   | 辅音连缀 br cr dr | br=br bread brown bridge brush; cr=kr crab cry crayon cross; dr=dr drum dress drink dragon
33 | L3 | 海钓王   | 辅音连缀   | 辅音连缀 fr gr tr | fr=fr frog friend fruit fridge; gr=ɡr green grape grass grandpa; tr=tr tree train truck tray
34 | L3 | 飞船探险 | 辅音连缀   | 辅音连缀 sp st sn | sp=sp spoon spin spot spider; st=st star stop stone stairs; sn=sn snow snake snack snail
35 | L3 | 疯狂赛车 | 辅音连缀   | 辅音连缀 sl sw sk | sl=sl sleep slow slide slip sleepy; sw=sw swim sweet swan swing sweater; sk=sk sky skip skirt skin skating
36 | L3 | Bingo    | 复习

37 | L4 | 飞船探险 | 神奇的e    | 神奇的 e：ake ame ate | ake=eɪk cake lake make bake snake; ame=eɪm name game same blame; ate=eɪt late gate date plate
38 | L4 | 恐龙蛋   | 神奇的e    | 神奇的 e：ike ine ide | ike=aɪk bike like hike; ine=aɪn nine fine line shine; ide=aɪd ride hide side slide
39 | L4 | 海钓王   | 神奇的e    | 神奇的 e：one ose ope | one=əʊn bone stone phone; ose=əʊz nose rose those; ope=əʊp hope rope slope
40 | L4 | 山洞探险 | 神奇的e    | 神奇的 e：une ute ule ude | une=uːn June; ute=uːt flute; ule=uːl rule ruler; ude=uːd rude
41 | L4 | 跳格子   | 神奇的e    | 神奇的 e：ave ace age | ave=eɪv wave save cave brave; ace=eɪs face race place space; age=eɪdʒ page cage stage age
42 | L4 | 喂鲸鱼   | 复习
43 | L4 | 降落伞   | 神奇的e    | 神奇的 e：ite ice ive | ite=aɪt kite white bite; ice=aɪs rice mice nice price; ive=aɪv five dive drive hive
44 | L4 | 飞船探险 | 神奇的e    | 神奇的 e：ole ome ote | ole=əʊl hole pole mole; ome=əʊm home dome; ote=əʊt note vote
45 | L4 | 疯狂赛车 | 短音和长音 | 短音和长音 a | at=æt cat hat bat fat; ap=æp cap map nap clap; ake=eɪk cake lake make snake; ave=eɪv wave save cave brave
46 | L4 | 山洞探险 | 短音和长音 | 短音和长音 i | it=ɪt sit hit fit bit; ig=ɪɡ pig big dig; ike=aɪk bike like hike; ide=aɪd ride hide side slide
47 | L4 | 海钓王   | 短音和长音 | 短音和长音 o | og=ɒɡ dog fog log frog; op=ɒp top hop stop shop; ose=əʊz nose rose those; one=əʊn bone stone phone
48 | L4 | Bingo    | 复习

49 | L5 | 海钓王   | 元音组合   | 元音组合 ai ay eigh | ai=eɪ rain train tail snail; ay=eɪ day play say tray; eigh=eɪ eight eighteen eighty weight
50 | L5 | 飞船探险 | 元音组合   | 元音组合 ee ea ey | ee=iː tree bee green sheep; ea=iː tea sea eat meat leaf; ey=i key monkey honey donkey
51 | L5 | 疯狂赛车 | 元音组合   | 元音组合 oa 和 ow | oa=əʊ boat goat coat road soap; ow=əʊ snow bowl slow yellow window
52 | L5 | 喂鲸鱼   | 复习
53 | L5 | 跳格子   | 元音组合   | 长音 oo、ui 和 ew | oo=uː moon spoon zoo food school; ui=uː juice fruit suit; ew=uː chew screw crew
54 | L5 | 山洞探险 | 两个声音   | oo 的两个声音 | ook=ʊk book cook look hook; ood=ʊd good wood; oon=uːn moon spoon soon noon; oot=uːt boot root shoot
55 | L5 | 恐龙蛋   | 元音组合   | 元音组合 oi oy ou | oi=ɔɪ coin oil point join; oy=ɔɪ boy toy joy; ou=aʊ cloud house mouse mouth loud
56 | L5 | 海钓王   | 元音组合   | 元音组合 out own ouse | out=aʊt shout about outside without; own=aʊn brown down town clown; ouse=aʊs house mouse
57 | L5 | 动物园   | 复习
58 | L5 | 飞船探险 | 元音组合   | 元音组合 aw au al | aw=ɔː draw paw straw yawn; au=ɔː autumn sauce naughty; al=ɔː walk talk chalk
59 | L5 | 降落伞   | 元音组合   | 长音 i：ight ind ild | ight=aɪt light night right fight; ind=aɪnd kind find mind; ild=aɪld child wild
60 | L5 | 疯狂赛车 | 字母组合   | all、old 和 ost | all=ɔːl ball tall small wall call; old=əʊld cold gold old hold; ost=əʊst most post ghost almost postman
61 | L5 | 怪物开窗 | 复习
62 | L5 | 飞船探险 | 两个声音   | ea 的两个声音 | ead=ed bread head ready spread; eat=iːt meat seat heat beat; each=iːtʃ beach teach peach reach
63 | L5 | 海钓王   | 字母组合   | ng 和 nk | ing=ɪŋ king sing ring wing; ink=ɪŋk pink drink think sink; ong=ɒŋ song long strong wrong
64 | L5 | 恐龙蛋   | 元音组合   | 元音组合大集合 1 | ain=eɪn rain train brain chain; een=iːn green queen screen; oat=əʊt boat goat coat float
65 | L5 | 山洞探险 | 元音组合   | 元音组合大集合 2 | oy=ɔɪ boy toy joy enjoy; ou=aʊ cloud house mouth loud; aw=ɔː draw paw straw yawn
66 | L5 | Bingo    | 复习

67 | L6 | 海钓王   | 元音加r    | 元音加 r：ar or er | ar=ɑː car star farm park; or=ɔː fork corn horse short; er=ɜː her person nervous serve
68 | L6 | 飞船探险 | 元音加r    | 元音加 r：ir ur wor | ir=ɜː bird girl shirt skirt; ur=ɜː turtle nurse purple purse; wor=wɜː word work world worm
69 | L6 | 炮击怪兽 | 复习
70 | L6 | 疯狂赛车 | 元音加r    | 元音加 r：air are ear | air=eə chair hair pair stairs airport; are=eə scared share square care careful; ear=ɪə ear near hear year clear
71 | L6 | 降落伞   | 元音加r    | 元音加 r：ear eer ore | ear=ɪə near hear year; eer=ɪə deer cheer career; ore=ɔː more score store shore
72 | L6 | 跳格子   | 元音加r    | 元音加 r：our oor oar | our=ɔː four course court; oor=ɔː door floor doorbell; oar=ɔː board aboard skateboard
73 | L6 | 动物园   | 复习

74 | L7 | 山洞探险 | 不发音     | 不发音的字母 kn wr mb | kn=n knife knee know knock; wr=r write wrong wrap wrist; mb=m climb lamb thumb comb
75 | L7 | 恐龙蛋   | 软音       | 软软的 c 和 g | ce=s face rice juice dance; ge=dʒ orange page cage village; dge=dʒ bridge fridge judge edge
76 | L7 | 喂鲸鱼   | 复习
77 | L7 | 海钓王   | 词尾       | 词尾 y、le 和 er | -y=i happy baby funny candy city body; -le=əl apple table turtle bottle candle; -er=ə teacher farmer tiger sister water
78 | L7 | 疯狂赛车 | 词尾       | 词尾 tion、ture 和 ful | tion=ʃən station action nation mention option; ture=tʃə picture nature future capture; ful=fəl beautiful helpful careful useful
79 | L7 | Bingo    | 复习
`;
