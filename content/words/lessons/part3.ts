/** On the way: vehicles, weather and places, feelings, and people who help us. Ends the first island. */
export const part3 = `
== travel
plane | n. 飞机 | p=p l=l a_e=eɪ n=n | pic=airplane
  The plane is in the sky. / 飞机在天上。
  + meaning: A machine with wings that flies. / 有翅膀、会飞的机器
  + phrase: by plane / 坐飞机
ship | n. 轮船 | sh=ʃ i=ɪ p=p
  A big ship is on the sea. / 海上有一艘大轮船。
  + meaning: A very big boat. / 非常大的船
  + lookalike: sheep
boat | n. 小船 | b=b oa=əʊ t=t | pic=sailboat
  My boat is made of paper. / 我的小船是用纸做的。
  + lookalike: coat, goat
tax·i | n. 出租车 | t=ˈt a=æ x=ks i=i
  Let's take a taxi. / 我们坐出租车吧。
  + meaning: You pay the driver, and it takes you home. / 付钱给司机，就能送你回家
  + aid: “的士”就是照着 taxi 的读音来的。

== animals
li·on | n. 狮子 | l=ˈl i=aɪ o=ə n=n
  The lion is sleeping. / 狮子在睡觉。
  + meaning: A big wild cat with long hair round its head. / 头上有一圈长毛的大野猫
el·e·phant | n. 大象 | e=ˈe l=l e=ɪ ph=f a=ə n=n t=t
  An elephant has a long nose. / 大象有长长的鼻子。
  + meaning: A very big animal with a long nose. / 长鼻子的大块头
pan·da | n. 熊猫 | p=ˈp a=æ n=n d=d a=ə
  The panda eats bamboo. / 熊猫吃竹子。
  + meaning: A black and white animal from China. / 来自中国的黑白动物
fox | n. 狐狸 | f=f o=ɒ x=ks
  The fox is clever. / 狐狸很聪明。
  + meaning: A red animal with a big soft tail. / 长着蓬松大尾巴的红色动物
  + forms: 复数 foxes
  + lookalike: box

== weather
cloud | n. 云 | c=k l=l ou=aʊ d=d
  That cloud looks like a dog. / 那朵云像一只狗。
  + meaning: It is white or grey and floats in the sky. / 飘在天上，白色或灰色
rain | n. 雨 | r=r ai=eɪ n=n | pic=cloud-with-rain
  The rain has stopped. / 雨停了。
  + meaning: Water that falls from the sky. / 从天上落下来的水
  + lookalike: train
snow | n. 雪 | s=s n=n ow=əʊ | pic=snowflake
  The snow is white. / 雪是白色的。
  + meaning: Soft white ice that falls in winter. / 冬天落下的柔软白冰
wind | n. 风 | w=w i=ɪ n=n d=d | pic=wind-face
  The wind is strong today. / 今天风很大。
  + meaning: Air that moves. / 流动的空气

== school
pen·cil | n. 铅笔 | p=ˈp e=e n=n c=s i=ə l=l
  I draw with a pencil. / 我用铅笔画画。
  + meaning: You can rub out what it writes. / 写错了可以擦掉的笔
  + phrase: a pencil box / 铅笔盒
cray·on | n. 蜡笔 | c=ˈk r=r ay=eɪ o=ə n=n
  The red crayon is mine. / 红色的蜡笔是我的。
scis·sors | n. 剪刀 | sc=ˈs i=ɪ ss=z or=ə s=z
  Cut the paper with scissors. / 用剪刀剪纸。
  + meaning: You cut paper with them. / 用来剪纸的工具
  + phrase: a pair of scissors / 一把剪刀
pa·per | n. 纸 | p=ˈp a=eɪ p=p er=ə | pic=page-facing-up
  I need some paper. / 我需要一些纸。
  + meaning: You write and draw on it. / 用来写字画画的东西
  + phrase: a piece of paper / 一张纸

== feelings
hap·py | adj. 快乐的 | h=ˈh a=æ pp=p y=i | pic=grinning-face
  I am happy today. / 我今天很快乐。
  + meaning: You feel like this on your birthday. / 过生日时的心情
  + like: glad
  + opposite: sad
sad | adj. 难过的 | s=s a=æ d=d | pic=crying-face
  Don't be sad. / 别难过。
  + meaning: You feel like this when you lose a toy. / 丢了玩具时的心情
  + opposite: happy
an·gry | adj. 生气的 | a=ˈæ n=ŋ g=ɡ r=r y=i | pic=angry-face
  Are you angry with me? / 你对我生气了吗？
  + lookalike: hungry
tired | adj. 累的 | t=ˈt i=aɪ re=ə d=d | pic=yawning-face
  I am tired after the race. / 跑完比赛我累了。
  + meaning: You feel like this when you need to sleep. / 想睡觉时的感觉

== colours and numbers
nine | num. 九 | n=n i_e=aɪ n=n | pic=keycap-9
  It is nine now. / 现在九点了。
ten | num. 十 | t=t e=e n=n | pic=keycap-10
  I can count to ten. / 我能数到十。
  + lookalike: pen
ze·ro | num. 零 | z=ˈz e=ɪə r=r o=əʊ | pic=keycap-0
  Three, two, one, zero! / 三、二、一、零！
hun·dred | num. 一百 | h=ˈh u=ʌ n=n d=d r=r e=ə d=d | pic=hundred-points
  I know a hundred words. / 我认识一百个单词。

== colours and numbers
black | adj. 黑色的 | b=b l=l a=æ ck=k | pic=black-circle
  My cat is black. / 我的猫是黑色的。
  + opposite: white
white | adj. 白色的 | wh=w i_e=aɪ t=t | pic=white-circle
  The rabbit is white. / 这只兔子是白色的。
  + opposite: black
pink | adj. 粉红色的 | p=p i=ɪ n=ŋ k=k
  She has a pink hat. / 她有一顶粉红色的帽子。
  + scene: red-circle 0 0 32 light=1.6 glass=#ff8fc8/0.85
brown | adj. 棕色的 | b=b r=r ow=aʊ n=n | pic=brown-circle
  The bear is brown. / 这只熊是棕色的。

== play
toy | n. 玩具 | t=t oy=ɔɪ
  This is my favourite toy. / 这是我最喜欢的玩具。
  + scene: teddy-bear -5 -3 23, automobile 6 9 18
  + meaning: A thing that children play with. / 孩子们玩的东西
  + lookalike: boy
gui·tar | n. 吉他 | gu=ɡ i=ɪ t=ˈt ar=ɑː
  He plays the guitar. / 他弹吉他。
  + aid: “吉他”就是照着 guitar 的读音来的。
pi·an·o | n. 钢琴 | p=p i=i a=ˈæ n=n o=əʊ | pic=musical-keyboard
  I play the piano after school. / 我放学后弹钢琴。
  + meaning: It has black and white keys. / 有黑键和白键的乐器
  + phrase: play the piano / 弹钢琴
bal·loon | n. 气球 | b=b a=ə ll=ˈl oo=uː n=n
  The balloon flew away. / 气球飞走了。
  + meaning: It is full of air and flies up. / 里面有气、会往上飞
  + phrase: a hot air balloon / 热气球

== home
light | n. 灯 | l=l igh=aɪ t=t | pic=light-bulb
  The light is on. / 灯亮着。
so·fa | n. 沙发 | s=ˈs o=əʊ f=f a=ə | pic=couch-and-lamp
  The dog is on the sofa. / 狗在沙发上。
  + meaning: A long soft seat for two or more people. / 能坐两三个人的软椅子
  + aid: “沙发”就是照着 sofa 的读音来的。
phone | n. 电话 | ph=f o_e=əʊ n=n | pic=telephone
  The phone is ringing. / 电话响了。
  + phrase: answer the phone / 接电话
key | n. 钥匙 | k=k ey=iː
  I can't find my key. / 我找不到钥匙了。
  + meaning: It opens a door. / 用来开门的东西

== doing
eat | v. 吃 | ea=iː t=t | cut=ea·t
  I eat breakfast at seven. / 我七点吃早饭。
  + scene: face-savoring-food 0 -5 22, fork-and-knife-with-plate 0 8 21
  + forms: 过去式 ate, 现在分词 eating
  + lookalike: meat
drink | v. 喝 | d=d r=r i=ɪ n=ŋ k=k
  I drink water when I am hot. / 我热的时候喝水。
  + scene: boy -4 -2 25, cup-with-straw 7 7 18
  + forms: 过去式 drank, 现在分词 drinking
sleep | v. 睡觉 | s=s l=l ee=iː p=p | pic=person-in-bed
  Babies sleep a lot. / 婴儿睡得很多。
  + forms: 过去式 slept, 现在分词 sleeping
cook | v. 做饭 | c=k oo=ʊ k=k
  My father can cook. / 我爸爸会做饭。
  + scene: cook -3 -1 29, cooking 7 9 16
  + meaning: To make food ready to eat. / 把食物做熟
  + forms: 过去式 cooked, 现在分词 cooking
  + lookalike: book

== food
to·ma·to | n. 西红柿 | t=t o=ə m=ˈm a=ɑː/eɪ t=t o=əʊ
  The tomato is red. / 西红柿是红色的。
  + forms: 复数 tomatoes
po·ta·to | n. 土豆 | p=p o=ə t=ˈt a=eɪ t=t o=əʊ
  I like potato soup. / 我喜欢土豆汤。
  + forms: 复数 potatoes
car·rot | n. 胡萝卜 | c=ˈk a=æ rr=r o=ə t=t
  The rabbit eats a carrot. / 兔子在吃胡萝卜。
  + meaning: A long orange vegetable. / 长长的橙色蔬菜
corn | n. 玉米 | c=k or=ɔː n=n | pic=ear-of-corn
  The corn is sweet. / 玉米甜甜的。

== animals
frog | n. 青蛙 | f=f r=r o=ɒ g=ɡ
  The frog jumps into the water. / 青蛙跳进水里。
  + meaning: A small green animal that jumps. / 会跳的绿色小动物
mouse | n. 老鼠 | m=m ou=aʊ s=s e=
  The mouse likes cheese. / 老鼠喜欢奶酪。
  + meaning: A small animal with a long tail. / 长尾巴的小动物
  + forms: 复数 mice
sheep | n. 绵羊 | sh=ʃ ee=iː p=p | pic=ewe
  The sheep is eating grass. / 绵羊在吃草。
  + meaning: A farm animal that gives us wool. / 给我们羊毛的动物
  + forms: 复数 sheep
  + lookalike: ship
goat | n. 山羊 | g=ɡ oa=əʊ t=t
  The goat is on the hill. / 山羊在小山上。
  + lookalike: boat, coat

== travel
road | n. 马路 | r=r oa=əʊ d=d | pic=motorway
  Look before you cross the road. / 过马路前先看一看。
  + meaning: Cars and buses go along it. / 汽车走的路
  + phrase: cross the road / 过马路
bridge | n. 桥 | b=b r=r i=ɪ dge=dʒ | pic=bridge-at-night
  We walk over the bridge. / 我们走过这座桥。
  + meaning: It takes you over a river. / 带你过河的路
ho·tel | n. 酒店 | h=h o=əʊ t=ˈt e=e l=l
  The hotel is by the sea. / 酒店在海边。
  + meaning: You sleep there when you travel. / 旅行时睡觉的地方
tick·et | n. 票 | t=ˈt i=ɪ ck=k e=ɪ t=t
  Here is your ticket. / 这是你的票。
  + meaning: You need it to get on the train. / 上火车要用到它
  + phrase: a train ticket / 火车票

== weather
flow·er | n. 花 | f=ˈf l=l ow=aʊ er=ə | pic=hibiscus
  This flower smells good. / 这朵花真香。
leaf | n. 树叶 | l=l ea=iː f=f | pic=maple-leaf
  A red leaf is on the road. / 路上有一片红叶。
  + meaning: A flat green part of a tree. / 树上扁扁的绿色部分
  + forms: 复数 leaves
sea | n. 大海 | s=s ea=iː | pic=water-wave
  The sea is blue. / 大海是蓝色的。
  + meaning: A lot of salt water. / 很大很大的一片咸水
moun·tain | n. 山 | m=ˈm ou=aʊ n=n t=t ai=ə n=n
  The mountain is very high. / 这座山很高。
  + meaning: A very high hill. / 非常高的山丘

== people
teach·er | n. 老师 | t=ˈt ea=iː ch=tʃ er=ə
  Our teacher is kind. / 我们的老师很和蔼。
  + meaning: Someone who helps you learn. / 帮助你学习的人
  + root: teach（教）+ er（做这件事的人）
doc·tor | n. 医生 | d=ˈd o=ɒ c=k t=t or=ə | pic=health-worker
  The doctor helps sick people. / 医生帮助生病的人。
  + meaning: Someone who makes sick people well. / 把病人治好的人
farm·er | n. 农民 | f=ˈf ar=ɑː m=m er=ə
  The farmer has ten cows. / 这位农民有十头奶牛。
  + meaning: Someone who grows our food. / 种出我们食物的人
  + root: farm（农场）+ er（在那里干活的人）
po·lice | n. 警察 | p=p o=ə l=ˈl i_e=iː c=s | pic=police-officer
  Call the police! / 快叫警察！
friend | n. 朋友 | f=f r=r ie=e n=n d=d
  You are my best friend. / 你是我最好的朋友。
  + scene: boy -8 3 18, girl 8 3 18, red-heart 0 -11 9
  + meaning: Someone you like to play with. / 你喜欢和他一起玩的人
  + phrase: make friends / 交朋友
`;
