/** The three long words that anyone can try before the first island. */
export const tryOut = `
== school
Sep·tem·ber | n. 九月 | S=s e=e p=p t=ˈt e=e m=m b=b er=ə | pic=calendar
  School starts in September. / 九月开学。
== feelings
fan·tas·tic | adj. 极好的 | f=f a=æ n=n t=ˈt a=æ s=s t=t i=ɪ c=k | pic=star-struck
  What a fantastic day! / 多么棒的一天！
== school
kin·der·gar·ten | n. 幼儿园 | k=ˈk i=ɪ n=n d=d er=ə g=ɡ ar=ɑː t=t e=ə n=n | pic=children-crossing
  My sister goes to kindergarten. / 我妹妹上幼儿园。
`;
