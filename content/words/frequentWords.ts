/** The most frequent words of English, which sentences may use before they are taught. */
export const frequentWords =
  `the be to of and a in that have I it for not on with he as you do at this but his by from they we say her she or an
  will my one all would there their what so up out if about who get which go me when make can like time no just him know
  take people into year your good some could them see other than then now look only come its over think also back after
  use two how our work first well way even new want because any these give day most us very more here where why yes please
  let too much many thing little man down should may off again still must never before put right own tell long through
  great old big last need feel us mine has both each while always every around find home off today ask big night`.split(
    /\s+/,
  );

/** The people of the sentences, and what they call each other. */
export const people =
  `Tom Lily Ben Amy Sam Mia Jack Anna Leo Emma Lucy Max Kate Li Ming Xiaomei Wang Mum Dad Mr Mrs Miss`.split(
    ' ',
  );

/** Base, then its irregular forms. */
const irregular = `
  be am is are was were been being; have has had having; do does did done; go went gone; say said; see saw seen; come came;
  get got gotten; make made; take took taken; know knew known; think thought; give gave given; find found; tell told;
  feel felt; leave left; put put; bring brought; begin began begun; keep kept; hold held; write wrote written; stand stood;
  hear heard; mean meant; meet met; run ran; pay paid; sit sat; speak spoke spoken; lie lay lain lying; lead led;
  read read; grow grew grown; lose lost; fall fell fallen; send sent; build built; understand understood; draw drew drawn;
  break broke broken; spend spent; cut cut; rise rose risen; drive drove driven; buy bought; wear wore worn;
  choose chose chosen; eat ate eaten; drink drank drunk; sleep slept; swim swam swum; sing sang sung; fly flew flown;
  ride rode ridden; catch caught; teach taught; win won; throw threw thrown; forget forgot forgotten; sell sold; fight fought;
  wake woke woken; blow blew blown; shine shone; hide hid hidden; steal stole stolen; bite bit bitten; ring rang rung;
  dig dug; stick stuck; feed fed; shake shook shaken; freeze froze frozen; learn learnt; dream dreamt; burn burnt; lend lent;
  smell smelt; spell spelt; sweep swept; hang hung; shoot shot; light lit; tear tore torn; wind wound; become became;
  sew sewn; show shown; beat beaten; bend bent; seek sought; sink sank sunk; slide slid; spread spread; swing swung;
  lay laid; deal dealt; bleed bled; breed bred; creep crept; kneel knelt; weave wove woven; swear swore sworn; spin spun;
  forgive forgave forgiven; die dying; tie tying;
  man men; woman women; child children; foot feet; tooth teeth; mouse mice; goose geese; person people; ox oxen; fish fishes;
  good better best; bad worse worst; far farther further farthest; little less least; many more most; well better best;
  I me my mine myself; you your yours yourself yourselves; he him his himself; she her hers herself; it its itself;
  we us our ours ourselves; they them their theirs themselves; this these; that those; a an; will would; can could;
  who whose whom; not n't; no none; one ones; any anyone anything anybody; some someone something somebody;
  every everyone everything everybody`;

/** The word behind an irregular form; a few forms belong to two. */
export const basesOfIrregular = new Map<string, string[]>();
// Entries end at semicolons, not at line breaks, so one row of the table can hold many of them and
// an entry may follow a break. A semicolon after the last entry would do no harm: the empty piece
// has a base but no forms, so nothing is stored.
for (const line of irregular.split(';')) {
  const [base, ...forms] = line.trim().toLowerCase().split(/\s+/);
  // Bases are added to a list and not overwritten, in the order of the table: "better" first gets
  // "good", then the later entry for "well" makes it "good", "well". A base is no key of its own
  // unless it is also listed as a form: "went" leads to "go", but "go" finds nothing, while "read
  // read" makes "read" lead to itself. Each lookup goes back one step only: "laid" gives "lay",
  // and "lay" in turn gives "lie".
  for (const form of forms) basesOfIrregular.set(form, [...(basesOfIrregular.get(form) ?? []), base]);
}
