/** Letters that sound together, and words to read with them. */
export interface LetterGroup {
  letters: string;
  symbols: string;
  words: string[];
}

/** "at=æt cat hat bat" */
export function readGroup(text: string): LetterGroup {
  const [head, ...words] = text.split(' ');
  const [letters, symbols] = head.split('=');
  return { letters, symbols, words };
}

/**
 * The letter groups of the five levels after the letters, as they stand on their boards: a line is a row of up to six.
 * Each has its letters, the sounds that they may make in it, and words to read. "sk-" begins a word, "-ng" ends it,
 * "-ar-" stands inside. The first words are on its cards, the simplest and those that rhyme.
 */
const levels = [
  `
a=æ ant cat hat bag man map; b=b bed bus box bird book baby; c=k cow cup car cake cook; d=d dog duck door doll desk; e=e egg pen ten red leg; f=f fan fox fish four foot
g=ɡ goat girl game gift good; h=h hat hot hen hand horse house; i=ɪ pig big ship milk six; j=dʒ jam jet juice jump jacket; k=k king kite key kick kitchen; l=l leg owl lion lamp girl
m=m man arm moon milk drum; n=n nut sun nine nose moon; o=ɒ dog hot box fox frog; p=p pig pen pot map ship; qu=kw queen quick quiet question quilt; r=r red run rat rain robot
s=s sun six sad sea soap; t=t ten two toy tiger tomato; u=ʌ cup sun bus run bug; v=v van vet five seven river; w=w wolf wet win worm window; x=ks box fox six fix taxi
y=j yes you yard yellow yogurt; z=z zoo zip zero zebra lazy
`,
  `
ch=tʃ,k chair school chick peach lunch; sh=ʃ fish dish ship shop sheep; th=θ,ð three mother bath tooth father; wh=w whale wheel white whisper; ph=f phone photo dolphin elephant; ck=k sock clock rock duck black
ll=l ball bell doll hill smell; ss=s dress chess class glass kiss; ff=f coffee giraffe office cliff; tt=t letter butter button bottle kitten; pp=p apple puppy happy pepper hippo; bb=b rabbit bubble cabbage hobby
bl-=bl black block blue blow blanket; cl-=kl clock clap clown cloud clean; fl-=fl flag fly floor flower flute; gl-=ɡl glass glove glue globe glad; pl-=pl plane plate play plant plum; sl-=sl sleep slide slow slip slippers
br-=br bread brown bridge brush brother; cr-=kr crab cry crow crown crayon; dr-=dr drum dress draw drink dragon; fr-=fr frog fruit friend front fresh; gr-=ɡr green grass grape grey grow; pr-=pr prince prize princess pretty print
sk-=sk sky skirt skip skin skeleton; sc-=sk scarf score scared scooter; sm-=sm smile small smell smoke smart; sn-=sn snow snake snail snack snowman; sp-=sp spoon spider spot sport speak; sw-=sw swim swing sweet swan sweater
st-=st star stone stop stick storm; str-=str straw street strong stream; scr-=skr screw scream screen scratch; -st=st nest test chest forest; -sk=sk desk mask ask task; -s=s bus yes this gas
tch=tʃ catch match witch watch kitchen; dge=dʒ bridge fridge badge edge judge; ci=sɪ,sə city pencil cinema medicine; gi=dʒɪ giraffe magic engine imagine; -s-=ʒ treasure measure pleasure usually; gu-=ɡ guitar guess guest guard
tw-=tw twelve twenty twin twice; -ft=ft gift lift soft left; -mp=mp lamp jump stamp shrimp; -ct=kt act insect collect correct; -gh=f laugh cough tough enough; -x=ks box fox fix mix
tr-=tr tree train truck trip tray; thr-=θr three throw thread throat; rr=r carrot parrot mirror sorry
-ry=ri story hungry angry library; re-=rɪ return repeat remember reporter; ru-=rʌ run rug rush rubbish
-lt=lt belt salt melt adult quilt; -ld=ld cold gold child wild field; -lf=lf wolf shelf golf myself
-nd=nd hand sand wind band friend; -nt=nt ant tent plant paint elephant; -nk=ŋk pink sink drink think bank; -ng=ŋ king ring sing wing swing; -nch=ntʃ lunch bench branch French; -nce=ns dance prince fence science
kn-=n knee knife knock know knit; wr-=r write wrist wrong wrap; -mb=m lamb comb thumb climb; gn=n sign design designer foreign; -st-=s castle listen whistle Christmas; wh-=h who whose whole whoever
-ble=bəl table vegetable double trouble; -tle=təl turtle beetle title gentle; -ple=pəl purple people temple maple; -dle=dəl candle needle noodle handle; -gle=ɡəl eagle jungle triangle single; -cle=kəl circle uncle article vehicle
-al=əl animal hospital metal petal; -el=əl camel tunnel towel angel; -ul=əl beautiful careful wonderful useful
se=s,z horse cheese mouse house nurse; ce=s juice dance voice prince; ge=dʒ orange large cabbage village; ve=v glove love twelve give; ze=z sneeze freeze breeze squeeze; -re=ə fire theatre centre metre
-er=ə teacher farmer singer dancer driver; -or=ə doctor actor sailor visitor; -ist=ɪst artist dentist tourist scientist; -ful=fəl careful useful painful beautiful; -ly=li friendly lovely quickly lonely; -ty=ti twenty thirty forty fifty sixty
-tion=ʃən station attention pollution invention; -ture=tʃə picture nature future furniture; -ous=əs famous nervous dangerous serious; -ness=nəs illness happiness kindness business; un-=ʌn unhappy unlucky unlock unfair; -teen=tiːn thirteen fifteen sixteen nineteen
`,
  `
-at=æt cat hat bat rat fat; -an=æn man fan van pan plan; -ap=æp map cap tap nap clap; -ad=æd dad sad bad mad glad; -ag=æɡ bag flag tag handbag; -am=æm jam ham dam exam
-and=ænd hand sand band land stand; -ack=æk black back pack snack; -ash=æʃ cash crash smash splash; -atch=ætʃ catch match patch hatch; -ank=æŋk bank tank thank rank; -act=ækt act fact exact attract
ca-=kæ cat cap candy carrot camera; ha-=hæ hat ham hand happy; ma-=mæ man map match magic; ba-=bæ bat bag back badminton; pa-=pæ pan panda parrot pants; sa-=sæ sad sand sandwich Saturday
-et=et pet vet jet wet net; -en=en pen hen ten when; -ell=el bell shell smell tell; -est=est nest test rest chest; -end=end end send lend spend; -ess=es dress chess mess princess
-ead=ed bread head thread instead; -ent=ent tent cent invent rent; -eck=ek neck check deck wreck; be-=be bed bell belt bench; pe-=pe pen pet pencil pepper; te-=te ten tent test tennis
-in=ɪn pin twin win chin thin; -it=ɪt hit sit fit kit; -ip=ɪp ship lip zip trip slip; -ill=ɪl hill bill pill ill; -ick=ɪk chick kick stick sick; -ing=ɪŋ king ring sing wing
-ink=ɪŋk pink sink drink think; -ish=ɪʃ fish dish wish finish; li-=lɪ lip lid list listen; pi-=pɪ pig pin pink picnic; si-=sɪ six sit sing sister; mi-=mɪ milk mix miss mirror
-og=ɒɡ dog frog log fog; -ot=ɒt hot pot spot robot; -op=ɒp top hop stop shop; -ock=ɒk clock sock rock lock; -ong=ɒŋ long song strong wrong; -oss=ɒs cross boss toss across
do-=dɒ dog doll doctor dolphin; ho-=hɒ hot hop hospital hobby; bo-=bɒ box body bottle bottom; po-=pɒ pot pond pocket popcorn; co-=kɒ coffee copy cotton concert; so-=sɒ sock song soft sorry
un=ʌn sun run fun lunch hundred; -ug=ʌɡ bug hug mug rug; -ut=ʌt nut hut cut shut; -ub=ʌb cub club rub bathtub; us=ʌs bus us plus just; uck=ʌk duck truck luck lucky
-um=ʌm drum plum mum gum; ump=ʌmp jump pumpkin trumpet bump; -ush=ʌʃ brush rush blush crush; cu-=kʌ cup cut cub customer; bu-=bʌ bus bug butter button; mu-=mʌ mum mug mud mushroom
`,
  `
a_e=eɪ cake lake game name snake; ai=eɪ rain train tail snail; ay=eɪ day play pay May; eigh=eɪ eight weight eighteen weigh; ey=eɪ they grey obey prey; -a-=eɪ baby paper table lazy
ee=iː bee tree green sheep queen; ea=iː tea sea eat meat peach; ie=iː thief field piece shield; -ey=i,iː key monkey honey donkey; e_e=iː these evening Chinese athlete; -e=iː he she we me
i_e=aɪ bike kite five nine rice; igh=aɪ light night right high; -y=aɪ fly cry sky dry; -ind=aɪnd kind find blind behind; -i-=aɪ lion tiger pilot spider
o_e=əʊ nose rose bone home phone; oa=əʊ boat goat coat road soap; -ow=əʊ snow yellow window rainbow; -old=əʊld old cold gold hold; -o=əʊ go hello zero piano; -o-=əʊ sofa robot hotel photo
u_e=uː June flute rude rule; ue=uː,juː blue rescue glue clue; ui=uː juice fruit suit cruise; ew=uː,juː chew newspaper screw new few; -u-=juː music student human computer
`,
  `
ar=ɑː car star jar far guitar; ark=ɑːk park dark shark market; arm=ɑːm arm farm farmer army; art=ɑːt art start party smart; ard=ɑːd card yard hard garden; -ar-=ɔː warm swarm wardrobe quarter
or=ɔː fork horse corn short; ore=ɔː score shore more store; oor=ɔː,ʊə door floor poor doorbell; our=ɔː four pour your fourteen; ort=ɔːt short sport airport passport; orm=ɔːm storm uniform platform perform
aw=ɔː draw straw paw yawn; au=ɔː autumn August astronaut sauce; all=ɔːl ball wall tall small; al-=ɔːl always also almost already; wa=wɔː water wall walnut waterfall
er=ə tiger river water sister; -ar=ə sugar dollar collar calendar; -our=ə colour neighbour harbour flavour; ure=ə picture treasure figure measure; -er-=ɜː person nervous perfect serve; ir=ɜː bird girl shirt skirt
ur=ɜː turtle nurse purple purse; wor=wɜː worm word work world; ear=ɪə,eə,ɜː ear bear earth hear pear learn; eer=ɪə deer cheer reindeer engineer; air=eə chair hair pair stairs; are=eə square share scared care
oo=ʊ,uː book moon foot spoon cook zoo; pu-=pʊ push pull put pudding; oi=ɔɪ coin oil point voice; oy=ɔɪ boy toy joy enjoy; ou=aʊ mouse house cloud mouth; ow=aʊ cow owl brown flower
`,
];

/** By level from the first, and by row. */
export const letterGroups: LetterGroup[][][] = levels.map((rows) =>
  rows
    .trim()
    .split('\n')
    .map((row) => row.split('; ').map(readGroup)),
);

const groups = new Map(letterGroups.flat(2).map((group) => [group.letters, group]));

/** The first word of a group; for groups with more cards `nr` counts them from 1. */
export const wordOnCard = (letters: string, nr: string) => groups.get(letters)?.words[(Number(nr) || 1) - 1];
