/** School and town, royal people, more feelings, and the first verbs of two words. */
export const part5 = `
== home
um·brel·la | n. 雨伞 | u=ʌ m=m b=ˈb r=r e=e ll=l a=ə
  Take your umbrella with you. / 带上你的雨伞。
  + meaning: It keeps you dry in the rain. / 下雨时让你不被淋湿
coat | n. 外套 | c=k oa=əʊ t=t
  My coat is warm. / 我的外套很暖和。
  + lookalike: boat, goat
glove | n. 手套 | g=ɡ l=l o=ʌ v=v e= | pic=gloves
  I lost a glove. / 我丢了一只手套。
  + phrase: a pair of gloves / 一副手套
  + lookalike: love
scarf | n. 围巾 | s=s c=k ar=ɑː f=f
  Grandma made me a scarf. / 奶奶给我织了一条围巾。
  + forms: 复数 scarves

== school
school | n. 学校 | s=s ch=k oo=uː l=l
  My school is near my home. / 我的学校离家很近。
  + meaning: A place where children learn. / 孩子们学习的地方
  + phrase: go to school / 上学
com·pu·ter | n. 电脑 | c=k o=ə m=m p=ˈp u=juː t=t er=ə | pic=desktop-computer
  We use a computer at school. / 我们在学校用电脑。
  + meaning: A machine that works with words and numbers. / 处理文字和数字的机器
bell | n. 铃 | b=b e=e ll=l
  The bell rings at eight. / 铃声八点响起。
let·ter | n. 信 | l=ˈl e=e tt=t er=ə | pic=envelope
  I write a letter to Grandma. / 我给奶奶写信。
  + meaning: You write it, and the post takes it to a friend. / 写好以后寄给朋友

== people
king | n. 国王 | k=k i=ɪ ng=ŋ
  The king lives in a castle. / 国王住在城堡里。
  + scene: man-beard 0 4 25, crown 0 -9 17
  + meaning: A man who rules a country. / 统治国家的男人
  + opposite: queen
  + lookalike: sing
queen | n. 女王 | q=k u=w ee=iː n=n | cut=qu·een pic=princess
  The queen has a crown. / 女王有一顶王冠。
  + meaning: A woman who rules a country. / 统治国家的女人
  + opposite: king
prince | n. 王子 | p=p r=r i=ɪ n=n c=s e=
  The prince has a white horse. / 王子有一匹白马。
  + opposite: princess
he·ro | n. 英雄 | h=ˈh e=ɪə r=r o=əʊ | pic=person-superhero
  You are my hero! / 你是我的英雄！
  + meaning: Someone who is very brave. / 非常勇敢的人
  + forms: 复数 heroes

== feelings
scared | adj. 害怕的 | s=s c=k are=eə d=d | pic=fearful-face
  Don't be scared. I am here. / 别害怕，有我在。
  + opposite: brave
sleep·y | adj. 困倦的 | s=ˈs l=l ee=iː p=p y=i | pic=sleepy-face
  The baby is sleepy. / 宝宝困了。
  + root: sleep（睡觉）+ y（……的）
fun·ny | adj. 好笑的 | f=ˈf u=ʌ nn=n y=i | pic=zany-face
  That is a funny story. / 那是个好笑的故事。
love | v. 爱 | l=l o=ʌ v=v e= | pic=red-heart
  I love my family. / 我爱我的家人。
  + forms: 过去式 loved
  + opposite: hate
  + lookalike: glove

== travel
cit·y | n. 城市 | c=ˈs i=ɪ t=t y=i | pic=cityscape
  The city is big and busy. / 这座城市又大又热闹。
  + forms: 复数 cities
hos·pi·tal | n. 医院 | h=ˈh o=ɒ s=s p=p i=ɪ t=t a=ə l=l
  The doctor works in a hospital. / 医生在医院工作。
  + meaning: A place for sick people. / 病人去的地方
park | n. 公园 | p=p ar=ɑː k=k
  We fly kites in the park. / 我们在公园里放风筝。
  + scene: deciduous-tree -8 -3 23, playground-slide 6 5 20
farm | n. 农场 | f=f ar=ɑː m=m
  There are cows on the farm. / 农场里有奶牛。
  + scene: house-with-garden -5 -4 23, cow 8 7 17, chicken -9 11 9
  + meaning: A place with animals and fields. / 有动物和田地的地方

== body
tooth | n. 牙齿 | t=t oo=uː th=θ
  My tooth is loose. / 我的牙齿松动了。
  + forms: 复数 teeth
hair | n. 头发 | h=h air=eə | pic=person-curly-hair
  Her hair is long. / 她的头发很长。
  + lookalike: chair
face | n. 脸 | f=f a_e=eɪ c=s | pic=slightly-smiling-face
  Wash your face, please. / 请洗脸。
tongue | n. 舌头 | t=t o=ʌ ngue=ŋ | pic=face-with-tongue
  The dog puts out its tongue. / 小狗吐着舌头。

== doing
wake up | v. 醒来 | w=w a_e=eɪ k=k u=ˈʌ p=p
  I wake up at seven. / 我七点醒来。
  + scene: boy -7 -4 15, bed -1 3 26, alarm-clock 9 -9 13
  + forms: 过去式 woke up
  + apart: Wake me up at seven. / 七点叫醒我。
pick up | v. 捡起 | p=p i=ɪ ck=k u=ˈʌ p=p
  Please pick up the paper. / 请把纸捡起来。
  + scene: page-facing-up -5 8 16 turn=-16, pinching-hand -3 -5 17, up-arrow 12 0 9
  + forms: 过去式 picked up
  + apart: Pick it up, please. / 请把它捡起来。
put on | v. 穿上 | p=p u=ʊ t=t o=ˈɒ n=n
  You can put on your boots now. / 你可以穿上靴子了。
  + scene: t-shirt -8 6 17, boy -8 -5 14, coat 9 1 17, left-arrow 1 -11 7
  + forms: 过去式 put on
  + opposite: take off
  + apart: Your coat is here. Put it on. / 你的外套在这里，穿上吧。
take off | v. 脱下 | t=t a_e=eɪ k=k o=ˈɒ/ɔː ff=f
  Please take off your shoes. / 请脱下鞋子。
  + scene: t-shirt -8 6 17, boy -8 -5 14, coat 9 1 17, right-arrow 1 -11 7
  + forms: 过去式 took off
  + opposite: put on
  + apart: Your hat is wet. Take it off. / 你的帽子湿了，摘下来吧。

== doing
turn on | v. 打开 | t=t ur=ɜː n=n o=ˈɒ n=n
  Can you turn on the light? / 你能打开灯吗？
  + scene: sun 0 -2 32 opacity=0.6, light-bulb 0 1 22
  + forms: 过去式 turned on
  + opposite: turn off
  + apart: It is dark. Turn the light on. / 天黑了，把灯打开。
turn off | v. 关掉 | t=t ur=ɜː n=n o=ˈɒ/ɔː ff=f
  Please turn off the TV. / 请关掉电视。
  + scene: light-bulb 0 1 24 colour=0 light=0.7, cross-mark 10 10 10
  + forms: 过去式 turned off
  + opposite: turn on
  + apart: Turn it off and go to bed. / 关掉它，去睡觉吧。
clean up | v. 打扫干净 | c=k l=l ea=iː n=n u=ˈʌ p=p
  We clean up our classroom. / 我们把教室打扫干净。
  + scene: broom -3 1 28, sparkles 10 -8 13
  + forms: 过去式 cleaned up
  + apart: My room is a mess. I clean it up. / 我的房间很乱，我来打扫干净。
write down | v. 记下 | wr=r i_e=aɪ t=t d=ˈd ow=aʊ n=n | pic=memo
  I write down new words. / 我把新单词记下来。
  + forms: 过去式 wrote down
  + apart: Write it down, please. / 请把它记下来。

== doing
put away | v. 收好 | p=p u=ʊ t=t a=ə w=ˈw ay=eɪ
  I put away my toys. / 我把玩具收好。
  + scene: teddy-bear -4 -6 16, basket -4 6 20, down-arrow 12 -5 9
  + forms: 过去式 put away
  + apart: Put your books away. / 把你的书收好。
blow out | v. 吹灭 | b=b l=l ow=əʊ ou=ˈaʊ t=t
  Now blow out the candles! / 现在吹灭蜡烛吧！
  + scene: wind-face -8 0 19, candle 9 2 20
  + forms: 过去式 blew out
  + apart: Make a wish and blow them out. / 许个愿，把它们吹灭。
wash | v. 洗 | w=w a=ɒ sh=ʃ
  I wash my hands before lunch. / 我午饭前洗手。
  + scene: palms-up-together 0 6 25, soap -1 -6 15, bubbles 10 -9 11
  + forms: 过去式 washed, 现在分词 washing
think | v. 想 | th=θ i=ɪ n=ŋ k=k | pic=thinking-face
  Let me think. / 让我想想。
  + forms: 过去式 thought, 现在分词 thinking

== food
tea | n. 茶 | t=t ea=iː | pic=teacup-without-handle
  Grandpa drinks tea every day. / 爷爷每天喝茶。
juice | n. 果汁 | j=dʒ ui=uː c=s e= | pic=beverage-box
  I would like some juice. / 我想喝点果汁。
  + phrase: apple juice / 苹果汁
bread | n. 面包 | b=b r=r ea=e d=d
  The bread is still warm. / 面包还热着呢。
meat | n. 肉 | m=m ea=iː t=t | pic=meat-on-bone
  The lion eats meat. / 狮子吃肉。
  + lookalike: eat

== weather
fire | n. 火 | f=ˈf i=aɪ re=ə
  Don't play with fire. / 不要玩火。
ice | n. 冰 | i_e=aɪ c=s | cut=i·ce
  Ice is very cold. / 冰很凉。
  + lookalike: rice
stone | n. 石头 | s=s t=t o_e=əʊ n=n | pic=rock
  This stone is smooth. / 这块石头很光滑。
wood | n. 木头 | w=w oo=ʊ d=d
  The table is made of wood. / 这张桌子是木头做的。

== school
mu·sic | n. 音乐 | m=ˈm u=juː s=z i=ɪ c=k | pic=musical-notes
  We have music on Monday. / 我们星期一上音乐课。
pic·ture | n. 图画 | p=ˈp i=ɪ c=k t=tʃ ure=ə | pic=framed-picture
  I draw a picture of my dog. / 我给我的狗画了一张图画。
note·book | n. 笔记本 | n=ˈn o_e=əʊ t=t b=b oo=ʊ k=k
  My notebook is full of words. / 我的笔记本里写满了单词。
  + root: note（记录）+ book（本子）
map | n. 地图 | m=m a=æ p=p | pic=world-map
  We find the island on the map. / 我们在地图上找到了那座岛。
  + meaning: A picture that shows you the way. / 告诉你怎么走的图

== doing
laugh | v. 大笑 | l=l au=ɑː/æ gh=f | pic=grinning-squinting-face
  You make me laugh. / 你让我大笑。
  + forms: 过去式 laughed, 现在分词 laughing
  + opposite: cry
cry | v. 哭 | c=k r=r y=aɪ | pic=loudly-crying-face
  Don't cry, little one. / 别哭，小家伙。
  + forms: 过去式 cried, 现在分词 crying
  + opposite: laugh

== weather
world | n. 世界 | w=w or=ɜː l=l d=d | pic=globe-showing-asia-australia
  The world is big and beautiful. / 世界又大又美丽。
  + meaning: All the places and people there are. / 所有的地方和所有的人
  + phrase: all over the world / 全世界
`;
