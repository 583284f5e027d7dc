import { create, type MessageInitShape } from '@bufbuild/protobuf';
import {
  type ExerciseSchema,
  type RespOfNextStudyUnit,
  RespOfNextStudyUnitSchema,
  type VocMetaSchema,
} from '~/data/messages';
import { byKind, ExerciseType } from '../session/exercise-type';

type Exercise = MessageInitShape<typeof ExerciseSchema>;

interface Word {
  vocId: bigint;
  /** The American and the British pronunciation. */
  us: string;
  uk: string;
  explains: string[];
  sentence: [english: string, chinese: string];
}

const words = {
  really: {
    vocId: 260966311n,
    us: 'ˈriːəli',
    uk: 'ˈrɪəli',
    explains: ['adv. 真正地；非常'],
    sentence: ['Do you really want to leave?', '你真的想走吗？'],
  },
  uncommon: {
    vocId: 225142588220n,
    us: 'ʌnˈkɑːmən',
    uk: 'ʌnˈkɒmən',
    explains: ['adj. 不寻常的；罕见的'],
    sentence: ['Snow is uncommon here, even in winter.', '这里即使在冬天也很少下雪。'],
  },
  tend: {
    vocId: 397687n,
    us: 'tend',
    uk: 'tend',
    explains: ['v. 往往；倾向于'],
    sentence: ['People tend to forget new words quickly.', '人们往往很快就忘记新单词。'],
  },
  black: {
    vocId: 1299899n,
    us: 'blæk',
    uk: 'blæk',
    explains: ['adj. 黑色的', 'n. 黑色'],
    sentence: ['The black cat sleeps on the roof.', '那只黑猫在屋顶上睡觉。'],
  },
  square: {
    vocId: 282078293n,
    us: 'skwer',
    uk: 'skweə',
    explains: ['n. 正方形；广场', 'adj. 正方形的'],
    sentence: ['She looked me squarely in the eye.', '她直视着我的眼睛。'],
  },
  people: {
    vocId: 232546955n,
    us: 'ˈpiːpl',
    uk: 'ˈpiːpl',
    explains: ['n. 人；人们'],
    sentence: ['Many people walk to work.', '很多人走路去上班。'],
  },
  bathroom: {
    vocId: 21599722210n,
    us: 'ˈbæθruːm',
    uk: 'ˈbɑːθruːm',
    explains: ['n. 浴室'],
    sentence: ['The bathroom is upstairs.', '浴室在楼上。'],
  },
  trench: {
    vocId: 296652788n,
    us: 'trentʃ',
    uk: 'trentʃ',
    explains: ['n. 沟渠；战壕'],
    sentence: ['Rain filled the trench.', '雨水灌满了沟渠。'],
  },
  platform: {
    vocId: 172039804375n,
    us: 'ˈplætfɔːrm',
    uk: 'ˈplætfɔːm',
    explains: ['n. 平台；站台'],
    sentence: ['Our train leaves from platform two.', '我们的火车从二号站台出发。'],
  },
  possibility: {
    vocId: 3414210504201691n,
    us: 'ˌpɑːsəˈbɪləti',
    uk: 'ˌpɒsəˈbɪləti',
    explains: ['n. 可能性'],
    sentence: ['There is a possibility of rain.', '有可能会下雨。'],
  },
  individuality: {
    vocId: 1429577069955278065n,
    us: 'ˌɪndɪˌvɪdʒuˈæləti',
    uk: 'ˌɪndɪˌvɪdʒuˈæləti',
    explains: ['n. 个性；特征'],
    sentence: ['Her clothes show her individuality.', '她的衣着显出她的个性。'],
  },
  invest: {
    vocId: 137017541n,
    us: 'ɪnˈvest',
    uk: 'ɪnˈvest',
    explains: ['v. 投资；投入'],
    sentence: ['They invest in clean energy.', '他们投资清洁能源。'],
  },
  suspect: {
    vocId: 7672732391n,
    us: 'səˈspekt',
    uk: 'səˈspekt',
    explains: ['v. 怀疑；猜想'],
    sentence: ['I suspect that he is lying.', '我怀疑他在撒谎。'],
  },
  afford: {
    vocId: 17667076n,
    us: 'əˈfɔːrd',
    uk: 'əˈfɔːd',
    explains: ['v. 买得起；负担得起'],
    sentence: ['We can afford a new car.', '我们买得起一辆新车。'],
  },
  edition: {
    vocId: 1999681682n,
    us: 'ɪˈdɪʃn',
    uk: 'ɪˈdɪʃn',
    explains: ['n. 版本；版次'],
    sentence: ['This is the first edition of the book.', '这是这本书的第一版。'],
  },
  motivation: {
    vocId: 103582220808542n,
    us: 'ˌmoʊtɪˈveɪʃn',
    uk: 'ˌməʊtɪˈveɪʃn',
    explains: ['n. 动力；积极性'],
    sentence: ['Praise gives children motivation.', '表扬给孩子动力。'],
  },
  follower: {
    vocId: 68752302894n,
    us: 'ˈfɑːloʊər',
    uk: 'ˈfɒləʊə',
    explains: ['n. 追随者；拥护者'],
    sentence: ['The singer has a million followers.', '这位歌手有一百万粉丝。'],
  },
  futuristic: {
    vocId: 51902211522450n,
    us: 'ˌfjuːtʃəˈrɪstɪk',
    uk: 'ˌfjuːtʃəˈrɪstɪk',
    explains: ['adj. 未来派的；超现代的'],
    sentence: ['The airport looks futuristic.', '这座机场看起来很有未来感。'],
  },
} satisfies Record<string, Word>;

