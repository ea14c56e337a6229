/** Common words that are read in their own way, or that the synthesiser reads wrongly. */
const lines = `
one | o=wʌ n=n e=
none | n=n o=ʌ n=n e=
once | o=wʌ n=n c=s e=
some·one | s=ˈs o=ʌ m=m e= o=wʌ n=n e=
an·y·one | a=ˈe n=n y=i o=wʌ n=n e=
eve·ry·one | e=ˈe v=v e= r=r y=i o=wʌ n=n e=
a | a=ə
an | a=ə n=n
the | th=ð e=ə
to | t=t o=uː
in·to | i=ˈɪ n=n t=t o=uː
on·to | o=ˈɒ n=n t=t o=uː
of | o=ɒ/ʌ f=v
off | o=ɒ/ɔː ff=f
on | o=ɒ n=n
your | y=j our=ɔː
dog | d=d o=ɒ/ɔː g=ɡ
eye | eye=aɪ
tongue | t=t o=ʌ ngue=ŋ
En·glish | E=ˈɪ n=ŋ g=ɡ l=l i=ɪ sh=ʃ
swal·low | s=ˈs w=w a=ɒ ll=l ow=əʊ
mon·ster | m=ˈm o=ɒ n=n s=s t=t er=ə
use | u=juː s=z e=
hun·dred | h=ˈh u=ʌ n=n d=d r=r e=ə d=d
an·xious | a=ˈæ n=ŋ x=kʃ iou=ə s=s
P·E | P=piː E=ˈiː
law·yer | l=ˈl aw=ɔː y=j er=ə
com·fort·a·ble | c=ˈk o=ʌ m=m f=f or= t=t a=ə b=b le=əl
hand·some | h=ˈh a=æ n=n d= s=s o=ə m=m e=
some·bod·y | s=ˈs o=ʌ m=m e= b=b o=ə d=d y=i
an·y·bod·y | a=ˈe n=n y=i b=b o=ɒ d=d y=i
eve·ry·bod·y | e=ˈe v=v e= r=r y=i b=b o=ɒ d=d y=i
an·y·thing | a=ˈe n=n y=i th=θ i=ɪ ng=ŋ
eve·ry·thing | e=ˈe v=v e= r=r y=i th=θ i=ɪ ng=ŋ
eve·ry·where | e=ˈe v=v e= r=r y=i wh=w ere=eə
an·y·where | a=ˈe n=n y=i wh=w ere=eə
eve·ry·day | e=ˈe v=v e= r=r y=i d=d ay=eɪ
eve·ry | e=ˈe v=v e= r=r y=i
sev·eral | s=ˈs e=e v=v e= r=r a=ə l=l
dif·ferent | d=ˈd i=ɪ ff=f e= r=r e=ə n=n t=t
in·terest | i=ˈɪ n=n t=t e= r=r e=ə s=s t=t
in·terest·ing | i=ˈɪ n=n t=t e= r=r e=ə s=s t=t i=ɪ ng=ŋ
in·terest·ed | i=ˈɪ n=n t=t e= r=r e=ə s=s t=t e=ɪ d=d
fa·vourite | f=ˈf a=eɪ v=v ou= r=r i=ɪ t=t e=
tem·pera·ture | t=ˈt e=e m=m p=p e= r=r a=ə t=tʃ ure=ə
res·tau·rant | r=ˈr e=e s=s t=t au=ə r=r a=ɒ n=n t=t
veg·eta·ble | v=ˈv e=e g=dʒ e= t=t a=ə b=b le=əl
med·i·cine | m=ˈm e=e d=d i=ə c=s i=ə n=n e=
choco·late | ch=ˈtʃ o=ɒ/ɔː c=k o= l=l a=ə t=t e=
busi·ness | b=ˈb u=ɪ s=z i= n=n e=ə ss=s
Wednes·day | W=ˈw e=e d= n=n e= s=z d=d ay=eɪ
mu·se·um | m=m u=juː s=ˈz e=iː u=ə m=m
squir·rel | s=ˈs q=k u=w i=ɪ/ɜː rr=r e=ə l=l
yo·ghurt | y=ˈj o=ɒ/əʊ gh=ɡ ur=ə t=t
hip·po·pot·a·mus | h=ˈh i=ɪ pp=p o=ə p=p o=ɒ t=t a=ə m=m u=ə s=s
ze·ro | z=ˈz e=ɪə r=r o=əʊ
scis·sors | sc=ˈs i=ɪ ss=z or=ə s=z
draw·ing | d=ˈd r=r aw=ɔː i=ɪ ng=ŋ
draw·er | d=ˈd r=r aw=ɔː er=ə
choir | ch=ˈk oi=waɪ r=ə
fail·ure | f=ˈf ai=eɪ l=l ure=jə/jər
la·bor·a·to·ry | l=l a=ə b=ˈb o=ɒ r=r a=ə t=t o=ə r=r y=i
ve·hi·cle | v=ˈv e=iː h= i=ə c=k le=əl
Thai·land | Th=ˈt ai=aɪ l=l a=æ n=n d=d
wres·tling | wr=ˈr e=e st=s l=l i=ɪ ng=ŋ
lit·era·ture | l=ˈl i=ɪ t=t e= r=r a=ə t=tʃ ure=ə
ad·ver·tise·ment | a=ə d=d v=ˈv er=ɜː t=t i=ɪ s=s e= m=m e=ə n=n t=t
au·thor·i·ty | au=ɔː th=ˈθ o=ɒ/ɔː r=r i=ə t=t y=i
none·the·less | n=n o=ʌ n=n e= th=ð e=ə l=ˈl e=e ss=s
o'·clock | o=ə '= c=ˈk l=l o=ɒ ck=k
TV | T=tiː V=ˈviː
k·m | k=ˈkɪlə m=miːtə/miːtər
c·m | c=ˈsentɪ m=miːtə/miːtər
m·m | m=ˈmɪlɪ m=miːtə/miːtər
k·g | k=ˈkɪlə g=ɡræm
m·l | m=ˈmɪlɪ l=liːtə/liːtər
T-shirt | T=ˈtiː -= sh=ʃ ir=ɜː t=t
ca·fe | c=ˈk a=æ f=f e=eɪ
cam·era | c=ˈk a=æ m=m e= r=r a=ə
av·erage | a=ˈæ v=v e= r=r a=ɪ g=dʒ e=
fam·i·ly | f=ˈf a=æ m=m i=ə l=l y=i
trou·sers | t=ˈt r=r ou=aʊ s=z er=ə s=z
gar·age | g=ˈɡ a=æ/ə r=r/ˈr a=ɑː g=ʒ e=
au·tumn | au=ˈɔː t=t u=ə mn=m
ad·ult | a=ˈæ d=d u=ʌ l=l t=t
snow·man | s=ˈs n=n ow=əʊ m=m a=æ n=n
yo·gurt | y=ˈj o=ɒ/əʊ g=ɡ ur=ə t=t
teen·ag·er | t=ˈt ee=iː n=n a=eɪ g=dʒ er=ə
sec·re·tary | s=ˈs e=e c=k r=r e=ə t=t a= r=r y=i
sun·glass·es | s=ˈs u=ʌ n=n g=ɡ l=l a=ɑː/æ ss=s e=ɪ s=z
pan·ther | p=ˈp a=æ n=n th=θ er=ə
gym·nast | g=ˈdʒ y=ɪ m=m n=n a=æ s=s t=t
lat·est | l=ˈl a=eɪ t=t e=ɪ s=s t=t
soft·ware | s=ˈs o=ɒ/ɔː f=f t=t w=w are=eə
mi·cro·scope | m=ˈm i=aɪ c=k r=r o=ə s=s c=k o_e=əʊ p=p
tel·e·scope | t=ˈt e=e l=l e=ɪ s=s c=k o_e=əʊ p=p
grand·pa | g=ˈɡ r=r a=æ n=n d= p=p a=ɑː
grand·ma | g=ˈɡ r=r a=æ n=n d= m=m a=ɑː
grand·par·ent | g=ˈɡ r=r a=æ n=n d= p=p a=eə r=r e=ə n=n t=t
grand·fa·ther | g=ˈɡ r=r a=æ n=n d= f=f a=ɑː th=ð er=ə
grand·moth·er | g=ˈɡ r=r a=æ n=n d= m=m o=ʌ th=ð er=ə
fright·ened | f=ˈf r=r igh=aɪ t=t e=ə n=n e= d=d
route | r=r ou=uː t=t e=
plas·tic | p=ˈp l=l a=æ s=s t=t i=ɪ c=k
e·las·tic | e=ɪ l=ˈl a=æ s=s t=t i=ɪ c=k
fan·ta·sy | f=ˈf a=æ n=n t=t a=ə s=s y=i
lone·li·ness | l=ˈl o_e=əʊ n=n l=l i=i n=n e=ə ss=s
ob·serve | o=ə b=b s=ˈz er=ɜː v=v e=
ob·tain | o=ə b=b t=ˈt ai=eɪ n=n
mul·ti·ply | m=ˈm u=ʌ l=l t=t i=ɪ p=p l=l y=aɪ
am·a·teur | a=ˈæ m=m a=ə t=t eur=ə
Ko·re·a | K=k o=ə r=ˈr e=iː a=ə
brace·let | b=ˈb r=r a_e=eɪ c=s l=l e=ə t=t
gla·ci·er | g=ˈɡ l=l a=æ/eɪ c=s/ʃ i=i/ er=ə
pro·tein | p=ˈp r=r o=əʊ t=t ei=iː n=n
rep·re·sent | r=r e=e p=p r=r e=ɪ s=ˈz e=e n=n t=t
un·doubt·ed·ly | u=ʌ n=n d=ˈd ou=aʊ bt=t e=ɪ d=d l=l y=i
width | w=w i=ɪ d=d th=θ
de·scen·dant | d=d e=ɪ sc=ˈs e=e n=n d=d a=ə n=n t=t
sched·ule | sch=ˈʃ/sk e=e d=d/dʒ u=juː/uː l=l e=
pi·o·neer | p=p i=aɪ o=ə n=ˈn eer=ɪə
vac·cine | v=ˈv a=æ c=k c=s i_e=iː n=n
ad·jec·tive | a=ˈæ d= j=dʒ e=ɪ c=k t=t i=ɪ v=v e=
sky·scrap·er | s=ˈs k=k y=aɪ s=s c=k r=r a=eɪ p=p er=ə
at·mos·phere | a=ˈæ t=t m=m o=ə s=s ph=f ere=ɪə
dis·trib·ute | d=d i=ɪ s=ˈs t=t r=r i=ɪ b=b u=juː t=t e=
who·ev·er | wh=h o=uː e=ˈe v=v er=ə
with·draw | w=w i=ɪ th=ð d=ˈd r=r aw=ɔː
sig·na·ture | s=ˈs i=ɪ g=ɡ n=n a=ə t=tʃ ure=ə
pos·ture | p=ˈp o=ɒ s=s t=tʃ ure=ə
em·pire | e=ˈe m=m p=p i=aɪ re=ə
cor·re·spond | c=k o=ɒ/ɔː rr=r e=ə s=ˈs p=p o=ɒ n=n d=d
spe·cial·ize | s=ˈs p=p e=e ci=ʃ a=ə l=l i_e=aɪ z=z
ex·traor·di·nar·y | e=ɪ x=ks t=ˈt r=r a= or=ɔː d=d i=ɪ n=n a=ə/e r=r y=i
cer·e·mo·ny | c=ˈs e=e r=r e=ɪ m=m o=ə/əʊ n=n y=i
wan·der | w=ˈw a=ɒ n=n d=d er=ə
cos·tume | c=ˈk o=ɒ s=s t=t u=juː/uː m=m e=
hus·band | h=ˈh u=ʌ s=z b=b a=ə n=n d=d
`;

/** Odd words by their text. */
export const handSet = new Map(
  lines
    .trim()
    .split('\n')
    .map((line) => [line.split(' | ')[0].replaceAll('·', ''), line]),
);

/** Words with two readings, as a noun and as a verb or by their meaning: only a person knows which one a lesson wants. */
export const toAskAbout = new Set(
  (
    'read live wind tear close use lead record present object minute bow row refuse desert content contract contrast ' +
    'export import increase decrease progress project protest permit conduct conflict produce subject perfect wound ' +
    'invalid excuse house abuse separate estimate graduate attribute rebel insult upset console polish construct contest transport transfer research'
  ).split(' '),
);
