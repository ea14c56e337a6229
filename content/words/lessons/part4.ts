/** The second island begins: small animals and sweets, sea animals, things at the table and in the wardrobe. */
export const part4 = `
== animals
snake | n. 蛇 | s=s n=n a_e=eɪ k=k
  The snake has no legs. / 蛇没有腿。
bee | n. 蜜蜂 | b=b ee=iː | pic=honeybee
  The bee makes honey. / 蜜蜂酿蜜。
  + meaning: A small animal that makes honey. / 酿蜜的小动物
ant | n. 蚂蚁 | a=æ n=n t=t | cut=an·t
  An ant is small but strong. / 蚂蚁虽小，力气却大。
but·ter·fly | n. 蝴蝶 | b=ˈb u=ʌ tt=t er=ə f=f l=l y=aɪ
  The butterfly is on a flower. / 蝴蝶停在花上。
  + meaning: An insect with big colourful wings. / 翅膀又大又漂亮的昆虫
  + forms: 复数 butterflies
  + root: butter（黄油）+ fly（飞）

== food
cook·ie | n. 曲奇饼 | c=ˈk oo=ʊ k=k ie=i
  Would you like a cookie? / 你想来一块曲奇饼吗？
  + like: biscuit
  + aid: “曲奇”就是照着 cookie 的读音来的。
can·dy | n. 糖果 | c=ˈk a=æ n=n d=d y=i
  Don't eat too much candy. / 别吃太多糖果。
  + like: sweets
choco·late | n. 巧克力 | ch=ˈtʃ o=ɒ/ɔː c=k o= l=l a=ə t=t e= | pic=chocolate-bar
  The chocolate is for Mum. / 这块巧克力是给妈妈的。
  + aid: “巧克力”就是照着 chocolate 的读音来的。
ice cream | n. 冰淇淋 | i_e=aɪ c=s c=ˈk r=r ea=iː m=m | pic=soft-ice-cream
  My ice cream is melting! / 我的冰淇淋要化了！
  + root: ice（冰）+ cream（奶油）

== doing
sing | v. 唱歌 | s=s i=ɪ ng=ŋ | pic=singer
  Let's sing together. / 我们一起唱歌吧。
  + forms: 过去式 sang, 现在分词 singing
  + lookalike: king
dance | v. 跳舞 | d=d a=ɑː/æ n=n c=s e= | pic=woman-dancing
  She can dance very well. / 她跳舞跳得很好。
  + forms: 过去式 danced, 现在分词 dancing
read | v. 阅读 | r=r ea=iː d=d
  I read before bed. / 我睡前阅读。
  + scene: child 0 -5 21, open-book 0 9 20
  + meaning: To look at words and understand them. / 看着文字并明白意思
  + forms: 过去式 read, 现在分词 reading
write | v. 写 | wr=r i_e=aɪ t=t | pic=writing-hand
  Please write your name. / 请写下你的名字。
  + forms: 过去式 wrote, 现在分词 writing
  + lookalike: white

== home
spoon | n. 勺子 | s=s p=p oo=uː n=n
  I eat soup with a spoon. / 我用勺子喝汤。
fork | n. 叉子 | f=f or=ɔː k=k
  The fork is on the left. / 叉子在左边。
knife | n. 刀 | kn=n i_e=aɪ f=f | pic=kitchen-knife
  Be careful with the knife. / 小心用刀。
  + forms: 复数 knives
bowl | n. 碗 | b=b ow=əʊ l=l | pic=bowl-with-spoon
  The bowl is full. / 碗里满满的。
  + phrase: a bowl of rice / 一碗米饭

== weather
rain·bow | n. 彩虹 | r=ˈr ai=eɪ n=n b=b ow=əʊ
  I can see a rainbow! / 我看见彩虹了！
  + meaning: Many colours in the sky after rain. / 雨后天上的许多颜色
  + root: rain（雨）+ bow（弓）
sun·ny | adj. 晴朗的 | s=ˈs u=ʌ nn=n y=i
  It is sunny today. / 今天天气晴朗。
  + scene: sun 7 -7 19, smiling-face-with-sunglasses -4 5 21
  + root: sun（太阳）+ y（……的）
  + opposite: rainy
rain·y | adj. 下雨的 | r=ˈr ai=eɪ n=n y=i
  I read books on rainy days. / 下雨天我就看书。
  + scene: umbrella 0 7 20, cloud-with-rain 0 -7 20
  + root: rain（雨）+ y（……的）
  + opposite: sunny
snow·y | adj. 下雪的 | s=ˈs n=n ow=əʊ y=i
  It is cold and snowy. / 天气又冷又下雪。
  + scene: snowman-without-snow 0 6 21, cloud-with-snow 0 -8 17
  + root: snow（雪）+ y（……的）

== travel
rock·et | n. 火箭 | r=ˈr o=ɒ ck=k e=ɪ t=t
  The rocket goes to the moon. / 火箭飞向月球。
  + meaning: It flies into space. / 飞向太空的东西
is·land | n. 岛 | i=ˈaɪ s= l=l a=ə n=n d=d | pic=desert-island
  We live on an island. / 我们住在一座岛上。
  + meaning: Land with water all round it. / 四面都是水的陆地
beach | n. 海滩 | b=b ea=iː ch=tʃ | pic=beach-with-umbrella
  We play on the beach. / 我们在海滩上玩。
  + forms: 复数 beaches
tent | n. 帐篷 | t=t e=e n=n t=t
  We sleep in a tent tonight. / 今晚我们睡帐篷。
  + meaning: A small house made of cloth. / 用布做的小房子

== animals
whale | n. 鲸 | wh=w a_e=eɪ l=l
  The whale is very big. / 鲸非常大。
  + meaning: The biggest animal in the sea. / 海里最大的动物
shark | n. 鲨鱼 | sh=ʃ ar=ɑː k=k
  A shark has many teeth. / 鲨鱼有很多牙齿。
dol·phin | n. 海豚 | d=ˈd o=ɒ l=l ph=f i=ɪ n=n
  The dolphin jumps out of the sea. / 海豚跃出海面。
tur·tle | n. 海龟 | t=ˈt ur=ɜː t=t le=əl
  The turtle swims slowly. / 海龟慢慢地游。

== feelings
hun·gry | adj. 饿的 | h=ˈh u=ʌ n=ŋ g=ɡ r=r y=i | pic=drooling-face
  I am hungry. What is for lunch? / 我饿了。午饭吃什么？
  + meaning: You feel like this when you want to eat. / 想吃东西时的感觉
  + opposite: full
  + lookalike: angry
hot | adj. 热的 | h=h o=ɒ t=t | pic=hot-face
  It is hot in summer. / 夏天很热。
  + opposite: cold
  + lookalike: hat
cold | adj. 冷的 | c=k o=əʊ l=l d=d | pic=cold-face
  It is cold in winter. / 冬天很冷。
  + opposite: hot
sick | adj. 生病的 | s=s i=ɪ ck=k | pic=face-with-thermometer
  He is sick today. / 他今天生病了。
  + like: ill

== play
bas·ket·ball | n. 篮球 | b=ˈb a=ɑː/æ s=s k=k e=ɪ t=t b=b a=ɔː ll=l
  We play basketball on Sunday. / 我们星期天打篮球。
  + root: basket（篮子）+ ball（球）
ten·nis | n. 网球 | t=ˈt e=e nn=n i=ɪ s=s
  She plays tennis with her dad. / 她和爸爸打网球。
vi·o·lin | n. 小提琴 | v=v i=aɪ o=ə l=ˈl i=ɪ n=n
  He is learning the violin. / 他在学小提琴。
chess | n. 国际象棋 | ch=tʃ e=e ss=s | pic=chess-pawn
  Grandpa and I play chess. / 我和爷爷下国际象棋。

== food
cheese | n. 奶酪 | ch=tʃ ee=iː s=z e= | pic=cheese-wedge
  I like cheese on my bread. / 我喜欢在面包上放奶酪。
  + aid: “芝士”就是照着 cheese 的读音来的。
hon·ey | n. 蜂蜜 | h=ˈh o=ʌ n=n ey=i | pic=honey-pot
  The honey is very sweet. / 蜂蜜很甜。
ham·bur·ger | n. 汉堡包 | h=ˈh a=æ m=m b=b ur=ɜː g=ɡ er=ə
  I'd like a hamburger, please. / 请给我一个汉堡包。
  + aid: “汉堡”就是照着 hamburger 的读音来的。
piz·za | n. 披萨 | p=ˈp i=iː zz=ts a=ə
  Let's share the pizza. / 我们一起分这个披萨吧。
  + aid: “披萨”就是照着 pizza 的读音来的。

== doing
ride | v. 骑 | r=r i_e=aɪ d=d | pic=horse-racing
  Can you ride a horse? / 你会骑马吗？
  + forms: 过去式 rode, 现在分词 riding
fly | v. 飞 | f=f l=l y=aɪ
  Birds can fly. / 鸟会飞。
  + scene: cloud 9 -10 13, cloud -8 10 15, eagle 0 0 27
  + forms: 过去式 flew, 现在分词 flying
draw | v. 画画 | d=d r=r aw=ɔː
  I like to draw animals. / 我喜欢画动物。
  + scene: artist-palette -3 3 25, paintbrush 8 -6 17
  + forms: 过去式 drew, 现在分词 drawing
climb | v. 爬 | c=k l=l i=aɪ mb=m | pic=person-climbing
  Monkeys climb trees. / 猴子会爬树。
  + forms: 过去式 climbed, 现在分词 climbing
`;
