/** The story of the word isles, as a picture book. */

/** What the backgrounds show. */
const backdrops = {
  bg1: 'The word isles on a sunny day: six small islands, a village, and things with friendly faces.',
  bg2: 'The same isles at night in a storm, dark waves all round.',
  bg3: 'The village upside down: monsters the size of cats on roofs, in trees and in boats.',
  bg4: 'The beach at dawn, with a warm light over the sea.',
  bg5: 'The village square with a big tree, flags and a cake on a table.',
  bg6: 'The harbour with a signpost and a view of all six islands.',
};

interface Step {
  title: string;
  dialog: string;
  en: string;
  bg: keyof typeof backdrops;
  person1?: string;
  person2?: string;
  /** Pictures of a comic: 1 to 5, 6 to 9 and 10 to 13 make a page each. */
  cartoons?: number[];
}

const chief = '老村长';
const teller = '旁白';
/** Stands for the role of the player. */
const player = 'rolename';
const frey = '村长frey';

const pause = (bg: Step['bg'], more: Partial<Step> = {}): Step => ({
  title: '',
  dialog: '',
  en: '',
  bg,
  ...more,
});

const steps: Step[] = [
  {
    title: teller,
    dialog: '很久很久以前，海上有一群会说话的小岛，名叫词屿。',
    en: 'Long, long ago, there were talking islands in the sea: the Word Isles.',
    bg: 'bg1',
  },
  {
    title: teller,
    dialog: '岛上的每样东西都有自己的单词。喊一声 cake，蛋糕就会跑过来！',
    en: 'Everything there had its own word. Call "cake", and a cake came running!',
    bg: 'bg1',
    cartoons: [1],
  },
  {
    title: teller,
    dialog: '大家唱着单词干活，连小鱼都会说：早上好！',
    en: 'People sang words while they worked. Even the fish said, "Good morning!"',
    bg: 'bg1',
    cartoons: [1, 2],
  },
  {
    title: teller,
    dialog: '有一天，海底深渊里醒来一个大家伙。它的肚子咕噜噜地响。',
    en: 'One day, something very big woke up in the deep sea. Its tummy rumbled.',
    bg: 'bg2',
  },
  {
    title: '',
    dialog: '我是深渊大魔王！好饿呀！这些单词闻起来真香！',
    en: 'I am the King of the Deep! I am so hungry! These words smell so good!',
    bg: 'bg2',
  },
  {
    title: teller,
    dialog: '它张开大嘴，咕咚！一口吞下了岛上的大词典。',
    en: 'It opened its big mouth and... gulp! It ate the great dictionary of the isles.',
    bg: 'bg2',
  },
  {
    title: teller,
    dialog: '可是它吃得太快，忍不住打了一个好大好大的嗝。',
    en: 'But it ate too fast. Now it had to burp, and it was a very, very big burp.',
    bg: 'bg2',
  },
  {
    title: teller,
    dialog: '嗝——！单词飞得满天都是，落下来就变成了一只只单词怪物！',
    en: 'Burp! The words flew everywhere and came down as word monsters!',
    bg: 'bg3',
  },
  pause('bg3', { cartoons: [3] }),
  {
    title: teller,
    dialog: '从那天起，词屿乱了套。没有了单词，谁也说不清自己想要什么。',
    en: 'From that day on, everything was a mess. Without words, nobody could ask for anything.',
    bg: 'bg3',
    cartoons: [3],
  },
  {
    title: teller,
    dialog: '面包师想要一袋面粉，人家却给他牵来一只绵羊。',
    en: 'The baker asked for some flour, and they brought him a sheep.',
    bg: 'bg3',
    cartoons: [3, 4],
  },
  {
    title: chief,
    dialog: '我想要一把雨伞，他们给我端来一碗面条！',
    en: 'I asked for an umbrella, and they brought me a bowl of noodles!',
    bg: 'bg3',
    cartoons: [3, 4, 5],
  },
  {
    title: chief,
    dialog: '我是词屿的老村长 Frey。我的胡子，就是这么愁白的。',
    en: 'I am Frey, the old chief of the Word Isles. That is how my beard turned white.',
    bg: 'bg3',
    person1: frey,
  },
  {
    title: chief,
    dialog: '古老的石碑上写着：会有一个爱学习的孩子，从远方来帮我们。',
    en: 'The old stone says: a child who loves to learn will come from far away and help us.',
    bg: 'bg4',
    person1: frey,
  },
  {
    title: chief,
    dialog: '我等啊等，等了一千年，等得石碑上都长出蘑菇了。',
    en: 'I waited and waited for a thousand years. Mushrooms have grown on the stone!',
    bg: 'bg4',
    person1: frey,
  },
  {
    title: chief,
    dialog: '咦？海面上有一道光！快看！',
    en: 'Oh! There is a light on the sea. Look!',
    bg: 'bg4',
    person1: frey,
  },
  pause('bg4'),
  pause('bg4'),
  {
    title: teller,
    dialog: '光里走出来一个孩子。没错，就是你！',
    en: 'A child stepped out of the light. Yes, it was you!',
    bg: 'bg4',
    person1: 'role',
  },
  {
    title: chief,
    dialog: '你终于来了！让我揉揉眼睛……嗯，果然一脸聪明！',
    en: 'You are here at last! Let me rub my eyes... Yes, you do look clever!',
    bg: 'bg4',
    person1: 'role',
    person2: frey,
  },
  {
    title: chief,
    dialog: '别担心，你不是一个人。我给你找了三个小伙伴。',
    en: 'Do not worry. You are not alone. I have three little friends for you.',
    bg: 'bg5',
    person1: 'role',
    person2: frey,
  },
  {
    title: chief,
    dialog: '他们有点吵，有点馋，不过心肠特别好。',
    en: 'They are a bit loud and always hungry, but they have very kind hearts.',
    bg: 'bg5',
    person1: 'role',
    person2: frey,
  },
  pause('bg5', { person2: 'petall' }),
  {
    title: 'Bugo',
    dialog: '我是 Bugo！我跑得比闪电还快，就是常常跑错方向。',
    en: 'I am Bugo! I run faster than lightning, but often the wrong way.',
    bg: 'bg5',
    person2: 'pet1',
  },
  {
    title: 'Lola',
    dialog: '我是 Lola。我会魔法！昨天把自己的尾巴变没了，今天才找回来。',
    en: 'I am Lola. I do magic! Yesterday I made my tail disappear. I found it today.',
    bg: 'bg5',
    person2: 'pet2',
  },
  {
    title: 'Moe',
    dialog: '我是 Moe。我会喷水……呃，现在还只会吐泡泡。',
    en: 'I am Moe. I can shoot water... well, only bubbles for now.',
    bg: 'bg5',
    person2: 'pet3',
  },
  {
    title: chief,
    dialog: '他们还小。你每学会一个单词，他们就会长大一点点。',
    en: 'They are still little. With every word you learn, they grow a bit.',
    bg: 'bg5',
    person1: frey,
    person2: 'petall',
  },
  {
    title: chief,
    dialog: '单词怪物其实不坏，它们只是忘了自己是谁。',
    en: 'The word monsters are not bad. They just forgot who they are.',
    bg: 'bg6',
    cartoons: [6],
  },
  {
    title: chief,
    dialog: '只要你认出它、读对它、拼对它，它就会想起自己的名字。',
    en: 'Know its word, say it and spell it, and the monster will remember its name.',
    bg: 'bg6',
    cartoons: [6, 7],
  },
  {
    title: chief,
    dialog: '然后它会变成一张卡片，乖乖地住进你的魔法书里。',
    en: 'Then it turns into a card and moves into your magic book.',
    bg: 'bg6',
    cartoons: [6, 7, 8],
  },
  {
    title: teller,
    dialog: '有一只怪物已经在书里打起了呼噜：book……book……呼！',
    en: 'One monster was already snoring in there: book... book...',
    bg: 'bg6',
    cartoons: [6, 7, 8, 9],
  },
  {
    title: chief,
    dialog: '词屿有六座大岛，每座岛上都有一个守岛大王。',
    en: 'There are six big islands. A guardian king lives on each of them.',
    bg: 'bg6',
    person1: frey,
  },
  {
    title: chief,
    dialog: '他们嗓门大，脾气也大，可是最怕别人把单词拼对！',
    en: 'They are loud and grumpy, but one thing scares them: good spelling!',
    bg: 'bg6',
    person1: frey,
  },
  {
    title: teller,
    dialog: '你正想说一句勇敢的话，肚子却抢先开口了：咕噜噜。',
    en: 'You wanted to say something brave, but your tummy spoke first: rumble.',
    bg: 'bg5',
    person1: 'role',
  },
  {
    title: chief,
    dialog: '哈哈！先吃饱，再出发。学单词也一样，一次一小口。',
    en: 'Ha ha! Eat first, then go. Words are like food: one small bite at a time.',
    bg: 'bg5',
    person1: 'role',
    person2: frey,
  },
  {
    title: chief,
    dialog: '记住，忘了也不要紧。忘了就再来一次，这就是魔法。',
    en: 'Remember: it is fine to forget. Just try again. That is the magic.',
    bg: 'bg5',
    person1: 'role',
    person2: frey,
  },
  {
    title: teller,
    dialog: '三个小伙伴都举起了爪子：选我！选我！选我！',
    en: 'All three little friends put up their paws: Pick me! Pick me! Pick me!',
    bg: 'bg5',
    cartoons: [10],
  },
  {
    title: teller,
    dialog: '你看着他们亮晶晶的眼睛，张开双手。嗖！有一个跳进了你怀里。',
    en: 'You looked into their bright eyes and opened your arms. Whoosh! One jumped in.',
    bg: 'bg5',
    cartoons: [10, 11, 12, 13],
  },
  {
    title: player,
    dialog: '我们一起走吧！从今天起，你就是我的搭档。',
    en: 'Let us go together! From today on, you are my partner.',
    bg: 'bg5',
    person1: 'role',
  },
  {
    title: teller,
    dialog: '小家伙高兴得转了三个圈，然后一头撞在了大树上。',
    en: 'The little one was so happy that it spun round three times and bumped into a tree.',
    bg: 'bg5',
    person1: 'role',
  },
  {
    title: player,
    dialog: '你没事吧？这是 tree，大树！看，我们学会第一个单词啦。',
    en: 'Are you all right? This is a tree! Look, we have learned our first word.',
    bg: 'bg5',
    person1: 'role',
  },
  {
    title: chief,
    dialog: '好样的！你学得越多，它就长得越强。来，看看它的将来！',
    en: 'Well done! The more you learn, the stronger it grows. Come and see its future!',
    bg: 'bg6',
    person1: 'role',
    person2: frey,
  },
  {
    title: teller,
    dialog: '从圆滚滚的小不点，到威风凛凛的大英雄！',
    en: 'From a round little thing to a mighty hero!',
    bg: 'bg6',
  },
  {
    title: player,
    dialog: '哇，这么厉害！那我今天要学几个新单词。',
    en: 'Wow, how strong! I want to learn some new words today.',
    bg: 'bg6',
  },
  {
    title: chief,
    dialog: '别着急，每天一点点，才能走得远。',
    en: 'No hurry. A little every day takes you far.',
    bg: 'bg6',
  },
  {
    title: player,
    dialog: '大魔王，你等着！等我找回单词，也给你讲一个睡前故事。',
    en: 'Wait for me, King of the Deep! When the words are back, I will read you a bedtime story.',
    bg: 'bg6',
  },
  {
    title: teller,
    dialog: '魔法森林里，第一批单词怪物已经在探头探脑了。',
    en: 'In the Magic Forest, the first word monsters are already peeking out.',
    bg: 'bg6',
  },
  {
    title: teller,
    dialog: '你的单词大冒险，现在开始！',
    en: 'Your great word adventure begins now!',
    bg: 'bg6',
  },
];

interface StoryStep extends Step {
  id: number;
  /** The voice of the line; the player's lines have a voice for each role, so their name is completed by the role. */
  sound?: string;
}

/** The steps with their numbers and voices, which are numbered, too: first the lines of others, then the player's. */
export function story(): StoryStep[] {
  let told = 0;
  let spoken = steps.filter(({ title, dialog }) => dialog && title !== player).length;
  return steps.map((step, index) => {
    const id = index + 1;
    if (!step.dialog) return { id, ...step };
    return { id, ...step, sound: step.title === player ? `${++spoken}` : `${++told}.wav` };
  });
}
