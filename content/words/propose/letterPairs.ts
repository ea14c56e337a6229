import { isVowel } from '../phonetics';
import type { Sound, Word } from '../Word';

/** Common pairs, for letters that the lessons don't show often enough yet. */
const common = `
  ph=f kn=n wr=r wh=w wh=h mb=m sc=s gn=n ps=s mn=m rh=r gh=f gh=ɡ ch=k ch=ʃ ck=k tch=tʃ dge=dʒ dg=dʒ que=k gue=ɡ gu=ɡ
  bt=t st=s sw=s th=θ th=ð th=t sh=ʃ ng=ŋ n=ŋ lk=k qu=k
  ti=ʃ si=ʃ si=ʒ ssi=ʃ ci=ʃ ce=ʃ sci=ʃ che=ʃ ss=ʃ s=ʃ s=ʒ ge=ʒ g=ʒ t=tʃ ti=tʃ d=dʒ di=dʒ c=ʃ
  c=s c=k g=dʒ g=ɡ s=s s=z x=ks x=ɡz x=z x=k x=k x=k x=k x=k z=z zz=z zz=ts zz=z q=k u=w y=j i=j w=w h=h v=v f=f
  pp=p bb=b tt=t dd=d mm=m nn=n ll=l rr=r ff=f ss=s ss=z cc=k cc=s gg=ɡ gg=dʒ ck=k cqu=kw wh=w
  a=æ a=eɪ a=ɑː a=ɔː a=ɒ a=ə a=ɪ a=e e=e e=iː e=ɪ e=ə e=i i=ɪ i=aɪ i=iː i=ə i=i o=ɒ o=əʊ o=ʌ o=uː o=ʊ o=ə o=ɪ u=ʌ
  u=uː u=ʊ u=juː u=ə u=ɪ u=jʊ u=jə y=i y=aɪ y=ɪ y=ə
  a_e=eɪ e_e=iː i_e=aɪ i_e=iː o_e=əʊ u_e=uː u_e=juː y_e=aɪ a_e=ɑː o_e=uː
  ai=eɪ ay=eɪ ei=eɪ ey=eɪ ea=eɪ eigh=eɪ aigh=eɪ ai=e ai=ə ai=ɪ ay=e
  ee=iː ea=iː ie=iː ei=iː eo=iː ey=iː ea=e eo=e ie=e ue=e ei=e
  igh=aɪ eigh=aɪ ie=aɪ ye=aɪ uy=aɪ ui=aɪ ei=aɪ
  oa=əʊ ow=əʊ oe=əʊ ou=əʊ ough=əʊ ew=əʊ ol=əʊ oo=əʊ
  ou=aʊ ow=aʊ ough=aʊ oi=ɔɪ oy=ɔɪ uoy=ɔɪ
  au=ɔː aw=ɔː al=ɔː augh=ɔː ough=ɔː oa=ɔː or=ɔː ore=ɔː oor=ɔː our=ɔː oar=ɔː ar=ɔː aur=ɔː o=ɔː au=ɒ ou=ɒ ow=ɒ au=ɑː al=ɑː ah=ɑː ear=ɑː
  ar=ɑː are=ɑː er=ɑː ir=ɜː er=ɜː ur=ɜː ear=ɜː or=ɜː our=ɜː ere=ɜː olo=ɜː
  oo=uː oo=ʊ oo=ʌ ou=uː ough=uː ue=uː ue=juː ew=uː ew=juː ui=uː eu=juː eau=juː ieu=juː iew=juː oe=uː wo=uː ou=ʊ oul=ʊ ou=ʌ oe=ʌ
  eer=ɪə ear=ɪə ere=ɪə ier=ɪə ea=ɪə eir=ɪə e=ɪə eo=ɪə ia=ɪə
  air=eə are=eə ear=eə ere=eə eir=eə ayer=eə ar=eə a=eə ai=eə ae=eə
  our=ʊə oor=ʊə ure=ʊə u=ʊə ur=ʊə ure=jʊə u=jʊə ur=jʊə ure=jɔː u=jɔː eu=jʊə our=ʊə
  er=ə or=ə ar=ə our=ə ure=ə re=ə ur=ə ir=ə io=ə ou=ə iou=ə eou=ə ia=ə ea=ə eo=ə oar=ə ough=ə ah=ə ai=ə oi=ə ei=ə ie=ə yr=ə
  ie=i ee=i ey=i ay=i ui=ɪ ie=ɪ ei=ɪ ey=ɪ ia=ɪ ee=ɪ ai=i le=əl el=əl o=wʌ oi=wɑː oir=wɑː
  d=t ed=t f=v r=ə r=ə ayor=eə u=e x=kʃ pb=b i=iː oo=ə
  ou=ʊə ir=ɪə ee=ɪə e=eə sm=zəm thm=ðəm thm=θəm ti=ʒ t=ʃ et=eɪ urr=ɜː '= .= n=ən ure=jə
  e= b= d= t= l= k= h= p= g= s= n= w= c= gh= u= i= th= ue= a= o= ch=
`;

const SEED = 0.6;

type Said = Pick<Sound, 'letters' | 'uk'>;

/** What rhymes in a word of one syllable: its vowel and all after it. */
function endOf(sounds: Said[]) {
  const vowels = sounds.filter(({ uk }) => isVowel(uk));
  const end = sounds.slice(sounds.indexOf(vowels[0]));
  return vowels.length === 1
    ? { letters: end.map(({ letters }) => letters).join(''), sound: end.map(({ uk }) => uk).join('') }
    : undefined;
}

/** How usual it is that these letters make this sound, "ck=k", as the cost of finding it in a word. */
export class LetterPairs {
  private readonly counts = new Map<string, number>();
  private all = 0;
  /** Words by the letters in which they end, each with the sound of this end. */
  private readonly ends = new Map<string, { word: string; sound: string }[]>();

  constructor(words: readonly Word[]) {
    for (const pair of common.split(/\s+/).filter(Boolean)) this.add(pair, SEED);
    for (const { word, sounds } of words) {
      for (const { letters, uk } of sounds) this.add(`${letters.toLowerCase()}=${uk}`, 1);
      const { letters, sound } = endOf(sounds) ?? {};
      if (letters && sound) this.ends.set(letters, [...(this.ends.get(letters) ?? []), { word, sound }]);
    }
  }

  /**
   * A word that is written alike and doesn't rhyme, as "both" for "moth", unless most words do: the synthesiser often
   * takes one for the other.
   */
  rival(sounds: Said[]): string | undefined {
    const end = endOf(sounds);
    const alike = this.ends.get(end?.letters ?? '') ?? [];
    const others = alike.filter(({ sound }) => sound !== end?.sound);
    return others.length * 3 >= alike.length ? others[0]?.word : undefined;
  }

  cost(letters: string, sound: string): number | undefined {
    const count = this.counts.get(`${letters}=${sound}`);
    return count && Math.log(this.all / count);
  }

  private add(pair: string, count: number): void {
    this.counts.set(pair, (this.counts.get(pair) ?? 0) + count);
    this.all += count;
  }
}
