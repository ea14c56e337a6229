/**
 * What no player may be called, as children read the names of strangers: insults, ways to a talk elsewhere, and those
 * whom children would obey.
 */

/** Of three in four children. */
const SURNAMES =
  '[王李张刘陈杨黄赵吴周徐孙马朱胡郭何高林郑谢罗梁宋唐许韩冯邓曹彭曾肖田董袁潘于蒋蔡余杜叶程苏魏吕丁任沈姚卢姜崔钟谭陆汪范金石]';

const list = (text: string) => text.trim().split(/\s+/);

/** Honest words that hold an unfit one: a policeman at a crossing, a rolling cake, a helper who sorts the rubbish. */
export const honest = list(`
路口交 人口交 出口交 个性交 女性交 滚蛋糕 死海 废物利用 比较 逼真 逼近 狗屎运 我操作 变态辣 小红书包 无私信念 节约吗 沙比尔
五官方正 图书管理员 图书馆管理员 动物园管理员 badminton
`);

/** Chinese, wherever it stands in a name. Blanks and signs in between don't hide it. */
export const insults = list(`
傻逼 傻比 傻币 傻屄 傻b ^5b$ ^尼玛$ 沙比 沙逼 沙币 傻叉 傻x 傻吊 傻缺 煞笔 杀笔 煞逼 牛逼 牛b 装逼 装b 妈逼 妈b 逗逼 二逼 苦逼 撕逼 狗逼 臭逼 骚逼 死逼 丑逼 贱逼 操逼 草逼
他妈的 你妈的 她妈的 特么的 去你妈 滚你妈 操你妈 草你妈 操你大爷 操你全家 操你祖宗 操他妈 草他妈 我操 卧槽 操死 日你妈 日你娘 (?<![生节假今明昨周])日你 干你娘 干你妈 干死你
草泥马 草尼玛 曹尼玛 操尼玛 日尼玛 去尼玛 滚尼玛 你尼玛 尼玛逼 尼玛死 你妈死 你爸死 死全家 全家死 死妈 杀你 杀了你 砍死 打死你 弄死 去死 找死 该死 滚蛋 滚粗 给我滚 你滚
幹你 王八蛋 王八羔子 混蛋 浑蛋 龟儿子 龟孙子 狗娘养 狗杂种 狗东西 狗日的 狗崽子 杂种 野种 畜生 畜牲 人渣 败类
贱人 贱货 贱种 犯贱 婊 妓女 荡妇 骚货 白痴 智障 弱智 脑残 脑瘫 神经病 精神病 蠢货 蠢猪 蠢驴 废物 丑八怪 死胖子 死肥猪 肥婆 死瘸子 变态 色狼
臭流氓 大流氓 窝囊废 二百五 你是猪 你是狗 是笨蛋 是傻瓜 是傻子 是蠢 是垃圾 是猪头 垃圾人 吃屎 狗屎
肏 艹 屌 屄 淫 嫖 鸡巴 鸡八 屁眼 阴茎 阴道 阴毛 阴部 睾丸 乳房 乳头 大奶子 做爱 性交 色情 口交 肛交 手淫 自慰 射精 强奸 轮奸 强暴 约炮 打炮
裸体 裸照 裸聊 黄片 成人片 三级片 a片 援交 包养 一夜情 约吗 约么 约不约 网恋 处对象 cpdd 毒品 吸毒 贩毒 冰毒 海洛因 赌博 自杀 割腕 纳粹 希特勒 法西斯 支那 黑鬼 日本鬼子
`);

/** Heads of states. */
export const leaders = list(`
习近平 习主席 习大大 毛泽东 毛主席 周恩来 邓小平 江泽民 胡锦涛 温家宝 李克强 特朗普 拜登 普京 泽连斯基 金正恩
`);

/** Chinese and letters that lead to a talk elsewhere. */
export const contacts = list(`
微信 薇信 徽信 葳信 威信号 加威信 v信 vx 加v 加wx wx号 加薇 加qq 加q 加扣 加我 加俺 加群 群号 扣扣 qq号 qq群 q群 企鹅号 wechat
绿泡泡 抖音 小红书 快手号 快手[a-z0-9]{3} 微博 b站搜 dy搜 搜我 手机号 电话号 电话联系 联系电话 联系我 联系方式 找我聊 私聊 私信 私我 扫码 二维码 网址 网站 代练 卖号 ins号 discord telegram whatsapp instagram snapchat wx[a-z0-9]{5} ^[微薇][a-z0-9]{3}
`);

/** Who speaks for the game, as no player does. */
export const officials = list(`
客服 官方 管理员 工作人员 系统消息 系统通知 词屿邮差 admin
`);

/**
 * These sound official as a whole name, with or without a number: "太阳系统帅" and "词屿小勇士" don't. Children obey
 * teachers, and only a surname or a subject makes one: "小老师" and "猫咪老师" are none.
 */
export const offices = list(`
系统 词屿 运营 版主 gm
(我是|你的|你们)?(小?${SURNAMES}|语文|数学|英语)?(老师|校长|(班|教导)?主任)
`);

/** Signs that are read as others: traditional characters as the simple ones above, letters of other scripts as Latin. */
export const readAs = Object.fromEntries(
  list(`
員员 師师 長长 導导 語语 數数 學学 統统 詞词 嶼屿 運运 營营 郵邮 號号 電电 話话 聯联 繫系 係系 網网 掃扫 碼码 維维 練练 賣卖 機机 鵝鹅 綠绿 紅红 書书
媽妈 爺爷 馬马 瑪玛 殺杀 裝装 賤贱 醜丑 騷骚 給给 滾滚 該该 雞鸡 雜杂 種种 渾浑 龜龟 兒儿 孫孙 養养 東东 敗败 類类 貨货 蕩荡 婦妇 癡痴
腦脑 殘残 癱瘫 經经 廢废 豬猪 驢驴 變变 態态 窩窝 頭头 陰阴 莖茎 愛爱 強强 輪轮 約约 黃黄 級级 販贩 賭赌 納纳 習习 澤泽 鄧邓
аa вb еe кk мm нh оo рp сc тt уy хx іi ѕs αa οo νv
`).map(([sign, read]) => [sign, read]),
);

/** English, and letters that stand for Chinese, anywhere in a word. */
export const rudeLetters = list(`
fuck fvck phuck bitch bullshit shithead asshole arsehole dickhead nigger nigga whore slut penis vagina blowjob pornhub faggot retard wanker
caonima cnmb wcnm nmsl
`);

/** These stand within honest words, so they only count alone: "Essex", "grape", and "Shitou", a stone. */
export const rudeWords = list(`
shit shitty fuk fck ass arse cock cunt pussy tit tits boob boobs sex sexy porn rape anal anus cum nazi hitler wtf stfu milf fag moron idiot stupid loser
bastard piss turd twat sb cnm tmd nmb rnm mlgb shabi naocan wangbadan
`);
