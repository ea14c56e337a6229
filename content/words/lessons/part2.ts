/** More animals and food, the first colours and numbers, the family, and the first things to do. */
export const part2 = `
== animals
rab·bit | n. 兔子 | r=ˈr a=æ bb=b i=ɪ t=t
  A rabbit has long ears. / 兔子有长长的耳朵。
  + meaning: An animal that has long ears and hops. / 长耳朵、蹦蹦跳跳的动物
bear | n. 熊 | b=b ear=eə
  The bear likes honey. / 熊喜欢蜂蜜。
  + meaning: A big animal that loves honey. / 爱吃蜂蜜的大动物
  + lookalike: pear, ear
mon·key | n. 猴子 | m=ˈm o=ʌ n=ŋ k=k ey=i
  The monkey is up in the tree. / 猴子在树上。
  + meaning: An animal that climbs trees well. / 很会爬树的动物
ti·ger | n. 老虎 | t=ˈt i=aɪ g=ɡ er=ə
  A tiger is a big cat. / 老虎是一种大猫。
  + meaning: A big wild cat with black stripes. / 有黑色条纹的大野猫

== colours and numbers
red | adj. 红色的 | r=r e=e d=d | pic=red-circle
  I have a red bag. / 我有一个红色的书包。
  + lookalike: bed
blue | adj. 蓝色的 | b=b l=l ue=uː | pic=blue-circle
  The sky is blue. / 天空是蓝色的。
green | adj. 绿色的 | g=ɡ r=r ee=iː n=n | pic=green-circle
  The leaves are green. / 叶子是绿色的。
yel·low | adj. 黄色的 | y=ˈj e=e ll=l ow=əʊ | pic=yellow-circle
  The duck is yellow. / 小鸭子是黄色的。

== food
ba·na·na | n. 香蕉 | b=b a=ə n=ˈn a=ɑː/æ n=n a=ə
  The monkey eats a banana. / 猴子在吃香蕉。
  + meaning: A long yellow fruit. / 长长的黄色水果
or·ange | n. 橙子 | o=ˈɒ/ɔː r=r a=ɪ n=n g=dʒ e= | pic=tangerine
  This orange is sweet. / 这个橙子很甜。
  + meaning: A round fruit full of juice. / 汁水很多的圆水果
  + phrase: orange juice / 橙汁
pear | n. 梨 | p=p ear=eə
  I want a pear. / 我想要一个梨。
  + meaning: A green or yellow fruit, thin at the top. / 上面细细的、绿色或黄色的水果
  + lookalike: bear, ear
grape | n. 葡萄 | g=ɡ r=r a_e=eɪ p=p | pic=grapes
  The grapes are purple. / 葡萄是紫色的。
  + meaning: A small round fruit that grows in bunches. / 一串一串长的小圆果

== colours and numbers
one | num. 一 | o=wʌ n=n e= | cut=o·ne pic=keycap-1
  I have one nose. / 我有一个鼻子。
two | num. 二 | t=t wo=uː | pic=keycap-2
  One and one is two. / 一加一等于二。
three | num. 三 | th=θ r=r ee=iː | pic=keycap-3
  I see three birds. / 我看见三只鸟。
  + lookalike: tree
four | num. 四 | f=f our=ɔː | pic=keycap-4
  A cat has four legs. / 猫有四条腿。

== home
chair | n. 椅子 | ch=tʃ air=eə
  Sit on the chair, please. / 请坐在椅子上。
  + meaning: You sit on it. / 用来坐的东西
  + lookalike: hair
door | n. 门 | d=d oor=ɔː
  Please open the door. / 请开门。
  + meaning: You open it to go into a room. / 打开它就能进房间
  + phrase: open the door / 开门
win·dow | n. 窗户 | w=ˈw i=ɪ n=n d=d ow=əʊ
  The cat sits by the window. / 猫坐在窗边。
  + meaning: You look out through it. / 可以往外看的地方
clock | n. 时钟 | c=k l=l o=ɒ ck=k | pic=mantelpiece-clock
  The clock says eight. / 时钟指着八点。
  + meaning: It tells you the time. / 告诉你时间的东西

== colours and numbers
five | num. 五 | f=f i_e=aɪ v=v | pic=keycap-5
  A hand has five fingers. / 一只手有五根手指。
six | num. 六 | s=s i=ɪ x=ks | pic=keycap-6
  I get up at six. / 我六点起床。
sev·en | num. 七 | s=ˈs e=e v=v e=ə n=n | pic=keycap-7
  A week has seven days. / 一个星期有七天。
eight | num. 八 | eigh=eɪ t=t | cut=eigh·t pic=keycap-8
  A spider has eight legs. / 蜘蛛有八条腿。

== body
hand | n. 手 | h=h a=æ n=n d=d | pic=raised-hand
  Put up your hand. / 请举手。
  + meaning: It has five fingers. / 有五根手指
  + phrase: wash your hands / 洗手
foot | n. 脚 | f=f oo=ʊ t=t
  My left foot is wet. / 我的左脚湿了。
  + meaning: You stand on it. / 用它站立
  + forms: 复数 feet
arm | n. 手臂 | ar=ɑː m=m | cut=ar·m pic=flexed-biceps
  My arm is strong. / 我的手臂很有力气。
leg | n. 腿 | l=l e=e g=ɡ
  Can you stand on one leg? / 你能单腿站立吗？

== people
moth·er | n. 妈妈 | m=ˈm o=ʌ th=ð er=ə | pic=woman-feeding-baby
  My mother loves me. / 妈妈爱我。
  + meaning: A woman who has a child. / 有孩子的女人
  + like: mum
  + opposite: father
fa·ther | n. 爸爸 | f=ˈf a=ɑː th=ð er=ə | pic=man-feeding-baby
  My father is tall. / 我爸爸个子很高。
  + meaning: A man who has a child. / 有孩子的男人
  + like: dad
  + opposite: mother
grand·pa | n. 爷爷 | g=ˈɡ r=r a=æ n=n d= p=p a=ɑː | pic=old-man
  Grandpa tells me a story. / 爷爷给我讲故事。
  + meaning: The father of your father or mother. / 爸爸或妈妈的爸爸
  + root: grand（长一辈的）+ pa（爸爸）
grand·ma | n. 奶奶 | g=ˈɡ r=r a=æ n=n d= m=m a=ɑː | pic=old-woman
  Grandma makes good soup. / 奶奶做的汤很好喝。
  + meaning: The mother of your father or mother. / 爸爸或妈妈的妈妈
  + root: grand（长一辈的）+ ma（妈妈）

== home
shirt | n. 衬衫 | sh=ʃ ir=ɜː t=t
  My shirt is clean. / 我的衬衫很干净。
dress | n. 连衣裙 | d=d r=r e=e ss=s
  She has a new dress. / 她有一条新连衣裙。
  + forms: 复数 dresses
shoe | n. 鞋子 | sh=ʃ oe=uː | pic=running-shoe
  Where is my other shoe? / 我的另一只鞋子呢？
  + meaning: You wear it on your foot. / 穿在脚上的东西
  + phrase: a pair of shoes / 一双鞋
sock | n. 袜子 | s=s o=ɒ ck=k | pic=socks
  One sock has a hole. / 一只袜子破了个洞。
  + meaning: You wear it inside your shoe. / 穿在鞋子里面的东西

== doing
run | v. 跑 | r=r u=ʌ n=n | pic=person-running
  I can run fast. / 我能跑得很快。
  + meaning: To go fast on your legs. / 用腿快快地走
  + forms: 过去式 ran, 现在分词 running
  + lookalike: sun
jump | v. 跳 | j=dʒ u=ʌ m=m p=p | pic=jumping-boy
  Can you jump over it? / 你能跳过去吗？
  + meaning: To push off the ground with your legs. / 用腿蹬离地面
  + forms: 过去式 jumped, 现在分词 jumping
swim | v. 游泳 | s=s w=w i=ɪ m=m | pic=person-swimming
  We swim in summer. / 我们夏天游泳。
  + meaning: To move through water. / 在水里前进
  + forms: 过去式 swam, 现在分词 swimming
walk | v. 走路 | w=w al=ɔː k=k | pic=person-walking
  I walk to school. / 我走路上学。
  + meaning: To go on foot. / 用脚走
  + forms: 过去式 walked, 现在分词 walking

== food
rice | n. 米饭 | r=r i_e=aɪ c=s | pic=cooked-rice
  I eat rice for lunch. / 我午饭吃米饭。
  + meaning: Small white grains that we cook and eat. / 煮熟了吃的小白粒
  + lookalike: ice
noo·dle | n. 面条 | n=ˈn oo=uː d=d le=əl | pic=steaming-bowl
  I like noodles. / 我喜欢面条。
  + meaning: Long thin food, good in soup. / 又长又细、放在汤里很好吃
  + forms: 复数 noodles
soup | n. 汤 | s=s ou=uː p=p | pic=pot-of-food
  The soup is hot. / 汤很烫。
  + meaning: Hot food that you eat with a spoon. / 用勺子喝的热食
wa·ter | n. 水 | w=ˈw a=ɔː t=t er=ə | pic=droplet
  Drink some water. / 喝点水吧。
  + meaning: It falls as rain and we drink it. / 下雨时落下来，我们也喝它
  + phrase: a glass of water / 一杯水
`;
