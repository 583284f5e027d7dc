import { dictionary } from '../dictionary';
import { type Entry, idOf } from '../entries';

export interface Book {
  id: number;
  label: string;
  title: string;
  /** How many learners study it. */
  users: number;
  units: Unit[];
  /** Whether it is made from the learner's interests. */
  isSmart?: boolean;
  /** Whether the page of a unit leaves out the list of words that are still to be learned. */
  isRecommending?: boolean;
  hasNoCover?: boolean;
}

export interface Unit {
  id: number;
  name: string;
  words: bigint[];
}

/** Makes a book. `words` are its words, or only how many it should have. */
export function bookOf(id: number, label: string, title: string, words: number | bigint[], users: number): Book {
  return { id, label, title, users, units: unitsOf(typeof words === 'number' ? wordsOf(id, words) : words) };
}

/**
 * Words for a book: first `studied` words without a clip, which the learner has studied already; then those with clips;
 * then other words.
 */
export function wordsOf(bookId: number, size: number, studied = 0): bigint[] {
  const clips = rotatedIds(dictionary.withClip, (bookId - 1) * 23);
  const others = rotatedIds(dictionary.withoutClip, bookId * 37);
  return [...others.slice(0, studied), ...clips, ...others.slice(studied)].slice(0, size);
}

const rotatedIds = (entries: readonly Entry[], by: number): bigint[] =>
  entries.map((_, index) => entries[(index + by) % entries.length]?.id as bigint);

const unitSize = 24;

/** Learners see the id of a unit as its number. */
export function unitsOf(words: readonly bigint[]): Unit[] {
  const units: Unit[] = [];
  for (let start = 0; start < words.length; start += unitSize) {
    const number = units.length + 1;
    units.push({ id: number, name: `第${number}单元`, words: words.slice(start, start + unitSize) });
  }
  return units;
}

const verbs = [...dictionary.withClip, ...dictionary.withoutClip]
  .filter(({ meta }) => /^v\./.test(meta.explains[0] ?? ''))
  .map(({ id }) => id);
const irregularVerbs = 'freeze weave arise breed broadcast burst dig forbid forgive overcome'.split(' ').map(idOf);

/**
 * The library, in the order in which the service sends it. The client puts books with the same label into one section.
 */
export const library: Book[] = [
  bookOf(1, '推荐', '看视频学单词 · 远行篇', 120 + dictionary.withClip.length, 123456),
  // The sample learner has this book, but hasn't begun it. So it has hardly any words that they have learned.
  { ...bookOf(2, '推荐', '电影里的高频词', wordsOf(11, 320), 98211), isRecommending: true },
  bookOf(18, '推荐', '三分钟英语新闻', 260, 74120),
  bookOf(19, '推荐', '听得懂的歌词', 190, 60233),
  bookOf(20, '推荐', '词根的秘密', 410, 88034),
  bookOf(21, '推荐', '一百个地道动词', verbs.slice(0, 100), 35210),
  bookOf(3, '初中', '初中核心词', 266, 56789),
  bookOf(4, '初中', '中考冲刺', 240, 31077),
  bookOf(22, '初中', '七年级上册', 180, 64502),
  bookOf(23, '初中', '七年级下册', 190, 61275),
  bookOf(24, '初中', '八年级上册', 210, 59930),
  bookOf(25, '初中', '八年级下册', 220, 57118),
  bookOf(26, '初中', '九年级全册', 300, 66840),
  bookOf(27, '初中', '中考易混词', 150, 20416),
  bookOf(28, '初中', '中考听力词', 170, 18003),
  bookOf(5, '高中', '高中必修词汇', 480, 152300),
  bookOf(6, '高中', '高考高频词', 400, 203488),
  bookOf(7, '高中', '高考阅读词', 300, 45120),
  bookOf(8, '高中', '高考完形填空与七选五易错词汇精讲精练（新版）', 210, 8034),
  bookOf(29, '高中', '必修第一册', 230, 90211),
  bookOf(30, '高中', '必修第二册', 230, 84006),
  bookOf(31, '高中', '必修第三册', 240, 80950),
  bookOf(32, '高中', '选择性必修', 360, 52077),
  bookOf(33, '高中', '高考写作词', 160, 39114),
  bookOf(34, '高中', '高考听力词', 180, 28860),
  bookOf(35, '高中', '熟词生义', 140, 47302),
  bookOf(36, '高中', '不规则动词', irregularVerbs, 51090),
  // A label may come again after other labels, as 推荐 does here.
  bookOf(11, '推荐', '一天一个冷知识', 180, 0),
  bookOf(9, '四六级', '四级核心词', 600, 187650),
  bookOf(10, '四六级', '四级听力词', 260, 22019),
  bookOf(37, '四六级', '四级阅读词', 280, 41702),
  bookOf(38, '四六级', '四级写作与翻译', 200, 36518),
  bookOf(39, '四六级', '四级高频三百词', 300, 120455),
  bookOf(12, '四六级', '六级核心词', 640, 99870),
  bookOf(40, '四六级', '六级听力词', 270, 19844),
  bookOf(41, '四六级', '六级阅读词', 290, 33067),
  bookOf(42, '四六级', '六级写作与翻译', 210, 21930),
  bookOf(43, '四六级', '六级高频三百词', 300, 73218),
  bookOf(44, '四六级', '四六级同义词', 220, 15409),
  bookOf(13, '考研', '考研必背词', 660, 130042),
  bookOf(14, '考研', '考研阅读真词', 360, 27801),
  bookOf(45, '考研', '考研长难句', 240, 44350),
  bookOf(46, '考研', '考研写作词', 180, 30178),
  bookOf(47, '考研', '考研翻译词', 190, 16622),
  bookOf(48, '考研', '考研熟词僻义', 160, 38905),
  bookOf(49, '考研', '考研最后三十天', 450, 57741),
  bookOf(15, '留学', '校园生活词', 280, 15320),
  bookOf(50, '留学', '学术词汇表', 570, 48213),
  bookOf(51, '留学', '讲座与笔记', 310, 12087),
  bookOf(52, '留学', '图表作文词', 170, 9950),
  bookOf(53, '留学', '口语话题词', 260, 27436),
  bookOf(54, '留学', '申请与面试', 150, 7204),
  bookOf(60, '留学', '选课与租房', 140, 5120),
  { ...bookOf(17, '职场', '商务邮件词', 170, 12655), hasNoCover: true },
  bookOf(55, '职场', '会议与谈判', 200, 11342),
  bookOf(56, '职场', '互联网行业词', 240, 23508),
  bookOf(57, '职场', '求职面试词', 130, 19077),
  bookOf(16, '生活', '旅行英语', 200, 40418),
  bookOf(58, '生活', '厨房与餐桌', 160, 17260),
  bookOf(59, '生活', '和孩子说英语', 180, 29815),
];

function studiedBook(bookId: number, count: number): Book {
  const book = library.find(({ id }) => id === bookId) as Book;
  const { length } = book.units.flatMap(({ words }) => words);
  return { ...book, units: unitsOf(wordsOf(bookId, length, count)) };
}

/** The book that the sample learner is studying. Up to yesterday, they have learned all its words without a clip. */
export const currentBook = studiedBook(1, 120);
export const finishedBook = studiedBook(3, 266);

/** What a learner can be interested in, for AI books. */
export const interests = ['旅行', '美食', '电影', '科技', '动物', '运动', '音乐', '职场'].map((text, index) => ({
  id: index + 1,
  text,
}));