type Name = keyof typeof words;

export const sampleWords = (Object.keys(words) as Name[]).map(metaOf);

function metaOf(vocabulary: Name) {
  const { vocId, us, uk, explains } = words[vocabulary];
  return {
    vocId,
    vocabulary,
    pronounces: [
      { type: 'US', phonetic: us, audioId: `${vocabulary}.us.webm` },
      { type: 'UK', phonetic: uk, audioId: `${vocabulary}.uk.webm` },
      { type: 'G', phonetic: us },
    ],
    explains,
    primaryExplains: explains,
  } satisfies MessageInitShape<typeof VocMetaSchema>;
}

/** The word that a question is about, with a sentence for the sheet that shows after the answer. */
function rightAnswerOf(vocabulary: Name) {
  const [stemText, stemTran] = words[vocabulary].sentence;
  return { rightVocMeta: metaOf(vocabulary), stemText, stemTran };
}

const studyTime = 1_598_918_400n;

/** The days until a word comes again, by the result of an answer: the worse the answer, the fewer. */
const vocExercise = {
  predictResultList: [1, 4, 1, 2].map((days, result) => ({ result, tips: `根据遗忘曲线，${days}天后复习` })),
};

/** Fields of a question about a word. */
const wordFields = (vocabulary: Name) => ({ vocId: words[vocabulary].vocId, studyTime, tips: '第1个记忆周期' });

const matchedWords = (['bathroom', 'trench', 'platform', 'possibility'] as const).map(metaOf);

