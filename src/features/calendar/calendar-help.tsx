import { TextList } from '~/kit/dialogs/text-list';
import { Picture } from '~/kit/picture';
import styles from './calendar-help.module.css';

const rules = [
  {
    question: '1、打卡时长是怎么计算的？',
    answers: [
      '计算学习/复习所用时长，包括学习单词、答题、查看单词释义等操作。熄屏、后台运行以及其他异常行为，将不计入时长数据。',
      '打卡时间为当天2点至次日2点。',
    ],
  },
  {
    question: '2、打卡可以获得什么奖励？',
    answers: [
      '每日完成打卡即可获得20奖学金。',
      '完成连续打卡更有额外奖励：其中第1-6天可获得奖学金，第7/14/21/28天可获得神秘礼盒、随机掉落大额奖励或专属高级功能。',
      '第28天打卡完成后自动开启新的连续打卡。',
      '连续打卡奖励和翻倍奖励还可以叠加哦～',
    ],
  },
];

/** What the marks of the calendar mean, and what clocking in brings. */
export function CalendarHelp({ clockInMinutes }: { clockInMinutes: number }) {
  return (
    <div className={styles.help}>
      <h2>日历标识</h2>
      <div className={styles.legend}>
        <Picture name="calendar_legend_tick" width={12} height={12} />
        学完目标单词
        <i />
        {`学满${clockInMinutes}分钟打卡`}
      </div>
      <hr />
      <h2>打卡奖励规则</h2>
      {rules.map(({ question, answers }) => (
        <section key={question}>
          <h3>{question}</h3>
          <TextList contents={answers} />
        </section>
      ))}
    </div>
  );
}
