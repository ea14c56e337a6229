/** What a child sees, holds and eats every day. */
export const part1 = `
== animals
cat | n. 猫 | c=k a=æ t=t
  The cat is on my bed. / 猫在我的床上。
  + meaning: A small animal that says miaow. / 会喵喵叫的小动物
  + lookalike: hat
dog | n. 狗 | d=d o=ɒ/ɔː g=ɡ
  My dog can run fast. / 我的狗跑得很快。
  + meaning: An animal that is a good friend of people. / 人类的好朋友
  + phrase: walk the dog / 遛狗
pig | n. 猪 | p=p i=ɪ g=ɡ
  The pig is pink. / 这头猪是粉红色的。
  + meaning: A farm animal with a flat nose. / 农场里鼻子扁扁的动物
duck | n. 鸭子 | d=d u=ʌ ck=k
  The duck can swim. / 鸭子会游泳。
  + meaning: A bird that swims and says quack. / 会游泳、嘎嘎叫的鸟

== home
hat | n. 帽子 | h=h a=æ t=t | pic=top-hat
  I like your hat. / 我喜欢你的帽子。
  + meaning: You wear it on your head. / 戴在头上的东西
  + lookalike: cat
cup | n. 杯子 | c=k u=ʌ p=p | pic=mug
  This cup is for you. / 这个杯子给你用。
  + meaning: You drink from it. / 喝水用的东西
  + phrase: a cup of tea / 一杯茶
box | n. 盒子 | b=b o=ɒ x=ks | pic=package
  What is in the box? / 盒子里有什么？
  + meaning: You put things in it and close it. / 装东西、能盖上的盒子
  + forms: 复数 boxes
  + lookalike: fox
bed | n. 床 | b=b e=e d=d
  I go to bed at nine. / 我九点上床睡觉。
  + meaning: You sleep on it at night. / 晚上睡觉的地方
  + phrase: go to bed / 上床睡觉
  + lookalike: red

== animals
horse | n. 马 | h=h or=ɔː s=s e=
  The horse runs fast. / 这匹马跑得很快。
  + meaning: A big animal that people ride. / 人们骑的大动物
cow | n. 奶牛 | c=k ow=aʊ
  The cow gives us milk. / 奶牛给我们牛奶。
  + meaning: A farm animal that gives milk. / 农场里产奶的动物
fish | n. 鱼 | f=f i=ɪ sh=ʃ
  A fish lives in water. / 鱼生活在水里。
  + meaning: An animal that lives in water. / 生活在水里的动物
  + forms: 复数 fish
bird | n. 鸟 | b=b ir=ɜː d=d
  The bird is in the tree. / 小鸟在树上。
  + meaning: An animal with wings. / 有翅膀的动物

== school
book | n. 书 | b=b oo=ʊ k=k | pic=open-book
  I read a book every day. / 我每天都看书。
  + meaning: Many pages with words and pictures. / 有很多页文字和图画的东西
  + phrase: read a book / 看书
  + lookalike: cook
pen | n. 钢笔 | p=p e=e n=n | pic=fountain-pen
  Can I use your pen? / 我可以用你的钢笔吗？
  + meaning: You write with it. / 用来写字的东西
  + lookalike: ten
bag | n. 书包 | b=b a=æ g=ɡ | pic=backpack
  My books are in my bag. / 我的书在书包里。
  + meaning: You carry your things in it. / 用来装东西的包
ru·ler | n. 尺子 | r=ˈr u=uː l=l er=ə | pic=straight-ruler
  This ruler is long. / 这把尺子很长。
  + meaning: You draw straight lines with it. / 用来画直线的工具

== food
ap·ple | n. 苹果 | a=ˈæ pp=p le=əl | pic=red-apple
  I eat an apple every day. / 我每天吃一个苹果。
  + meaning: A round red or green fruit. / 红色或绿色的圆水果
  + phrase: an apple tree / 一棵苹果树
egg | n. 鸡蛋 | e=e gg=ɡ | cut=e·gg
  I'd like an egg, please. / 请给我一个鸡蛋。
  + meaning: It comes from a hen. / 母鸡下的蛋
milk | n. 牛奶 | m=m i=ɪ l=l k=k | pic=glass-of-milk
  I drink milk at breakfast. / 我早餐喝牛奶。
  + meaning: A white drink from cows. / 奶牛产的白色饮料
  + phrase: a glass of milk / 一杯牛奶
cake | n. 蛋糕 | c=k a_e=eɪ k=k | pic=shortcake
  I like this cake. / 我喜欢这个蛋糕。
  + meaning: Sweet food for a birthday. / 过生日吃的甜点
  + phrase: a birthday cake / 生日蛋糕

== weather
sun | n. 太阳 | s=s u=ʌ n=n
  The sun is warm today. / 今天的太阳暖洋洋的。
  + meaning: It gives us light and warms the day. / 白天给我们光和温暖
  + lookalike: run
moon | n. 月亮 | m=m oo=uː n=n | pic=crescent-moon
  Look at the moon! / 看那月亮！
  + meaning: You see it in the sky at night. / 晚上天上能看见的
star | n. 星星 | s=s t=t ar=ɑː
  I can see a star. / 我能看见一颗星星。
  + meaning: A small light in the night sky. / 夜空里的小亮点
tree | n. 树 | t=t r=r ee=iː | pic=deciduous-tree
  An old tree stands by my house. / 我家旁边有一棵老树。
  + meaning: A tall plant with leaves. / 长着叶子的高大植物
  + lookalike: three

== play
ball | n. 球 | b=b a=ɔː ll=l | pic=soccer-ball
  Throw the ball to me! / 把球扔给我！
  + meaning: A round toy to throw and kick. / 可以扔、可以踢的圆玩具
  + phrase: play with a ball / 玩球
kite | n. 风筝 | k=k i_e=aɪ t=t
  My kite flies high. / 我的风筝飞得很高。
  + meaning: A toy that flies in the wind. / 在风里飞的玩具
  + phrase: fly a kite / 放风筝
drum | n. 鼓 | d=d r=r u=ʌ m=m
  I can play the drum. / 我会打鼓。
  + meaning: You hit it to make music. / 敲一敲就有音乐的乐器
  + phrase: play the drum / 打鼓
ro·bot | n. 机器人 | r=ˈr o=əʊ b=b o=ɒ t=t
  The robot can dance. / 这个机器人会跳舞。
  + meaning: A machine that can move and work. / 会动、会干活的机器

== travel
car | n. 小汽车 | c=k ar=ɑː | pic=automobile
  We go there by car. / 我们坐小汽车去那里。
  + meaning: It has four wheels and takes you places. / 有四个轮子、带你去各处的车
  + phrase: by car / 坐小汽车
bus | n. 公共汽车 | b=b u=ʌ s=s
  I go to school by bus. / 我坐公共汽车上学。
  + meaning: A big car for many people. / 能坐很多人的大车
  + forms: 复数 buses
  + aid: “巴士”就是照着 bus 的读音来的。
bike | n. 自行车 | b=b i_e=aɪ k=k | pic=bicycle
  I can ride a bike. / 我会骑自行车。
  + meaning: It has two wheels and no engine. / 两个轮子、没有发动机的车
  + phrase: ride a bike / 骑自行车
train | n. 火车 | t=t r=r ai=eɪ n=n | pic=locomotive
  The train is very long. / 火车很长。
  + meaning: It runs on rails. / 在铁轨上跑的车
  + phrase: take a train / 坐火车
  + lookalike: rain

== body
eye | n. 眼睛 | eye=aɪ | cut=e·ye
  Close one eye. / 闭上一只眼睛。
  + meaning: You see with it. / 用它看东西
ear | n. 耳朵 | ear=ɪə | cut=e·ar
  My left ear hurts. / 我的左耳朵疼。
  + meaning: You hear with it. / 用它听声音
  + lookalike: pear, bear
nose | n. 鼻子 | n=n o_e=əʊ s=z
  Touch your nose. / 摸摸你的鼻子。
  + meaning: You smell with it. / 用它闻气味
mouth | n. 嘴巴 | m=m ou=aʊ th=θ
  Open your mouth, please. / 请张开嘴巴。
  + meaning: You eat and speak with it. / 用它吃东西和说话

== people
boy | n. 男孩 | b=b oy=ɔɪ
  The boy has a red ball. / 这个男孩有一个红色的球。
  + opposite: girl
  + lookalike: toy
girl | n. 女孩 | g=ɡ ir=ɜː l=l
  The girl can sing. / 这个女孩会唱歌。
  + opposite: boy
ba·by | n. 婴儿 | b=ˈb a=eɪ b=b y=i
  The baby is asleep. / 婴儿睡着了。
  + meaning: A very young child. / 很小很小的孩子
  + forms: 复数 babies
man | n. 男人 | m=m a=æ n=n
  That man is my teacher. / 那个男人是我的老师。
  + forms: 复数 men
  + opposite: woman
`;