const everyKind = byKind<Exercise>({
  choose: {
    ...wordFields('really'),
    chooseExercise: {
      qaType: 1,
      val: ['really'],
      options: ['adv. 几乎不', 'adv. 很快地', 'adv. 在别处', 'adv. 真正地；非常'],
      rightOption: 3,
      ...rightAnswerOf('really'),
      vocExercise,
    },
  },
  sentence2Vocabulary: {
    ...wordFields('uncommon'),
    sentenceVocabulary: {
      qaType: 4,
      val: ['Snow is ', '#', ' here, even in winter.'],
      options: ['unhappy', 'unable', 'unfair', 'uncommon'],
      rightOption: 3,
      ...rightAnswerOf('uncommon'),
      vocExercise,
    },
  },
  completeSentence: {
    ...wordFields('tend'),
    completeSentence: {
      stemDesc: '人们往往很快就忘记新单词。',
      stems: ['People ', '#', ' to ', '#', ' new words ', '#', '.'],
      options: ['quickly', 'forget', 'slowly', 'tend'],
      answers: ['tend', 'forget', 'quickly'],
      ...rightAnswerOf('tend'),
      vocExercise,
    },
  },
  assembleSpell: {
    ...wordFields('black'),
    assembleVocabulary: {
      stemDesc: 'adj. 黑色的',
      stems: ['#', '#'],
      options: ['ke', 'bla', 'ck', 'bra'],
      answers: ['bla', 'ck'],
      ...rightAnswerOf('black'),
      vocExercise,
    },
  },
  completeSpell: {
    vocId: words.square.vocId,
    completeSpell: {
      stemDesc: 'adv. 正对着地；直截了当地',
      stems: ['She looked me ', ...[...'squarely'].map(() => '#'), ' in the eye.'],
      answers: [...'squarely'],
      ...rightAnswerOf('square'),
      vocExercise: {},
    },
  },
  gridSpell: {
    ...wordFields('people'),
    gridSpell: {
      stemDesc: 'n. 人；人们',
      stems: [...'people'].map(() => '#'),
      options: [...'peoatrpsnelidmuc'],
      answers: [...'people'],
      ...rightAnswerOf('people'),
      vocExercise,
    },
  },
  matchVocabulary: {
    matchExercise: {
      vocIds: matchedWords.map(({ vocId }) => vocId),
      stems: matchedWords.map(({ vocabulary }) => vocabulary),
      options: ['n. 平台；站台', 'n. 图书馆', 'n. 浴室', 'n. 沟渠；战壕', 'n. 可能性'],
      answerIndices: [2, 3, 0, 4],
      rightVocMetas: matchedWords,
      inUnknownList: matchedWords.map(() => 0),
      vocExerciseList: matchedWords.map(() => vocExercise),
    },
  },
});

/** A question for the meaning of a word (`qaType` 1) or for the word of a meaning (2), with its four options. */
function choice(vocabulary: Name, qaType: 1 | 2, rightOption: number, others: string[]): Exercise {
  const { vocId, explains } = words[vocabulary];
  const [val, right] = qaType === 1 ? [[vocabulary], explains.join('；')] : [explains, vocabulary];
  const options = [...others.slice(0, rightOption), right, ...others.slice(rightOption)];
  return {
    vocId,
    studyTime,
    exerciseType: ExerciseType.choose,
    chooseExercise: { qaType, val, options, rightOption, ...rightAnswerOf(vocabulary), level: 1 },
  };
}

const choices: Exercise[] = [
  choice('individuality', 2, 1, ['community', 'electricity', 'curiosity']),
  choice('invest', 1, 0, ['v. 邀请', 'v. 发明', 'v. 检查']),
  choice('suspect', 2, 3, ['respect', 'inspect', 'expect']),
  choice('afford', 1, 2, ['v. 提供；给予', 'v. 害怕', 'v. 努力']),
  choice('edition', 2, 0, ['addition', 'condition', 'tradition']),
  choice('motivation', 1, 1, ['n. 动作', 'n. 记忆', 'n. 交通']),
  choice('follower', 2, 2, ['flower', 'folder', 'fellow']),
  choice('futuristic', 1, 3, ['adj. 有毛的', 'adj. 徒劳的', 'adj. 古老的']),
];

/** A study unit that asks one question of every kind, and ends the day's plan. */
export const unitOfEveryKind = (): RespOfNextStudyUnit =>
  create(RespOfNextStudyUnitSchema, {
    taskType: 2,
    nextTaskType: 3,
    exerciseUnit: {
      state: 3,
      exerciseList: [...everyKind].map(([exerciseType, exercise]) => ({ ...exercise, exerciseType })),
    },
    userVocPackage: { userStudyVocCount: 10 },
  });

/** A study unit of eight questions of the kind `choose`, after which a word comes. */
export const unitOfChoices = (): RespOfNextStudyUnit =>
  create(RespOfNextStudyUnitSchema, {
    taskType: 2,
    nextTaskType: 1,
    videoUnit: {},
    exerciseUnit: { state: 2, exerciseList: choices },
  });
