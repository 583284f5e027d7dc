/** Whom one can challenge in the game, and how many words they know. */
export const bosses = [
  { id: 1, name: '瞌睡树懒', words: 500, coins: 5 },
  { id: 2, name: '话痨鹦鹉', words: 1500, coins: 8 },
  { id: 3, name: '戴眼镜的猫头鹰教授', words: 3000, coins: 12 },
  { id: 4, name: '深海章鱼', words: 5000, coins: 18 },
  { id: 5, name: '沙漠狐狸', words: 8000, coins: 25 },
  { id: 6, name: '星际鲸鱼', words: 12000, coins: 40 },
];

export const bossPrice = 30;
/** Free rounds a day. */
export const freeRounds = 2;
/** After so many rounds won, a boss has had enough for the day. */
export const roundsADay = 3;
