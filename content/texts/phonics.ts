/**
 * Turns a course kept as a text table into lessons, and into the list of what the course says
 * aloud. phonicsLessons cuts the table into rows and cells, lets readGroup take the letter groups
 * apart, and hands a row without groups the ones gathered since the last such row. courseVoices
 * starts from these lessons, skips the reviews and gives each group and word a key. The table is
 * parsed anew on each call, so callers share no state.
 */
export interface LetterGroup {
  /**
   * Not unique in the course: ow comes first as əʊ and later as aʊ.
   */
  letters: string;
  symbols: string;
  /**
   * Spelled as in the table, capitals included, as in "May" or "June".
   */
  words: string[];
}

export interface PhonicsLesson {
  level: string;
  game: string;
  /** A review plays with the groups since the last one. */
  isReview: boolean;
  /**
   * The third cell of the row. For a review it is just 复习, so titles can't serve as keys.
   */
  title: string;
  /**
   * In a review these are the very objects of the earlier lessons, not copies, so a change to one
   * shows in both.
   */
  groups: LetterGroup[];
}

/**
 * The phonics course after the letters: level, game and title of a lesson, then its letter groups with their sound
 * and words. Short vowels first, then consonant teams, silent e, vowel teams, vowels with r, and last what is silent.
 */
