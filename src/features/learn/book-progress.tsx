import { AwardType, type RespOfGetMyStudy } from '~/data/messages';
import { Picture } from '~/kit/picture';
import styles from './book-progress.module.css';
import { DoneAnimationImage } from './done-animation-image';
import { studyTopCardBottomContainer } from './study-top-card-bottom-container';
import { isTodayDone } from './today-plan';

/** How far the learner is in the word book, and with today's words. */
export function BookProgress({ data }: { data: RespOfGetMyStudy }) {
  const { pack, userVocPack } = data.vocPackage ?? {};
  return studyTopCardBottomContainer(
    <>
      <div className={styles.progress}>
        <p className={styles.count}>
          <strong>{userVocPack?.userStudyVocCount ?? 0}</strong>/{pack?.vocCount ?? 0}
        </p>
        <p className={styles.today}>
          <TodayStatus data={data} />
        </p>
      </div>
      {isTodayDone(data) && <DoneAnimationImage />}
    </>,
  );
}

function TodayStatus({ data: { vocPackage } }: { data: RespOfGetMyStudy }) {
  const { remainCountPerRound = 0, dailyTotalStudyCount = 0 } = vocPackage?.userVocPack ?? {};
  const status = remainCountPerRound > 0 ? `今日待学${remainCountPerRound}` : `今日完成${dailyTotalStudyCount}`;
  const { estimatedCoins = 0, awardType } = vocPackage ?? {};
  if (dailyTotalStudyCount !== 0 || estimatedCoins <= 0) return status;
  if (awardType === AwardType.Coin) {
    return (
      <>
        {status}，学完可获得
        <Picture name="gold_coin" width={16} height={16} /> +{estimatedCoins}
      </>
    );
  }
  if (awardType === AwardType.Gift) {
    return (
      <>
        {status}，学完可获得神秘礼盒
        <Picture name="gift" width={16} height={16} />
      </>
    );
  }
  return status;
}
