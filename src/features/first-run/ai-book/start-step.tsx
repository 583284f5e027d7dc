import type { UserVocPackagePlan } from '~/data/messages';
import { AdvancedImage } from '~/kit/advanced-image';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue } from '~/toolkit/notifier';
import { fittingFontSize } from '~/toolkit/text/measure';
import { windowMetrics } from '~/toolkit/window';
import styles from './steps.module.css';

/** The width that the page's sides, the cover and the chip take from the line of the title, in pixels. */
const widthBesideTitle = 240;

interface StartStepProps {
  plan: UserVocPackagePlan;
  onChange(): void;
  onStart(): void;
}

/** The book that was made, and its plan. */
export function StartStep({ plan, onChange, onStart }: StartStepProps) {
  const { width } = useValue(windowMetrics);
  const { title = '', coverUrl = '', vocCount = 0 } = plan.vocPackage ?? {};
  const { planCount, userStudyVocCount, needRemind, remindTime, smartTags } = plan;
  const interests = smartTags.filter(({ selected }) => selected === 1).map(({ tagText }) => tagText);
  const rows = [
    [S.welcome.wordsPerDay, `${planCount}词`],
    ['学习总天数', `${planCount ? Math.ceil((vocCount - userStudyVocCount) / planCount) : 0}天`],
    [S.welcome.dailyReminder, needRemind === 1 ? remindTime : '未开启'],
  ];
  return (
    <>
      <p className={styles.sentence}>“这是我为你定制的学习计划～”</p>
      <section className={styles.book}>
        <AdvancedImage
          url={`${coverUrl}~252x336.png`}
          width={84}
          height={112}
          fit="cover"
          colorDecoration="#e5e8ea"
          className={styles.cover}
        />
        <h2
          style={{ fontSize: fittingFontSize(title, width - widthBesideTitle, 12, { fontSize: 20, fontWeight: 600 }) }}
        >
          <span>{title}</span>
          <KivoGestureDetector className={styles.change} onTap={onChange}>
            <i>修改计划</i>
          </KivoGestureDetector>
        </h2>
        <p className={styles.chosenInterests}>{interests.join('  l  ')}</p>
        <p className={styles.words}>{vocCount}词</p>
      </section>
      <section className={styles.plan}>
        {rows.map(([label, value]) => (
          <p key={label}>
            {label}
            <b>{value}</b>
          </p>
        ))}
        <div className={styles.start}>
          <KivoCornflowerButton width={212} height={48} text={S.welcome.start} onPressed={onStart} />
        </div>
      </section>
    </>
  );
}