const course = `
L2 | 海钓王   | 短元音 a：at an ap | at=æt cat hat bat rat mat; an=æn man fan can pan van; ap=æp cap map nap tap lap
L2 | 飞船探险 | 短元音 a：ag am ad | ag=æɡ bag tag wag rag; am=æm ham jam dam ram; ad=æd dad sad mad pad
L2 | 跳格子   | 短元音 e：et en ed | et=et pet wet net jet; en=en pen ten hen men; ed=ed red bed fed led
L2 | Bingo    | 复习
L2 | 恐龙蛋   | 短元音 i：ig in it | ig=ɪɡ pig big dig wig; in=ɪn pin win fin bin; it=ɪt sit hit fit bit
L2 | 山洞探险 | 短元音 i：ip id ix | ip=ɪp lip zip tip hip; id=ɪd kid lid hid did; ix=ɪks six mix fix
L2 | 海钓王   | 短元音 o：og ot op | og=ɒɡ dog fog log jog; ot=ɒt hot pot dot not; op=ɒp top mop hop pop
L2 | 喂鲸鱼   | 复习
L2 | 飞船探险 | 短元音 u：un ug ut | un=ʌn sun run fun bun; ug=ʌɡ bug hug mug rug; ut=ʌt cut nut hut but
L2 | 疯狂赛车 | 短元音 u：up ub us | up=ʌp cup pup up; ub=ʌb tub rub cub; us=ʌs bus us plus
L2 | 降落伞   | 短元音 a、i、u | an=æn fan pan van; in=ɪn pin win fin; un=ʌn run bun fun
L2 | 海钓王   | 双写的结尾 ll ss ck | ll=l bell ball doll hill; ss=s kiss miss dress boss; ck=k duck sock kick back
L2 | 动物园   | 复习

L3 | 怪物开窗 | 辅音组合 sh ch th | sh=ʃ ship shop fish wish; ch=tʃ chair chin lunch much; th=θ thin three bath tooth
L3 | 疯狂赛车 | 辅音组合 wh ph ng | wh=w white whale when wheel; ph=f phone photo dolphin graph; ng=ŋ sing king ring long
L3 | 跳格子   | 辅音连缀 bl cl fl | bl=bl black blue block; cl=kl clock clap clean; fl=fl flag flower fly
L3 | 炮击怪兽 | 复习
L3 | 山洞探险 | 辅音连缀 br cr dr | br=br bread brown bridge; cr=kr crab cry crayon; dr=dr drum dress drink
L3 | 海钓王   | 辅音连缀 fr gr tr | fr=fr frog friend fruit; gr=ɡr green grape grass; tr=tr tree train truck
L3 | 飞船探险 | 辅音连缀 sp st sn | sp=sp spoon spin spot; st=st star stop stone; sn=sn snow snake snack
L3 | 疯狂赛车 | 辅音连缀 sl sw sk | sl=sl sleep slow slide; sw=sw swim sweet swan; sk=sk sky skip skate
L3 | Bingo    | 复习

L4 | 飞船探险 | 神奇的 e：ake ame ate | ake=eɪk cake lake make bake; ame=eɪm name game same came; ate=eɪt late gate date plate
L4 | 恐龙蛋   | 神奇的 e：ike ine ide | ike=aɪk bike like hike; ine=aɪn nine fine line; ide=aɪd ride hide side
L4 | 海钓王   | 神奇的 e：one ose ope | one=əʊn bone stone phone; ose=əʊz nose rose those; ope=əʊp hope rope
L4 | 山洞探险 | 神奇的 e：ube une use | ube=juːb tube cube; une=uːn June tune; use=juːz use fuse
L4 | 跳格子   | 神奇的 e：ave ace age | ave=eɪv wave save cave; ace=eɪs face race place; age=eɪdʒ page cage stage
L4 | 喂鲸鱼   | 复习
L4 | 降落伞   | 神奇的 e：ite ice ive | ite=aɪt kite white bite; ice=aɪs rice mice nice; ive=aɪv five dive hive
L4 | 飞船探险 | 神奇的 e：ole ome ote | ole=əʊl hole pole mole; ome=əʊm home dome; ote=əʊt note vote
L4 | 疯狂赛车 | 短音和长音 a | at=æt cat hat bat; ate=eɪt late gate date; ake=eɪk cake lake make
L4 | 山洞探险 | 短音和长音 i | in=ɪn pin win fin; ine=aɪn nine fine pine; ide=aɪd ride hide side
L4 | 海钓王   | 短音和长音 o | op=ɒp hop mop top; ope=əʊp hope rope; ose=əʊz nose rose
L4 | Bingo    | 复习

L5 | 海钓王   | 元音组合 ai ay ea | ai=eɪ rain train tail snail; ay=eɪ day play say May; ea=eɪ great break steak
L5 | 飞船探险 | 元音组合 ee ea y | ee=iː tree bee green sheep; ea=iː tea sea eat meat; ey=i key monkey honey
L5 | 疯狂赛车 | 元音组合 oa ow oe | oa=əʊ boat goat coat road; ow=əʊ snow bowl yellow window; oe=əʊ toe goes
L5 | 喂鲸鱼   | 复习
L5 | 跳格子   | 长音 oo、ui 和 ew | oo=uː moon spoon zoo food; ui=uː juice fruit suit; ew=uː new blew chew
L5 | 山洞探险 | oo 的两个声音 | ook=ʊk book cook look; ood=ʊd good wood hood; oon=uːn moon spoon soon
L5 | 恐龙蛋   | 元音组合 oi oy ou | oi=ɔɪ coin oil point; oy=ɔɪ boy toy joy; ou=aʊ cloud house mouse mouth
L5 | 海钓王   | 元音组合 ou ow | out=aʊt out shout about; own=aʊn brown down town; ouse=aʊs house mouse blouse
L5 | 动物园   | 复习
L5 | 飞船探险 | 元音组合 aw au al | aw=ɔː draw saw paw; au=ɔː autumn sauce August; al=ɔː walk talk chalk
L5 | 降落伞   | igh、ind 和 y | ight=aɪt light night right; ind=aɪnd kind find mind; y=aɪ fly cry sky
L5 | 疯狂赛车 | all、old 和 ost | all=ɔːl ball tall small; old=əʊld cold gold old; ost=əʊst most post ghost
L5 | 怪物开窗 | 复习
L5 | 飞船探险 | ea 的两个声音 | ead=ed bread head read; eat=iːt eat meat seat; each=iːtʃ beach teach peach
L5 | 海钓王   | ng 和 nk | ing=ɪŋ king sing ring; ink=ɪŋk pink drink think; ong=ɒŋ song long strong
L5 | 恐龙蛋   | 元音组合大集合 1 | ain=eɪn rain train brain; een=iːn green queen seen; oat=əʊt boat goat coat
L5 | 山洞探险 | 元音组合大集合 2 | oy=ɔɪ boy toy joy; ow=aʊ cow now how; aw=ɔː draw saw paw
L5 | Bingo    | 复习

L6 | 海钓王   | 元音加 r：ar or er | ar=ɑː car star farm park; or=ɔː fork corn horse short; er=ə tiger sister water ruler
L6 | 飞船探险 | 元音加 r：ir ur er | ir=ɜː bird girl shirt; ur=ɜː turtle nurse purple; er=ɜː her person verb
L6 | 炮击怪兽 | 复习
L6 | 疯狂赛车 | 元音加 r：air are ear | air=eə chair hair pair; are=eə scared share square; ear=ɪə ear near hear
L6 | 降落伞   | 元音加 r：ear eer ore | ear=ɪə near hear year; eer=ɪə deer beer cheer; ore=ɔː more store score
L6 | 跳格子   | 元音加 r：our oor ure | our=ɔː four your pour; oor=ɔː door floor poor; ure=ə picture nature future
L6 | 动物园   | 复习

L7 | 山洞探险 | 不发音的字母 kn wr mb | kn=n knife knee know; wr=r write wrong wrap; mb=m climb lamb thumb
L7 | 恐龙蛋   | 软软的 c 和 g | ce=s ice face rice; ci=sɪ city cinema citizen; ge=dʒ orange page cage
L7 | 喂鲸鱼   | 复习
L7 | 海钓王   | 词尾 y、le 和 er | y=i happy baby funny; le=əl apple table turtle; er=ə teacher farmer flower
L7 | 疯狂赛车 | 词尾 tion、ture 和 ful | tion=ʃən station action question; ture=tʃə picture nature future; ful=fəl beautiful helpful
L7 | Bingo    | 复习
`;

