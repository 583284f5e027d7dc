/** The opponents of the challenge game, with how many words they know and the coins for each round won. */
export const bosses = [
  { id: 1, person: 'elementary_student', name: '小学生', words: 500, coins: 5 },
  { id: 2, person: 'physical_teacher', name: '体育老师', words: 1500, coins: 8 },
  { id: 3, person: 'course_representative', name: '英语课代表', words: 3000, coins: 12 },
  { id: 4, person: 'learn_master', name: '全年级第一的学霸', words: 5000, coins: 18 },
  { id: 5, person: 'professor', name: '周游世界的海归教授', words: 8000, coins: 25 },
  { id: 6, person: 'marvek', name: 'Marvek', words: 12000, coins: 40 },
] as const;

export const roundPrice = 30;
/**
 * How many rounds a day are free. Each further one costs `roundPrice` coins, unless the learner has one left from
 * before (see `hasRoundLeft`).
 */
export const freeRoundsADay = 2;
/** After this many won rounds in a day, a boss is beaten, and can't be challenged again until the next day. */
export const winsPerBossADay = 3;
