import type { UserVocPackagePlan } from '~/data/messages';
import { vibration } from '~/host/vibration';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { targetPlatform } from '~/toolkit/platform';
import { KivoSlider } from '~/toolkit/slider/slider';
import styles from './daily-count-slider.module.css';
import { dailyCountStep, mostDailyWords } from './plan-rows';

const fewestDailyWords = 5;
/** The count changes only once the finger is more than this many words away from it. */
const deadBand = 3;
const defaultDailyCount = 20;

/** The count for a finger at `value`, while the present count is `dailyCount`. */
function countAt(value: number, dailyCount: number): number {
  return Math.abs(value - dailyCount) > deadBand ? dailyCountStep * Math.round(value / dailyCountStep) : dailyCount;
}

/** A plan's words a day, within what the slider offers. */
export function dailyCountOf(plan: UserVocPackagePlan | null): number {
  return plan?.planCount ? Math.max(fewestDailyWords, Math.min(plan.planCount, mostDailyWords)) : defaultDailyCount;
}

interface DailyCountSliderProps {
  value: number;
  onChanged(count: number): void;
}

/** A slider for the new words a day. Their number stands above the thumb, outside of the slider's own box. */
export function DailyCountSlider({ value, onChanged }: DailyCountSliderProps) {
  const onSlide = (fingerValue: number) => {
    const count = countAt(fingerValue, value);
    if (count === value) return;
    if (targetPlatform() === 'android') vibration(10).catch(() => {});
    onChanged(count);
  };
  return (
    <div className={styles.range}>
      {fewestDailyWords}
      <div className={styles.slider}>
        <div className={styles.track} />
        <KivoSlider
          aria-label={S.welcome.wordsPerDay}
          value={value}
          min={fewestDailyWords}
          max={mostDailyWords}
          onChanged={onSlide}
          theme={{
            trackHeight: 6,
            overlayRadius: 0,
            trackRect: (width, height) => ({ left: 12, top: (height - 6) / 2, width: width - 24, height: 6 }),
            buildTrack: () => null,
            buildThumb: () => (
              <div className={styles.thumb}>
                <Picture name="seekbar_indicator" width={40} height={48} />
                <span>{value}</span>
              </div>
            ),
          }}
        />
      </div>
      {mostDailyWords}
    </div>
  );
}
