/** Common words that are read in their own way, or that the synthesiser reads wrongly. */
const lines = `
one | o=wʌ n=n e=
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
hun·dred | h=ˈh u=ʌ n=n d=d r=r e=ə d=d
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
hus·band | h=ˈh u=ʌ s=z b=b a=ə n=n d=d
`;

/** By their text. */
export const handSet = new Map(
  lines
    .trim()
    .split('\n')
    .map((line) => [line.split(' | ')[0].replaceAll('·', ''), line]),
);

/** As a noun and as a verb, or with two meanings. */
export const saidInTwoWays = new Set(
  (
    'read live wind tear close use lead record present object minute bow row refuse desert content contract contrast ' +
    'export import increase decrease progress project protest permit conduct conflict produce subject perfect wound ' +
    'invalid excuse house abuse separate estimate graduate attribute rebel insult upset console polish'
  ).split(' '),
);