/** Lessons in course order; reviews come with the groups they go over. */
export function phonicsLessons(): PhonicsLesson[] {
  // Carried from row to row while the lines are mapped, so they must be walked from first to last.
  let sinceReview: LetterGroup[] = [];
  // The text begins and ends with a line break and has empty lines between levels; these give
  // empty strings, which are dropped. A line of mere blanks would stay and count as a review.
  const lines = course.split('\n').filter(Boolean);
  return lines.map((line) => {
    // The columns are padded to line up, hence the trimming. A review row has three cells, which
    // leaves `list` undefined.
    const [level, game, title, list] = line.split('|').map((cell) => cell.trim());
    const isReview = !list;
    // The blank after the semicolon is part of the separator: without it, two groups would be read
    // as one. A review takes what was gathered before the next line empties it.
    const groups = isReview ? sinceReview : list.split('; ').map(readGroup);
    // The first three lessons bring three groups each, so the first review plays with nine, and
    // the lesson after it starts from none. Repeated letters aren't merged: the first review of L5
    // holds ea twice, as eɪ and as iː.
    sinceReview = isReview ? [] : [...sinceReview, ...groups];
    return { level, game, isReview, title, groups };
  });
}

/**
 * "at=æt cat hat" gives the letters "at", the symbols "æt" and the words "cat" and "hat".
 */
export function readGroup(text: string): LetterGroup {
  // Exactly one blank may stand between words, as a second one would add an empty word. The text
  // must not begin with a blank either, or the head would be empty.
  const [head, ...words] = text.split(' ');
  const [letters, symbols] = head.split('=');
  return { letters, symbols, words };
}

/** What the course says aloud: its words as they are, its letter groups by their sound. */
export function courseVoices(): Map<string, { text: string; symbols?: string }> {
  // Reviews only repeat groups that their lessons already bring.
  const groups = phonicsLessons().flatMap((lesson) => (lesson.isReview ? [] : lesson.groups));
  // A Map keeps the last value given for a key, so order decides. Reversing the groups lets the
  // earliest one win, and words come after groups, so "ice", "ear" and "eat", which are both, are
  // said as plain words without symbols. Words have lower-case keys but keep their spelling: "May"
  // is found under "may".
  return new Map([
    // A group with two sounds, such as ow, is said the way it was first taught.
    ...groups.map(({ letters, symbols }) => [letters, { text: letters, symbols }] as const).reverse(),
    ...groups.flatMap(({ words }) => words.map((text) => [text.toLowerCase(), { text }] as const)),
  ]);
}
