import { dictionary } from '../dictionary';

export interface Book {
  id: number;
  label: string;
  title: string;
  /** How many learners study it. */
  users: number;
  units: Unit[];
  /** Made from the learner's interests. */
  isSmart?: boolean;
  /** Has no list of words not yet learned. */
  isRecommending?: boolean;
}

export interface Unit {
  id: number;
  name: string;
  words: bigint[];
}

/** Words without a clip come first where the learner has studied them already; the words with clips lie ahead. */
export function bookOf(id: number, label: string, title: string, size: number, users: number, behind = 0): Book {
  const turned = dictionary.withoutClip.map((_, index, all) => all[(index + id * 37) % all.length]?.id as bigint);
  const clips = dictionary.withClip.map((entry) => entry.id);
  const words = [...turned.slice(0, behind), ...clips, ...turned.slice(behind)].slice(0, size);
  const units: Unit[] = [];
  for (let start = 0; start < words.length; start += unitSize) {
    const number = units.length + 1;
    units.push({ id: id * 100 + number, name: `第${number}单元`, words: words.slice(start, start + unitSize) });
  }
  return { id, label, title, users, units };
}

const unitSize = 24;

/** The book that the learner is in the middle of: one more week of clips, and it is finished. */
export const currentBook = bookOf(1, '推荐', '看视频学单词 · 远行篇', 120 + dictionary.withClip.length, 123456, 120);
export const finishedBook = bookOf(3, '初中', '初中核心词', 266, 56789, 266);

/** The library, in the order in which it is shown. */
export const library: Book[] = [
  currentBook,
  { ...bookOf(2, '推荐', '电影里的高频词', 320, 98211), isRecommending: true },
  finishedBook,
  bookOf(4, '初中', '中考冲刺', 240, 31077),
  bookOf(5, '高中', '高中必修词汇', 480, 152300),
  bookOf(6, '高中', '高考高频词', 400, 203488),
  bookOf(7, '高中', '高考阅读词', 300, 45120),
  bookOf(8, '高中', '高考完形填空与七选五易错词汇精讲精练（新版）', 210, 8034),
  bookOf(9, '四级', '四级核心词', 600, 187650),
  bookOf(10, '四级', '四级听力词', 260, 22019),
  bookOf(11, '推荐', '一天一个冷知识', 180, 0),
  bookOf(12, '六级', '六级核心词', 640, 99870),
  bookOf(13, '考研', '考研必背词', 660, 130042),
  bookOf(14, '考研', '考研阅读真词', 360, 27801),
  bookOf(15, '留学', '校园生活词', 280, 15320),
  bookOf(16, '生活', '旅行英语', 200, 40418),
  bookOf(17, '职场', '商务邮件词', 170, 12655),
];

/** What a learner can be interested in, for books made to measure. */
export const interests = ['旅行', '美食', '电影', '科技', '动物', '运动', '音乐', '职场'].map((text, index) => ({
  id: index + 1,
  text,
}));
